using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Benchside.Engine;

/// <summary>
/// Paints a 3D scene without a graphics card, and shows the same: all processors fill triangles, each in its own rows of
/// the picture, and the nearest point wins. A still picture is painted twice as large, so that its edges are smooth.
/// </summary>
internal sealed class Painter3D
{
    /// <summary>Points of a picture beyond which smooth edges cost more memory than they are worth.</summary>
    private const int LargestSmooth = 4_000_000;

    /// <summary>Twice the area, in points, of a face that has one colour only.</summary>
    private const float SmallFace = 160;

    private static readonly ConditionalWeakTable<SKImage, PictureSizes> Pictures = [];

    private readonly List<Part> _parts = [];
    private uint[] _points = [];
    private float[] _depths = [];
    private int _width, _height;
    private SKImage? _image;
    private (Scene3D?, int, Camera3D, int, int, bool) _shown;

    private struct Corner
    {
        public float X, Y;

        /// <summary>1 for one metre from the eye, less for what is farther.</summary>
        public float Nearness;

        public float Haze;
        public Vector3 Colour;
        public Vector2 Texture;
    }

    private struct Face
    {
        public Corner A, B, C;
    }

    /// <summary>The faces of one solid that can be seen. Its list is used again for the next picture.</summary>
    private sealed class Part
    {
        public Solid Solid = null!;
        public PictureSizes? Picture;
        public float Distance;
        public readonly List<Face> Faces = [];
    }

    public void Paint(Painter g, SKRect box, View3D view)
    {
        int width = Math.Max(1, (int)MathF.Round(box.Width * g.PixelScale)), height = Math.Max(1, (int)MathF.Round(box.Height * g.PixelScale));
        bool isSmooth = !view.IsBlending && !view.IsMoving && (long)width * height <= LargestSmooth;
        var shown = (view.Scene, view.Version, view.Camera, width, height, isSmooth);
        if (_image is null || _shown != shown)
        {
            _image?.Dispose();
            _image = Paint(view.Scene, view.Camera, width, height, isSmooth);
            _shown = shown;
        }
        g.Canvas.DrawImage(_image, box, new SKSamplingOptions(SKFilterMode.Linear));
    }

    private SKImage Paint(Scene3D scene, Camera3D camera, int width, int height, bool isSmooth)
    {
        int times = isSmooth ? 2 : 1;
        (_width, _height) = (width * times, height * times);
        if (_points.Length < _width * _height)
            (_points, _depths) = (new uint[_width * _height], new float[_width * _height]);
        var parts = Collect(scene, camera);
        // Each processor reads every face: fewer, higher bands cost less than even shares gain.
        int rows = Math.Max(16, _height / (Environment.ProcessorCount * 2));
        uint back = Pack(Mesh.ToVector(scene.Background) * 255);
        var haze = Mesh.ToVector(scene.Background);
        Parallel.For(0, (_height + rows - 1) / rows, band =>
        {
            int top = band * rows, bottom = Math.Min(_height, top + rows);
            _points.AsSpan(top * _width, (bottom - top) * _width).Fill(back);
            _depths.AsSpan(top * _width, (bottom - top) * _width).Clear();
            foreach (var part in parts)
                foreach (ref readonly var face in CollectionsMarshal.AsSpan(part.Faces))
                    Fill(part, face, top, bottom, haze);
        });
        return ToImage(width, height, times);
    }

    private List<Part> Collect(Scene3D scene, Camera3D camera)
    {
        var solids = scene.Solids.FindAll(solid => solid is { IsVisible: true, Opacity: > 0 });
        while (_parts.Count < solids.Count)
            _parts.Add(new());
        var view = camera.Matrix((float)_width / _height);
        Parallel.For(0, solids.Count, i =>
        {
            var part = _parts[i];
            (part.Solid, part.Picture) = (solids[i], solids[i].Picture is { } picture ? Pictures.GetValue(picture.Image, image => new(image)) : null);
            part.Distance = Vector3.Distance(camera.Eye, part.Solid.Middle);
            part.Faces.Clear();
            Collect(part, scene, camera.Eye, view);
        });
        var parts = _parts.GetRange(0, solids.Count);
        return [.. parts.Where(part => !part.Solid.Blends), .. parts.Where(part => part.Solid.Blends).OrderByDescending(part => part.Distance)];
    }

