using System.Collections;
using System.Runtime.CompilerServices;

namespace Benchside.Engine;

/// <summary>
/// A part of a scene object. Constructors only store; life begins in <see cref="OnCreated"/>, when the object
/// joins a stage. Then follow enabled, and started at the beginning of the first frame after that.
/// </summary>
public abstract class Component
{
    private SceneObject? _object;
    private List<Routine>? _routines;
    private bool _enabled = true;
    private bool _started;

    public SceneObject Object
    {
        get => _object ?? throw new InvalidOperationException($"{GetType().Name} lies on no object yet");
        internal set => _object = value;
    }

    internal bool HasObject => _object is not null;

    public bool IsCreated { get; private set; }

    public bool IsDestroyed { get; private set; }

    /// <summary>True while it is switched on, on an object that is active in the tree.</summary>
    public bool IsRunning { get; private set; }

    /// <summary>Its own switch.</summary>
    public bool Enabled
    {
        get => _enabled;
        set
        {
            _enabled = value;
            OnSwitched();
            if (IsCreated && !IsDestroyed)
                Refresh(Object.ActiveInTree);
        }
    }

    /// <summary>Its own switch was used, whether it is alive or not.</summary>
    private protected virtual void OnSwitched() { }

    protected virtual void OnCreated() { }

    protected virtual void OnEnabled() { }

    protected virtual void OnStarted() { }

    protected virtual void OnDisabled() { }

    protected virtual void OnDestroyed() { }

    /// <summary>
    /// Runs an enumerator step by step, once a frame; the first step runs in this call. It stops when this component
    /// is switched off, hidden or destroyed, unless it is told to go on while hidden.
    /// </summary>
    public Routine StartRoutine(IEnumerator steps, bool whileHidden = false)
    {
        var routine = new Routine(steps, whileHidden);
        if (IsDestroyed || Object.Stage is not { } stage || (!whileHidden && !IsRunning))
        {
            Log.Error($"{GetType().Name} on '{Object.Name}' is not running and can't start a routine");
            routine.Stop();
            return routine;
        }
        _routines ??= [];
        _routines.RemoveAll(r => r.HasEnded);
        _routines.Add(routine);
        stage.Run(routine);
        return routine;
    }

    public void StopRoutines() => StopRoutines(true);

    private void StopRoutines(bool hiddenToo)
    {
        foreach (var routine in _routines?.ToArray() ?? [])
            if (hiddenToo || !routine.WhileHidden)
                routine.Stop();
    }

    internal void Create()
    {
        if (IsCreated)
            return;
        IsCreated = true;
        Guard(OnCreated);
    }

    internal void Refresh(bool active)
    {
        bool run = active && _enabled && IsCreated && !IsDestroyed && !Object.IsDestroyed;
        if (run == IsRunning)
            return;
        IsRunning = run;
        if (run)
        {
            Guard(OnEnabled);
            if (!_started)
                Object.Stage?.StartNextFrame(this);
            if (this is IFrame frame)
                Object.Stage?.Add(frame, this);
        }
        else
        {
            StopRoutines(false);
            Guard(OnDisabled);
        }
    }

    internal void Start()
    {
        if (_started || !IsRunning)
            return;
        _started = true;
        Guard(OnStarted);
    }

    internal void End()
    {
        IsDestroyed = true;
        StopRoutines(true);
        if (IsCreated)
            Guard(OnDestroyed);
    }

    /// <summary>Tells every listener, in the order in which they came. One that fails is logged and stops no other.</summary>
    protected void Raise(Action? listeners)
    {
        foreach (var listener in Delegate.EnumerateInvocationList(listeners))
            Guard(listener, listener.Method.Name);
    }

    /// <inheritdoc cref="Raise(Action?)"/>
    protected void Raise<T>(Action<T>? listeners, T value)
    {
        foreach (var listener in Delegate.EnumerateInvocationList(listeners))
            Guard(() => listener(value), listener.Method.Name);
    }

    /// <summary>A part that fails is logged; its neighbours and the frame go on.</summary>
    internal void Guard(Action hook, [CallerArgumentExpression(nameof(hook))] string name = "")
    {
        try
        {
            hook();
        }
        catch (Exception e)
        {
            Log.Error($"{GetType().Name}.{name}: {e}");
        }
    }
}

/// <summary>A component that acts once a frame while it runs.</summary>
public interface IFrame
{
    void OnFrame();
}

public static class Existence
{
    /// <summary>False for null and for what was destroyed.</summary>
    public static bool Exists([System.Diagnostics.CodeAnalysis.NotNullWhen(true)] this SceneObject? o) => o is { IsDestroyed: false };

    /// <summary>False for null and for what was destroyed.</summary>
    public static bool Exists([System.Diagnostics.CodeAnalysis.NotNullWhen(true)] this Component? c) => c is { IsDestroyed: false };

    /// <summary>Puts a component on the object of another one and returns it: <c>new UIArena { … }.On(Card(…))</c>.</summary>
    public static T On<T>(this T component, Component place) where T : Component => place.Object.Add(component);

    public static T On<T>(this T component, SceneObject place) where T : Component => place.Add(component);
}
