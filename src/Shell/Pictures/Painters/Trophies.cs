/*
 * Paints a cup for a competition or an individual award on a 200 by 260 canvas. Of picks the metal
 * from the competition type; with an award it hands over to Award, otherwise it draws one of four
 * cup forms itself. Both ways end in Base, which gives them the same pedestal. Later shapes cover
 * earlier ones, so the order of painting matters.
 */
namespace Benchside.Shell;

/// <summary>Cups of leagues and competitions, and the awards of players.</summary>
internal static class Trophies
{
    /// <param name="award">Null for the cup of the competition itself.</param>
    public static Picture Of(long id, Colour colour, N_COMPETITION_TYPE type, SeasonAward? award) => Easel.Paint(200, 260, easel =>
    {
        // The id seeds the metal, form and emblem draws; inserting a draw before them changes
        // existing cups.
        var draw = new Draw(id, 31);
        var (light, deep) = type switch
        {
            N_COMPETITION_TYPE.League or N_COMPETITION_TYPE.ContinentalPrimary => Metal.Gold,
            N_COMPETITION_TYPE.ContinentalThird => Metal.Bronze,
            _ => draw.Chance(70) ? Metal.Silver : Metal.Gold,
        };
        // An award brings its own metal, so the pair chosen above goes unused here.
        if (award is not null)
        {
            Award(easel, award, colour);
            return;
        }
        // Form 2 has no handles and gets a ball on top instead.
        int form = draw.Next(4);
        // Handles
        if (form != 2)
            easel.Line(form == 0 ? "M56 44C20 40 18 96 64 104M144 44C180 40 182 96 136 104" : "M54 40C10 56 34 116 72 122M146 40C190 56 166 116 128 122",
                deep.Mix(light, 0.4f), 9);
        string bowl = form switch
        {
            0 => "M50 24H150C150 86 138 122 108 130V176H92V130C62 122 50 86 50 24Z",
            1 => "M46 20H154C150 66 144 108 116 128L110 178H90L84 128C56 108 50 66 46 20Z",
            2 => "M62 14H138L128 104C124 124 114 130 110 136V178H90V136C86 130 76 124 72 104Z",
            _ => "M48 30C64 22 136 22 152 30C152 80 140 118 112 130C106 146 106 160 112 178H88C94 160 94 146 88 130C60 118 48 80 48 30Z",
        };
        easel.Fill(bowl, light, deep);
        // Sheen, shadow and the coloured band run past the bowl's edges, so they are confined to
        // its outline.
        easel.Inside(Easel.Shape(bowl), () =>
        {
            easel.Fill("M60 0H80V200H70Z", Colour.White.WithAlpha(0.45f));
            easel.Fill("M128 0H160V200H120Z", Colour.Black.WithAlpha(0.12f));
            easel.Box(0, 60, 200, 8, colour.WithAlpha(0.8f));
        });
        easel.At(100, 92, 40, () => easel.Fill(Emblems.Get(draw.Chance(50) ? "star" : "ball"), deep.Mix(Colour.Black, 0.25f).WithAlpha(0.75f)));
        if (form == 2)
            easel.At(100, 22, 46, () =>
            {
                easel.Disc(50, 50, 46, light);
                easel.Fill(Emblems.Get("ball"), deep);
            });
        // Comes last because the pedestal starts at 176 and covers the foot of the bowl, which
        // reaches 176 or 178.
        Base(easel, colour);
    });

    private static void Base(Easel easel, Colour colour)
    {
        easel.Fill("M70 176H130L136 196H64Z", "#5a4030", "#3a281e");
        easel.Fill("M54 196H146V240H54Z", "#4a3427", "#2a1c15");
        easel.Box(74, 206, 52, 22, colour.Mix("#d8b45a", 0.55f), 3);
    }

    private static void Award(Easel easel, SeasonAward award, Colour colour)
    {
        var (light, deep) = award.Metal;
        easel.Fill("M92 110H108L112 180H88Z", light, deep);
        // Radii 54, 48 and 42 go from large to small, leaving two visible rings of 6 each.
        easel.Disc(100, 74, 54, deep);
        easel.Disc(100, 74, 48, light);
        easel.Disc(100, 74, 42, colour.Mix(Colour.Black, 0.15f));
        easel.At(100, 74, 56, () => easel.Fill(Emblems.Get(award.Emblem), light));
        Base(easel, colour);
    }
}
