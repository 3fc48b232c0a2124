/*
 * Builds the players on the floor as one mesh for the bodies and a second one for their shadows.
 * WarmUp and Celebration choose place, direction and pose of each man, and Add turns that choice
 * into boxes and balls in both builders. Places are metres from the middle of the court, with Y up
 * and the floor at 0. Each group draws its chances from one source with a constant seed, so a draw
 * that is added, dropped or moved changes the men after it.
 */
using System.Numerics;

namespace Benchside.Screens;

/// <summary>Players on the floor of an arena: two metres of boxes each, in the shirts of the club.</summary>
internal static class FigureModel
{
    private static readonly Vector3[] Skins = [Paint("#f0c8a6"), Paint("#c98f66"), Paint("#8a5a3c"), Paint("#5f3d2a"), Paint("#e0b08a")];
    private static readonly Vector3 Up = Vector3.UnitY;

    internal enum Pose
    {
        Waits,
        HoldsBall,
        Shoots,
        Cheers,
    }

    /// <summary>Both sides warm up, each at its basket; without guests the other half of the squad.</summary>
    public static Solid[] WarmUp((Colour Shirt, Colour Trim) home, (Colour Shirt, Colour Trim)? guests = null)
    {
        var (builder, shadows, random) = (new MeshBuilder(), new MeshBuilder(), new RandomSource(77));
        (float X, float Z, Pose Pose)[] places =
        [
            (9.4f, 1.6f, Pose.Shoots), (7.2f, -3.4f, Pose.HoldsBall), (6.4f, 3.9f, Pose.Waits), (10.6f, -5.2f, Pose.Shoots),
            (11.4f, 4.6f, Pose.HoldsBall), (5.2f, -0.6f, Pose.Waits),
        ];
        foreach (int side in (int[])[-1, 1])
            foreach (var (x, z, pose) in places)
            {
                // Guests take the positive end; null falls back to home, so both halves then wear
                // the same colours.
                var (shirt, trim) = side > 0 ? guests ?? home : home;
                // The sign turns X and Z together: the second group is the first one turned by
                // half a circle, not mirrored, before the random shift.
                var at = new Vector3(side * (x + random.Next(-0.6f, 0.6f)), 0, side * z + random.Next(-0.5f, 0.5f));
                // He looks at the basket. The farthest man stands at 11.4 + 0.6 = 12 m, short of
                // 12.4, so this direction isn't zero.
                Add(builder, shadows, at, new Vector3(side * 12.4f, 0, 0) - at, shirt, trim, pose, random);
            }
        return [new(builder.Build()), Shadow(shadows)];
    }

    /// <summary>The squad in a half circle behind something, with arms in the air.</summary>
    public static Solid[] Celebration(Colour shirt, Colour trim, int count = 12, float radius = 4)
    {
        var (builder, shadows, random) = (new MeshBuilder(), new MeshBuilder(), new RandomSource(78));
        for (int i = 0; i < count; i++)
        {
            // Spreads the men from 0.04 to 0.96 of half a circle, about 7 to 173 degrees. One man
            // alone won't do, as count - 1 is the divisor.
            float angle = MathF.PI * (0.04f + 0.92f * i / (count - 1));
            var at = new Vector3(MathF.Cos(angle) * radius * random.Next(1, 1.3f), 0, -MathF.Sin(angle) * radius * random.Next(0.8f, 1.1f));
            // With Z fixed at 6 a man at X 4 turns inwards by about 34 degrees, and nobody gets a
            // direction without length.
            Add(builder, shadows, at, new Vector3(-at.X, 0, 6), shirt, trim, Pose.Cheers, random);
        }
        return [new(builder.Build()), Shadow(shadows)];
    }

    /// <summary>
    /// A solid of their own, because the opacity belongs to the whole solid and the bodies stay
    /// opaque.
    /// </summary>
    private static Solid Shadow(MeshBuilder shadows) => new(shadows.Build()) { Opacity = 0.3f, IsLight = true };

