using System.Numerics;

namespace Benchside.Engine;

/// <summary>A thing in a 3D scene.</summary>
public sealed class Solid(Mesh mesh)
{
    public Mesh Mesh { get; } = mesh;

    /// <summary>Where it stands, how it is turned and how large it is.</summary>
    public Matrix4x4 Place { get; set; } = Matrix4x4.Identity;

    /// <summary>Painted onto its surface; it takes the light and the colour of the mesh. Null for plain colours.</summary>
    public Bitmap? Picture { get; set; }

    public bool IsVisible { get; set; } = true;

    /// <summary>Shines by itself, as a lamp or a screen does.</summary>
    public bool IsLight { get; init; }

    /// <summary>How much it mirrors the hall, from 0 for cloth to 1 for polished metal.</summary>
    public float Shine { get; init; }

    /// <summary>Below 1 what lies behind it shines through.</summary>
    public float Opacity { get; set; } = 1;

    /// <summary>For a picture with holes: what lies behind them is seen.</summary>
    public bool IsCutOut { get; init; }

    /// <summary>Laid over its own colours, from 0 to 1: for what the pointer is on, or what is chosen.</summary>
    public (Colour Colour, float Strength) Tint { get; set; }

    /// <summary>What a pointer finds here; null when it passes through.</summary>
    public object? Target { get; init; }

    private (LightKey Key, Vector3[]? Faces) _light;

    /// <summary>All on which the light of a face depends, but for the face itself.</summary>
    private readonly record struct LightKey(Matrix4x4 Place, (Colour, float) Tint, Vector3 Sun, float SunStrength, Vector3 Ambient,
        (Vector3, Vector3, float) Lamps);

    /// <summary>
    /// The colour of each face in the light of the scene. It never changes while the camera flies, so it is kept; null for
    /// what shines, which looks different from everywhere, and for what has moved since the last picture.
    /// </summary>
    internal Vector3[]? KeptLight(Scene3D scene)
    {
        if (Shine > 0)
            return null;
        var key = new LightKey(Place, Tint, scene.Sun, scene.SunStrength, scene.Ambient, scene.Lamps);
        if (_light.Key != key)
            _light = (key, null);
        else
            _light.Faces ??= LightFaces(scene);
        return _light.Faces;
    }

    private Vector3[] LightFaces(Scene3D scene)
    {
        var (faces, tint, isMoved) = (new Vector3[Mesh.Vertices.Length / 3], Engine.Mesh.ToVector(Tint.Colour), !Place.IsIdentity);
        for (int i = 0; i < faces.Length; i++)
        {
            ref readonly var vertex = ref Mesh.Vertices[3 * i];
            var colour = Tint.Strength == 0 ? vertex.Colour : Vector3.Lerp(vertex.Colour, tint, Tint.Strength);
            faces[i] = IsLight ? colour : isMoved
                ? scene.LightOn(Vector3.Transform(vertex.Position, Place), Vector3.Normalize(Vector3.TransformNormal(vertex.Normal, Place)), colour, 0, default)
                : scene.LightOn(vertex.Position, vertex.Normal, colour, 0, default);
        }
        return faces;
    }

    /// <summary>It is drawn after everything solid, from the farthest to the nearest.</summary>
    internal bool Blends => Opacity < 1 || IsCutOut;

    internal Vector3 Middle => Vector3.Transform((Mesh.Low + Mesh.High) / 2, Place);
}

/// <summary>Solids, and the light that falls on them.</summary>
public sealed class Scene3D
{
    public List<Solid> Solids { get; } = [];

    public Colour Background { get; set; } = "#090d17";

    /// <summary>Where the light comes from that falls from one side.</summary>
    public Vector3 Sun { get; set; } = Vector3.Normalize(new(0.3f, 1, 0.5f));

    public float SunStrength { get; set; } = 0.73f;

    /// <summary>The light that is everywhere, by colour.</summary>
    public Vector3 Ambient { get; set; } = new(0.42f);

    /// <summary>Lamps above one place, such as a court: how far their light reaches in each direction, and how strong it is.</summary>
    public (Vector3 Place, Vector3 Reach, float Strength) Lamps { get; set; } = (default, Vector3.One, 0);

    /// <summary>Metres from the eye where things begin to fade into the background, and where the rest of them is lost.</summary>
    public (float Begin, float End, float Most) Fog { get; set; } = (0, 1, 0);

    public Solid Add(Solid solid)
    {
        Solids.Add(solid);
        return solid;
    }

    /// <summary>The colour of a surface in this light. The shader for graphics cards does the same.</summary>
    internal Vector3 LightOn(Vector3 at, Vector3 normal, Vector3 colour, float shine, Vector3 eye)
    {
        float near = Lamps.Strength * MathF.Exp(-((at - Lamps.Place) / Lamps.Reach).LengthSquared());
        float above = Math.Max(0, Vector3.Dot(normal, Sun));
        var lit = colour * (Ambient + new Vector3(above * (SunStrength + near) + near * 0.35f));
        if (shine == 0)
            return lit;
        // Polished things show the hall: dark below, lamps above.
        var seen = Vector3.Reflect(Vector3.Normalize(at - eye), normal);
        float hall = Math.Clamp(seen.Y * 0.5f + 0.66f, 0, 1), lamps = 0.82f + 0.3f * MathF.Sin(seen.X * 7 + seen.Z * 5 + seen.Y * 3);
        float spark = MathF.Pow(Math.Max(0, Vector3.Dot(seen, Sun)), 22);
        return Vector3.Lerp(lit, colour * (0.22f + 1.3f * hall * hall * lamps) + new Vector3(spark * 0.9f), shine);
    }

    internal float FogAt(float distance) => Fog.Most * Math.Clamp((distance - Fog.Begin) / (Fog.End - Fog.Begin), 0, 1);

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
        Vector3 low = (mesh.Low - from) / way, high = (mesh.High - from) / way, enter = Vector3.Min(low, high), leave = Vector3.Max(low, high);
        if (Math.Max(enter.X, Math.Max(enter.Y, enter.Z)) > Math.Min(leave.X, Math.Min(leave.Y, leave.Z)))
            return nearest;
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
    internal const float Near = 0.2f;

    internal Matrix4x4 Matrix(float aspect) =>
        Matrix4x4.CreateLookAt(Eye, LookAt, Vector3.UnitY) * Matrix4x4.CreatePerspectiveFieldOfView(Angle * MathF.PI / 180, aspect, Near, 600);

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

    /// <summary>Where a place appears in the picture, both coordinates from 0 to 1; null behind the eye.</summary>
    public Vector2? PointOf(Vector3 place, float aspect)
    {
        var seen = Vector4.Transform(new Vector4(place, 1), Matrix(aspect));
        return seen.W < Near ? null : new Vector2((seen.X / seen.W + 1) / 2, (1 - seen.Y / seen.W) / 2);
    }
}