    private void Collect(Part part, Scene3D scene, Vector3 eye, Matrix4x4 view)
    {
        var solid = part.Solid;
        var (whole, vertices, tint, isMoved) = (solid.Place * view, solid.Mesh.Vertices, Mesh.ToVector(solid.Tint.Colour), !solid.Place.IsIdentity);
        Span<Vector4> bounds = stackalloc Vector4[8];
        for (int i = 0; i < 8; i++)
            bounds[i] = Vector4.Transform(new Vector4(((i & 1) == 0 ? solid.Mesh.Low : solid.Mesh.High).X, ((i & 2) == 0 ? solid.Mesh.Low : solid.Mesh.High).Y, ((i & 4) == 0 ? solid.Mesh.Low : solid.Mesh.High).Z, 1), whole);
        if (IsOutside(bounds))
            return;
        Span<Vector4> seen = stackalloc Vector4[3];
        Span<Corner> corners = stackalloc Corner[4];
        for (int i = 0; i < vertices.Length; i += 3)
        {
            for (int k = 0; k < 3; k++)
                seen[k] = Vector4.Transform(new Vector4(vertices[i + k].Position, 1), whole);
            if (IsOutside(seen))
                continue;
            bool isCut = seen[0].W < Camera3D.Near || seen[1].W < Camera3D.Near || seen[2].W < Camera3D.Near;
            float area = isCut ? 0 : AreaOf(seen);
            if (!isCut && area <= 0)
                continue;
            if (!isCut && area < SmallFace && part.Picture is null)
            {
                var light = LightOf(vertices[i]);
                part.Faces.Add(new() { A = At(vertices[i], seen[0], light), B = At(vertices[i + 1], seen[1], light), C = At(vertices[i + 2], seen[2], light) });
                continue;
            }
            int count = 0;
            for (int k = 0; k < 3; k++)
            {
                int next = (k + 1) % 3;
                if (seen[k].W >= Camera3D.Near)
                    corners[count++] = At(vertices[i + k], seen[k], LightOf(vertices[i + k]));
                // Where an edge passes the eye, a new corner stands just before it.
                if (isCut && seen[k].W < Camera3D.Near != seen[next].W < Camera3D.Near)
                {
                    float way = (Camera3D.Near - seen[k].W) / (seen[next].W - seen[k].W);
                    Vertex from = vertices[i + k], to = vertices[i + next];
                    Vertex between = new(Vector3.Lerp(from.Position, to.Position, way), from.Normal, Vector3.Lerp(from.Colour, to.Colour, way), Vector2.Lerp(from.Texture, to.Texture, way));
                    corners[count++] = At(between, Vector4.Lerp(seen[k], seen[next], way), LightOf(between));
                }
            }
            for (int k = 2; k < count; k++)
                if (!isCut || Area(corners[0], corners[k - 1], corners[k]) < 0)
                    part.Faces.Add(new() { A = corners[0], B = corners[k - 1], C = corners[k] });
        }

        (Vector3 Colour, float Fog) LightOf(in Vertex vertex)
        {
            var place = isMoved ? Vector3.Transform(vertex.Position, solid.Place) : vertex.Position;
            var colour = solid.Tint.Strength == 0 ? vertex.Colour : Vector3.Lerp(vertex.Colour, tint, solid.Tint.Strength);
            if (!solid.IsLight)
                colour = scene.LightOn(place, isMoved ? Vector3.Normalize(Vector3.TransformNormal(vertex.Normal, solid.Place)) : vertex.Normal, colour, solid.Shine, eye);
            return (colour, scene.FogAt(Vector3.Distance(place, eye)));
        }

        Corner At(in Vertex vertex, Vector4 at, (Vector3 Colour, float Fog) light)
        {
            float nearness = 1 / at.W;
            return new()
            {
                X = (at.X * nearness + 1) / 2 * _width,
                Y = (1 - at.Y * nearness) / 2 * _height,
                Nearness = nearness,
                Colour = light.Colour * ((1 - light.Fog) * nearness),
                Haze = light.Fog * nearness,
                Texture = vertex.Texture * nearness,
            };
        }
    }

    /// <summary>All corners lie behind the eye, or beyond the same edge of the picture.</summary>
    private static bool IsOutside(Span<Vector4> corners)
    {
        bool behind = true, right = true, left = true, above = true, below = true;
        foreach (var corner in corners)
        {
            behind &= corner.W < Camera3D.Near;
            right &= corner.X > corner.W;
            left &= corner.X < -corner.W;
            above &= corner.Y > corner.W;
            below &= corner.Y < -corner.W;
        }
        return behind || right || left || above || below;
    }

