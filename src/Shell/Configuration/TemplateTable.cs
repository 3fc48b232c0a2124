namespace Benchside.Shell;

/// <summary>Templates by what they are for: <c>{ UI_TYPE.Arena_Info, ArenaTemplates.Info }</c>.</summary>
public sealed class TemplateTable<TKey, T> : Dictionary<TKey, Template<T>> where TKey : struct, Enum where T : Component
{
    public void Add(TKey key, Func<T> build) => Add(key, new Template<T>(key.ToString(), build));
}

internal static class TemplateExtensions
{
    /// <summary>Builds one; null when there is no template, or when it fails, which is logged.</summary>
    public static T? Make<T>(this Template<T>? template) where T : Component
    {
        if (template is null)
            return null;
        try
        {
            var made = template.Build();
            if (made.Object.Name.Length == 0)
                made.Object.Name = template.Name;
            return made;
        }
        catch (Exception problem)
        {
            Log.Error($"{template.Name} can't be built: {problem}");
            return null;
        }
    }
}
