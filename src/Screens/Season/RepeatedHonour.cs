namespace Benchside.Screens;

/// <summary>An honour that somebody won once or more in the same season: it takes one line.</summary>
public sealed record RepeatedHonour<THonour>(THonour Honour, int Times)
{
    public string Describe(string? text) => Times == 1 ? $"{text}" : $"{text} ×{Times}";
}

public static class RepeatedHonours
{
    /// <param name="key">Equal for those that read the same.</param>
    public static List<RepeatedHonour<THonour>> Of<THonour, TKey>(IEnumerable<THonour> honours, Func<THonour, TKey> key) =>
        [.. honours.GroupBy(key).Select(alike => new RepeatedHonour<THonour>(alike.First(), alike.Count()))];
}
