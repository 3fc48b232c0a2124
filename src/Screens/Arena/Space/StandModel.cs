/*
 * Turns a block, told by ring and item, into a mesh: with seats and people, as a plain plan, or as
 * a scaffold. Ring gives the profile, Ring.Share the part of the ring, and Bowl the points on the
 * floor. Block and Plan both begin with AddSteps; Block then fills each row through AddSeats,
 * which calls AddSeat and AddFan. Line holds a row's metres, and as these differ from row to row,
 * they are only valid together with the distance in the same Line.
 */
using System.Numerics;

namespace Benchside.Screens;

/// <summary>The colours in which a stand is built, and who sits there.</summary>
/// <param name="Fans">From 0 for an empty stand to 1 for a full one.</param>
internal sealed record StandLook(Colour Seat, Colour Step, float Fans, IReadOnlyList<Colour> Shirts);

/// <summary>A block of a thousand seats: steps, rows of seats, aisles, and people.</summary>
internal static class StandModel
{
    /// <summary>
    /// Half an aisle is left free at each end of a block, so two neighbours share a whole one. Slab
    /// equals the 1.3 m that Ring.Foot subtracts: scaffolds use that one and steps this one, so
    /// keep them equal.
    /// </summary>
    private const float SeatWidth = 0.62f, AisleWidth = 1.15f, StepWidth = 1.8f, Slab = 1.3f;

    private static readonly Vector3[] Skins = [Paint("#f0c8a6"), Paint("#d9a57e"), Paint("#a8704a"), Paint("#6f4630"), Paint("#e8b891")];
    private static readonly Vector3[] Hairs = [Paint("#2a1d16"), Paint("#4a3020"), Paint("#8a6238"), Paint("#c9a263"), Paint("#17181d"), Paint("#9b9ba2")];

    /// <summary>A row of a block, from its first to its last metre along the ring.</summary>
    private readonly record struct Line(float Begin, float Length, float Distance, float Height)
    {
        public static Line Of(Ring ring, (float From, float To) share, int row)
        {
            // Shares are measured at the middle of the ring for all rows, which keeps the block's
            // ends straight. The row may be one past the last: that gives the back edge of the
            // stand.
            float distance = ring.Begin + row * Ring.RowDepth, from = Bowl.Along(share.From, distance, ring.Middle);
            return new(from, Bowl.Along(share.To, distance, ring.Middle) - from, distance, ring.Height + row * ring.Rise);
        }
    }

    public static Mesh Block(int ring, int item, StandLook look)
    {
        var (place, share, builder) = (Ring.Of(ring), Ring.Share(ring, item), new MeshBuilder());
        AddSteps(builder, place, share, Mesh.ToVector(look.Step));
        // Each block gets its own seed, such as 203 for ring 2 and item 3, so neighbours differ
        // while the same block repeats its crowd.
        var random = new RandomSource((ulong)(ring * 100 + item));
        // The flag holds for the last row alone, and only in the two lower rings.
        for (int row = 0; row < place.Rows; row++)
            AddSeats(builder, Line.Of(place, share, row), place.Rows - row < 2 && ring < 3, look, random);
        return builder.Build();
    }

    /// <summary>Only steps with benches: enough for a plan or a small model.</summary>
    public static Mesh Plan(int ring, int item, Colour seat, Colour step)
    {
        var (place, share, builder) = (Ring.Of(ring), Ring.Share(ring, item), new MeshBuilder());
        AddSteps(builder, place, share, Mesh.ToVector(step));
        // The wall stands at the back edge, one row past the last. The lowest ring needs none, as
        // its steps go down to the floor.
        if (ring > 1)
            AddFront(builder, Line.Of(place, share, place.Rows), Mesh.ToVector(step) * 0.62f);
        for (int row = 0; row < place.Rows; row++)
        {
            var line = Line.Of(place, share, row);
            int pieces = Pieces(line.Length);
            // The benches share what is left after half an aisle at each end, so they fill the row
            // without a rest.
            float piece = (line.Length - AisleWidth) / pieces;
            for (int i = 0; i < pieces; i++)
            {
                var (at, outwards) = Bowl.At(line.Begin + AisleWidth / 2 + (i + 0.5f) * piece, line.Distance);
                builder.Box(at + outwards * 0.55f + Vector3.UnitY * (line.Height + 0.22f), Right(outwards) * piece * 0.5f, Vector3.UnitY * 0.22f,
                    -outwards * 0.2f, Mesh.ToVector(seat));
            }
        }
        return builder.Build();
    }

