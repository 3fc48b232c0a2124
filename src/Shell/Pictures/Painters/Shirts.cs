/*
 * Paints shirts in a space of 196 by 276 units, and a separate strip of digits. Of turns a club's
 * kit into cloth, trim, ink and number, and Paint then layers the cloth, a pattern clipped to the
 * body, the edges and the lettering.
 */
namespace Benchside.Shell;

/// <summary>Basketball shirts, and the digits that go on them.</summary>
internal static class Shirts
{
    /// <summary>
    /// The curves of neck and armholes are repeated in the trim lines in Paint, so a change here
    /// must be made there as well.
    /// </summary>
    private const string Body =
        "M50 10C54 38 84 40 98 24C112 40 142 38 146 10L172 4C172 44 176 72 190 96C186 146 186 200 190 262C132 276 64 276 6 262C10 200 10 146 6 96C20 72 24 44 24 4Z";

    public static Picture Of(CTEAM? team, bool isFirst, string? number = null)
    {
        var kit = Kit.Of(team);
        // The away shirt is trimmed in the main colour unless that is too close to its cloth; then
        // the second colour steps in.
        var (cloth, trim) = isFirst ? (kit.Main, kit.Second) : (kit.Away, Kit.Distance(kit.Away, kit.Main) > 0.25f ? kit.Main : kit.Second);
        return Easel.Paint(196, 276, easel => Paint(easel, cloth, trim, isFirst ? Kit.OnTop(cloth, kit.Text) : Kit.OnTop(cloth, trim), team?.id ?? 0,
            team?.acronym ?? "", number ?? (new Draw(team?.id ?? 0, 3).Next(20) + 4).ToString()));
    }

    public static void Paint(Easel easel, Colour cloth, Colour trim, Colour ink, long id, string name, string number)
    {
        // The id serves just to start the draw for the pattern; colours and texts come from the
        // caller.
        var draw = new Draw(id, 2);
        var body = Easel.Shape(Body);
        easel.Fill(body, cloth.Mix(Colour.White, 0.05f), cloth.Mix(Colour.Black, 0.12f));
        easel.Inside(body, () =>
        {
            switch (draw.Next(7))
            {
                case 0: // Side panels
                    easel.Fill("M0 70C30 110 30 200 24 280H0ZM196 70C166 110 166 200 172 280H196Z", trim);
                    break;
                case 1: // Pinstripes
                    // Starts at 1 to keep a stripe off the left edge; the eleven stripes run from
                    // x = 16.5 to 181.5.
                    for (int i = 1; i < 12; i++)
                        easel.Box(i * 16.5f, 0, 1.6f, 280, trim.WithAlpha(0.55f));
                    break;
                case 2: // A band below the number
                    easel.Box(0, 214, 196, 16, trim);
                    easel.Box(0, 235, 196, 5, trim);
                    break;
                case 3: // A sash
                    easel.Fill("M-10 196L196 60V92L-10 228Z", cloth.Mix(trim, 0.45f));
                    break;
                case 4: // Hoops at the foot
                    for (int i = 0; i < 3; i++)
                        easel.Box(0, 222 + i * 16, 196, 8, trim);
                    break;
                case 5: // Shoulders
                    easel.Fill("M0 0H196V58C150 78 46 78 0 58Z", cloth.Mix(trim, 0.7f));
                    break;
                default:
                    easel.Fill("M0 80C20 110 20 200 14 280H0ZM196 80C176 110 176 200 182 280H196Z", trim);
                    break;
            }
            // Folds
            easel.Fill("M0 60C60 120 30 200 46 280H0Z", Colour.Black.WithAlpha(0.09f));
            easel.Fill("M128 40C160 120 140 200 156 280H196V0Z", Colour.White.WithAlpha(0.05f));
        });
        // Trim and outline come after the clipped part, so their strokes are not cut at the body's
        // edge.
        easel.Line("M50 10C54 38 84 40 98 24C112 40 142 38 146 10", trim, 8);
        easel.Line("M24 4C24 44 20 72 6 96M172 4C172 44 176 72 190 96", trim, 7);
        easel.Line(body, Colour.Black.WithAlpha(0.35f), 2);
        // Small pictures leave out the name but keep the number. The number's height depends on
        // whether a name was given, not on whether it was painted.
        if (easel.Pixels > 60 && name.Length > 0)
            easel.Letters(name, 98, 92, 26, 110, ink, 2);
        if (number.Length > 0)
            easel.Letters(number, 98, name.Length > 0 ? 158 : 140, 100, 130, ink);
    }

    /// <summary>Ten digits, 0 to 9, each in a square.</summary>
    public static Picture Digits(Colour ink, Colour edge) => Easel.Paint(1000, 100, easel =>
    {
        for (int i = 0; i < 10; i++)
        {
            // The edge colour goes first, slightly larger and 2 units lower, so it shows around
            // the ink. Digit 7 is centred at x = 750, in the square from 700 to 800.
            easel.Letters(i.ToString(), i * 100 + 50, 52, 106, 96, edge);
            easel.Letters(i.ToString(), i * 100 + 50, 50, 100, 90, ink);
        }
    });
}
