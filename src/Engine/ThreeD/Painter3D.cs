using System.Numerics;

namespace Benchside.Engine;

/// <summary>Paints a 3D scene without a graphics card: triangles from the farthest to the nearest.</summary>
internal static class Painter3D
{
    private const float Near = 0.05f, FloorDepth = 1e6f;

    private readonly record struct Face(float Depth, SKPoint A, SKPoint B, SKPoint C, SKColor Colour, Solid? Pictured);

    public static void Paint(Painter g, SKRect box, Scene3D scene, Camera3D camera)
    {
        g.Fill(box, scene.Background);
        var view = camera.Matrix(box.Width / box.Height);
        var faces = new List<Face>();
        int floors = 0;
        foreach (var solid in scene.Solids)
            if (solid.IsVisible)
                Collect(faces, box, scene, camera, view, solid, solid.IsFloor ? FloorDepth - floors++ : null);
        faces.Sort((a, b) => b.Depth.CompareTo(a.Depth));

        g.Canvas.Save();
        g.Canvas.ClipRect(box);
        var points = new List<SKPoint>();
        var colours = new List<SKColor>();
        void Flush()
        {
            if (points.Count > 0)
                g.Canvas.DrawVertices(SKVertexMode.Triangles, [.. points], [.. colours], g.Paint(Colour.White));
            points.Clear();
            colours.Clear();
        }
        foreach (var face in faces)
        {
            if (face.Pictured is { } pictured)
            {
                Flush();
                PaintPicture(g, box, view, pictured);
                continue;
            }
            points.AddRange([face.A, face.B, face.C]);
            colours.AddRange([face.Colour, face.Colour, face.Colour]);
        }
        Flush();
        g.Canvas.Restore();
    }

    private static void Collect(List<Face> faces, SKRect box, Scene3D scene, Camera3D camera, Matrix4x4 view, Solid solid, float? depth)
    {
        var whole = solid.Place * view;
        var vertices = solid.Mesh.Vertices;
        for (int i = 0; i < vertices.Length; i += 3)
        {
            var normal = Vector3.Normalize(Vector3.TransformNormal(vertices[i].Normal, solid.Place));
            if (Vector3.Dot(normal, camera.Eye - Vector3.Transform(vertices[i].Position, solid.Place)) <= 0)
                continue;
            Vector4 a = At(i), b = At(i + 1), c = At(i + 2);
            if (a.W < Near || b.W < Near || c.W < Near)
                continue;
            var colour = solid.Shade(vertices[i].Colour) * (solid.IsLight ? 1 : scene.LightOn(normal));
            faces.Add(new(depth ?? (a.W + b.W + c.W) / 3, OnScreen(a), OnScreen(b), OnScreen(c), new SKColor(Byte(colour.X), Byte(colour.Y), Byte(colour.Z)), solid.Picture is null ? null : solid));
            // A flat picture is painted whole, at its first triangle.
            if (solid.Picture is not null)
                return;
        }
        Vector4 At(int corner) => Vector4.Transform(new Vector4(vertices[corner].Position, 1), whole);
        SKPoint OnScreen(Vector4 v) => new(box.Left + (v.X / v.W + 1) / 2 * box.Width, box.Top + (1 - v.Y / v.W) / 2 * box.Height);
        static byte Byte(float value) => (byte)(Math.Clamp(value, 0, 1) * 255);
    }

    /// <summary>One perspective matrix lays the whole picture onto its rectangle.</summary>
    private static void PaintPicture(Painter g, SKRect box, Matrix4x4 view, Solid solid)
    {
        var (corners, picture) = (solid.Mesh.Vertices, solid.Picture!.Image);
        var whole = solid.Place * view;
        Vector3 start = corners[0].Position;
        Vector4 origin = Vector4.Transform(new Vector4(start, 1), whole);
        Vector4 across = Vector4.Transform(new Vector4(corners[5].Position - start, 0), whole) / picture.Width;
        Vector4 down = Vector4.Transform(new Vector4(corners[1].Position - start, 0), whole) / picture.Height;
        float X(Vector4 v) => box.Left * v.W + (v.X + v.W) / 2 * box.Width;
        float Y(Vector4 v) => box.Top * v.W + (v.W - v.Y) / 2 * box.Height;
        g.Canvas.Save();
        g.Canvas.Concat(new SKMatrix(X(across), X(down), X(origin), Y(across), Y(down), Y(origin), across.W, down.W, origin.W));
        g.Canvas.DrawImage(picture, 0, 0, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        g.Canvas.Restore();
    }
}
