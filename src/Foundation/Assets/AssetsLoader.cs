namespace Benchside.Foundation;

/// <summary>Knows some of the program's assets by their keys: painted pictures, sounds, files of a mod pack.</summary>
public interface IAssetSource
{
    bool Exists(string key);

    /// <summary>The asset of a key that exists; null when it is damaged.</summary>
    object? Load(string key);
}

/// <summary>
/// Finds assets by key, such as "Teams/shield_empty.png" or "Canvas_Loading". The first source that knows a key
/// answers. Callers must bear an answer in the same call as well as a later one, and null for what is missing.
/// </summary>
public static class AssetsLoader
{
    private static readonly List<IAssetSource> Sources = [];
    private static readonly Dictionary<string, Func<Component>> Templates = [];

    static AssetsLoader() => Statics.OnReset(() =>
    {
        Sources.Clear();
        Templates.Clear();
    });

    public static void AddSource(IAssetSource source) => Sources.Add(source);

    /// <summary>Makes a template known under its name.</summary>
    public static void AddTemplate<T>(Template<T> template) where T : Component => Templates[template.Name] = template.Build;

    public static void IfKeyExists(string? key, Action<bool>? callback) =>
        callback?.Invoke(!string.IsNullOrEmpty(key) && (Templates.ContainsKey(key) || SourceOf(key) is not null));

    public static void LoadOneAssetFromKey<T>(string? key, Action<T?>? callback) where T : class =>
        callback?.Invoke(string.IsNullOrEmpty(key) ? null : Guarded(key, () => SourceOf(key)?.Load(key)) as T);

    /// <summary>Builds a new object from the template of that key below the parent.</summary>
    public static void InstantiateTemplateFromKey(string? key, SceneObject parent, Action<SceneObject?>? callback)
    {
        SceneObject? made = null;
        if (key is not null && Templates.TryGetValue(key, out var build) && Guarded(key, build) is { } component)
        {
            made = component.Object;
            parent.Add(made);
        }
        callback?.Invoke(made);
    }

    private static IAssetSource? SourceOf(string key) => Sources.Find(source => source.Exists(key));

    private static T? Guarded<T>(string key, Func<T?> load) where T : class
    {
        try
        {
            return load();
        }
        catch (Exception e)
        {
            Log.Error($"The asset {key} can't be made: {e}");
            return null;
        }
    }
}
