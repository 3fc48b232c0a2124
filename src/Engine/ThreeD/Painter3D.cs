using System.Numerics;
using System.Runtime.CompilerServices;

namespace Benchside.Engine;

/// <summary>
/// Paints a 3D scene without a graphics card, and shows the same: all processors fill triangles, each in its own rows of
/// the picture, and the nearest point wins. A still picture is painted twice as large, so that its edges are smooth; one
/// that moves is painted half as large on the lower levels of quality.
/// </summary>
internal sealed partial class Painter3D
{
    /// <summary>Points of a picture beyond which smooth edges cost more memory than they are worth.</summary>
    private const int LargestSmooth = 4_000_000;

    /// <summary>For each processor, so that none waits long for the last.</summary>
    private const int BandsEach = 4;

    private static readonly ConditionalWeakTable<SKImage, PictureSizes> Pictures = [];

    private readonly List<Part> _parts = [];
    private uint[] _points = [], _resized = [];
    private float[] _depths = [];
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
                Pictures.Clear();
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
        if (matrix.SkewX != 0 || matrix.SkewY != 0 || MathF.Abs(matrix.ScaleX * box.Width - image.Width) > 1 || MathF.Abs(matrix.ScaleY * box.Height - image.Height) > 1)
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
        if (_points.Length < _width * _height)
            (_points, _depths) = (Allocate(_width * _height), new float[_width * _height]);
        _bandRows = Math.Max(16, (_height + Environment.ProcessorCount * BandsEach - 1) / (Environment.ProcessorCount * BandsEach));
        _bands = (_height + _bandRows - 1) / _bandRows;
        var parts = Collect(scene, camera);
        uint back = Pack(Mesh.ToVector(scene.Background) * 255);
        var haze = Mesh.ToVector(scene.Background);
        Parallel.For(0, _bands, band =>
        {
            int top = band * _bandRows, bottom = Math.Min(_height, top + _bandRows);
            _points.AsSpan(top * _width, (bottom - top) * _width).Fill(back);
            _depths.AsSpan(top * _width, (bottom - top) * _width).Clear();
            foreach (var part in parts)
                Fill(part, band, top, bottom, haze);
        });
        if (scale == 1)
            return ToImage(_points, width, height);
        if (_resized.Length < width * height)
            _resized = Allocate(width * height);
        var painted = new Texels(_width, _height, _points);
        Parallel.For(0, height, y =>
        {
            var row = _resized.AsSpan(y * width, width);
            if (scale == 2)
                painted.HalfRow(y, row);
            else
                painted.DoubleRow(y, row);
        });
        return ToImage(_resized, width, height);
    }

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