    /// <summary>Seen from outside, an upper ring stands on the wall of the building.</summary>
    private static void AddFront(MeshBuilder builder, Line line, Vector3 colour)
    {
        int pieces = Pieces(line.Length);
        for (int i = 0; i < pieces; i++)
        {
            Vector3 left = Bowl.At(line.Begin + line.Length * i / pieces, line.Distance).Place,
                right = Bowl.At(line.Begin + line.Length * (i + 1) / pieces, line.Distance).Place, up = Vector3.UnitY * (line.Height - Slab);
            // Starts at the right, the reverse of the faces towards the court, so that the front
            // looks out of the building.
            builder.Face(right, left, left + up, right + up, colour * (i % 3 == 0 ? 0.86f : 1));
        }
    }

    /// <summary>Poles, planks and nets where a block is being built.</summary>
    public static Mesh Scaffold(int ring, int item)
    {
        var (place, share, builder) = (Ring.Of(ring), Ring.Share(ring, item), new MeshBuilder());
        var (pole, plank, net) = (Paint("#c9ced9"), Paint("#d59a3c"), Paint("#2f8f6b"));
        for (int level = 0; level < 4; level++)
        {
            // Four lines of poles from 0.4 m behind the front edge to 0.4 m before the back one.
            // Their tops climb with the stand: in ring 1 from 2.22 m to 5.82 m, which is 0.8 m
            // above the last row's end.
            float distance = place.Begin + 0.4f + level * (place.End - place.Begin - 0.8f) / 3,
                top = place.Height + (level + 0.6f) * place.Rows * place.Rise / 3.6f + 0.8f;
            // Half a metre stays free at both ends, so the scaffold doesn't touch what stands next
            // to it.
            float from = Bowl.Along(share.From, distance, place.Middle) + 0.5f, length = Bowl.Along(share.To, distance, place.Middle) - 0.5f - from;
            int pieces = Math.Max(3, (int)(length / 2.4f));
            // One pole more than there are bays, hence the <= here and the early exit below for
            // the last pole.
            for (int i = 0; i <= pieces; i++)
            {
                var (at, outwards) = Bowl.At(from + i * length / pieces, distance);
                builder.Box(at + Vector3.UnitY * (place.Foot + top) / 2, Right(outwards) * 0.06f, Vector3.UnitY * (top - place.Foot) / 2,
                    -outwards * 0.06f, pole);
                if (i == pieces)
                    continue;
                var (middle, way) = Bowl.At(from + (i + 0.5f) * length / pieces, distance);
                float half = length / pieces / 2;
                // A floor every 1.7 m as long as it lies below the top, each with a rail 0.95 m
                // above it. The front line of ring 1, 2.22 m high, gets just one.
                for (float height = place.Foot + 1.7f; height < top; height += 1.7f)
                    builder.Box(middle + Vector3.UnitY * height, Right(way) * half, Vector3.UnitY * 0.05f, -way * 0.45f, plank, hasFoot: true)
                        .Box(middle + Vector3.UnitY * (height + 0.95f), Right(way) * half, Vector3.UnitY * 0.03f, -way * 0.03f, pole);
                // Every third bay has a net, and adding the level shifts them by one bay from line
                // to line. They cover 0.8 of the height.
                if ((i + level) % 3 == 0 && top - place.Foot > 2)
                    builder.Box(middle + way * 0.1f + Vector3.UnitY * (place.Foot + top) / 2, Right(way) * half * 0.96f,
                        Vector3.UnitY * (top - place.Foot) * 0.4f, -way * 0.02f, net);
            }
        }
        return builder.Build();
    }

