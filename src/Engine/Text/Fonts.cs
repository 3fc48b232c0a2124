using HarfBuzzSharp;
using SkiaSharp.HarfBuzz;
using Buffer = HarfBuzzSharp.Buffer;

namespace Benchside.Engine;

/// <summary>A piece of text ready to draw, with any number of fonts inside.</summary>
public sealed record ShapedText(SKTextBlob? Blob, float Width);

/// <summary>Shipped letters first, then the system's for what they lack. What was shaped is kept.</summary>
public static class Fonts
{
    /// <summary>From the middle of a capital letter to its foot, in sizes.</summary>
    public const float MiddleOfCapitals = 0.3635f;

    private const int Units = 1000;

    /// <summary>Here begin the signs of Japanese and Chinese.</summary>
    private const int FirstEastern = 0x2E80;

    private static readonly Dictionary<(int, Weight), SKTypeface?> Fallbacks = [];
    private static readonly Dictionary<SKTypeface, Font> Shapers = [];
    private static readonly Dictionary<SKTypeface, SKFont> Lookups = [];
    private static readonly Dictionary<(string, float, Weight, float), ShapedText> Cache = [];
    private static readonly Lock Gate = new();
    private static string _language = "en";

    static Fonts() => Statics.OnReset(() => Language = "en");

    /// <summary>
    /// The language of the texts, such as "pt-br" or "zh-Hant": it chooses between Chinese and Japanese forms of a
    /// character, and tells how capitals are made.
    /// </summary>
    public static string Language
    {
        get => _language;
        set
        {
            lock (Gate)
            {
                if (_language == value)
                    return;
                _language = value;
                Fallbacks.Clear();
                Cache.Clear();
            }
        }
    }

    public static ShapedText Shape(string text, TextStyle style)
    {
        var key = (text, style.Size, style.Weight, style.Spacing);
        lock (Gate)
        {
            if (Cache.TryGetValue(key, out var known))
                return known;
            if (Cache.Count > 30_000)
                Cache.Clear();
            return Cache[key] = Build(text, style);
        }
    }

    /// <summary>Whether the game can show the letter on any machine, whatever fonts that has.</summary>
    public static bool IsShipped(int letter)
    {
        lock (Gate)
            return Has(Shipped.Faces[0], letter) || Eastern.Order(_language).Any(face => Has(face, letter));
    }

    public static float Width(string text, TextStyle style) => Shape(text, style).Width;

    /// <summary>As many letters as fit, with an ellipsis at the end.</summary>
    public static ShapedText Shorten(string text, TextStyle style, float width)
    {
        int fits = 0, tooMany = text.Length;
        while (tooMany - fits > 1)
        {
            int middle = (fits + tooMany) / 2;
            if (Width(Cut(text, middle), style) <= width)
                fits = middle;
            else
                tooMany = middle;
        }
        return Shape(Cut(text, fits), style);
    }

    private static string Cut(string text, int length)
    {
        if (length > 0 && char.IsHighSurrogate(text[length - 1]))
            length--;
        return text[..length].TrimEnd() + "…";
    }

    private static ShapedText Build(string text, TextStyle style)
    {
        using var builder = new SKTextBlobBuilder();
        float x = 0, unit = style.Size / Units;
        foreach (var (face, part) in Runs(text, style.Weight))
        {
            using var font = new SKFont(face, style.Size)
            {
                Subpixel = true,
                Edging = SKFontEdging.Antialias,
                Hinting = SKFontHinting.None,
                Embolden = style.Weight >= Weight.SemiBold && face.FontWeight < 600,
            };
            using var buffer = new Buffer();
            buffer.AddUtf16(part);
            buffer.GuessSegmentProperties();
            ShaperOf(face).Shape(buffer, Shipped.Features);
            var (infos, positions) = (buffer.GlyphInfos, buffer.GlyphPositions);
            var glyphs = new ushort[infos.Length];
            var points = new SKPoint[infos.Length];
            for (int i = 0; i < infos.Length; i++)
            {
                glyphs[i] = (ushort)infos[i].Codepoint;
                points[i] = new SKPoint(x + positions[i].XOffset * unit, -positions[i].YOffset * unit);
                x += positions[i].XAdvance * unit + style.Spacing;
            }
            if (glyphs.Length > 0)
                builder.AddPositionedRun(glyphs, font, points);
        }
        return new ShapedText(builder.Build(), x);
    }

    private static Font ShaperOf(SKTypeface face)
    {
        if (Shapers.TryGetValue(face, out var font))
            return font;
        using var blob = face.OpenStream(out int index).ToHarfBuzzBlob();
        using var shaped = new Face(blob, index);
        font = new Font(shaped);
        font.SetScale(Units, Units);
        return Shapers[face] = font;
    }

    /// <summary>The text cut where its font changes.</summary>
    private static IEnumerable<(SKTypeface, string)> Runs(string text, Weight weight)
    {
        SKTypeface main = Shipped.Faces[(int)weight], current = main;
        int start = 0, at = 0;
        foreach (var letter in text.EnumerateRunes())
        {
            var face = Has(main, letter.Value) ? main : Fallback(letter.Value, weight) ?? main;
            if (face != current)
            {
                if (at > start)
                    yield return (current, text[start..at]);
                (current, start) = (face, at);
            }
            at += letter.Utf16SequenceLength;
        }
        if (at > start)
            yield return (current, text[start..at]);
    }

    private static bool Has(SKTypeface face, int letter)
    {
        if (!Lookups.TryGetValue(face, out var font))
            Lookups[face] = font = new SKFont(face);
        return font.ContainsGlyph(letter);
    }

    private static SKTypeface? Fallback(int letter, Weight weight)
    {
        if (Fallbacks.TryGetValue((letter, weight), out var face))
            return face;
        if (letter >= FirstEastern && Eastern.Order(_language).FirstOrDefault(eastern => Has(eastern, letter)) is { } shipped)
            return Fallbacks[(letter, weight)] = shipped;
        var style = new SKFontStyle(weight >= Weight.SemiBold ? 700 : 400, 5, SKFontStyleSlant.Upright);
        return Fallbacks[(letter, weight)] = SKFontManager.Default.MatchCharacter(null, style, [_language], letter);
    }

    /// <summary>The everyday letters of Japanese and Chinese, each font read when its first letter is looked for.</summary>
    private static class Eastern
    {
        private static readonly Lazy<SKTypeface> Japanese = new(() => FontPackage.ReadFile("NotoSansJP")),
            Simplified = new(() => FontPackage.ReadFile("NotoSansSC")), Traditional = new(() => FontPackage.ReadFile("NotoSansTC"));

        /// <summary>Many characters stand in all three, each with the strokes of its own country.</summary>
        public static IEnumerable<SKTypeface> Order(string language) => (language switch
        {
            "ja" => new[] { Japanese, Simplified, Traditional },
            "zh-Hant" => [Traditional, Simplified, Japanese],
            _ => [Simplified, Traditional, Japanese],
        }).Select(font => font.Value);
    }

    /// <summary>Read when the first text is shown: a program without a window needs no type.</summary>
    private static class Shipped
    {
        private static readonly Dictionary<string, SKTypeface> Package = FontPackage.Read();

        public static readonly SKTypeface[] Faces = [.. Enum.GetNames<Weight>().Select(name => Package["Inter-" + name])];

        // Figures of one width, so that columns of numbers line up.
        public static readonly Feature[] Features = [Feature.Parse("tnum")];
    }
}
