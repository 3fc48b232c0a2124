/*
 * Makes the meshes of the hall and its furniture, and the pictures for its boards and screens. The
 * methods keep no state and need no order of calls. Walls and boards follow the ring of Bowl,
 * while girders, lamps, baskets and benches stand at metres from the middle of the court. Pictures
 * are drawn apart from the surfaces that show them, and all their lettering goes through Write.
 * Basket and Scoreboard are iterators: their solids are built while the caller enumerates, and
 * again if he does so twice.
 */
using System.Numerics;
using SkiaSharp;

namespace Benchside.Screens;

/// <summary>Everything in an arena that isn't a stand: the hall itself, baskets, boards, scoreboard and lamps.</summary>
internal static class HallModel
{
    private static readonly Vector3 Up = Vector3.UnitY;

    /// <summary>Walls that are seen from inside only, so that a camera may stand behind them.</summary>
    /// <param name="distance">From the inner edge of the lowest ring.</param>
    public static Mesh Walls(float distance, float height, Colour stripe)
    {
        var builder = new MeshBuilder();
        // Rounding down makes each panel at least 3 m long: at a distance of 20 the ring has about
        // 237 m, which gives 79 panels.
        int panels = (int)(Bowl.Length(distance) / 3);
        (float From, float To, Vector3 Colour)[] bands =
        [
            (0, height * 0.52f, Paint("#28324a")), (height * 0.52f, height * 0.52f + 0.9f, Paint(stripe) * 0.85f),
            (height * 0.52f + 0.9f, height, Paint("#1e273b")),
        ];
        for (int i = 0; i < panels; i++)
        {
            // The right edge of the last panel lies a full length along the ring. Bowl.At wraps
            // that to the start, which closes the wall.
            Vector3 left = Bowl.At(i * Bowl.Length(distance) / panels, distance).Place,
                right = Bowl.At((i + 1) * Bowl.Length(distance) / panels, distance).Place;
            // The corners run from left to right as seen from the court, then back along the top.
            // This order decides which side of the face is the front, so reversing it would turn
            // the wall outwards.
            foreach (var (from, to, colour) in bands)
                builder.Face(left + Up * from, right + Up * from, right + Up * to, left + Up * to, colour * (i % 2 == 0 ? 1 : 0.9f));
            // The pillar's middle is 10 cm inside the wall and it is 10 cm deep either way, so its
            // back meets the wall. An outward Z of 0.5 or more, within 60 degrees of the near
            // direction, gets none.
            var (pillar, outwards) = Bowl.At(i * Bowl.Length(distance) / panels, distance - 0.1f);
            // The main camera looks over the near wall.
            if (i % 2 == 0 && outwards.Z < 0.5f)
                builder.Box(pillar + Up * height / 2, StandModel.Right(outwards) * 0.16f, Up * height / 2, -outwards * 0.1f, Paint("#25304a"));
        }
        return builder.Build();
    }

    /// <summary>Girders below the roof; the lamps hang from them.</summary>
    public static Mesh Girders(float distance, float height)
    {
        var builder = new MeshBuilder();
        // Half lengths of the roof. Bowl's straight sides and corner add up to 18.5 and 11.5, so
        // girders end half a metre before a wall at the same distance; a change to those measures
        // has to be repeated here.
        float along = 18 + distance, across = 11 + distance;
        // Counted from the negative end in steps of 6 m: for a distance of 20 they stand from -38
        // to 34, 13 in all.
        for (float x = -along; x <= along; x += 6)
        {
            builder.Box(new(x, height, 0), Vector3.UnitX * 0.12f, Up * 0.12f, Vector3.UnitZ * across, Paint("#222c42"), hasFoot: true);
            builder.Box(new(x, height - 1.1f, 0), Vector3.UnitX * 0.08f, Up * 0.08f, Vector3.UnitZ * across, Paint("#1c2539"), hasFoot: true);
            // Each post reaches 0.55 m up and down from its middle and so joins the two beams,
            // which are 1.1 m apart.
            for (float z = -across; z <= across; z += 3)
                builder.Box(new(x, height - 0.55f, z), Vector3.UnitX * 0.05f, Up * 0.55f, Vector3.UnitZ * 0.05f, Paint("#1c2539"));
        }
        return builder.Build();
    }

