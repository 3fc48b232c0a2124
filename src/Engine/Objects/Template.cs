namespace Benchside.Engine;

/// <summary>A named recipe for a tree of objects. Nothing is ever cloned: each use builds a fresh tree.</summary>
public sealed record Template<T>(string Name, Func<T> Build) where T : Component
{
    /// <summary>Builds one and lets it come alive below <paramref name="parent"/>.</summary>
    public T Under(SceneObject parent)
    {
        var made = Build();
        if (made.Object.Name.Length == 0)
            made.Object.Name = Name;
        parent.Add(made.Object);
        return made;
    }
}
