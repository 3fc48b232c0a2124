using System.Collections.Concurrent;
using System.Numerics;
using System.Runtime.CompilerServices;

namespace Benchside.Engine;

/// <summary>
/// Paints a 3D scene without a graphics card, and shows the same: all processors fill triangles, each in its own rows of
/// the picture, and the nearest point wins. A still picture is painted twice as large, so that its edges are smooth; one
/// that moves is painted half as large on the lower levels of quality.
/// </summary>
internal sealed partial class Painter3D : IDisposable
{
    /// <summary>Points of a picture beyond which smooth edges cost more memory than they are worth.</summary>
    private const int LargestSmooth = 4_000_000;

    /// <summary>For each processor, so that none waits long for the last.</summary>
    private const int BandsEach = 4;

    private readonly ConditionalWeakTable<SKImage, PictureSizes> _pictures = [];
    private readonly List<Part> _parts = [];

    /// <summary>One for each processor, to paint in. The whole picture twice as large would take 70 MB.</summary>
    private readonly ConcurrentBag<Band> _free = [];

    /// <summary>What is shown, and what is only painted half as large.</summary>
    private uint[] _points = [], _halved = [];

    private int _width, _height, _bandRows, _bands;
    private SKImage? _image;
    private (Scene3D? Scene, int, Camera3D, int, int, float) _shown;

    public void Paint(Painter g, SKRect box, View3D view)
    {
        bool isMoving = view.IsBlending || view.IsMoving;
        int width = Math.Max(1, (int)MathF.Round(box.Width * g.PixelScale)), height = Math.Max(1, (int)MathF.Round(box.Height * g.PixelScale));
        bool isSmooth = !isMoving && Quality3D.Now.IsSmooth && (long)width * height <= LargestSmooth;
        float scale = isSmooth ? 2 : isMoving && Quality3D.Now.IsHalvedMoving ? 0.5f : 1;
        var shown = (view.Scene, view.Version, view.Camera, width, height, scale);
        if (_image is null || _shown != shown)
        {
            // Another hall has other pictures, and a court alone takes 10 MB.
            if (_shown.Scene != view.Scene)
            {
                _parts.Clear();
                _pictures.Clear();
            }
            _image?.Dispose();
            _image = Paint(view.Scene, view.Camera, width, height, scale);
            _shown = shown;
        }
        Show(g, box, _image);
    }

    /// <summary>Point on point the canvas only copies it. That is ten times as fast as anything else.</summary>
    private static void Show(Painter g, SKRect box, SKImage image)
    {
        var matrix = g.Canvas.TotalMatrix;
        if (matrix.SkewX != 0 || matrix.SkewY != 0 || MathF.Abs(matrix.ScaleX * box.Width - image.Width) > 1
            || MathF.Abs(matrix.ScaleY * box.Height - image.Height) > 1)
        {
            g.Canvas.DrawImage(image, box, new SKSamplingOptions(SKFilterMode.Linear));
            return;
        }
        var corner = matrix.MapPoint(box.Location);
        g.Canvas.Save();
        g.Canvas.ResetMatrix();
        g.Canvas.DrawImage(image, MathF.Round(corner.X), MathF.Round(corner.Y), new SKSamplingOptions(SKFilterMode.Nearest));
        g.Canvas.Restore();
    }

    /// <param name="scale">How large it is painted, as a part of what is shown: 2, 1 or a half.</param>
    private SKImage Paint(Scene3D scene, Camera3D camera, int width, int height, float scale)
    {
        (_width, _height) = ((int)MathF.Ceiling(width * scale), (int)MathF.Ceiling(height * scale));
        // An even number of rows: two become one.
        _bandRows = Math.Max(16, _height / (Environment.ProcessorCount * BandsEach) + 2 & ~1);
        _bands = (_height + _bandRows - 1) / _bandRows;
        if (_points.Length < width * height)
            _points = Allocate(width * height);
        if (scale < 1 && _halved.Length < _width * _height)
            _halved = new uint[_width * _height];
        var parts = Collect(scene, camera);
        uint back = Pack(Mesh.ToVector(scene.Background) * 255);
        var haze = Mesh.ToVector(scene.Background);
        Parallel.For(0, _bands, number =>
        {
            var band = _free.TryTake(out var free) ? free : new();
            band.Begin(number * _bandRows, Math.Min(_height, (number + 1) * _bandRows), _width, back);
            foreach (var part in parts)
                Fill(part, number, band, haze);
            if (scale == 2)
                Halve(band, width);
            else
                band.Points.AsSpan(0, (band.Bottom - band.Top) * _width).CopyTo((scale < 1 ? _halved : _points).AsSpan(band.Top * _width));
            _free.Add(band);
        });
        if (scale < 1)
        {
            var painted = new Texels(_width, _height, _halved);
            Parallel.For(0, height, y => painted.DoubleRow(y, _points.AsSpan(y * width, width)));
        }
        return ToImage(_points, width, height);
    }

    private void Halve(Band band, int width)
    {
        var painted = new Texels(_width, band.Bottom - band.Top, band.Points);
        for (int y = 0; y < painted.Height / 2; y++)
            painted.HalfRow(y, _points.AsSpan((band.Top / 2 + y) * width, width));
    }

    public void Dispose() => _image?.Dispose();

    private static uint Pack(Vector3 colour)
    {
        colour = Vector3.Clamp(colour + new Vector3(0.5f), Vector3.Zero, new(255));
        return (uint)colour.X << 16 | (uint)colour.Y << 8 | (uint)colour.Z | 0xff000000;
    }

    /// <summary>The canvas reads the points where they are: they may not be moved.</summary>
    private static uint[] Allocate(int count) => GC.AllocateUninitializedArray<uint>(count, pinned: true);

    private static unsafe SKImage ToImage(uint[] points, int width, int height)
    {
        using var pixels = new SKPixmap(new SKImageInfo(width, height, SKColorType.Bgra8888, SKAlphaType.Opaque), (nint)Unsafe.AsPointer(ref points[0]));
        // Whoever still shows the picture keeps its points alive.
        return SKImage.FromPixels(pixels, (_, _) => { }, points);
    }
}
