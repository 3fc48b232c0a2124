using System.Numerics;
using System.Runtime.InteropServices;

namespace Benchside.Engine;

/// <content>Fills the faces of a band, point by point.</content>
internal sealed partial class Painter3D
{
    /// <summary>Some rows of the picture while they are painted.</summary>
    private sealed class Band
    {
        public uint[] Points = [];
        public float[] Depths = [];
        public int Top, Bottom;

        public void Begin(int top, int bottom, int width, uint background)
        {
            (Top, Bottom) = (top, bottom);
            int count = (bottom - top) * width;
            if (Points.Length < count)
                (Points, Depths) = (new uint[count], new float[count]);
            Points.AsSpan(0, count).Fill(background);
            Depths.AsSpan(0, count).Clear();
        }
    }

    private void Fill(Part part, int number, Band band, Vector3 background)
    {
        foreach (ref readonly var face in CollectionsMarshal.AsSpan(part.Flats[number]))
            Fill(face, band);
        foreach (ref readonly var face in CollectionsMarshal.AsSpan(part.Faces[number]))
            if (part.Solid.Blends)
                Blend(part, face, band, background);
            else
                Fill(part, face, band, background);
    }

    /// <summary>The part of a row that a triangle covers, and what grows from point to point.</summary>
    private readonly struct Rows
    {
        private readonly Vector2 _first;
        private readonly float _bAcross, _bDown, _cAcross, _cDown;
        private readonly int _left, _right;

        public readonly int First, Last;

        public Rows(Vector3 a, Vector3 b, Vector3 c, int top, int bottom, int width)
        {
            float area = (b.X - a.X) * (c.Y - a.Y) - (b.Y - a.Y) * (c.X - a.X);
            First = Math.Max(top, (int)MathF.Ceiling(Math.Min(a.Y, Math.Min(b.Y, c.Y)) - 0.5f));
            Last = area == 0 ? First - 1 : Math.Min(bottom - 1, (int)MathF.Floor(Math.Max(a.Y, Math.Max(b.Y, c.Y)) - 0.5f));
            _left = (int)MathF.Ceiling(Math.Max(0, Math.Min(a.X, Math.Min(b.X, c.X)) - 0.5f));
            _right = (int)MathF.Floor(Math.Min(width, Math.Max(a.X, Math.Max(b.X, c.X)) + 0.5f)) - 1;
            _first = new(a.X - 0.5f, a.Y - 0.5f);
            // The share that the corners b and c have in a point, and how it grows from point to point.
            (_bAcross, _bDown) = ((c.Y - a.Y) / area, -(c.X - a.X) / area);
            (_cAcross, _cDown) = (-(b.Y - a.Y) / area, (b.X - a.X) / area);
        }

        /// <summary>How a value with the given differences from the corner a grows across.</summary>
        public float Across(float b, float c) => _bAcross * b + _cAcross * c;

        public Vector3 Across(Vector3 b, Vector3 c) => _bAcross * b + _cAcross * c;

        /// <summary>The points of a row, both ends included, and the shares of b and c at its left one.</summary>
        public (int Left, int Right, float B, float C) Row(int y)
        {
            float down = y - _first.Y, b = _bDown * down - _bAcross * _first.X, c = _cDown * down - _cAcross * _first.X;
            float from = _left, to = _right;
            // None of the three shares may be below zero. A hair's breadth more closes the seams between faces.
            Cut(b, _bAcross);
            Cut(c, _cAcross);
            Cut(1 - b - c, -_bAcross - _cAcross);
            int left = (int)MathF.Ceiling(from - 0.001f), right = (int)MathF.Floor(to + 0.001f);
            return (left, right, b + _bAcross * left, c + _cAcross * left);

            void Cut(float share, float across)
            {
                if (across > 0)
                    from = Math.Max(from, -share / across);
                else if (across < 0)
                    to = Math.Min(to, -share / across);
                else if (share < 0)
                    to = -1;
            }
        }
    }

