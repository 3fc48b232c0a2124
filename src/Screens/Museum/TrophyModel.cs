using System.Numerics;

namespace Benchside.Screens;

/// <summary>Trophies in 3D, about a metre high. Each competition has its own, always the same.</summary>
internal static class TrophyModel
{
    private static readonly Colour Gold = "#f3b63c", Silver = "#d3dbe8", Bronze = "#cf8a4e", Stone = "#23262f", Wood = "#5b3a26";

    /// <param name="competition">Null for one that any league might have.</param>
    public static Solid[] Cup(CCOMPETITION? competition)
    {
        var type = competition?.Type ?? N_COMPETITION_TYPE.League;
        var random = new RandomSource((ulong)(competition?.id ?? 1) * 7919 + 3);
        var ring = Colour.TryParse(competition?.color, out var own) ? own : (Colour)"#2f6fd0";
        // One tells them apart by their shapes, and those of one continent by their metal.
        var (body, trim) = type switch
        {
            N_COMPETITION_TYPE.Cup => (Vase(Silver), Mesh.Turn(ring, 40, new(0.168f, 0.5f), new(0.176f, 0.545f))),
            N_COMPETITION_TYPE.SuperCup => (BallOnColumn(Silver), Mesh.Turn(ring, 40, new(0.1f, 0.3f), new(0.1f, 0.345f))),
            N_COMPETITION_TYPE.ContinentalPrimary => OfContinent(Gold, ring),
            N_COMPETITION_TYPE.ContinentalSecondary => OfContinent(Silver, ring),
            N_COMPETITION_TYPE.ContinentalThird => OfContinent(Bronze, ring),
            _ => (Handled(competition is { id_competition_top: > 0 } ? Silver : Gold), Mesh.Turn(ring, 40, new(0.252f, 0.62f), new(0.262f, 0.655f))),
        };
        return [new(body) { Shine = 0.82f }, new(trim) { Shine = 0.35f }, new(Foot(random.Next(2) == 0 ? Wood : Stone)) { Shine = 0.18f }];
    }

    private static (Mesh Body, Mesh Trim) OfContinent(Colour metal, Colour trim) =>
        (Flame(metal), Mesh.Turn(trim, 40, new(0.118f, 0.235f), new(0.118f, 0.275f)));

    /// <summary>For the best player of a season: a star above the hand that reaches for it.</summary>
    public static Solid[] Star(CCOMPETITION? competition)
    {
        var ring = Colour.TryParse(competition?.color, out var own) ? own : (Colour)"#2f6fd0";
        var column = Mesh.Turn(Silver, 32, new(0.1f, 0.14f), new(0.05f, 0.2f), new(0.032f, 0.34f), new(0.028f, 0.46f), new(0.045f, 0.56f), new(0.06f, 0.61f),
            new(0.035f, 0.64f), new(0.018f, 0.7f), new(0, 0.755f));
        return
        [
            new(Mesh.Join(StarShape(Gold).At(0, 0.83f, 0))) { Shine = 0.7f }, new(column) { Shine = 0.8f },
            new(Mesh.Turn(ring, 32, new(0.115f, 0.12f), new(0.115f, 0.15f), new(0.1f, 0.155f))) { Shine = 0.3f }, new(Foot(Stone)) { Shine = 0.18f },
        ];
    }

    private static Mesh Foot(Colour colour) => Mesh.Turn(colour, 40, new(0, 0), new(0.2f, 0), new(0.2f, 0.07f), new(0.185f, 0.085f), new(0.16f, 0.085f),
        new(0.15f, 0.13f), new(0.14f, 0.14f), new(0, 0.14f));

    private static Mesh Handled(Colour metal)
    {
        var bowl = Mesh.Turn(metal, 48,
            new(0.11f, 0.14f), new(0.07f, 0.17f), new(0.045f, 0.23f), new(0.06f, 0.28f), new(0.045f, 0.33f), new(0.08f, 0.38f),
            new(0.16f, 0.43f), new(0.215f, 0.5f),
            new(0.245f, 0.6f), new(0.265f, 0.72f), new(0.29f, 0.82f), new(0.3f, 0.84f), new(0.285f, 0.845f), new(0.25f, 0.7f), new(0.2f, 0.52f), new(0, 0.44f));
        var handles = new[] { -1, 1 }
            .Select(side => Mesh.Tube(0.017f, metal, 10, Curve(side * 0.27f, 0.78f, side * 0.47f, 0.82f, side * 0.44f, 0.5f, side * 0.2f, 0.5f)));
        return Mesh.Join([bowl, .. handles]);
    }

