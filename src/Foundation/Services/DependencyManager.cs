using System.Collections;

namespace Benchside.Foundation;

/// <summary>The services of the current scene. A scene start fills it, a scene change empties it.</summary>
public static class DependencyManager
{
    private static readonly List<IDependency> _references = [];
    private static readonly List<VarnoBehaviour> worldObjects = [];
    private static bool initialized;

    static DependencyManager() => Statics.OnReset(ClearScene);

    /// <summary>Nothing to prepare: the lists live as long as the program.</summary>
    public static void Init() { }

    /// <summary>An object registered twice is listed, and initialised, twice.</summary>
    public static void RegisterDependency(IDependency reference)
    {
        _references.Add(reference);
        ULog.Log(ULogFilter.Dependency, "Dependency registered: " + reference.GetType().Name);
    }

    /// <summary>
    /// Scene components call it when they are created. Before the scene is ready they are only noted; afterwards they
    /// are injected and initialised at once, without holding up the caller.
    /// </summary>
    public static void RegisterWorldObject(VarnoBehaviour reference)
    {
        if (!initialized)
        {
            worldObjects.Add(reference);
            return;
        }
        reference.InitDependency();
        reference.StartRoutine(reference.Init(), whileHidden: true);
    }

    /// <summary>
    /// Initialises every service in the order of registration, then every noted scene component. One that fails is
    /// logged, and the scene starts without it.
    /// </summary>
    public static IEnumerator OnPostInit(Action? OnDependencyInitFinished = null)
    {
        // Both lists may grow while this runs.
        for (int i = 0; i < _references.Count; i++)
            yield return new Attempt(_references[i].Init());
        for (int i = 0; i < worldObjects.Count; i++)
        {
            var component = worldObjects[i];
            if (_references.Contains(component) || !component.Exists())
                continue;
            component.InitDependency();
            yield return new Attempt(component.Init());
        }
        initialized = true;
        // Nobody asks for them again, and many are gone long before the scene is.
        worldObjects.Clear();
        OnDependencyInitFinished?.Invoke();
    }

    /// <summary>The first service of that class or a class derived from it; an interface never matches.</summary>
    public static IDependency? Get(Type type)
    {
        if (!type.IsInterface)
            foreach (var reference in _references)
                if (type.IsInstanceOfType(reference))
                    return reference;
        ULog.Log(ULogFilter.Dependency, "DependencyManager.Get => There is no service of the type " + type.Name);
        return null;
    }

    /// <summary>The first service that is a <typeparamref name="T"/>, interfaces included; a miss is an error in the log.</summary>
    public static T? Get<T>() where T : class
    {
        foreach (var reference in _references)
            if (reference is T found)
                return found;
        Log.Error("DependencyManager.Get => There is no service of the type " + typeof(T).Name);
        return null;
    }

    public static void ClearScene()
    {
        _references.Clear();
        worldObjects.Clear();
        initialized = false;
    }

    public static void Reset()
    {
        foreach (var reference in _references.ToArray())
            reference.ResetDependency();
        ClearScene();
    }
}
