using System.Globalization;

namespace Benchside.Engine;

/// <summary>
/// A colour with transparency. A text becomes one by itself, as a name of the theme or as hex digits:
/// <c>text.Colour = "good"</c>, <c>panel.Fill = "#1f2731"</c>.
/// </summary>
public readonly record struct Colour(byte Red, byte Green, byte Blue, byte Alpha = 255)
{
    public static readonly Colour Clear;
    public static readonly Colour White = new(255, 255, 255);
    public static readonly Colour Black = new(0, 0, 0);

    public static implicit operator Colour(string nameOrHex) => Theme.Colour(nameOrHex);

    /// <summary>No name, no colour: <c>text.Colour = isLate ? "bad" : null</c>.</summary>
    public static implicit operator Colour?(string? nameOrHex) => nameOrHex is null ? default(Colour?) : Theme.Colour(nameOrHex);

    public static implicit operator Colour(SKColor c) => new(c.Red, c.Green, c.Blue, c.Alpha);

    public static implicit operator SKColor(Colour c) => new(c.Red, c.Green, c.Blue, c.Alpha);

    public static implicit operator Colour(System.Drawing.Color c) => new(c.R, c.G, c.B, c.A);

    /// <summary>"#rgb", "#rrggbb" or "#rrggbbaa", with or without "#"; false and clear black for anything else.</summary>
    public static bool TryParse(string? hex, out Colour colour)
    {
        colour = Clear;
        var digits = (hex ?? "").AsSpan().TrimStart('#');
        if (!uint.TryParse(digits, NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture, out uint bits))
            return false;
        switch (digits.Length)
        {
            case 3:
                colour = new((byte)((bits >> 8) * 17), (byte)((bits >> 4 & 15) * 17), (byte)((bits & 15) * 17));
                return true;
            case 6:
                colour = new((byte)(bits >> 16), (byte)(bits >> 8), (byte)bits);
                return true;
            case 8:
                colour = new((byte)(bits >> 24), (byte)(bits >> 16), (byte)(bits >> 8), (byte)bits);
                return true;
            default:
                return false;
        }
    }

    /// <summary>Hex digits as in <see cref="TryParse"/>; clear black when they are none.</summary>
    public static Colour Parse(string? hex) => TryParse(hex, out var colour) ? colour : Clear;

    /// <param name="hue">All from 0 to 1.</param>
    public static Colour FromHsv(float hue, float saturation, float value) => SKColor.FromHsv(hue * 360, saturation * 100, value * 100);

    /// <summary>All from 0 to 1.</summary>
    public (float Hue, float Saturation, float Value) ToHsv()
    {
        ((SKColor)this).ToHsv(out float h, out float s, out float v);
        return (h / 360, s / 100, v / 100);
    }

    public Colour WithAlpha(float alpha) => this with { Alpha = (byte)MathF.Round(Math.Clamp(alpha, 0, 1) * 255) };

    /// <summary>The way from this colour (0) to the other (1), transparency included.</summary>
    public Colour Mix(Colour other, float t)
    {
        t = Math.Clamp(t, 0, 1);
        return new(Between(Red, other.Red, t), Between(Green, other.Green, t), Between(Blue, other.Blue, t), Between(Alpha, other.Alpha, t));
    }

    /// <summary>How bright it looks, from 0 (black) to 1 (white).</summary>
    public float Brightness => (0.299f * Red + 0.587f * Green + 0.114f * Blue) / 255;

    public override string ToString() => Alpha == 255 ? $"#{Red:X2}{Green:X2}{Blue:X2}" : $"#{Red:X2}{Green:X2}{Blue:X2}{Alpha:X2}";

    private static byte Between(byte a, byte b, float t) => (byte)MathF.Round(a + (b - a) * t);
}
