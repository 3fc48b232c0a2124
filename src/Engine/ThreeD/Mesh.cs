using System.Numerics;

namespace Benchside.Engine;

/// <summary>A corner of a triangle; the normal points out of the surface.</summary>
public readonly record struct Vertex(Vector3 Position, Vector3 Normal, Vector3 Colour, Vector2 Texture);

/// <summary>
/// A shape made of triangles, three corners each, counted against the clock as seen from outside. Shapes that never
/// move apart are best joined into one.
/// </summary>
public sealed class Mesh(IEnumerable<Vertex> vertices)
{
    private static readonly Vector3[] Sides = [Vector3.UnitX, -Vector3.UnitX, Vector3.UnitY, -Vector3.UnitY, Vector3.UnitZ, -Vector3.UnitZ];

    public Vertex[] Vertices { get; } = [.. vertices];

    public static Vector3 ToVector(Colour colour) => new Vector3(colour.Red, colour.Green, colour.Blue) / 255;

    public static Mesh Join(params IEnumerable<Mesh> parts) => new(parts.SelectMany(part => part.Vertices));

    public Mesh At(Vector3 place) => new(Vertices.Select(v => v with { Position = v.Position + place }));

    public Mesh Turned(Matrix4x4 turn) => new(Vertices.Select(v => v with { Position = Vector3.Transform(v.Position, turn), Normal = Vector3.TransformNormal(v.Normal, turn) }));

    /// <summary>A box around the origin.</summary>
    public static Mesh Box(Vector3 size, Colour colour) => new(Sides.SelectMany(normal =>
    {
        var across = new Vector3(normal.Y, normal.Z, normal.X);
        return Rectangle(normal * size / 2, across * size, Vector3.Cross(across, normal) * size, colour).Vertices;
    }));

    /// <summary>A flat piece with its middle there; its picture's top lies where <paramref name="down"/> begins.</summary>
    public static Mesh Rectangle(Vector3 middle, Vector3 across, Vector3 down, Colour colour)
    {
        var normal = Vector3.Normalize(Vector3.Cross(down, across));
        Vertex Corner(float x, float y) => new(middle + across * (x - 0.5f) + down * (y - 0.5f), normal, ToVector(colour), new(x, y));
        return new([Corner(0, 0), Corner(0, 1), Corner(1, 1), Corner(0, 0), Corner(1, 1), Corner(1, 0)]);
    }

    /// <summary>A turned shape, such as a cup or a ball: its outline from bottom to top, as (radius, height).</summary>
    public static Mesh Turn(Colour colour, int sides, params ReadOnlySpan<Vector2> outline)
    {
        var vertices = new List<Vertex>();
        for (int ring = 0; ring + 1 < outline.Length; ring++)
        {
            Vector2 low = outline[ring], high = outline[ring + 1], slope = high - low;
            if (slope == Vector2.Zero)
                continue;
            for (int side = 0; side < sides; side++)
            {
                Vertex Corner(Vector2 at, int step)
                {
                    float angle = MathF.Tau * step / sides;
                    var way = new Vector3(MathF.Cos(angle), 0, -MathF.Sin(angle));
                    return new(way * at.X + Vector3.UnitY * at.Y, Vector3.Normalize(way * slope.Y - Vector3.UnitY * slope.X), ToVector(colour), new((float)step / sides, at.Y));
                }
                var (a, b, c, d) = (Corner(low, side), Corner(low, side + 1), Corner(high, side + 1), Corner(high, side));
                vertices.AddRange([a, b, c, a, c, d]);
            }
        }
        return new(vertices);
    }
}