    /// <summary>Twice the area in points of the picture; 0 or less for what is seen from behind.</summary>
    private float AreaOf(Span<Vector4> seen)
    {
        float ax = seen[0].X / seen[0].W, ay = seen[0].Y / seen[0].W;
        return ((seen[1].X / seen[1].W - ax) * (seen[2].Y / seen[2].W - ay) - (seen[1].Y / seen[1].W - ay) * (seen[2].X / seen[2].W - ax)) * _width * _height / 4;
    }

    /// <summary>Twice the area in points of the picture; below 0 for a front, since rows count downwards.</summary>
    private static float Area(in Corner a, in Corner b, in Corner c) => (b.X - a.X) * (c.Y - a.Y) - (b.Y - a.Y) * (c.X - a.X);

    private void Fill(Part part, in Face face, int top, int bottom, Vector3 background)
    {
        ref readonly var a = ref face.A;
        ref readonly var b = ref face.B;
        ref readonly var c = ref face.C;
        int first = Math.Max(top, (int)MathF.Ceiling(Math.Min(a.Y, Math.Min(b.Y, c.Y)) - 0.5f)), last = Math.Min(bottom - 1, (int)MathF.Floor(Math.Max(a.Y, Math.Max(b.Y, c.Y)) - 0.5f));
        if (first > last)
            return;
        int left = Math.Max(0, (int)MathF.Ceiling(Math.Min(a.X, Math.Min(b.X, c.X)) - 0.5f)), right = Math.Min(_width - 1, (int)MathF.Floor(Math.Max(a.X, Math.Max(b.X, c.X)) - 0.5f));
        float area = Area(a, b, c);
        if (left > right || area == 0)
            return;
        // The share that the corners b and c have in a point, and how it grows from point to point.
        float bAcross = (c.Y - a.Y) / area, bDown = -(c.X - a.X) / area, cAcross = -(b.Y - a.Y) / area, cDown = (b.X - a.X) / area;
        bool isSmall = part.Picture is null && MathF.Abs(area) < SmallFace;
        uint flat = isSmall ? Pack((a.Colour + b.Colour + c.Colour + background * (a.Haze + b.Haze + c.Haze)) / (a.Nearness + b.Nearness + c.Nearness) * 255) : 0;
        var picture = part.Picture?.For(a.Texture / a.Nearness, b.Texture / b.Nearness, c.Texture / c.Nearness, MathF.Abs(area));
        float opacity = part.Solid.Opacity;
        bool blends = part.Solid.Blends;
        for (int y = first; y <= last; y++)
        {
            float x0 = left + 0.5f - a.X, y0 = y + 0.5f - a.Y, shareB = bAcross * x0 + bDown * y0, shareC = cAcross * x0 + cDown * y0;
            int at = y * _width + left;
            for (int x = left; x <= right; x++, at++, shareB += bAcross, shareC += cAcross)
            {
                if (shareB < 0 || shareC < 0 || shareB + shareC > 1)
                    continue;
                float nearness = a.Nearness + shareB * (b.Nearness - a.Nearness) + shareC * (c.Nearness - a.Nearness);
                if (nearness <= _depths[at])
                    continue;
                if (isSmall && !blends)
                {
                    (_points[at], _depths[at]) = (flat, nearness);
                    continue;
                }
                float whole = 1 / nearness, haze = (a.Haze + shareB * (b.Haze - a.Haze) + shareC * (c.Haze - a.Haze)) * whole, alpha = 1;
                var colour = (a.Colour + shareB * (b.Colour - a.Colour) + shareC * (c.Colour - a.Colour)) * whole;
                if (picture is not null)
                {
                    var texel = picture.Sample((a.Texture + shareB * (b.Texture - a.Texture) + shareC * (c.Texture - a.Texture)) * whole);
                    alpha = texel.W;
                    colour *= new Vector3(texel.X, texel.Y, texel.Z);
                }
                colour += background * (haze * alpha);
                if (!blends)
                {
                    (_points[at], _depths[at]) = (Pack(colour * 255), nearness);
                    continue;
                }
                uint old = _points[at];
                _points[at] = Pack(colour * (255 * opacity) + new Vector3(old & 255, old >> 8 & 255, old >> 16 & 255) * (1 - alpha * opacity));
            }
        }
    }

