using System.Collections;

namespace Benchside.Shell;

/// <summary>The one scene that is there at a time. Objects that shall outlive it lie beside it, see <see cref="Keep"/>.</summary>
public static class Scenes
{
    private static readonly Dictionary<string, Func<SceneObject>> builders = [];
    private static SceneObject? root;
    private static SceneObject? current;
    private static string? pending;

    static Scenes() => Statics.OnReset(() =>
    {
        builders.Clear();
        (root, current, pending) = (null, null, null);
    });

    /// <summary>The name of the scene that is there; empty before the first one.</summary>
    public static string CurrentName => current?.Name ?? "";

    /// <param name="name">The scene's name.</param>
    /// <param name="build">Builds it anew each time.</param>
    public static void Add(string name, Func<SceneObject> build) => builders[name] = build;

    /// <param name="place">Where scenes live, one at a time.</param>
    public static void Begin(SceneObject place, string first)
    {
        root = place;
        Load(first);
    }

    /// <summary>In the next frame the current scene ends, and then the new one comes alive. The last call in a frame counts.</summary>
    public static void Load(string name)
    {
        bool isChanging = pending is not null;
        pending = name;
        if (!isChanging)
            root?.Stage?.StartRoutine(Change());
    }

    /// <summary>Moves an object out of the scene, above it, where it lives on.</summary>
    public static void Keep(SceneObject o) => root?.Add(o);

    private static IEnumerator Change()
    {
        yield return null;
        string name = pending!;
        pending = null;
        if (!builders.TryGetValue(name, out var build))
        {
            ULog.Error(ULogFilter.Scene, "SCENE NOT FOUND: " + name);
            yield break;
        }
        var next = build();
        next.Name = name;
        current?.Destroy();
        current = next;
        root!.Insert(0, next);
    }
}
