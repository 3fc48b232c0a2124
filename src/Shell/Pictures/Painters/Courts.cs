/*
 * Paints a court at 50 units to the metre. The two Of methods settle colours, id, name and shield,
 * and Paint lays them down from back to front: border, wood, boards, tinted areas, lines, middle
 * circle, shield and name. Varying choices come from a Draw made with the id and are taken in a
 * fixed order, so a new draw belongs after the existing ones if present floors are to keep their
 * looks.
 */
using SkiaSharp;

namespace Benchside.Shell;

/// <summary>The floor of an arena, seen from above: 32 by 19 metres, of which the court takes 28 by 15.</summary>
internal static class Courts
{
    private static readonly Colour[] Woods = ["#dcab6c", "#d29e60", "#e2b67c", "#c99255", "#d8a873"];

    /// <param name="shield">Paints what stands in the middle, on a grid of 100 by 100; null for nothing.</param>
    public static Picture Of(CTEAM? team, Action<Easel>? shield) =>
        Easel.Paint(1600, 950, easel => Paint(easel, Kit.Of(team), team?.id ?? 0, team is null ? "" : DAO_TEAM.GetTeamNameShort(team), shield));

    public static Picture Of(CCOMPETITION competition)
    {
        // A competition brings only one colour; the other three of its kit are light, and no
        // shield is painted.
        var colour = Kit.Read(competition.color, Kit.None.Main);
        return Easel.Paint(1600, 950,
            easel => Paint(easel, new(colour, Kit.Light, Kit.Light, Kit.Light), competition.id, DAO_COMPETITION.GetCompetitionNameShort(competition), null));
    }

    private static void Paint(Easel easel, Kit kit, long id, string name, Action<Easel>? shield)
    {
        var draw = new Draw(id, 5);
        // Bright colours are easier on the eye as a floor when they are a little darker.
        Colour Floor(Colour colour) => colour.Mix(Colour.Black, colour.Brightness > 0.75f ? 0.25f : 0.12f);
        // A very bright main colour gives way to the second one for the border.
        var (edge, wood) = (Floor(kit.Main.Brightness > 0.8f ? kit.Second : kit.Main), draw.Pick(Woods));
        // The second colour is used only when it differs enough from the wood, or the painted
        // areas would sink into the floor.
        var paint = draw.Chance(60) ? edge : Floor(Kit.Distance(kit.Second, wood) > 0.22f ? kit.Second : kit.Main);
        Colour line = "#fbf7ee";
        easel.Box(0, 0, 1600, 950, edge);
        easel.Box(100, 100, 1400, 750, wood);
        if (easel.Pixels > 120)
            Boards(easel, wood, id);

        // 0 darkens the areas inside the long arcs, 1 darkens all outside them, and other values
        // leave the wood plain.
        var inner = draw.Next(4);
        if (inner == 0)
            easel.Inside(Easel.Shape("M100 100H1500V850H100Z"),
                () => easel.Fill("M100 145H249A337 337 0 0 1 249 805H100ZM1500 145H1351A337 337 0 0 0 1351 805H1500Z", wood.Mix(Colour.Black, 0.13f)));
        else if (inner == 1)
            easel.Inside(Easel.Shape("M100 100H1500V850H100Z"), () =>
            {
                // Darkens everything, then lays the wood's tone back over the inner areas. Both
                // coats are slightly transparent, so the boards still show.
                easel.Box(100, 100, 1400, 750, wood.Mix(Colour.Black, 0.1f).WithAlpha(0.85f));
                easel.Fill("M100 145H249A337 337 0 0 1 249 805H100ZM1500 145H1351A337 337 0 0 0 1351 805H1500Z", wood.WithAlpha(0.85f));
            });
        foreach (int side in (int[])[0, 1])
        {
            // The left half is drawn twice, the second time mirrored about x = 800. Without the
            // matching Restore the name and shield would come out mirrored too.
            easel.Canvas.Save();
            if (side == 1)
                easel.Canvas.Scale(-1, 1, 800, 475);
            easel.Box(100, 352, 290, 246, paint);
            easel.Line("M100 352H390V598H100", line, 5);
            easel.Line("M390 385A90 90 0 0 1 390 565", line, 5);
            easel.Line("M100 145H249A337 337 0 0 1 249 805H100", line, 5);
            easel.Line("M179 412A63 63 0 0 1 179 538", line, 4);
            easel.Line("M160 429V521", "#ffffff", 6);
            easel.Ring(179, 475, 11, "#f0702c", 4);
            easel.Canvas.Restore();
        }
        easel.Line("M100 100H1500V850H100ZM800 100V850", line, 5);
        easel.Disc(800, 475, 90, paint);
        easel.Ring(800, 475, 90, line, 5);
        // The circle is 180 across, so a shield of 148 stays within it and one of 236 reaches over
        // the wood.
        if (shield is not null)
            easel.At(800, 475, draw.Chance(50) ? 148 : 236, () => shield(easel));
        if (name.Length > 0)
        {
            var ink = Kit.OnTop(edge, kit.Second);
            easel.Letters(name.ToUpperInvariant(), 800, 50, 62, 1200, ink, 16);
            easel.Letters(name.ToUpperInvariant(), 800, 902, 62, 1200, ink, 16);
        }
    }

    /// <summary>Floor boards of slightly different tones.</summary>
    private static void Boards(Easel easel, Colour wood, long id)
    {
        // Has a Draw of its own: boards are left out of small pictures, and sharing Paint's would
        // give small and large ones different choices.
        var draw = new Draw(id, 6);
        for (int row = 0; row < 60; row++)
            for (float x = 100 - draw.Next(160); x < 1500;)
            {
                // Rows start up to 160 units too far left to stagger the joints, so boards are
                // clipped to the floor: one from 40 to 240 is painted from 100. Rows are 12.5
                // apart but 12.6 high, which closes the seams.
                float length = 90 + draw.Next(170), from = Math.Max(100, x), to = Math.Min(1500, x + length);
                if (to > from)
                    easel.Box(from, 100 + row * 12.5f, to - from, 12.6f,
                        draw.Chance(50) ? Colour.Black.WithAlpha(draw.Between(0, 0.09f)) : Colour.White.WithAlpha(draw.Between(0, 0.09f)));
                x += length;
            }
    }
}