    private static uint Pack(Vector3 colour)
    {
        colour = Vector3.Clamp(colour + new Vector3(0.5f), Vector3.Zero, new(255));
        return (uint)colour.X | (uint)colour.Y << 8 | (uint)colour.Z << 16 | 0xff000000;
    }

    private unsafe SKImage ToImage(int width, int height, int times)
    {
        var info = new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Opaque);
        if (times == 2)
        {
            var small = new uint[width * height];
            Parallel.For(0, height, y =>
            {
                var above = _points.AsSpan(2 * y * _width, _width);
                var below = _points.AsSpan((2 * y + 1) * _width, _width);
                for (int x = 0; x < width; x++)
                    small[y * width + x] = Mean(above[2 * x], above[2 * x + 1], below[2 * x], below[2 * x + 1]);
            });
            fixed (uint* points = small)
                return SKImage.FromPixelCopy(info, (nint)points);
        }
        fixed (uint* points = _points)
            return SKImage.FromPixelCopy(info, (nint)points);
    }

    /// <summary>Two of the four channels at a time.</summary>
    private static uint Mean(uint a, uint b, uint c, uint d)
    {
        const uint half = 0x00ff00ff;
        uint low = (a & half) + (b & half) + (c & half) + (d & half) + 0x00020002;
        uint high = (a >> 8 & half) + (b >> 8 & half) + (c >> 8 & half) + (d >> 8 & half) + 0x00020002;
        return low >> 2 & half | (high >> 2 & half) << 8;
    }

    /// <summary>A picture in its own size and in ever smaller ones, so that it doesn't flicker far away.</summary>
    private sealed class PictureSizes
    {
        private readonly List<Texels> _sizes = [];

        public unsafe PictureSizes(SKImage image)
        {
            var points = new uint[image.Width * image.Height];
            fixed (uint* start = points)
                image.ReadPixels(new SKImageInfo(image.Width, image.Height, SKColorType.Rgba8888, SKAlphaType.Premul), (nint)start, image.Width * 4);
            for (var size = new Texels(image.Width, image.Height, points); ; size = size.Half())
            {
                _sizes.Add(size);
                if (size.Width < 4 || size.Height < 4)
                    return;
            }
        }

        /// <summary>The size whose points are about as large as those of the screen.</summary>
        /// <param name="area">That the face takes there.</param>
        public Texels For(Vector2 a, Vector2 b, Vector2 c, float area)
        {
            var (own, ab, ac) = (_sizes[0], b - a, c - a);
            float texels = MathF.Abs(ab.X * ac.Y - ab.Y * ac.X) * own.Width * own.Height;
            return _sizes[Math.Clamp((int)MathF.Round(0.5f * MathF.Log2(Math.Max(1, texels / area)) - 0.2f), 0, _sizes.Count - 1)];
        }
    }

    private sealed class Texels(int width, int height, uint[] points)
    {
        public int Width => width;

        public int Height => height;

        public Texels Half()
        {
            var (across, down) = (width / 2, height / 2);
            var half = new uint[across * down];
            for (int y = 0; y < down; y++)
                for (int x = 0; x < across; x++)
                {
                    int at = 2 * y * width + 2 * x;
                    half[y * across + x] = Mean(points[at], points[at + 1], points[at + width], points[at + width + 1]);
                }
            return new(across, down, half);
        }

        /// <summary>Between the four nearest points.</summary>
        public Vector4 Sample(Vector2 place)
        {
            float x = Math.Clamp(place.X * width - 0.5f, 0, width - 1), y = Math.Clamp(place.Y * height - 0.5f, 0, height - 1);
            int left = (int)x, top = (int)y, right = Math.Min(left + 1, width - 1), bottom = Math.Min(top + 1, height - 1);
            var above = Vector4.Lerp(Point(left, top), Point(right, top), x - left);
            return Vector4.Lerp(above, Vector4.Lerp(Point(left, bottom), Point(right, bottom), x - left), y - top);
        }

        private Vector4 Point(int x, int y)
        {
            uint point = points[y * width + x];
            return new Vector4(point & 255, point >> 8 & 255, point >> 16 & 255, point >> 24) / 255;
        }
    }
}