    private void Fill(in Flat face, Band band)
    {
        var (a, b, c) = (face.A, face.B, face.C);
        var (points, depths) = (band.Points, band.Depths);
        int first = Math.Max(band.Top, (int)MathF.Ceiling(Math.Min(a.Y, Math.Min(b.Y, c.Y)) - 0.5f)),
            last = Math.Min(band.Bottom - 1, (int)MathF.Floor(Math.Max(a.Y, Math.Max(b.Y, c.Y)) - 0.5f));
        int left = Math.Max(0, (int)MathF.Ceiling(Math.Min(a.X, Math.Min(b.X, c.X)) - 0.5f)),
            right = Math.Min(_width - 1, (int)MathF.Floor(Math.Max(a.X, Math.Max(b.X, c.X)) - 0.5f));
        float area = (b.X - a.X) * (c.Y - a.Y) - (b.Y - a.Y) * (c.X - a.X);
        if (first > last || left > right || area == 0)
            return;
        float part = 1 / area, bAcross = (c.Y - a.Y) * part, bDown = (a.X - c.X) * part, cAcross = (a.Y - b.Y) * part, cDown = (b.X - a.X) * part;
        float nearB = b.Z - a.Z, nearC = c.Z - a.Z, nearAcross = bAcross * nearB + cAcross * nearC, x0 = left + 0.5f - a.X;
        for (int y = first; y <= last; y++)
        {
            float y0 = y + 0.5f - a.Y, shareB = bAcross * x0 + bDown * y0, shareC = cAcross * x0 + cDown * y0, nearness = a.Z + shareB * nearB + shareC * nearC;
            int at = (y - band.Top) * _width + left;
            for (int x = left; x <= right; x++, at++, shareB += bAcross, shareC += cAcross, nearness += nearAcross)
                if (shareB >= 0 && shareC >= 0 && shareB + shareC <= 1 && nearness > depths[at])
                    (points[at], depths[at]) = (face.Colour, nearness);
        }
    }

    /// <summary>A large face: its light changes from corner to corner, and it may have a picture.</summary>
    private void Fill(Part part, in Face face, Band band, Vector3 background)
    {
        var (a, b, c) = (face.A.At, face.B.At, face.C.At);
        var rows = new Rows(a, b, c, band.Top, band.Bottom, _width);
        if (rows.First > rows.Last)
            return;
        if (part.Picture is { } picture)
        {
            FillPicture(picture, face, rows, band, background);
            return;
        }
        // In 65536 parts of a step of colour: no point needs a division or a limit.
        Vector3 colour = Shade(face.A, background), toB = Shade(face.B, background) - colour, toC = Shade(face.C, background) - colour,
            across = rows.Across(toB, toC);
        int redAcross = (int)across.X, greenAcross = (int)across.Y, blueAcross = (int)across.Z;
        float nearB = b.Z - a.Z, nearC = c.Z - a.Z, nearAcross = rows.Across(nearB, nearC);
        for (int y = rows.First; y <= rows.Last; y++)
        {
            var (left, right, shareB, shareC) = rows.Row(y);
            if (left > right)
                continue;
            var begin = colour + shareB * toB + shareC * toC;
            int red = (int)begin.X, green = (int)begin.Y, blue = (int)begin.Z;
            float nearness = a.Z + shareB * nearB + shareC * nearC;
            var points = band.Points.AsSpan((y - band.Top) * _width + left, right - left + 1);
            var depths = band.Depths.AsSpan((y - band.Top) * _width + left, right - left + 1);
            for (int x = 0; x < points.Length && x < depths.Length; x++)
            {
                if (nearness > depths[x])
                {
                    depths[x] = nearness;
                    points[x] = (uint)(red & 0xff0000 | green >> 8 & 0xff00 | blue >> 16 & 255) | 0xff000000;
                }
                (nearness, red, green, blue) = (nearness + nearAcross, red + redAcross, green + greenAcross, blue + blueAcross);
            }
        }
    }

    /// <summary>Behind its haze, and far enough from both ends of the scale that rounding stays between them.</summary>
    private static Vector3 Shade(in Corner corner, Vector3 background) =>
        Vector3.Clamp((corner.Colour * (1 - corner.Haze) + background * corner.Haze) * 255 + new Vector3(0.5f), Vector3.One, new(254.9f)) * 65536;

