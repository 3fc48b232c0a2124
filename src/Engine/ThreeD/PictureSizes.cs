using System.Numerics;
using System.Runtime.CompilerServices;

namespace Benchside.Engine;

/// <summary>A picture in its own size and in ever smaller ones, so that it doesn't flicker far away.</summary>
internal sealed class PictureSizes
{
    private readonly List<Texels> _sizes = [];

    public unsafe PictureSizes(SKImage image)
    {
        var points = new uint[image.Width * image.Height];
        fixed (uint* start = points)
            image.ReadPixels(new SKImageInfo(image.Width, image.Height, SKColorType.Bgra8888, SKAlphaType.Premul), (nint)start, image.Width * 4);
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

/// <summary>The points of a picture, colours times opacity, in the order of the display.</summary>
internal sealed class Texels(int width, int height, uint[] points)
{
    /// <summary>Every second of the four channels: two are worked on at a time.</summary>
    private const uint Half2 = 0x00ff00ff;

    public int Width => width;

    public int Height => height;

    public Texels Half()
    {
        var (across, down) = (width / 2, height / 2);
        var half = new uint[across * down];
        for (int y = 0; y < down; y++)
            HalfRow(y, half.AsSpan(y * across, across));
        return new(across, down, half);
    }

    /// <summary>One row of the picture in half its size.</summary>
    public void HalfRow(int y, Span<uint> row)
    {
        var above = points.AsSpan(2 * y * width, width);
        var below = points.AsSpan((2 * y + 1) * width, width);
        for (int x = 0; x < row.Length; x++)
            row[x] = Mean(above[2 * x], above[2 * x + 1], below[2 * x], below[2 * x + 1]);
    }

    /// <summary>One row of the picture in twice its size: between two points lies their mean.</summary>
    public void DoubleRow(int y, Span<uint> row)
    {
        var above = points.AsSpan(y / 2 * width, width);
        var below = points.AsSpan(Math.Min((y + 1) / 2, height - 1) * width, width);
        uint left = Mean(above[0], below[0]);
        for (int x = 0; x < row.Length; x += 2)
        {
            int next = Math.Min(x / 2 + 1, width - 1);
            uint right = Mean(above[next], below[next]);
            row[x] = left;
            if (x + 1 < row.Length)
                row[x + 1] = Mean(left, right);
            left = right;
        }
    }

    private static uint Mean(uint a, uint b) => (a & b) + ((a ^ b) >> 1 & 0x7f7f7f7f);

    private static uint Mean(uint a, uint b, uint c, uint d)
    {
        uint low = (a & Half2) + (b & Half2) + (c & Half2) + (d & Half2) + 0x00020002;
        uint high = (a >> 8 & Half2) + (b >> 8 & Half2) + (c >> 8 & Half2) + (d >> 8 & Half2) + 0x00020002;
        return low >> 2 & Half2 | (high >> 2 & Half2) << 8;
    }

    /// <summary>Between the four nearest points.</summary>
    /// <param name="u">From 0 at the left edge to 1 at the right one.</param>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public uint Sample(float u, float v)
    {
        // In parts of 256 between two points.
        int x = Math.Clamp((int)(u * width * 256) - 128, 0, (width - 1) * 256), y = Math.Clamp((int)(v * height * 256) - 128, 0, (height - 1) * 256);
        int left = x >> 8, top = y >> 8, right = Math.Min(left + 1, width - 1), above = top * width, below = Math.Min(top + 1, height - 1) * width;
        uint across = (uint)x & 255, down = (uint)y & 255;
        return Mix(Mix(points[above + left], points[above + right], across), Mix(points[below + left], points[below + right], across), down);
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static uint Mix(uint a, uint b, uint part) =>
        ((a & Half2) * (256 - part) + (b & Half2) * part) >> 8 & Half2 | ((a >> 8 & Half2) * (256 - part) + (b >> 8 & Half2) * part) & ~Half2;
}
