using System.Numerics;

namespace Benchside.Screens;

/// <summary>
/// The ground plan of every arena: rings around the court with straight sides and round corners. A place is told by the
/// metres along its ring, clockwise from the middle of the far side, and by its distance from the inner edge.
/// </summary>
internal static class Bowl
{
    /// <summary>Half of the straight sides, and the radius of the corners at the inner edge.</summary>
    private const float AlongCourt = 13.5f, AcrossCourt = 6.5f, Corner = 5;

    private static readonly Vector3[] Outwards = [-Vector3.UnitZ, Vector3.UnitX, Vector3.UnitZ, -Vector3.UnitX];

    /// <summary>Four sides and four corners, the far side in two halves.</summary>
    private static readonly (int Side, float Straight)[] Pieces =
        [(0, AlongCourt), (0, 0), (1, 2 * AcrossCourt), (1, 0), (2, 2 * AlongCourt), (2, 0), (3, 2 * AcrossCourt), (3, 0), (0, AlongCourt)];

    /// <summary>The middle of one of the four sides, on the floor.</summary>
    public static Vector3 Side(Vector3 outwards, float distance) => outwards * ((outwards.X == 0 ? AcrossCourt : AlongCourt) + Corner + distance);

    public static float Length(float distance) => 4 * (AlongCourt + AcrossCourt) + MathF.Tau * (Corner + distance);

    /// <param name="along">Metres on the ring at that distance: on another one they end elsewhere.</param>
    public static (Vector3 Place, Vector3 Out) At(float along, float distance)
    {
        float length = Length(distance);
        along -= MathF.Floor(along / length) * length;
        int piece = 0;
        for (; piece < Pieces.Length - 1 && along > PieceLength(piece, distance); piece++)
            along -= PieceLength(piece, distance);
        var (side, straight) = Pieces[piece];
        Vector3 first = Outwards[side], next = Outwards[(side + 1) % 4], size = new(AlongCourt, 0, AcrossCourt), outwards = first;
        Vector3 middle;
        if (straight == 0)
        {
            (float sine, float cosine) = MathF.SinCos(along / (Corner + distance));
            (outwards, middle) = (first * cosine + next * sine, (first + next) * size);
        }
        else
        {
            // The way along a side leads towards the next one. The ring begins in the middle of the far side.
            float begin = piece == 0 ? 0 : piece == Pieces.Length - 1 ? -AlongCourt : -straight / 2;
            middle = first * size + next * (begin + along);
        }
        return (middle + outwards * (Corner + distance), outwards);
    }

    /// <summary>Metres along the ring for a share of it. Aisles run straight outwards, so shares are taken at one distance for all rows.</summary>
    public static float Along(float share, float distance, float sharedAt)
    {
        float whole = MathF.Floor(share), left = (share - whole) * Length(sharedAt), metres = whole * Length(distance);
        for (int piece = 0; piece < Pieces.Length; piece++)
        {
            float length = PieceLength(piece, sharedAt);
            if (left <= length || piece == Pieces.Length - 1)
                return metres + left / length * PieceLength(piece, distance);
            left -= length;
            metres += PieceLength(piece, distance);
        }
        return metres;
    }

    private static float PieceLength(int piece, float distance) =>
        Pieces[piece].Straight is > 0 and var straight ? straight : MathF.PI / 2 * (Corner + distance);
}

/// <summary>One of the three rings of stands: where its first row begins, how high, and how steep it is.</summary>
internal sealed record Ring(float Begin, float Height, int Rows, float Rise)
{
    public const float RowDepth = 0.85f;

    /// <summary>By ring, from 1.</summary>
    private static readonly Ring[] All = [new(0, 0.7f, 12, 0.36f), new(9.4f, 6.9f, 13, 0.54f), new(18.6f, 15.6f, 13, 0.64f)];

    public float End => Begin + Rows * RowDepth;

    public float Middle => (Begin + End) / 2;

    public float Top => Height + Rows * Rise;

    /// <summary>What lies below its front edge: the lowest ring stands on the floor.</summary>
    public float Foot => Begin == 0 ? 0 : Height - 1.3f;

    public static Ring Of(int ring) => All[ring - 1];

    /// <summary>
    /// The part of the ring that a block takes, as shares of it. The first blocks face the main camera, the last ones
    /// close the ring in front of it, so that a small arena is open towards the viewer.
    /// </summary>
    public static (float From, float To) Share(int ring, int item)
    {
        int blocks = DAO_Arena_data_stand.GetMaxBlocksPerRing(ring);
        int step = item switch { 1 => -1, 2 => 0, 3 => 1, 4 => 2, 5 => -2, 6 => 3, 7 => -3, 8 => 4, _ => -4 };
        return ((step - 0.5f) / blocks, (step + 0.5f) / blocks);
    }
}
