namespace Benchside.Engine;

/// <summary>
/// A picture painted by code once for each size at which it is shown, and then kept: rich in detail, sharp, and as
/// cheap to show as a bitmap.
/// </summary>
public sealed class Painting(float width, float height, Action<Painter, SKRect> paint) : Picture
{
    private const int SizesKept = 4;
    private readonly List<SKImage> _images = [];

    /// <summary>The longest side that is kept, in pixels. Most larger ones are shown rarely and would fill the memory.</summary>
    public int LargestKept { get; init; } = 1024;

    public override SKSize Size => new(width, height);

    public override void Draw(Painter g, SKRect box, Colour? tint)
    {
        int across = (int)MathF.Round(box.Width * g.PixelScale), down = (int)MathF.Round(box.Height * g.PixelScale);
        if (across <= 0 || down <= 0)
            return;
        if (Math.Max(across, down) > LargestKept)
        {
            paint(g, box);
            return;
        }
        var image = _images.Find(known => known.Width == across && known.Height == down);
        if (image is not null)
        {
            g.Bitmap(image, g.Snaps ? SKRect.Create(g.Snap(box.Left), g.Snap(box.Top), across / g.PixelScale, down / g.PixelScale) : box, tint);
            return;
        }
        // While it grows or shrinks, any size does.
        if (!g.Snaps && _images.Count > 0)
        {
            g.Bitmap(_images.MaxBy(known => known.Width)!, box, tint);
            return;
        }
        if (_images.Count == SizesKept)
        {
            _images[0].Dispose();
            _images.RemoveAt(0);
        }
        _images.Add(Paint(across, down));
        Draw(g, box, tint);
    }

    private SKImage Paint(int across, int down)
    {
        using var surface = SKSurface.Create(new SKImageInfo(across, down, SKImageInfo.PlatformColorType, SKAlphaType.Premul));
        using var painter = new Painter();
        painter.Begin(surface.Canvas, 1, SKRect.Create(across, down), null);
        paint(painter, SKRect.Create(across, down));
        return surface.Snapshot();
    }
}
