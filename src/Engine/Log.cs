namespace Benchside.Engine;

public enum LogLevel { Information, Warning, Error }

/// <summary>Where every line of the program's log goes. Takes lines from any thread.</summary>
public static class Log
{
    private static readonly Lock Gate = new();

    static Log() => Statics.OnReset(() => Written = null);

    /// <summary>Hears every line, on the thread that wrote it and one at a time.</summary>
    public static event Action<LogLevel, string>? Written;

    /// <summary>Set when the lines shall not go to the console, as in tests.</summary>
    public static bool IsQuiet { get; set; }

    public static void Info(string text) => Write(LogLevel.Information, text);

    public static void Warning(string text) => Write(LogLevel.Warning, text);

    public static void Error(string text) => Write(LogLevel.Error, text);

    private static void Write(LogLevel level, string text)
    {
        lock (Gate)
        {
            Written?.Invoke(level, text);
            if (!IsQuiet)
                (level == LogLevel.Information ? Console.Out : Console.Error).WriteLine(text);
        }
    }
}
