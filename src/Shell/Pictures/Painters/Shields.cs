/*
 * Paints club shields in a space of 100 by 100 units. Paint does the work for both Of, a shield by
 * itself, and Band, a shield on a wide strip, while Empty draws a plain one without a club. It
 * chooses an outline from the id, stacks shrunken copies of it as rim and field, clips a division
 * to the innermost copy, and finishes with the sign and, in some divisions, letters. The steps
 * overlap, so their order decides what stays visible.
 */
using SkiaSharp;

namespace Benchside.Shell;

/// <summary>Club shields: form, division and sign follow from the club's id and name, the rest from its colours.</summary>
internal static class Shields
{
    /// <summary>
    /// Paint chooses by position, so moving, adding or removing an outline changes the shields of
    /// existing clubs. The first one also serves Empty.
    /// </summary>
    private static readonly string[] Forms =
    [
        "M8 6H92V52C92 74 74 88 50 97C26 88 8 74 8 52Z",
        "M50 2L92 12V54C92 76 74 90 50 98C26 90 8 76 8 54V12Z",
        "M50 3A47 47 0 1 0 50 97A47 47 0 1 0 50 3Z",
        "M50 2L92 26V74L50 98L8 74V26Z",
        "M10 8C24 14 36 12 50 3C64 12 76 14 90 8V50C90 74 74 88 50 97C26 88 10 74 10 50Z",
        "M10 5H90V78C90 88 62 86 50 97C38 86 10 88 10 78Z",
        "M30 4H70L96 30V70L70 96H30L4 70V30Z",
        "M6 14C20 14 28 10 34 4C44 10 56 10 66 4C72 10 80 14 94 14C88 30 92 44 92 54C92 76 72 88 50 97C28 88 8 76 8 54C8 44 12 30 6 14Z",
        "M50 2C76 2 94 22 94 46C94 72 74 88 50 98C26 88 6 72 6 46C6 22 26 2 50 2Z",
    ];

    /// <summary>How much smaller the field inside the rims is.</summary>
    private static SKPath Inner(SKPath form, float size)
    {
        // Shrinks towards (50, 49) into a new path and leaves the given one as it was. With size
        // 0.86 an edge at x = 92 moves to 50 + 42 * 0.86 = 86.12.
        var inner = new SKPath();
        form.Transform(SKMatrix.CreateScale(size, size, 50, 49), inner);
        return inner;
    }

    public static Picture Of(CTEAM team) => Easel.Paint(100, 100, easel => Paint(easel, team));

    public static Picture Empty() => Easel.Paint(100, 100, easel =>
    {
        easel.Fill(Forms[0], "#313d57", "#222c42");
        easel.Line(Inner(Easel.Shape(Forms[0]), 0.93f), "#55658a", 3);
        easel.At(50, 46, 46, () => easel.Fill(Emblems.Get("ball"), "#55658a"));
    });

    /// <summary>The shield on a band in the club's colours.</summary>
    public static Picture Band(CTEAM? team) => Easel.Paint(512, 220, easel =>
    {
        // Without a team the band takes the colours of Kit.None and stays without a shield.
        var kit = Kit.Of(team);
        easel.Fill("M0 0H512V220H0Z", kit.Main.Mix(Colour.White, 0.06f), kit.Main.Mix(Colour.Black, 0.3f));
        easel.Fill("M330 0H372L262 220H220ZM392 0H406L296 220H282Z", kit.Second.WithAlpha(0.8f));
        if (team is not null)
            easel.At(256, 110, 190, () => Paint(easel, team));
    });