    /// <param name="level">From 1 to 5: more rows of brighter lamps.</param>
    public static Mesh Lamps(float height, int level)
    {
        var builder = new MeshBuilder();
        int rows = level + 1;
        // Subtracting half of the last index centres the grid over the court. Level 1 gives 2 rows
        // of 5 lamps, at Z -5 and 5 and from X -12.8 to 12.8; level 5 gives 6 rows of 9.
        for (int row = 0; row < rows; row++)
            for (int lamp = 0; lamp < 4 + level; lamp++)
                builder.Box(new((lamp - (3 + level) / 2f) * 32 / (4 + level), height - 1.35f, (row - (rows - 1) / 2f) * 20 / rows), Vector3.UnitX * 0.55f,
                    Up * 0.1f, Vector3.UnitZ * 0.3f, Paint("#fff6df"), hasFoot: true);
        return builder.Build();
    }

    /// <summary>Post, arm, board and ring, with the ring over the right spot of the court.</summary>
    /// <param name="side">-1 or 1: the end of the court.</param>
    public static IEnumerable<Solid> Basket(int side, Colour club)
    {
        // Ahead points from this end to the middle of the court. Aside changes its sign along with
        // it, so both baskets are the same shape turned round.
        Vector3 ahead = Vector3.UnitX * -side, aside = Vector3.UnitZ * side, board = new(side * 12.8f, 3.45f, 0);
        var metal = Paint("#2a3348");
        var frame = new MeshBuilder()
            .Box(new(side * 15.9f, 0.35f, 0), aside * 0.55f, Up * 0.35f, ahead * 0.95f, Paint(club) * 0.9f)
            .Box(new(side * 15.9f, 1.75f, 0), aside * 0.14f, Up * 1.2f, ahead * 0.14f, metal)
            .Box(new(side * 14.5f, 3.05f, 0), aside * 0.11f, Up * 0.13f, ahead * 1.6f, metal, hasFoot: true);
        // Each pass adds one of each pair: an upright edge, a level edge, and the same for the
        // small square. For the level edges -1 is the lower one, which alone takes the colour of
        // the club.
        foreach (int end in (int[])[-1, 1])
        {
            frame.Box(board + aside * 0.9f * end, aside * 0.04f, Up * 0.56f, ahead * 0.05f, Paint("#e9eef8"), hasFoot: true);
            frame.Box(board + Up * 0.53f * end, aside * 0.9f, Up * 0.04f, ahead * 0.05f, end < 0 ? Paint(club) : Paint("#e9eef8"), hasFoot: true);
            frame.Box(board + aside * 0.3f * end - Up * 0.12f, aside * 0.025f, Up * 0.23f, ahead * 0.03f, Vector3.One);
            frame.Box(board + Up * (0.23f * end - 0.12f), aside * 0.3f, Up * 0.025f, ahead * 0.03f, Vector3.One);
        }
        yield return new Solid(frame.Build());
        // The pane is separate from its frame because opacity applies to a whole solid.
        yield return new Solid(new MeshBuilder().Box(board, aside * 0.88f, Up * 0.5f, ahead * 0.02f, Paint("#cfe2ff")).Build()) { Opacity = 0.22f };
        // The middle of the ring: 3.45 - 0.4 = 3.05 m high and 12.8 - 0.38 = 12.42 m from the
        // centre. The warming-up players of FigureModel aim at 12.4, so move both together.
        Vector3 middle = board + ahead * 0.38f - Up * 0.4f;
        // 17 points for 16 pieces: the last one repeats the first, which closes the tube.
        Vector3[] ring = [.. Enumerable.Range(0, 17).Select(i =>
            middle + new Vector3(MathF.Cos(MathF.Tau * i / 16), 0, MathF.Sin(MathF.Tau * i / 16)) * 0.225f)];
        yield return new Solid(Mesh.Tube(0.022f, "#ff6a1f", 6, ring));
        yield return new Solid(Mesh.Turn(Colour.White, 12, new(0.13f, -0.42f), new(0.15f, -0.22f), new(0.22f, 0)).At(middle)) { Opacity = 0.4f };
    }

    /// <summary>Where the officials and the two teams sit, in front of the main stand.</summary>
    public static Mesh Benches(Colour first, Colour second)
    {
        var builder = new MeshBuilder();
        foreach (int side in (int[])[-1, 1])
            for (int seat = 0; seat < 10; seat++)
            {
                // Ten seats from 3.9 to 9.48 m on either side leave room for the officials' table,
                // which ends at 2.9.
                var at = new Vector3(side * (3.9f + seat * 0.62f), 0, -10.1f);
                var paint = Paint(side < 0 ? first : second);
                builder.Box(at + Up * 0.42f, Vector3.UnitX * 0.27f, Up * 0.05f, Vector3.UnitZ * 0.25f, paint);
                // The back is on the side away from the court, so whoever sits here faces the
                // game.
                builder.Box(at + new Vector3(0, 0.72f, -0.24f), Vector3.UnitX * 0.27f, Up * 0.28f, Vector3.UnitZ * 0.04f, paint * 0.9f);
            }
        for (int seat = -2; seat <= 2; seat++)
            builder.Box(new(seat * 1.1f, 0.75f, -10.5f), Vector3.UnitX * 0.2f, Up * 0.4f, Vector3.UnitZ * 0.12f, Paint("#3c4760"))
                .Box(new(seat * 1.1f, 1.28f, -10.5f), Vector3.UnitX * 0.1f, Up * 0.13f, Vector3.UnitZ * 0.1f, Paint("#d9a57e"));
        builder.Box(new(0, 0.4f, -10), Vector3.UnitX * 2.9f, Up * 0.4f, Vector3.UnitZ * 0.28f, Paint("#222c42"));
        return builder.Build();
    }