    private void FillPicture(PictureSizes picture, in Face face, Rows rows, Band band, Vector3 background)
    {
        var (a, b, c) = (face.A.At, face.B.At, face.C.At);
        var texels = picture.For(face.A.Texture, face.B.Texture, face.C.Texture, MathF.Abs((b.X - a.X) * (c.Y - a.Y) - (b.Y - a.Y) * (c.X - a.X)));
        // Places on the picture have to be divided by the nearness; light changes little enough without.
        Vector3 texture = new(face.A.Texture * a.Z, a.Z), toB = new Vector3(face.B.Texture * b.Z, b.Z) - texture,
            toC = new Vector3(face.C.Texture * c.Z, c.Z) - texture, across = rows.Across(toB, toC);
        Vector3 light = Light(face.A), lightB = Light(face.B) - light, lightC = Light(face.C) - light, lightAcross = rows.Across(lightB, lightC);
        var haze = background * (255 * (face.A.Haze + face.B.Haze + face.C.Haze) / 3) + new Vector3(0.5f);
        for (int y = rows.First; y <= rows.Last; y++)
        {
            var (left, right, shareB, shareC) = rows.Row(y);
            if (left > right)
                continue;
            var (place, shade) = (texture + shareB * toB + shareC * toC, light + shareB * lightB + shareC * lightC);
            var points = band.Points.AsSpan((y - band.Top) * _width + left, right - left + 1);
            var depths = band.Depths.AsSpan((y - band.Top) * _width + left, right - left + 1);
            for (int x = 0; x < points.Length && x < depths.Length; x++, place += across, shade += lightAcross)
            {
                if (place.Z <= depths[x])
                    continue;
                float whole = 1 / place.Z;
                uint texel = texels.Sample(place.X * whole, place.Y * whole);
                var colour = Vector3.Min(new Vector3(texel >> 16 & 255, texel >> 8 & 255, texel & 255) * shade + haze, new(255));
                depths[x] = place.Z;
                points[x] = (uint)(int)colour.X << 16 | (uint)(int)colour.Y << 8 | (uint)(int)colour.Z | 0xff000000;
            }
        }

        static Vector3 Light(in Corner corner) => Vector3.Max(corner.Colour * (1 - corner.Haze), Vector3.Zero);
    }

    /// <summary>What lies behind it shines through.</summary>
    private void Blend(Part part, in Face face, Band band, Vector3 background)
    {
        var (a, b, c) = (face.A.At, face.B.At, face.C.At);
        var rows = new Rows(a, b, c, band.Top, band.Bottom, _width);
        var texels = part.Picture?.For(face.A.Texture, face.B.Texture, face.C.Texture, MathF.Abs((b.X - a.X) * (c.Y - a.Y) - (b.Y - a.Y) * (c.X - a.X)));
        Vector3 texture = new(face.A.Texture * a.Z, a.Z), toB = new Vector3(face.B.Texture * b.Z, b.Z) - texture,
            toC = new Vector3(face.C.Texture * c.Z, c.Z) - texture, across = rows.Across(toB, toC);
        Vector3 light = face.A.Colour * (1 - face.A.Haze), lightB = face.B.Colour * (1 - face.B.Haze) - light,
            lightC = face.C.Colour * (1 - face.C.Haze) - light, lightAcross = rows.Across(lightB, lightC);
        var haze = background * (255 * (face.A.Haze + face.B.Haze + face.C.Haze) / 3);
        float opacity = part.Solid.Opacity;
        for (int y = rows.First; y <= rows.Last; y++)
        {
            var (left, right, shareB, shareC) = rows.Row(y);
            var (place, shade) = (texture + shareB * toB + shareC * toC, light + shareB * lightB + shareC * lightC);
            for (int at = (y - band.Top) * _width + left, end = at + right - left; at <= end; at++, place += across, shade += lightAcross)
            {
                if (place.Z <= band.Depths[at])
                    continue;
                float whole = 1 / place.Z;
                uint texel = texels is null ? uint.MaxValue : texels.Sample(place.X * whole, place.Y * whole);
                if (texel == 0)
                    continue;
                float alpha = (texel >> 24) / 255f;
                var colour = new Vector3(texel >> 16 & 255, texel >> 8 & 255, texel & 255) * shade + haze * alpha;
                uint old = band.Points[at];
                band.Points[at] = Pack(colour * opacity + new Vector3(old >> 16 & 255, old >> 8 & 255, old & 255) * (1 - alpha * opacity));
            }
        }
    }
}
