namespace Benchside.Foundation;

/// <summary>The area of the program that a log line comes from.</summary>
public enum ULogFilter
{
    None,
    General,
    Dependency,
    Generation,
    UI,
    Scene,
    Extra,
    BD,
    Game,
    Match,
    Test,
    Tool,
    Happens,
    Market,
    Achievements,
    Editor,
    Workshop,
}

/// <summary>The logger of the whole program. Lines carry their filter and, where the caller passes itself, its class.</summary>
public static class ULog
{
    /// <summary>The registry's chatter is the only filter that is off.</summary>
    private static readonly Dictionary<ULogFilter, bool> EnabledLogFilters =
        Enum.GetValues<ULogFilter>().ToDictionary(filter => filter, filter => filter != ULogFilter.Dependency);

    public static void Log(string text) => Write(null, ULogFilter.None, text);

    public static void Log(ULogFilter filter, string text) => Write(null, filter, text);

    public static void Log(object caller, string text) => Write(caller, ULogFilter.None, text);

    public static void Log(object caller, ULogFilter filter, string text) => Write(caller, filter, text);

    /// <summary>Something is missing or wrong, and what was asked for doesn't happen as it should.</summary>
    public static void Error(ULogFilter filter, string text) => Write(null, filter, text, isError: true);

    /// <inheritdoc cref="Error(ULogFilter, string)"/>
    public static void Error(object caller, ULogFilter filter, string text) => Write(caller, filter, text, isError: true);

    public static bool IsFilterEnabled(ULogFilter filter) => EnabledLogFilters.GetValueOrDefault(filter);

    public static string GenerateFilterText(ULogFilter filter) => $"[{filter}] ";

    /// <param name="typeString">The caller's class; null leaves its brackets out.</param>
    public static string GenerateText(string? typeString, ULogFilter filter, string text) =>
        GenerateFilterText(filter) + (typeString is null ? "" : $"[{typeString}] ") + text;

    private static void Write(object? caller, ULogFilter filter, string text, bool isError = false)
    {
        if (!IsFilterEnabled(filter))
            return;
        string line = GenerateText(caller?.GetType().Name, filter, text);
        if (isError)
            Engine.Log.Error(line);
        else
            Engine.Log.Info(line);
    }
}
