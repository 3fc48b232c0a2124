namespace Benchside.Engine;

/// <summary>Copied text. A window joins it to the system's clipboard.</summary>
public static class Clipboard
{
    private static string _text = "";

    static Clipboard() => Statics.OnReset(() => (_text, Read, Write) = ("", null, null));

    internal static Func<string>? Read { get; set; }

    internal static Action<string>? Write { get; set; }

    public static string Text
    {
        get => Read?.Invoke() ?? _text;
        set
        {
            _text = value;
            Write?.Invoke(value);
        }
    }
}