    /// <param name="ahead">Where he looks.</param>
    private static void Add(MeshBuilder builder, MeshBuilder shadows, Vector3 at, Vector3 ahead, Colour shirt, Colour trim, Pose pose, RandomSource random)
    {
        // Only the direction on the floor counts. It needs some length there, or normalising
        // yields NaN.
        ahead = Vector3.Normalize(ahead with { Y = 0 });
        // Takes the place without the jump, so the shadow stays on the floor while the man is in
        // the air.
        shadows.Add(Mesh.Turn(Colour.Black, 14, new(0.4f, 0.025f), new(0, 0.03f)).At(at));
        Vector3 right = Vector3.Cross(Up, ahead), skin = Skins[random.Next(Skins.Length)], cloth = Paint(shirt), second = Paint(trim);
        // At size 1 the hair ends at 1.945 m, so men measure 1.83 to 2.06 m. The jump is drawn for
        // two poses only: another pose shifts the later draws.
        float size = random.Next(0.94f, 1.06f), jump = pose is Pose.Shoots or Pose.Cheers ? random.Next(0, 0.28f) : 0;
        // Half sizes from the middle of each part; sideways, up and ahead of the man.
        void Part(float aside, float height, float before, float width, float tall, float deep, Vector3 colour) =>
            builder.Box(at + Up * (jump + height * size) + right * aside * size + ahead * before * size, right * width * size, Up * tall * size,
                ahead * deep * size, colour, hasFoot: true);
        foreach (int side in (int[])[-1, 1])
        {
            Part(side * 0.12f, 0.05f, 0.05f, 0.06f, 0.05f, 0.14f, second);
            Part(side * 0.12f, 0.42f, 0, 0.065f, 0.34f, 0.075f, skin);
            Part(side * 0.12f, 0.86f, 0, 0.11f, 0.2f, 0.12f, cloth * 0.9f);
            if (pose == Pose.Shoots)
                Part(side * 0.2f, 1.92f, 0.12f, 0.05f, 0.33f, 0.055f, skin);
            else if (pose == Pose.Cheers)
                RaiseArm(side);
            else if (pose == Pose.HoldsBall)
                Part(side * 0.24f, 1.3f, 0.2f, 0.05f, 0.06f, 0.26f, skin);
            else
                Part(side * 0.31f, 1.28f, 0.02f, 0.05f, 0.32f, 0.06f, skin);
        }
        Part(0, 1.3f, 0, 0.235f, 0.28f, 0.125f, cloth);
        // Two millimetres wider and deeper than the shirt, so that the band shows instead of lying
        // in the same plane.
        Part(0, 1.06f, 0, 0.237f, 0.03f, 0.127f, second);
        Part(0, 1.63f, 0, 0.06f, 0.05f, 0.06f, skin);
        Part(0, 1.79f, 0.01f, 0.095f, 0.125f, 0.11f, skin);
        Part(0, 1.9f, -0.02f, 0.1f, 0.045f, 0.115f, Paint("#1d1714"));

        // From the shoulder up, and a little outwards.
        void RaiseArm(int side)
        {
            const float half = 0.3f;
            // 0.38 aside for 1 up leans the arm outwards by about 21 degrees.
            Vector3 way = Vector3.Normalize(Up + right * side * 0.38f), shoulder = at + Up * (jump + 1.5f * size) + right * side * 0.25f * size;
            builder.Box(shoulder + way * half * size, Vector3.Cross(way, ahead) * 0.05f * size, way * half * size, ahead * 0.055f * size, skin, hasFoot: true);
        }

        // At size 1 raised hands end at 1.92 + 0.33 = 2.25 m and the ball begins at 2.36 - 0.125 =
        // 2.235 m, so they touch. A change to the arms has to move the ball too.
        if (pose is Pose.Shoots or Pose.HoldsBall)
            builder.Add(Mesh.Ball(0.125f, "#e5752d", 14).At(at + Up * (jump + (pose == Pose.Shoots ? 2.36f : 1.32f) * size)
                + ahead * (pose == Pose.Shoots ? 0.16f : 0.46f)));
    }

    private static Vector3 Paint(Colour colour) => Mesh.ToVector(colour);
}
