using System.Globalization;

namespace Benchside.Engine;

/// <summary>
/// Texts with marks: <c>&lt;b&gt;</c>, <c>&lt;u&gt;</c>, <c>&lt;color=#37d67a&gt;</c> (or a name of the theme),
/// <c>&lt;size=20&gt;</c> (or 120%) and <c>&lt;link=type#id&gt;</c>, each until its closing mark. All else, an unknown
/// mark or a lonely "&lt;" too, is plain text.
/// </summary>
public static class RichText
{
    private const char Nothing = '\u200B';

    /// <summary>Text from a name or from the player, safe inside a text with marks: it shows as it is.</summary>
    public static string Escape(string? text) => text?.Replace("<", "<" + Nothing, StringComparison.Ordinal) ?? "";

    /// <summary>The text without its marks.</summary>
    public static string Plain(string text) => text.Contains('<') ? string.Concat(Parse(text).Select(span => span.Text)) : text;

    internal static List<Span> Parse(string text)
    {
        var spans = new List<Span>();
        if (!text.Contains('<'))
        {
            spans.Add(new Span(text, Mark.None));
            return spans;
        }
        var open = new Stack<(string Name, Mark Before)>();
        var mark = Mark.None;
        int start = 0;
        for (int i = 0; i < text.Length; i++)
        {
            if (text[i] != '<')
                continue;
            int end = text.IndexOf('>', i);
            if (i + 1 < text.Length && text[i + 1] == Nothing)
            {
                Add(i + 1);
                start = i + 2;
                continue;
            }
            if (end < 0)
                break;
            string inside = text[(i + 1)..end];
            if (inside.StartsWith('/') && open.Any(o => o.Name == inside[1..]))
            {
                Add(i);
                // Marks that overlap are closed together.
                while (open.Pop() is var (name, before))
                {
                    mark = before;
                    if (name == inside[1..])
                        break;
                }
            }
            else if (Open(inside, mark) is { } next)
            {
                Add(i);
                open.Push((inside.Split('=')[0], mark));
                mark = next;
            }
            else
            {
                continue;
            }
            start = end + 1;
            i = end;
        }
        Add(text.Length);
        return spans;

        void Add(int end)
        {
            if (end > start)
                spans.Add(new Span(text[start..end], mark));
        }
    }

    private static Mark? Open(string inside, Mark mark)
    {
        int equals = inside.IndexOf('=');
        string value = equals < 0 ? "" : inside[(equals + 1)..].Trim('"');
        switch (equals < 0 ? inside : inside[..equals])
        {
            case "b" when equals < 0:
                return mark with { IsBold = true };
            case "u" when equals < 0:
                return mark with { IsUnderlined = true };
            case "color" when Theme.TryColour(value, out var colour):
                return mark with { Colour = colour };
            case "link" when equals > 0:
                return mark with { Link = value };
            case "size" when float.TryParse(value.TrimEnd('%'), NumberStyles.Float, CultureInfo.InvariantCulture, out float size) && size is > 0 and < 500:
                return value.EndsWith('%') ? mark with { Size = 0, SizeFactor = size / 100 } : mark with { Size = size, SizeFactor = 1 };
            default:
                return null;
        }
    }

    internal sealed record Mark(bool IsBold, bool IsUnderlined, Colour? Colour, string? Link, float Size, float SizeFactor)
    {
        public static readonly Mark None = new(false, false, null, null, 0, 1);

        public TextStyle Style(TextStyle style)
        {
            if (this == None)
                return style;
            var weight = IsBold && style.Weight < Weight.Bold ? Weight.Bold
                : Link is not null && style.Weight < Weight.SemiBold ? Weight.SemiBold : style.Weight;
            return style with { Weight = weight, Size = (Size > 0 ? Size : style.Size) * SizeFactor };
        }
    }

    internal sealed record Span(string Text, Mark Mark);
}
