using System.Runtime.InteropServices;

namespace Benchside.Engine;

/// <summary>
/// What widgets draw with: a canvas, and the few shapes that every screen is made of. Edges fall on whole device
/// pixels, so that boxes and lines are sharp at any size of the window.
/// </summary>
public sealed class Painter : IDisposable
{
    private readonly SKPaint _paint = new() { IsAntialias = true };
    private readonly Dictionary<(float, Colour, Colour), SKShader> _gradients = [];
    private Colour _colour = Colour.Black;

    internal Backdrops Backdrops { get; } = new();

    private float _stroke;

    public SKCanvas Canvas { get; private set; } = null!;

    /// <summary>The graphics card's context, or null while the processor draws.</summary>
    public GRContext? Gpu { get; private set; }

    /// <summary>Device pixels for one unit.</summary>
    public float PixelScale { get; private set; } = 1;

    /// <summary>The colour of texts and icons that have none of their own.</summary>
    public Colour Ink { get; internal set; } = Colour.White;

    /// <summary>The part that can be seen; what lies outside needs no drawing.</summary>
    public SKRect Visible { get; internal set; }

    /// <summary>Off while something turns or grows: it would jump from pixel to pixel.</summary>
    internal bool Snaps { get; set; } = true;

    /// <summary>Set by what is still moving: the canvas draws again in the next frame.</summary>
    internal bool WantsMore { get; private set; }

    /// <summary>The way of a short change, from 0 to 1. Until it is done the canvas goes on drawing.</summary>
    /// <param name="since">Real time of its beginning.</param>
    public float Progress(double since, float seconds)
    {
        double t = (Clock.RealTime - since) / seconds;
        if (t >= 1)
            return 1;
        WantsMore = true;
        float left = 1 - (float)Math.Max(0, t);
        return 1 - left * left;
    }

    internal void Begin(SKCanvas canvas, float scale, SKRect visible, GRContext? gpu)
    {
        (Canvas, PixelScale, Visible, Gpu, Snaps, Ink) = (canvas, scale, visible, gpu, true, Theme.Colour("text"));
        WantsMore = false;
    }

    public void Dispose()
    {
        foreach (var shader in _gradients.Values)
            shader.Dispose();
        Backdrops.Dispose();
        _paint.Dispose();
    }

    /// <summary>The nearest place where a device pixel begins.</summary>
    public float Snap(float at) => Snaps ? MathF.Round(at * PixelScale) / PixelScale : at;

    public SKRect Snap(SKRect r) => Snaps ? new(Snap(r.Left), Snap(r.Top), Snap(r.Right), Snap(r.Bottom)) : r;

    public void Fill(SKRect r, Colour colour, float radius = 0)
    {
        if (colour.Alpha > 0)
            Rounded(Snap(r), radius, Paint(colour));
    }

    public void Outline(SKRect r, Colour colour, float radius = 0, float width = 1)
    {
        if (colour.Alpha == 0)
            return;
        width = Snaps ? Math.Max(1, MathF.Round(width * PixelScale)) / PixelScale : width;
        r = Snap(r);
        r.Inflate(-width / 2, -width / 2);
        Rounded(r, Math.Max(0, radius - width / 2), Paint(colour, width));
    }

    /// <summary>From one colour at the top (or left) to another at the bottom (or right).</summary>
    public void Gradient(SKRect r, Colour from, Colour to, float radius = 0, bool across = false)
    {
        r = Snap(r);
        float length = across ? r.Width : r.Height;
        if (length <= 0)
            return;
        ref var shader = ref CollectionsMarshal.GetValueRefOrAddDefault(_gradients, (across ? -length : length, from, to), out bool known);
        if (!known)
            shader = SKShader.CreateLinearGradient(default, across ? new(length, 0) : new(0, length), [from, to], SKShaderTileMode.Clamp);
        var paint = Paint(Colour.White);
        paint.Shader = shader;
        paint.IsDither = true;
        Canvas.Save();
        Canvas.Translate(r.Left, r.Top);
        Rounded(SKRect.Create(r.Size), radius, paint);
        Canvas.Restore();
        paint.Shader = null;
        paint.IsDither = false;
        if (_gradients.Count > 500)
            ForgetGradients();
    }

    private void ForgetGradients()
    {
        foreach (var old in _gradients.Values)
            old.Dispose();
        _gradients.Clear();
    }

    /// <summary>A round light that fades to its edge.</summary>
    public void Glow(SKPoint centre, float radius, Colour colour)
    {
        // It fades as light does: much in the middle, little far out.
        Colour[] steps = [colour, colour.WithAlpha(colour.Alpha / 255f * 0.55f), colour.WithAlpha(colour.Alpha / 255f * 0.18f), colour with { Alpha = 0 }];
        using var shader = SKShader.CreateRadialGradient(centre, radius, Array.ConvertAll(steps, step => (SKColor)step), [0, 0.3f, 0.65f, 1],
            SKShaderTileMode.Clamp);
        var paint = Paint(Colour.White);
        paint.Shader = shader;
        paint.IsDither = true;
        Canvas.DrawRect(SKRect.Create(centre.X - radius, centre.Y - radius, radius * 2, radius * 2), paint);
        paint.Shader = null;
        paint.IsDither = false;
    }

