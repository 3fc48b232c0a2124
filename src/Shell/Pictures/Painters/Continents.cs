/*
 * Paints a continent as two discs, the darker one showing as a rim, with the land on top. Of
 * answers "empty" with a plain mark and an unknown name with null.
 */
namespace Benchside.Shell;

/// <summary>Round marks of the continents: their outline, much simplified.</summary>
internal static class Continents
{
    /// <summary>
    /// Outlines lie on a grid of 100 by 100. The keys are matched exactly, case included, against
    /// the name PaintedPictures cuts from a file.
    /// </summary>
    private static readonly Dictionary<string, (Colour Ground, string Land)> Lands = new()
    {
        ["europe"] = ("#2b5fb4",
            "M30 44L36 34L34 24L44 14L54 12L60 20L70 22L82 30L84 46L76 54L66 52L62 60L66 68L60 74L54 64L48 60L50 70L56 78L50 78L42 64L34 62L32 74L20 76L18 64L30 60L26 52Z"),
        ["northamerica"] = ("#b4472b",
            "M12 26L26 18L44 16L56 10L70 14L64 24L76 28L86 34L76 42L66 48L60 58L62 66L54 62L46 64L44 74L52 80L58 88L50 86L40 78L34 66L28 52L24 38L12 34Z"),
        ["southamerica"] = ("#2f8f57", "M40 10L54 14L64 24L78 34L74 50L64 62L56 72L50 84L48 94L42 90L42 74L40 58L32 42L28 28Z"),
        ["asia"] = ("#c28a24",
            "M10 34L24 22L42 14L62 12L84 18L94 26L86 34L78 36L80 48L72 56L66 54L68 66L60 76L56 64L50 54L44 60L42 72L36 58L28 54L22 60L16 50L22 44Z"),
        ["africa"] = ("#8a5a2b", "M26 18L44 12L62 16L74 20L80 34L92 40L80 54L76 70L64 88L54 90L50 74L46 58L44 50L28 48L16 38Z"),
        ["oceany"] = ("#2b93a4", "M14 46L26 36L38 30L46 36L54 26L62 38L74 50L76 62L66 72L54 70L46 62L30 64L18 62ZM84 70L90 76L82 88L78 84Z"),
    };

    public static Picture? Of(string name) => name == "empty" ? Marks.Plain("world") : Lands.TryGetValue(name, out var land) ? Easel.Paint(100, 100, easel =>
    {
        easel.Disc(50, 50, 49, land.Ground.Mix(Colour.Black, 0.35f));
        easel.Disc(50, 50, 45, land.Ground);
        // The grid shrinks to 78 units so that the land stays on the inner disc: Asia's corner at
        // 94, 26 comes to about 39 from the middle, within 45.
        easel.At(50, 50, 78, () => easel.Fill(land.Land, "#f2efe6"));
    }) : null;
}