    /// <summary>Seen from the court, with the stand behind it.</summary>
    internal static Vector3 Right(Vector3 outwards) => new(-outwards.Z, 0, outwards.X);

    /// <summary>
    /// Rounds up, so that no piece is longer than 1.8 m and curves stay smooth: 10 m give 6 pieces.
    /// At least one piece remains even for length 0.
    /// </summary>
    private static int Pieces(float length) => Math.Max(1, (int)MathF.Ceiling(length / StepWidth));

    private static void AddSteps(MeshBuilder builder, Ring place, (float From, float To) share, Vector3 colour)
    {
        // All rows use the count of the last one. With a count per row the corners of one step
        // wouldn't meet those of the next, and gaps would open.
        int pieces = Pieces(Line.Of(place, share, place.Rows - 1).Length);
        var aisle = Vector3.Lerp(colour, Vector3.One, 0.2f);
        // The lowest ring is solid, the others are slabs that hang in the hall.
        float Foot(Line line) => place.Begin == 0 ? 0 : line.Height - Slab;
        for (int row = 0; row < place.Rows; row++)
        {
            Line near = Line.Of(place, share, row), far = Line.Of(place, share, row + 1);
            // The upright face starts at the level of the step before. The first row has none
            // before it and starts at the foot of the stand.
            float below = row == 0 ? Foot(near) : near.Height - place.Rise;
            Vector3 At(Line line, float part, float height) => Bowl.At(line.Begin + line.Length * part, line.Distance).Place + Vector3.UnitY * height;
            for (int i = 0; i < pieces; i++)
            {
                float from = (float)i / pieces, to = (i + 1f) / pieces;
                var (left, right) = (At(near, from, near.Height), At(near, to, near.Height));
                // The outermost pieces are painted lighter to mark the aisles.
                var paint = i == 0 || i == pieces - 1 ? aisle : colour;
                builder.Face(left, right, At(far, to, near.Height), At(far, from, near.Height), paint);
                builder.Face(At(near, from, below), At(near, to, below), right, left, colour * 0.8f);
                // The sloping underside, only for rings that hang. Its corners run from back to
                // front, so that it faces down.
                if (place.Begin > 0)
                    builder.Face(At(far, from, Foot(far)), At(far, to, Foot(far)), At(near, to, Foot(near)), At(near, from, Foot(near)), colour * 0.7f);
                // Closes the stand behind its last row, seen from outside and therefore with the
                // corners the other way round.
                if (row == place.Rows - 1)
                    builder.Face(At(far, to, Foot(far)), At(far, from, Foot(far)), At(far, from, near.Height), At(far, to, near.Height), colour * 0.7f);
            }
            // The ends, for blocks whose neighbour isn't built.
            builder.Face(At(far, 0, Foot(far)), At(near, 0, Foot(near)), At(near, 0, near.Height), At(far, 0, near.Height), aisle);
            builder.Face(At(near, 1, Foot(near)), At(far, 1, Foot(far)), At(far, 1, near.Height), At(near, 1, near.Height), aisle);
        }
    }

