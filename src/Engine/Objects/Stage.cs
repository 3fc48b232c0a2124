using System.Collections;

namespace Benchside.Engine;

/// <summary>The living root of everything. Somebody calls <see cref="Frame"/>: the window, or a test by hand.</summary>
public sealed class Stage
{
    private readonly List<Component> _starting = [];
    private readonly List<(IFrame Frame, Component Component)> _frames = [];
    private readonly List<Routine> _routines = [];
    private readonly List<SceneObject> _joined = [];
    private int _joining;

    public Stage()
    {
        Root = new SceneObject("Stage");
        Root.Create(this);
    }

    public SceneObject Root { get; }

    internal bool IsJoining => _joining > 0;

    /// <summary>One frame: the clock moves on, new components start, components act, routines take a step.</summary>
    /// <param name="seconds">Real time since the last frame.</param>
    public void Frame(double seconds)
    {
        Clock.Advance(seconds);
        SoundOutput.Frame(seconds);

        var starting = _starting.ToArray();
        _starting.Clear();
        foreach (var component in starting)
            component.Start();

        _frames.RemoveAll(f => !f.Component.IsRunning);
        int count = _frames.Count;
        for (int i = 0; i < count; i++)
        {
            var (frame, component) = _frames[i];
            if (!component.IsRunning)
                continue;
            try
            {
                frame.OnFrame();
            }
            catch (Exception e)
            {
                Log.Error($"{component.GetType().Name}.{nameof(IFrame.OnFrame)}: {e}");
            }
        }

        count = _routines.Count;
        for (int i = 0; i < count; i++)
            _routines[i].Frame();
        _routines.RemoveAll(r => r.HasEnded);
    }

    /// <summary>A routine that ends with the stage alone.</summary>
    public Routine StartRoutine(IEnumerator steps)
    {
        var routine = new Routine(steps, true);
        Run(routine);
        return routine;
    }

    internal void Run(Routine routine)
    {
        _routines.Add(routine);
        routine.Begin();
    }

    internal void StartNextFrame(Component component) => _starting.Add(component);

    internal void Add(IFrame frame, Component component)
    {
        if (!_frames.Contains((frame, component)))
            _frames.Add((frame, component));
    }

    /// <summary>For what is switched or moved while others are created.</summary>
    internal void RefreshAfterJoining(SceneObject o) => _joined.Add(o);

    /// <summary>All are created before any is enabled, also those that are added meanwhile.</summary>
    internal void Join(SceneObject subtree)
    {
        _joining++;
        _joined.Add(subtree);
        try
        {
            subtree.Create(this);
        }
        finally
        {
            _joining--;
        }
        if (_joining > 0)
            return;
        var joined = _joined.ToArray();
        _joined.Clear();
        foreach (var o in joined)
            o.RefreshEnabled();
    }
}
