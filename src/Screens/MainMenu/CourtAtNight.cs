using SkiaSharp;

namespace Benchside.Screens;

/// <summary>The picture behind the main menu.</summary>
internal static class CourtAtNight
{
    /// <summary>A court at night, seen from the stands behind the basket.</summary>
    public static void Paint(Painter g, SKRect box)
    {
        // From metres on the court to the picture: x across, y away from the viewer.
        SKPoint At(float x, float y)
        {
            float depth = 1 / (1 + y * 0.085f);
            return new(box.Left + box.Width * 0.68f + x * 96 * depth, box.Top + box.Height * 0.34f + 700 * depth);
        }
        void Line(float x1, float y1, float x2, float y2, Colour colour, float width = 3)
        {
            var (from, to) = (At(x1, y1), At(x2, y2));
            using var paint = Pen(colour, width);
            g.Canvas.DrawLine(from, to, paint);
        }
        void Arc(float x, float y, float radius, float start, float end, Colour colour)
        {
            using var paint = Pen(colour, 3);
            var last = Point(0);
            for (int i = 1; i <= 48; i++)
            {
                var next = Point(i);
                g.Canvas.DrawLine(last, next, paint);
                last = next;
            }
            SKPoint Point(int step)
            {
                float angle = (start + (end - start) * step / 48) * MathF.PI / 180;
                return At(x + radius * MathF.Cos(angle), y + radius * MathF.Sin(angle));
            }
        }
        Colour line = Theme.Colour("accent").WithAlpha(0.34f), faint = Theme.Colour("white").WithAlpha(0.05f);
        for (float x = -7.5f; x <= 7.5f; x += 0.75f)
            Line(x, 0, x, 28, faint, 1);
        Line(-7.5f, 0, 7.5f, 0, line);
        Line(-7.5f, 28, 7.5f, 28, line);
        Line(-7.5f, 0, -7.5f, 28, line);
        Line(7.5f, 0, 7.5f, 28, line);
        Line(-7.5f, 14, 7.5f, 14, line);
        Arc(0, 14, 1.8f, 0, 360, line);
        foreach (var (end, to) in new[] { (0f, 1f), (28f, -1f) })
        {
            float Y(float y) => end + to * y;
            Line(-2.45f, Y(0), -2.45f, Y(5.8f), line);
            Line(2.45f, Y(0), 2.45f, Y(5.8f), line);
            Line(-2.45f, Y(5.8f), 2.45f, Y(5.8f), line);
            Arc(0, Y(5.8f), 1.8f, 0, 360, line);
            Line(-6.6f, Y(0), -6.6f, Y(2.99f), line);
            Line(6.6f, Y(0), 6.6f, Y(2.99f), line);
            Arc(0, Y(1.575f), 6.75f, to > 0 ? 12 : -12, to > 0 ? 168 : -168, line);
        }
    }

    private static SKPaint Pen(Colour colour, float width) =>
        new() { Color = colour, Style = SKPaintStyle.Stroke, StrokeWidth = width, IsAntialias = true, StrokeCap = SKStrokeCap.Butt };
}