    public static void Paint(Easel easel, CTEAM team)
    {
        var kit = Kit.Of(team);
        var draw = new Draw(team.id, 1);
        // Ids 0 to 8 give nine different outlines, because 4 and 9 share no factor. The second
        // term shifts the next nine ids by one: id 0 gives form 0, while id 9 gives (36 + 1) % 9 =
        // 1.
        var form = Easel.Shape(Forms[(int)(team.id * 4 + team.id / 9 % 9) % Forms.Length]);
        // A sign suggested by the club's names comes first. Without one the sign is picked, which
        // uses up a draw before the division is drawn below.
        string sign = Emblems.Meant($"{team.name_short} {team.name}") ?? draw.Pick(Emblems.Names);
        var (field, other) = (kit.Main, kit.Second);
        var light = Kit.OnTop(field);
        var (outer, inner) = (Inner(form, 0.93f), Inner(form, 0.86f));

        // A rim that stands out from dark pages, then the field.
        var rim = other.Brightness < 0.22f && field.Brightness < 0.4f ? Kit.Light : other;
        // The fills shrink from 1 to 0.96, 0.875 and 0.86, each covering the middle of the one
        // before. What remains visible is a dark edge, the rim, a thin line and the field.
        easel.Fill(form, rim.Mix(Colour.Black, rim.Brightness > 0.5f ? 0.28f : 0.45f));
        easel.Fill(Inner(form, 0.96f), rim.Mix(Colour.White, 0.1f), rim.Mix(Colour.Black, 0.08f));
        // If field and rim are too alike, the thin line turns white or dark to part them;
        // otherwise a darkened field colour is enough.
        easel.Fill(Inner(form, 0.875f), Kit.Distance(field, rim) > 0.25f ? field.Mix(Colour.Black, 0.45f) : light);
        easel.Fill(inner, field.Mix(Colour.White, 0.07f), field.Mix(Colour.Black, 0.16f));

        // Values 0 and 1 share the layout with a head, and 11 falls to the default, a plain field.
        int division = draw.Next(12);
        // The division's lambda may change these values and the steps after it read them, so it
        // has to run before the sign is painted.
        float y = 50, size = 54;
        bool hasLetters = false;
        var under = field;
        easel.Inside(inner, () =>
        {
            switch (division)
            {
                case 0 or 1: // A head in the other colour, with the letters of the club.
                    easel.Box(0, 0, 100, 33, other);
                    easel.Box(0, 33, 100, 2.5f, light);
                    (y, size, hasLetters) = (61, 44, true);
                    break;
                case 2: // Halves
                    easel.Box(50, 0, 50, 100, Muted(field, other));
                    break;
                case 3: // A chevron below the sign
                    easel.Fill("M0 96L50 66L100 96V112L50 82L0 112Z", other);
                    easel.Fill("M0 88L50 58L100 88V92L50 62L0 92Z", other.WithAlpha(0.6f));
                    (y, size) = (39, 44);
                    break;
                case 4: // Stripes
                    for (int i = 0; i < 4; i++)
                        easel.Box(8 + i * 24, 0, 12, 100, Muted(field, other));
                    break;
                case 5: // A band across
                    easel.Fill("M-10 82L82 -10H118L-10 118Z", Muted(field, other));
                    break;
                case 6: // Rays from below
                    // Taking every second ray leaves gaps as wide as the rays, 15 degrees each.
                    for (int i = 0; i < 12; i += 2)
                        easel.Fill(Ray(i), Muted(field, other));
                    break;
                case 7: // Letters at the foot
                    easel.Box(0, 66, 100, 40, other);
                    easel.Box(0, 64, 100, 2.5f, light);
                    (y, size, hasLetters) = (38, 42, true);
                    break;
                case 8: // Hoops
                    for (int i = 0; i < 4; i++)
                        easel.Box(0, 10 + i * 24, 100, 12, Muted(field, other));
                    break;
                case 9: // A disc behind the sign
                    easel.Disc(50, 49, 32, other);
                    // The sign now lies on the disc, so the disc's colour becomes the ground for
                    // choosing its ink.
                    easel.Ring(50, 49, 32, light, 1.6f);
                    (under, size) = (other, 42);
                    break;
                case 10: // Quarters
                    easel.Box(50, 0, 50, 49, Muted(field, other));
                    easel.Box(0, 49, 50, 60, Muted(field, other));
                    break;
                default:
                    break;
            }
            // Light falls from the upper left.
            easel.Fill("M0 0H100L0 78Z", Colour.White.WithAlpha(0.06f));
        });

        var ink = Kit.OnTop(under, division is 9 ? field : other);
        var path = Emblems.Get(sign);
        // These are the divisions painted with Muted. A new pattern of that kind belongs in this
        // list too, or its sign may get the second colour as ink and blend into the pattern.
        bool isBusy = division is 2 or 4 or 5 or 6 or 8 or 10;
        if (isBusy)
            ink = Kit.OnTop(field);
        easel.At(50, y, size, () =>
        {
            // The outline goes under the fill and contrasts with the ink: darkened ground around a
            // bright sign, whitened ground around a dark one. Small pictures drop it unless a
            // pattern lies behind the sign.
            if (easel.Pixels > 40 || isBusy)
                easel.Line(path, under.Mix(Colour.Black, ink.Brightness > 0.5f ? 0.55f : 0).Mix(Colour.White, ink.Brightness > 0.5f ? 0 : 0.75f),
                    isBusy ? 9 : 5);
            easel.Fill(path, ink);
        });
        // Division 7 has its letters at the foot, where the shield narrows, so they are smaller
        // and get 33 units instead of 56.
        if (hasLetters && easel.Pixels > 40)
            easel.Letters(team.acronym ?? "", 50, division == 7 ? 75.5f : 23, division == 7 ? 14 : 17, division == 7 ? 33 : 56, Kit.OnTop(other, field), 1.2f);
    }

    /// <summary>Patterns behind a sign stay quiet.</summary>
    private static Colour Muted(Colour field, Colour other) => field.Mix(other, Kit.Distance(field, other) > 0.5f ? 0.38f : 0.6f);

    /// <summary>
    /// A triangle from (50, 96) whose far corners lie 150 units away, beyond the shield, so that
    /// the clip trims them. Indexes run from left over the top to right: index 0 has corners near
    /// (-100, 96) and (-94.9, 57.2).
    /// </summary>
    private static string Ray(int index)
    {
        float from = MathF.PI * index / 12, to = MathF.PI * (index + 1) / 12;
        return $"M50 96L{50 - MathF.Cos(from) * 150:0.0} {96 - MathF.Sin(from) * 150:0.0}L{50 - MathF.Cos(to) * 150:0.0} {96 - MathF.Sin(to) * 150:0.0}Z";
    }
}
