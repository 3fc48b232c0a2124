namespace Benchside.Foundation;

/// <summary>A notification on the event bus; its data are plain fields.</summary>
public interface IGameEvent;

/// <summary>
/// Tells listeners of exactly the event's class at once, in the order in which they joined. Events raised inside a
/// worker task are kept and delivered on the main thread before the routine that waits for the task goes on.
/// </summary>
public sealed class EventManager : Component
{
    private static EventManager? s_Instance;
    private static bool isQuitting;

    private readonly Dictionary<Type, List<Delegate>> delegates = [];
    private readonly HashSet<Delegate> known = [];
    private readonly HashSet<Delegate> onceLookups = [];

    static EventManager() => Statics.OnReset(() => (s_Instance, isQuitting) = (null, false));

    public delegate void EventDelegate<T>(T e) where T : IGameEvent;

    /// <summary>The bus in use: the first one created and still alive.</summary>
    public static EventManager? Instance
    {
        get
        {
            if (!s_Instance.Exists() && !isQuitting)
                Log.Error("Event manager not initialized yet");
            return Present;
        }
    }

    private static EventManager? Present => s_Instance.Exists() ? s_Instance : null;

    /// <summary>The same listener is never registered twice, whatever class it was registered for.</summary>
    public static void AddListener<T>(EventDelegate<T> del) where T : IGameEvent => Instance?.Add(del);

    /// <summary>As <see cref="AddListener"/>, but the listener leaves after the first event that it heard.</summary>
    public static void AddListenerOnce<T>(EventDelegate<T> del) where T : IGameEvent
    {
        if (Instance is { } bus && bus.Add(del))
            bus.onceLookups.Add(del);
    }

    public static void RemoveListener<T>(EventDelegate<T> del) where T : IGameEvent => Present?.Remove(typeof(T), del);

    public static bool HasListener<T>(EventDelegate<T> del) where T : IGameEvent => Present?.known.Contains(del) ?? false;

    public static void RemoveAll()
    {
        if (Present is not { } bus)
            return;
        bus.delegates.Clear();
        bus.known.Clear();
        bus.onceLookups.Clear();
    }

    public static void TriggerEvent<T>(T e) where T : IGameEvent
    {
        if (WorkerTask.Defer(() => TriggerEvent(e)))
            return;
        if (Instance is { } bus)
            bus.Dispatch(e);
        else
            Log.Warning("Event Manager has not been instanciated");
    }

    /// <summary>The program ends: nobody is told anything any more.</summary>
    public static void Quit()
    {
        isQuitting = true;
        RemoveAll();
        s_Instance = null;
    }

    protected override void OnCreated()
    {
        if (!s_Instance.Exists())
            s_Instance = this;
    }

    private bool Add<T>(EventDelegate<T> del) where T : IGameEvent
    {
        if (!known.Add(del))
            return false;
        if (!delegates.TryGetValue(typeof(T), out var chain))
            delegates[typeof(T)] = chain = [];
        chain.Add(del);
        return true;
    }

    private void Remove(Type type, Delegate del)
    {
        if (!known.Remove(del))
            return;
        onceLookups.Remove(del);
        if (delegates.TryGetValue(type, out var chain) && chain.Remove(del) && chain.Count == 0)
            delegates.Remove(type);
    }

    private void Dispatch<T>(T e) where T : IGameEvent
    {
        var type = e.GetType();
        if (!delegates.TryGetValue(type, out var chain))
            return;
        // Those who join or leave meanwhile change the next delivery, not this one.
        foreach (var del in chain.ToArray())
        {
            if (del is EventDelegate<T> typed)
                typed(e);
            else
                del.DynamicInvoke(e);
        }
        if (onceLookups.Count > 0 && delegates.TryGetValue(type, out chain))
            foreach (var del in chain.Where(onceLookups.Contains).ToArray())
                Remove(type, del);
    }
}