    private static void AddSeats(MeshBuilder builder, Line line, bool isLast, StandLook look, RandomSource random)
    {
        // Wide blocks have an aisle in their middle.
        bool isWide = line.Length > 22;
        // Whole seats only: 20 m hold (20 - 1.15) / 0.62 = 30, and 25 m with a second aisle 36.
        int seats = (int)((line.Length - AisleWidth * (isWide ? 2 : 1)) / SeatWidth);
        var paint = Mesh.ToVector(look.Seat);
        for (int i = 0; i < seats; i++)
        {
            // In a wide block seats from the middle index on move by one aisle width: of 36 the
            // one with index 18 is the first to do so.
            float along = line.Begin + AisleWidth / 2 + (i + 0.5f) * SeatWidth + (isWide && i >= seats / 2 ? AisleWidth : 0);
            var (at, outwards) = Bowl.At(along, line.Distance);
            Vector3 right = Right(outwards), seat = at + outwards * 0.62f + Vector3.UnitY * line.Height;
            // In the last row the share of fans counts twice: 0.5 leaves a chance of 0.25 there. A
            // share of 0 takes no seat.
            bool isTaken = random.NextSingle() < look.Fans * (isLast ? look.Fans : 1);
            // Picked for empty seats as well, so the list of shirts needs at least one colour even
            // when nobody comes.
            var shirt = Mesh.ToVector(look.Shirts[random.Next(look.Shirts.Count)]) * random.Next(0.8f, 1f);
            // Jackets hang over the backs: bare ones would look like empty seats from behind.
            AddSeat(builder, seat, right, outwards, isTaken ? shirt : paint * random.Next(0.92f, 1.04f), isTaken);
            if (isTaken)
                AddFan(builder, seat - outwards * 0.16f, right, outwards, shirt, random);
        }
    }

    private static void AddSeat(MeshBuilder builder, Vector3 at, Vector3 right, Vector3 outwards, Vector3 paint, bool isTaken)
    {
        const float half = 0.24f;
        // The given point is on the step below the backrest. The rest goes up from 0.36 to 0.86 m
        // and is 0.1 m thick away from the court.
        Vector3 up = Vector3.UnitY, side = right * half, low = at + up * 0.36f, high = at + up * 0.86f, back = outwards * 0.1f;
        builder.Face(high - side, high + side, high + side + back, high - side + back, paint);
        builder.Face(low + side + back, low - side + back, high - side + back, high + side + back, paint * 0.85f);
        // A fan sits in front of the remaining faces, so they are left out to save triangles; top
        // and rear of the backrest are still visible.
        if (isTaken)
            return;
        builder.Face(low - side, low + side, high + side, high - side, paint);
        var front = low - outwards * 0.4f;
        builder.Face(front - side, front + side, low + side, low - side, paint * 0.95f);
        builder.Face(front - side - up * 0.1f, front + side - up * 0.1f, front + side, front - side, paint * 0.8f);
    }

    private static void AddFan(MeshBuilder builder, Vector3 at, Vector3 right, Vector3 outwards, Vector3 shirt, RandomSource random)
    {
        bool stands = random.NextSingle() < 0.07f;
        // Someone standing is only lifted by 0.26 m: there are no legs in either case. Size scales
        // the body and the height of the head, not the head itself.
        float size = random.Next(0.92f, 1.08f), height = stands ? 0.62f : 0.36f;
        var (up, body) = (Vector3.UnitY, at + right * random.Next(-0.03f, 0.03f) + Vector3.UnitY * height);
        builder.Box(body + up * 0.31f * size, right * 0.2f * size, up * 0.31f * size, -outwards * 0.12f, shirt);
        // The body ends at 0.62 and the head begins at 0.77 - 0.12 = 0.65 for size 1, which leaves
        // 3 cm for the neck.
        var head = body + up * 0.77f * size;
        builder.Box(head, right * 0.095f, up * 0.12f, -outwards * 0.1f, Skins[random.Next(Skins.Length)]);
        // Moved 3 cm away from the court, so the hair covers the back of the head and leaves the
        // face free.
        builder.Box(head + up * 0.11f + outwards * 0.03f, right * 0.1f, up * 0.05f, -outwards * 0.09f, Hairs[random.Next(Hairs.Length)]);
    }

    private static Vector3 Paint(Colour colour) => Mesh.ToVector(colour);
}
