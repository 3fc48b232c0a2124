using SkiaSharp;

namespace Benchside.Screens;

/// <summary>A player on the court: a chip in the colour of his shirt, with his number and his name.</summary>
public sealed class Tag(TChapa chapa)
{
    /// <summary>Parts of a chip's radius.</summary>
    private const float Room = 1.5f, Rim = 0.12f;

    /// <summary>In pixels.</summary>
    private const float LeastName = 11;

    private static readonly TextStyle Number = new(1, Weight.Bold), Name = new(1, Weight.SemiBold);

    private Bitmap? chip;
    private Colour colour = "accent";
    private string number = "";

    public TChapa chapa { get; } = chapa;

    public clsJugador? jugador { get; private set; }

    public void SetUp(clsJugador? player)
    {
        if (player == jugador)
            return;
        (jugador, chip) = (player, null);
        number = player is null || DAO_Bplayer.GetBplayer(player.lID) is not { } bplayer ? "" : $"{bplayer.Data.dorsal}";
    }

    /// <summary>Never black nor pure white, so that the chip stands out from the floor and from its rim.</summary>
    public void SetColour(Colour shirt)
    {
        var (hue, saturation, value) = shirt.ToHsv();
        (colour, chip) = (Colour.FromHsv(hue, saturation, Math.Clamp(value, 0.25f, 0.95f)), null);
    }

    /// <param name="radius">In units of the canvas.</param>
    public void Draw(Painter g, SKPoint at, float radius, bool hasBall)
    {
        float jump = chapa.scale;
        g.Canvas.DrawOval(at.X + radius * 0.1f * jump, at.Y + radius * (0.18f + (jump - 1) * 2), radius * 1.08f, radius * 1.05f,
            g.Paint(Colour.Black.WithAlpha(0.28f)));
        if (hasBall)
            g.Circle(at, radius * 1.3f, Colour.White.WithAlpha(0.35f));
        float size = radius * Room * 2;
        int pixels = (int)MathF.Ceiling(size * g.PixelScale);
        if (chip?.Image.Width != pixels)
            chip = Picture.Drawn(pixels, pixels, Paint).ToBitmap(pixels, pixels);
        g.Bitmap(chip.Image, SKRect.Create(at.X - size * jump / 2, at.Y - size * jump / 2, size * jump, size * jump));
    }

    /// <summary>Painted once: as a picture it glides, while letters would jump from pixel to pixel.</summary>
    private void Paint(Painter g, SKRect box)
    {
        float radius = box.Width / Room / 2;
        var middle = new SKPoint(box.MidX, box.MidY);
        g.Circle(middle, radius, Colour.White);
        g.Circle(middle, radius * (1 - Rim), colour);
        var ink = colour.Brightness > 0.62f ? Colour.Black.WithAlpha(0.85f) : Colour.White;
        g.Text(number, box, Number with { Size = radius * 0.98f }, ink, Align.Centre);
    }

    /// <summary>0 for who shows none: on a small phone he is known by his number.</summary>
    public float GetNameWidth(Painter g, float radius)
    {
        var style = NameStyle(radius);
        return jugador is null || Theme.IsHandheld && style.Size * g.PixelScale < LeastName ? 0
            : Math.Min(Fonts.Width(jugador.wsApodo, style), radius * 5) + radius * 0.5f;
    }

    public static float GetNameHeight(float radius) => radius * 0.74f;

    private static TextStyle NameStyle(float radius) => Name with { Size = radius * 0.52f };

    /// <param name="width">From <see cref="GetNameWidth"/>.</param>
    public void DrawName(Painter g, SKPoint at, float radius, float width)
    {
        if (width <= 0)
            return;
        float height = GetNameHeight(radius);
        g.Canvas.Save();
        g.Canvas.Translate(at.X - width / 2, at.Y + radius * 1.06f);
        g.Canvas.DrawRoundRect(SKRect.Create(width, height), height / 2, height / 2, g.Paint(Colour.Black.WithAlpha(0.62f)));
        g.Text(jugador!.wsApodo, SKRect.Create(radius * 0.25f, 0, width - radius * 0.5f, height), NameStyle(radius), Colour.White, Align.Centre);
        g.Canvas.Restore();
    }
}