    /// <summary>A strip of advertising below the front edge of a block, or along the floor.</summary>
    public static Mesh Board(float from, float to, float distance, float low, float high)
    {
        var builder = new MeshBuilder();
        // Pieces of at least 1.8 m, or a single one for a short strip: 10 m make 5 pieces of 2 m.
        // From and to are metres on the ring at this very distance, and to must be the larger.
        int pieces = Math.Max(1, (int)((to - from) / 1.8f));
        for (int i = 0; i < pieces; i++)
        {
            Vector3 left = Bowl.At(from + (to - from) * i / pieces, distance).Place, right = Bowl.At(from + (to - from) * (i + 1) / pieces, distance).Place;
            var normal = Vector3.Normalize(Vector3.Cross(right - left, Up));
            // The picture stretches once over the whole strip, not once per piece: of 5 pieces the
            // second covers 0.2 to 0.4. The cast keeps the division from rounding down to whole
            // numbers. Y is 1 at the lower edge, as pictures count from the top.
            Vertex Corner(Vector3 at, float height, int x, int y) => new(at + Up * height, normal, Vector3.One, new((float)(i + x) / pieces, y));
            builder.Face(Corner(left, low, 0, 1), Corner(right, low, 1, 1), Corner(right, high, 1, 0), Corner(left, high, 0, 0));
        }
        return builder.Build();
    }

    /// <summary>A light strip that says the same again and again.</summary>
    public static Bitmap BoardPicture(Picture? logo, string text, Colour ground, Colour ink, int times = 3) => Picture.Drawn(768, 48, (g, box) =>
    {
        g.Gradient(box, ground.Mix(Colour.White, 0.08f), ground.Mix(Colour.Black, 0.2f));
        float width = box.Width / times;
        for (int i = 0; i < times; i++)
        {
            var part = SKRect.Create(i * width + 8, 5, width - 16, box.Height - 10);
            if (logo is { } picture)
            {
                // As wide as the full height asks for, but no wider than the part. The lower bound
                // of 1 keeps a picture without height from dividing by zero.
                float across = Math.Min(part.Width, part.Height * picture.Size.Width / Math.Max(1, picture.Size.Height));
                picture.Draw(g, SKRect.Create(part.MidX - across / 2, part.Top, across, part.Height), null);
            }
            else
            {
                Write(g, text, part, 28, ink);
            }
        }
    }).ToBitmap(768, 48);