    private static Mesh Vase(Colour metal)
    {
        var body = Mesh.Turn(metal, 48,
            new(0.12f, 0.14f), new(0.06f, 0.18f), new(0.05f, 0.24f), new(0.09f, 0.3f), new(0.14f, 0.4f), new(0.17f, 0.52f), new(0.168f, 0.64f),
            new(0.13f, 0.76f), new(0.1f, 0.84f), new(0.12f, 0.92f), new(0.16f, 0.98f), new(0.15f, 0.985f), new(0.09f, 0.85f), new(0, 0.8f));
        var handles = new[] { -1, 1 }
            .Select(side => Mesh.Tube(0.014f, metal, 10, Curve(side * 0.12f, 0.9f, side * 0.36f, 0.98f, side * 0.34f, 0.62f, side * 0.165f, 0.58f)));
        return Mesh.Join([body, .. handles]);
    }

    private static Mesh BallOnColumn(Colour metal)
    {
        var column = Mesh.Turn(metal, 40, new(0.13f, 0.14f), new(0.1f, 0.18f), new(0.095f, 0.3f), new(0.07f, 0.42f), new(0.06f, 0.5f), new(0.09f, 0.57f),
            new(0.15f, 0.62f), new(0.16f, 0.65f), new(0.1f, 0.66f), new(0, 0.64f));
        var ball = Mesh.Ball(0.17f, metal, 40).At(0, 0.81f, 0);
        // The seams of a basketball stand out a little.
        Mesh Seam(Func<float, Vector3> way) =>
            Mesh.Tube(0.006f, metal.Mix(Colour.Black, 0.55f), 6, [.. Enumerable.Range(0, 33).Select(i => way(MathF.Tau * i / 32) * 0.171f)]).At(0, 0.81f, 0);
        return Mesh.Join(column, ball, Seam(a => new(MathF.Cos(a), MathF.Sin(a), 0)), Seam(a => new(MathF.Cos(a), 0, MathF.Sin(a))),
            Seam(a => new(0, MathF.Cos(a), MathF.Sin(a))));
    }

    /// <summary>Three blades that rise around a small ball.</summary>
    private static Mesh Flame(Colour metal)
    {
        var stem = Mesh.Turn(metal, 40, new(0.13f, 0.14f), new(0.118f, 0.2f), new(0.115f, 0.3f), new(0.06f, 0.38f), new(0.04f, 0.44f), new(0, 0.45f));
        var blades = Enumerable.Range(0, 3).Select(i =>
        {
            float turn = MathF.Tau * i / 3;
            Vector3[] way = [.. Enumerable.Range(0, 15).Select(step =>
            {
                float part = step / 14f, radius = 0.05f + 0.17f * MathF.Sin(part * MathF.PI * 0.92f), angle = turn + part * 1.9f;
                return new Vector3(MathF.Cos(angle) * radius, 0.38f + part * 0.58f, MathF.Sin(angle) * radius);
            })];
            return Mesh.Tube(0.03f, metal, 12, way);
        });
        return Mesh.Join([stem, .. blades, Mesh.Ball(0.095f, metal, 32).At(0, 0.7f, 0)]);
    }

    private static Mesh StarShape(Colour colour)
    {
        const float depth = 0.045f;
        var (builder, paint) = (new MeshBuilder(), Mesh.ToVector(colour));
        Vector3 Point(int i) =>
            new(MathF.Sin(MathF.Tau * i / 10) * (i % 2 == 0 ? 0.2f : 0.085f), MathF.Cos(MathF.Tau * i / 10) * (i % 2 == 0 ? 0.2f : 0.085f), 0);
        // Each ray is a ridge: four triangles, written as faces with two corners in one place.
        for (int i = 0; i < 10; i++)
        {
            Vector3 front = new(0, 0, depth), back = new(0, 0, -depth);
            builder.Face(front, Point(i + 1), Point(i), front, paint);
            builder.Face(back, Point(i), Point(i + 1), back, paint);
        }
        return builder.Build();
    }

    /// <summary>A soft curve between two points, drawn towards two others.</summary>
    private static Vector3[] Curve(float x1, float y1, float x2, float y2, float x3, float y3, float x4, float y4) => [.. Enumerable.Range(0, 17).Select(step =>
    {
        float t = step / 16f, left = 1 - t;
        return new Vector3(left * left * left * x1 + 3 * left * left * t * x2 + 3 * left * t * t * x3 + t * t * t * x4,
            left * left * left * y1 + 3 * left * left * t * y2 + 3 * left * t * t * y3 + t * t * t * y4, 0);
    })];
}
