using SkiaSharp;

namespace Benchside.Screens;

/// <summary>Small drawings of half a court that show what a tactic does. Places are in metres from the basket's end line.</summary>
internal static class CourtSketch
{
    private const float Width = 15, Length = 28;

    /// <summary>The part of the whole court on which the rival is pressed.</summary>
    public static Image Pressure(float share) => Draw(Length, (g, at) =>
    {
        var (from, to) = (at(0, 0), at(Width, Length * share));
        g.Fill(new(from.X, from.Y, to.X, to.Y), Theme.Colour("accent").WithAlpha(0.45f));
    });

    /// <summary>The five, from the ball to the basket.</summary>
    public static Image Zone(params int[] lines) => Draw(Length / 2, (g, at) =>
    {
        for (int line = 0; line < lines.Length; line++)
            for (int i = 0; i < lines[line]; i++)
                g.Circle(at(Width * (i + 1) / (lines[line] + 1), 11 - line * (lines.Length == 2 ? 6 : 4.2f)), 5, Theme.Colour("accent"));
    });

    /// <summary>More arrows, quicker attacks.</summary>
    public static Image Pace(int arrows) => Draw(Length / 2, (g, at) =>
    {
        using var pen = Pen("accent", 4);
        for (int i = 0; i < arrows; i++)
        {
            float y = 5.5f + i * 2.4f;
            g.Canvas.DrawLine(at(5.5f, y + 1.6f), at(7.5f, y), pen);
            g.Canvas.DrawLine(at(7.5f, y), at(9.5f, y + 1.6f), pen);
        }
    });

    private static Image Draw(float length, Action<Painter, Func<float, float, SKPoint>> mark) => Build.Image(Picture.Drawn(96, 110, (g, box) =>
    {
        float scale = Math.Min(box.Width / Width, box.Height / length), left = box.MidX - Width * scale / 2, top = box.MidY - length * scale / 2;
        SKPoint At(float x, float y) => new(left + x * scale, top + y * scale);
        SKRect Area(float x1, float y1, float x2, float y2) => new(At(x1, y1).X, At(x1, y1).Y, At(x2, y2).X, At(x2, y2).Y);
        mark(g, At);
        using var pen = Pen("muted", 1.5f);
        foreach (bool isFar in length > Length / 2 ? new[] { false, true } : [false])
        {
            float Y(float y) => isFar ? Length - y : y;
            g.Canvas.DrawRect(Area(5.05f, Math.Min(Y(0), Y(5.8f)), 9.95f, Math.Max(Y(0), Y(5.8f))), pen);
            var arc = Area(0.75f, Y(1.6f) - 6.75f, 14.25f, Y(1.6f) + 6.75f);
            g.Canvas.DrawArc(arc, isFar ? 192 : 12, 156, false, pen);
        }
        g.Canvas.DrawRect(Area(0, 0, Width, length), pen);
        if (length > Length / 2)
            g.Canvas.DrawLine(At(0, Length / 2), At(Width, Length / 2), pen);
    }), 176, 200, Fit.Stretch);

    private static SKPaint Pen(string colour, float width) =>
        new() { Color = Theme.Colour(colour), Style = SKPaintStyle.Stroke, StrokeWidth = width, IsAntialias = true, StrokeCap = SKStrokeCap.Round };
}