    /// <summary>The scoreboard of each level: from a small one at the wall to the cube above the court.</summary>
    /// <param name="wall">Distance of the walls.</param>
    public static IEnumerable<Solid> Scoreboard(int level, float wall, float height, Bitmap picture)
    {
        if (level < 3)
        {
            // The screen is 0.58 times as high as wide, and half of that, 0.29, goes into its
            // middle. Its upper edge thus stays 1.8 m below the given height for both widths.
            float width = level == 1 ? 3.2f : 4.8f;
            Vector3 at = Bowl.Side(-Vector3.UnitZ, wall - 0.35f) + Up * (height - 1.8f - width * 0.29f), right = Vector3.UnitX;
            yield return new Solid(new MeshBuilder().Box(at, right * (width / 2 + 0.15f), Up * (width * 0.29f + 0.15f), Vector3.UnitZ * 0.15f,
                Paint("#0d121d")).Build());
            // Box takes half sizes but Rectangle whole ones. The screen lies 5 cm in front of the
            // box, whose face would otherwise share its plane.
            yield return new Solid(Mesh.Rectangle(at + Vector3.UnitZ * 0.2f, right * width, -Up * width * 0.58f, Colour.White))
            {
                Picture = picture,
                IsLight = true,
            };
            yield break;
        }
        if (level == 3)
        {
            Vector3 at = Up * (height - 4.4f), right = Vector3.UnitX * 2.9f;
            var board = new MeshBuilder().Box(at, right + Vector3.UnitX * 0.2f, Up * 1.85f, Vector3.UnitZ * 0.2f, Paint("#1a2336"), hasFoot: true);
            // The rods reach from 1.6 to 4.4 m above the middle: they start inside the board,
            // which ends at 1.85, and stop exactly at the given height.
            foreach (int end in (int[])[-1, 1])
                board.Box(at + right * 0.8f * end + Up * 3, Vector3.UnitX * 0.03f, Up * 1.4f, Vector3.UnitZ * 0.03f, Paint("#4a5670"));
            yield return new Solid(board.Build());
            // The sign moves the screen to the other side and also turns its right, so the picture
            // reads correctly from both ends.
            foreach (int face in (int[])[-1, 1])
                yield return new Solid(Mesh.Rectangle(at + Vector3.UnitZ * 0.24f * face, right * 2 * face, -Up * 3.4f, Colour.White))
                {
                    Picture = picture,
                    IsLight = true,
                };
            yield break;
        }
        // Any level from 4 on comes here. The upper edge of the faces is 0.62 of half above the
        // middle, and frame, rods and lower strips all use that same share.
        float half = level == 4 ? 2 : 2.7f, middle = height - 3.2f - half;
        var frame = new MeshBuilder();
        foreach (float edge in (float[])[-1, 1])
            frame.Box(new(0, middle + edge * (half * 0.62f + 0.16f), 0), Vector3.UnitX * (half + 0.2f), Up * 0.16f, Vector3.UnitZ * (half + 0.2f),
                Paint("#2c374f"), hasFoot: true);
        foreach (int x in (int[])[-1, 1])
            foreach (int z in (int[])[-1, 1])
                frame.Box(new(x * half * 0.7f, (height + middle + half * 0.62f) / 2, z * half * 0.7f), Vector3.UnitX * 0.03f,
                    Up * (height - middle - half * 0.62f) / 2, Vector3.UnitZ * 0.03f, Paint("#4a5670"));
        yield return new Solid(frame.Build());
        foreach (var outwards in (Vector3[])[Vector3.UnitZ, Vector3.UnitX, -Vector3.UnitZ, -Vector3.UnitX])
        {
            // Seen from outside, so its right is the other way round than for a stand.
            Vector3 right = -StandModel.Right(outwards), at = Up * middle + outwards * half;
            yield return new Solid(Mesh.Rectangle(at, right * half * 2, -Up * half * 1.24f, Colour.White)) { Picture = picture, IsLight = true };
            // The strip hangs below the lower rim: for half 2.7 the rim ends 1.99 m under the
            // middle and the strip begins at 2.12. It is set back 0.3 m and narrower than the
            // face.
            if (level == 5)
                yield return new Solid(Mesh.Rectangle(at - Up * (half * 0.62f + 0.75f) - outwards * 0.3f, right * half * 1.6f, -Up * 0.6f, "accent"))
                {
                    IsLight = true,
                };
        }
    }

    /// <summary>Large letters on a bare wall.</summary>
    public static Bitmap WallName(string name, Colour ink) => Picture.Drawn(1040, 176, (g, box) =>
        Write(g, name, box, 138, ink)).ToBitmap(1040, 176);

    /// <summary>As large as the name allows: letters on a wall are never cut.</summary>
    public static void Write(Painter g, string name, SKRect box, float size, Colour ink)
    {
        var style = new TextStyle(size, Weight.Bold, size * 0.06f);
        name = name.ToUpperInvariant();
        // Shrinks but never enlarges. If a name measures 291 in a box of 240, the factor is 232.8
        // / 291 = 0.8, and size 28 becomes 22.4. Size and spacing shrink alike, so the measured
        // width does too. An empty name counts as width 1.
        float fit = Math.Min(1, box.Width * 0.97f / Math.Max(1, Fonts.Width(name, style)));
        g.Text(name, box, style with { Size = size * fit, Spacing = style.Spacing * fit }, ink, Align.Centre);
    }

    /// <summary>
    /// 512 by 300 is a ratio of 0.586, close to the 0.58 to 0.62 of the scoreboard's screens;
    /// another format would look stretched there. Without a shield its place stays empty and the
    /// name doesn't move.
    /// </summary>
    public static Bitmap ScorePicture(string home, Colour first, Picture? shield) => Picture.Drawn(512, 300, (g, box) =>
    {
        g.Gradient(box, "#101827", "#070b14");
        g.Outline(SKRect.Inflate(box, -6, -6), first, 10, 6);
        shield?.Draw(g, SKRect.Create(176, 34, 160, 160), null);
        Write(g, home, SKRect.Create(20, 208, 472, 60), 44, Colour.White);
    }).ToBitmap(512, 300);

    private static Vector3 Paint(Colour colour) => Mesh.ToVector(colour);
}
