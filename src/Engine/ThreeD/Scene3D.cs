using System.Numerics;

namespace Benchside.Engine;

/// <summary>A thing in a 3D scene.</summary>
public sealed class Solid(Mesh mesh)
{
    public Mesh Mesh { get; } = mesh;

    /// <summary>Where it stands, how it is turned and how large it is.</summary>
    public Matrix4x4 Place { get; set; } = Matrix4x4.Identity;

    /// <summary>Painted onto its surface, once; null for plain colours.</summary>
    public Bitmap? Picture { get; init; }

    public bool IsVisible { get; set; } = true;

    /// <summary>Shines by itself, as a lamp or a screen does.</summary>
    public bool IsLight { get; init; }

    /// <summary>Lies below everything else, as a floor does. Floors lie on each other in the order of the scene.</summary>
    public bool IsFloor { get; init; }

    /// <summary>Laid over its own colours, from 0 to 1: for what the pointer is on, or what is chosen.</summary>
    public (Colour Colour, float Strength) Tint { get; set; }

    /// <summary>What a pointer finds here; null when it passes through.</summary>
    public object? Target { get; init; }

    internal Vector3 Shade(Vector3 colour) => Vector3.Lerp(colour, Mesh.ToVector(Tint.Colour), Tint.Strength);
}

/// <summary>Solids, and the light that falls on them.</summary>
public sealed class Scene3D
{
    public List<Solid> Solids { get; } = [];

    public Colour Background { get; set; } = "#090d17";

    public Vector3 Sun { get; set; } = Vector3.Normalize(new(0.3f, 1, 0.5f));

    /// <summary>The light that is everywhere, from 0 to 1.</summary>
    public float Ambient { get; set; } = 0.42f;

    public Solid Add(Solid solid)
    {
        Solids.Add(solid);
        return solid;
    }

    internal float LightOn(Vector3 normal) => Ambient + (1.15f - Ambient) * Math.Max(0, Vector3.Dot(normal, Sun));

    /// <summary>The nearest solid with a target that a ray meets; null when it meets none.</summary>
    public (Solid Solid, float Distance)? Pick(Vector3 from, Vector3 way)
    {
        (Solid, float)? nearest = null;
        float best = float.PositiveInfinity;
        foreach (var solid in Solids)
            if (solid is { IsVisible: true, Target: not null } && Matrix4x4.Invert(solid.Place, out var back))
            {
                // In the solid's own space the way keeps its length, so that distances stay comparable.
                float distance = Meet(solid.Mesh, Vector3.Transform(from, back), Vector3.TransformNormal(way, back));
                if (distance < best)
                    nearest = (solid, best = distance);
            }
        return nearest;
    }

    private static float Meet(Mesh mesh, Vector3 from, Vector3 way)
    {
        float nearest = float.PositiveInfinity;
        for (int i = 0; i < mesh.Vertices.Length; i += 3)
        {
            Vector3 a = mesh.Vertices[i].Position, ab = mesh.Vertices[i + 1].Position - a, ac = mesh.Vertices[i + 2].Position - a;
            var p = Vector3.Cross(way, ac);
            float area = Vector3.Dot(ab, p);
            if (MathF.Abs(area) < 1e-9f)
                continue;
            var offset = from - a;
            float u = Vector3.Dot(offset, p) / area;
            var q = Vector3.Cross(offset, ab);
            float v = Vector3.Dot(way, q) / area, distance = Vector3.Dot(ac, q) / area;
            if (u >= 0 && v >= 0 && u + v <= 1 && distance > 0)
                nearest = Math.Min(nearest, distance);
        }
        return nearest;
    }
}

/// <param name="Angle">Of view, from top to bottom, in degrees.</param>
public readonly record struct Camera3D(Vector3 Eye, Vector3 LookAt, float Angle = 45)
{
    internal Matrix4x4 Matrix(float aspect) =>
        Matrix4x4.CreateLookAt(Eye, LookAt, Vector3.UnitY) * Matrix4x4.CreatePerspectiveFieldOfView(Angle * MathF.PI / 180, aspect, 0.1f, 1000);

    /// <summary>Between two cameras, beginning and ending softly. It swings around what it looks at rather than through it.</summary>
    public static Camera3D Blend(Camera3D from, Camera3D to, float part)
    {
        part = part * part * (3 - 2 * part);
        Vector3 look = Vector3.Lerp(from.LookAt, to.LookAt, part), a = from.Eye - from.LookAt, b = to.Eye - to.LookAt;
        float length = float.Lerp(a.Length(), b.Length(), part);
        var way = Vector3.Lerp(Vector3.Normalize(a), Vector3.Normalize(b), part);
        return new(look + (way.LengthSquared() < 1e-6f ? Vector3.Normalize(a) : Vector3.Normalize(way)) * length, look, float.Lerp(from.Angle, to.Angle, part));
    }

    /// <summary>The way from the eye through a point of the picture, both coordinates from 0 to 1.</summary>
    public Vector3 WayTo(float x, float y, float aspect)
    {
        Matrix4x4.Invert(Matrix(aspect), out var back);
        var far = Vector4.Transform(new Vector4(x * 2 - 1, 1 - y * 2, 1, 1), back);
        return Vector3.Normalize(new Vector3(far.X, far.Y, far.Z) / far.W - Eye);
    }
}
