/*
 * Paints a gradient with a glow into an image and caches it by pixel size and colours. Paint makes
 * or reuses an image and sets its age to 0, Keep raises the ages and disposes of images that grew
 * too old, and Dispose releases the rest.
 */
namespace Benchside.Engine;

/// <summary>Large soft backgrounds, painted once for each size and then shown as pictures.</summary>
internal sealed class Backdrops : IDisposable
{
    /// <summary>
    /// Counted in calls of Keep: the age climbs from 0 to 120, and the call after that drops the
    /// image.
    /// </summary>
    private const int Unused = 120;
    private readonly Dictionary<(int, int, Colour, Colour), (SKImage Image, int Age)> _images = [];

    /// <summary>Called each frame: forgets what was not asked for lately.</summary>
    public void Keep()
    {
        // Walks a copy, because the loop writes and removes entries.
        foreach (var (key, (image, age)) in _images.ToArray())
        {
            if (age < Unused)
            {
                _images[key] = (image, age + 1);
                continue;
            }
            image.Dispose();
            _images.Remove(key);
        }
    }

    public void Paint(Painter g, SKRect box, Colour fill, Colour glow)
    {
        // Device pixels, not units: 100.4 units at a scale of 1.5 give 151.
        var (width, height) = ((int)MathF.Round(box.Width * g.PixelScale), (int)MathF.Round(box.Height * g.PixelScale));
        if (width <= 0 || height <= 0)
            return;
        var key = (width, height, fill, glow);
        var image = _images.TryGetValue(key, out var known) ? known.Image : Make(width, height, fill, glow);
        _images[key] = (image, 0);
        g.Canvas.DrawImage(image, box, new SKSamplingOptions(SKFilterMode.Nearest));
    }

    private static SKImage Make(int width, int height, Colour fill, Colour glow)
    {
        using var surface = SKSurface.Create(new SKImageInfo(width, height, SKImageInfo.PlatformColorType, SKAlphaType.Opaque));
        using var painter = new Painter();
        // Scale 1, as width and height are device pixels already.
        painter.Begin(surface.Canvas, 1, SKRect.Create(width, height), null);
        painter.Gradient(SKRect.Create(width, height), fill.Mix(Colour.White, 0.012f), fill.Mix(Colour.Black, 0.35f));
        painter.Glow(new(width * 0.82f, -height * 0.22f), height * 0.95f, glow);
        return surface.Snapshot();
    }

    public void Dispose()
    {
        foreach (var (image, _) in _images.Values)
            image.Dispose();
    }
}
