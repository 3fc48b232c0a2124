namespace Benchside.Engine;

/// <content>
/// The same looks for a small screen in the hand: titles are smaller, no letter is tiny, edges are narrow, and whatever
/// can be pressed is large enough for a thumb.
/// </content>
public static partial class Theme
{
    /// <summary>In units of <see cref="HandheldDesign"/>, of which 500 make the height of a phone held sideways.</summary>
    private const float LeastLetter = 14.2f, LeastHit = 47;

    private static Dictionary<string, TextStyle> HandheldTexts => field ??= Texts.ToDictionary(style => style.Key, style => style.Value with
    {
        Size = style.Value.Size > 18 ? 18 + (style.Value.Size - 18) * 0.42f : Math.Max(LeastLetter, Math.Min(style.Value.Size, 16)),
        Spacing = style.Value.Spacing / 3,
        LineHeight = Math.Min(style.Value.LineHeight, 1.4f),
    });

    private static Dictionary<string, BoxStyle> HandheldBoxes => field ??= Boxes.ToDictionary(style => style.Key, style => Tighten(style.Key, style.Value));

    static Theme() => Statics.OnReset(() => IsHandheld = false);

    /// <summary>Chosen once, before anything is built.</summary>
    public static bool IsHandheld { get; set; }

    /// <summary>What fits on a phone held sideways.</summary>
    public static SKSize HandheldDesign => new(1080, 500);

    /// <summary>The least size of letters; 0 = any.</summary>
    public static float LeastText => IsHandheld ? LeastLetter : 0;

    /// <summary>The least width and height of what can be pressed; 0 = a pointer hits everything.</summary>
    public static float LeastControl => IsHandheld ? LeastHit : 0;

    private static BoxStyle Tighten(string name, BoxStyle style) => style with
    {
        Padding = name switch
        {
            "card" => 12,
            "popup" => 16,
            "page" or "choice" => 10,
            "rail" => (2, 6),
            "nav" => (0, 9),
            "row" or "head" => (8, 0, 14, 0),
            "button" or "main" or "outline" or "danger" or "field" => (14, 0),
            "tab" or "section" => (10, 0),
            _ => style.Padding,
        },
        Gap = name is "row" or "head" or "card" ? 8 : Math.Min(style.Gap, 12),
        Height = style.Height >= 32 ? LeastHit : style.Height,
    };
}
