using SkiaSharp;

namespace Benchside.Shell;

/// <summary>What painters paint on: a grid of their own, whatever the size of the picture. Shapes are written as in SVG paths.</summary>
internal sealed class Easel
{
    private static readonly Dictionary<string, SKPath> Shapes = [];
    private readonly Painter _g;

    static Easel() => Statics.OnReset(Shapes.Clear);

    private Easel(Painter g, float pixels) => (_g, Pixels) = (g, pixels);

    /// <summary>The height of the picture in pixels: small ones leave out what would only blur.</summary>
    public float Pixels { get; }

    public SKCanvas Canvas => _g.Canvas;

    public static Picture Paint(float width, float height, Action<Easel> paint) => new Painting(width, height, (g, box) =>
    {
        g.Canvas.Save();
        g.Canvas.Translate(box.Left, box.Top);
        g.Canvas.Scale(box.Width / width, box.Height / height);
        paint(new Easel(g, box.Height * g.PixelScale));
        g.Canvas.Restore();
    });

    public static SKPath Shape(string data)
    {
        if (!Shapes.TryGetValue(data, out var path))
        {
            // Faces make their own shapes, each another one.
            if (Shapes.Count > 4000)
                Shapes.Clear();
            Shapes[data] = path = SKPath.ParseSvgPathData(data);
            path.FillType = SKPathFillType.EvenOdd;
        }
        return path;
    }

    public static SKPath Form(Action<SKPathBuilder> build)
    {
        using var builder = new SKPathBuilder();
        build(builder);
        return builder.Detach();
    }

    public void Fill(string shape, Colour colour) => _g.Path(Shape(shape), colour);

    public void Fill(SKPath shape, Colour colour) => _g.Path(shape, colour);

    /// <summary>From one colour at the top of the grid to another at its foot.</summary>
    public void Fill(SKPath shape, Colour from, Colour to)
    {
        var box = shape.Bounds;
        using var shader = SKShader.CreateLinearGradient(new(0, box.Top), new(0, box.Bottom), [from, to], SKShaderTileMode.Clamp);
        var paint = _g.Paint(Colour.White);
        paint.Shader = shader;
        Canvas.DrawPath(shape, paint);
        paint.Shader = null;
    }

    public void Fill(string shape, Colour from, Colour to) => Fill(Shape(shape), from, to);

    public void Line(string shape, Colour colour, float width) => _g.Path(Shape(shape), colour, width);

    public void Line(SKPath shape, Colour colour, float width) => _g.Path(shape, colour, width);

    public void Box(float x, float y, float width, float height, Colour colour, float radius = 0)
    {
        if (radius > 0)
            Canvas.DrawRoundRect(SKRect.Create(x, y, width, height), radius, radius, _g.Paint(colour));
        else
            Canvas.DrawRect(SKRect.Create(x, y, width, height), _g.Paint(colour));
    }

    public void Disc(float x, float y, float radius, Colour colour) => _g.Circle(new(x, y), radius, colour);

    public void Ring(float x, float y, float radius, Colour colour, float width) => _g.Circle(new(x, y), radius, colour, width);

    public void Oval(float x, float y, float across, float down, Colour colour) => Canvas.DrawOval(x, y, across, down, _g.Paint(colour));

    /// <summary>Paints inside a shape only.</summary>
    public void Inside(SKPath shape, Action paint)
    {
        Canvas.Save();
        Canvas.ClipPath(shape, antialias: true);
        paint();
        Canvas.Restore();
    }

    /// <summary>Paints a grid of 100 by 100 into a square around a point.</summary>
    public void At(float x, float y, float size, Action paint, float turned = 0)
    {
        Canvas.Save();
        Canvas.Translate(x, y);
        if (turned != 0)
            Canvas.RotateDegrees(turned);
        Canvas.Scale(size / 100);
        Canvas.Translate(-50, -50);
        paint();
        Canvas.Restore();
    }

    /// <summary>Another picture, on a grid of 100 by 100.</summary>
    public void Picture(Picture picture) => picture.Draw(_g, SKRect.Create(100, 100), null);

    /// <summary>Bold letters around a point, made to fit a width.</summary>
    public void Letters(string text, float x, float y, float size, float width, Colour colour, float spacing = 0)
    {
        var style = new TextStyle(size, Weight.Bold, spacing);
        float natural = Fonts.Width(text, style);
        if (natural > width)
            style = style with { Size = size * width / natural, Spacing = spacing * width / natural };
        var run = Fonts.Shape(text, style);
        if (run.Blob is not null)
            Canvas.DrawText(run.Blob, x - (run.Width - style.Spacing) / 2, y + style.Size * 0.365f, _g.Paint(colour));
    }
}