    /// <summary>A soft shadow below a box.</summary>
    public void Shadow(SKRect r, float reach, float radius = 0, float strength = 0.5f)
    {
        using var blur = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, reach / 2);
        var paint = Paint(Colour.Black.WithAlpha(strength));
        paint.MaskFilter = blur;
        r.Offset(0, reach / 3);
        Canvas.DrawRoundRect(r, radius, radius, paint);
        paint.MaskFilter = null;
    }

    public void Circle(SKPoint centre, float radius, Colour colour, float stroke = 0) => Canvas.DrawCircle(centre, radius, Paint(colour, stroke));

    public void Line(float x1, float y1, float x2, float y2, Colour colour, float width = 1) => Canvas.DrawLine(x1, y1, x2, y2, Paint(colour, width));

    /// <summary>Part of a ring; degrees clockwise from the right.</summary>
    public void Arc(SKRect r, float from, float sweep, Colour colour, float width) => Canvas.DrawArc(r, from, sweep, false, Paint(colour, width));

    public void Path(SKPath path, Colour colour, float stroke = 0) => Canvas.DrawPath(path, Paint(colour, stroke));

    /// <summary>A shape drawn on a grid of 24 by 24, as large as fits.</summary>
    public void Icon(SKPath shape, SKRect r, Colour colour)
    {
        float size = Math.Min(r.Width, r.Height);
        if (size <= 0 || colour.Alpha == 0)
            return;
        Canvas.Save();
        Canvas.Translate(Snap(r.MidX - size / 2), Snap(r.MidY - size / 2));
        Canvas.Scale(size / 24);
        Canvas.DrawPath(shape, Paint(colour));
        Canvas.Restore();
    }

    /// <summary>A bitmap that fills the box; a tint colours its light parts.</summary>
    public void Bitmap(SKImage image, SKRect r, Colour? tint = null, SKRect? part = null)
    {
        var paint = Paint(Colour.White);
        using var filter = tint is { } colour && colour != Colour.White ? SKColorFilter.CreateBlendMode(colour, SKBlendMode.Modulate) : null;
        paint.ColorFilter = filter;
        Canvas.DrawImage(image, part ?? SKRect.Create(image.Width, image.Height), r, Sharp, paint);
        paint.ColorFilter = null;
    }

    private static readonly SKSamplingOptions Sharp = new(SKFilterMode.Linear, SKMipmapMode.Linear);

    /// <summary>One line of plain text in a box, in the middle of its height; shortened when it is too long.</summary>
    public void Text(string text, SKRect r, TextStyle style, Colour? colour = null, Align align = Align.Start)
    {
        var run = Fonts.Shape(text, style);
        if (run.Width > r.Width + 0.5f)
            run = Fonts.Shorten(text, style, r.Width);
        Run(run, Along(align, r, run.Width), r.MidY + style.Size * Fonts.MiddleOfCapitals, colour ?? (style.Colour.Alpha > 0 ? style.Colour : Ink));
    }

    private static float Along(Align align, SKRect r, float width) => align switch
    {
        Align.Centre => r.MidX - width / 2,
        Align.End => r.Right - width,
        _ => r.Left,
    };

    /// <summary>Shaped text; <paramref name="baseline"/> is where its letters stand.</summary>
    public void Run(ShapedText run, float x, float baseline, Colour colour)
    {
        if (run.Blob is not null && colour.Alpha > 0)
            Canvas.DrawText(run.Blob, x, Snap(baseline), Paint(colour));
    }

    /// <summary>The shared paint, set for a fill or a line. Whoever changes more of it puts that back.</summary>
    public SKPaint Paint(Colour colour, float stroke = 0)
    {
        if (_colour != colour)
            _paint.Color = _colour = colour;
        if (_stroke != stroke)
        {
            _paint.Style = stroke > 0 ? SKPaintStyle.Stroke : SKPaintStyle.Fill;
            _paint.StrokeWidth = stroke;
            _paint.StrokeCap = SKStrokeCap.Round;
            _paint.StrokeJoin = SKStrokeJoin.Round;
            _stroke = stroke;
        }
        return _paint;
    }

    private void Rounded(SKRect r, float radius, SKPaint paint)
    {
        if (radius > 0)
            Canvas.DrawRoundRect(r, Math.Min(radius, r.Height / 2), Math.Min(radius, r.Height / 2), paint);
        else
            Canvas.DrawRect(r, paint);
    }
}
