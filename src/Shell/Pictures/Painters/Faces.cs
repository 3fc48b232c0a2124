/*
 * Paints head-and-shoulders portraits on a canvas of 200 by 200. Of hands Paint to Easel.Paint;
 * Paint settles colours and measurements with a Draw seeded from the person's Id, then paints from
 * back to front: background, hair behind the head, body, ears, head, beard, features, front hair,
 * and last a headband or glasses. The helpers share only the colour tables; measurements and the
 * head outline reach them as arguments. The draws are taken in a set order from one object, so
 * adding, removing or moving one can change the later ones, and with them the faces of people
 * already known.
 */
using SkiaSharp;

namespace Benchside.Shell;

/// <summary>What a face is painted from.</summary>
/// <param name="Id">Decides all that the looks leave open.</param>
internal sealed record Looks(long Id, N_BPLAYER_SKIN_COLOR Skin, bool IsBald, N_BPLAYER_HAIR_COLOR Hair, N_BPLAYER_BEARD_TYPE Beard, int Age)
{
    /// <summary>Players wear a shirt, staff a jacket, a polo or a tracksuit.</summary>
    public bool IsPlayer { get; init; } = true;

    /// <summary>Long hair and finer lines; players and staff are men.</summary>
    public bool IsWoman { get; init; }

    /// <summary>
    /// A player wears Main trimmed with Second, and the headband is mixed from Second. Of a member
    /// of staff in a jacket, only the tie takes Main.
    /// </summary>
    public Kit Kit { get; init; } = Kit.None;
}

/// <summary>Portraits: the same person always looks the same, only older.</summary>
internal static class Faces
{
    /// <summary>
    /// Five tones for each skin, one of which is drawn for the person. The table is indexed
    /// directly, so a skin without an entry throws KeyNotFoundException while painting. Hair also
    /// uses the first tone for the partings between braids.
    /// </summary>
    private static readonly Dictionary<N_BPLAYER_SKIN_COLOR, Colour[]> Skins = new()
    {
        [N_BPLAYER_SKIN_COLOR.white] = ["#f3cfb3", "#edc0a0", "#e8b792", "#f0c8ab", "#dfab86"],
        [N_BPLAYER_SKIN_COLOR.brown] = ["#c98f65", "#bd8259", "#b27850", "#d29c72", "#a76d47"],
        [N_BPLAYER_SKIN_COLOR.black] = ["#8a5a3c", "#774a31", "#693f2a", "#9a6745", "#5b3626"],
    };

    /// <summary>
    /// Colours before greying. Paint sends each hair colour other than blond and brown to Black.
    /// </summary>
    private static readonly Colour[] Blond = ["#d9b26a", "#c79a52", "#e3c583", "#b98a4a"], Brown = ["#5b3a22", "#6e482b", "#4a2f1d", "#7d5330"],
        Black = ["#1d1815", "#262019", "#17161a", "#2c231d"];
    /// <summary>
    /// The order counts: white skin may get any of these, the other skins only the first two, which
    /// are dark browns.
    /// </summary>
    private static readonly Colour[] Irises = ["#4a3322", "#5a3d24", "#3c5a78", "#56704e", "#6b4a2a"];
    private static readonly Colour[] Backs = ["#33435f", "#2f4a5c", "#3d4262", "#35505a", "#45485c", "#2e4668"];

    /// <summary>
    /// The path strings below are written for these 200 by 200 units, so the size cannot change
    /// without them.
    /// </summary>
    public static Picture Of(Looks looks) => Easel.Paint(200, 200, easel => Paint(easel, looks));

    /// <summary>
    /// A plain silhouette that needs no Looks and makes no draws. Its shoulders run on to 204, past
    /// the lower edge, so that no gap shows there.
    /// </summary>
    public static Picture Empty() => Easel.Paint(200, 200, easel =>
    {
        easel.Fill("M0 0H200V200H0Z", "#2b3750", "#1f283b");
        easel.Oval(100, 84, 36, 44, "#46557a");
        easel.Fill("M20 204C22 156 60 142 100 142S178 156 180 204Z", "#46557a");
    });

    /// <summary>
    /// The order of the calls is the order of the layers: what is painted later covers what came
    /// before. The face is built around the middle line at x = 100.
    /// </summary>
    private static void Paint(Easel easel, Looks looks)
    {
        // Body and Glasses go on drawing from this same object, while Beard, Features and Hair get
        // only finished values.
        var draw = new Draw(looks.Id, 11);
        var skin = draw.Pick(Skins[looks.Skin]);
        // Used for the rims of the ears, the neck, the shadow and the creases. Black skin takes
        // more of the dark tone, or the difference would hardly show.
        var shade = skin.Mix("#3a1508", looks.Skin == N_BPLAYER_SKIN_COLOR.black ? 0.3f : 0.22f);
        var back = draw.Pick(Backs);
        var hair = draw.Pick(looks.Hair switch { N_BPLAYER_HAIR_COLOR.blond => Blond, N_BPLAYER_HAIR_COLOR.brown => Brown, _ => Black });
        // Greying starts at 34 plus the draw. At 50 with a draw of 6 it is (50 - 6 - 34) / 26,
        // about 0.38; the clamp keeps younger people at 0 and leaves some of the own colour at any
        // age.
        float grey = Math.Clamp((looks.Age - draw.Next(14) - 34) / 26f, 0, 0.85f);
        hair = hair.Mix("#b9b7b3", grey);
        // Wide, jaw and apart are distances from the middle line, chin and eyes are heights. A
        // wide of 40 puts the sides of the head at x = 60 and 140.
        float wide = draw.Between(37, 42), jaw = draw.Between(26, 34), chin = draw.Between(141, 149), eyes = draw.Between(88, 92),
            apart = draw.Between(16.5f, 19);
        var iris = looks.Skin == N_BPLAYER_SKIN_COLOR.white ? draw.Pick(Irises) : Irises[draw.Next(2)];
        // One style steers both hair and beard: Hair takes it modulo 5, Beard modulo 2 and 3, and
        // the values 5 and 6 also decide on afro and long hair below.
        int style = draw.Next(10), smile = draw.Next(4), nose = draw.Next(3);
        float brow = draw.Between(2.6f, 4.6f), tilt = draw.Between(-2, 2);
        bool isYoung = looks.Age < 21 || looks.IsWoman;
        // Adjusts what was drawn instead of drawing other ranges, and must come before the ears,
        // head and hair, which are all placed by these values.
        if (looks.IsWoman)
            (wide, jaw, brow) = (wide - 2, jaw - 4, brow * 0.6f);

        // The background goes down before the enlargement below, which is not undone and so holds
        // for all later layers. It moves the top of the head from y = 36 to 84 - 48 * 1.22, about
        // 25, and pushes the lowest part of the body off the canvas.
        easel.Fill("M0 0H200V200H0Z", back.Mix(Colour.White, 0.14f), back.Mix(Colour.Black, 0.22f));
        // In a list the face matters more than the shoulders.
        if (easel.Pixels < 72)
            easel.Canvas.Scale(1.22f, 1.22f, 100, 84);
        // "&&" binds tighter than "||": a woman has long hair whatever the other values are, a man
        // only if all the conditions hold. Style 6 is asked for because Hair turns it into 5 + 6 %
        // 5 = 6, the case with the long front; another number would pair this back with a
        // different cut.
        bool isLong = looks.IsWoman || !looks.IsBald && looks.IsPlayer && style is 6 && looks.Beard == N_BPLAYER_BEARD_TYPE.beard
            && looks.Skin != N_BPLAYER_SKIN_COLOR.black;
        // Without this, style 5 would become 5 % 5 = 0 in Hair, very short, as it does for staff.
        bool isAfro = !looks.IsBald && looks.IsPlayer && looks.Skin == N_BPLAYER_SKIN_COLOR.black && style == 5;
        // Hair that falls behind the neck must be there before Body paints over it; Hair adds the
        // front part later.
        if (isLong)
            easel.Fill("M56 90C50 40 76 26 100 26S150 40 144 90C146 118 146 134 140 148H60C54 134 54 118 56 90Z", hair.Mix(Colour.Black, 0.2f));
        if (isAfro)
            easel.Oval(100, 72, wide + 17, 50, hair);

        Body(easel, looks, draw, skin, shade);

        // Ears, then the head.
        easel.Oval(100 - wide, 94, 7, 11, shade);
        easel.Oval(100 + wide, 94, 7, 11, shade);
        // The smaller ovals leave a rim of shade, and the head then covers the inner half of each
        // ear.
        easel.Oval(100 - wide, 94, 4.6f, 8, skin);
        easel.Oval(100 + wide, 94, 4.6f, 8, skin);
        // Lives until Paint returns. Beard and Hair borrow it for clipping and must neither
        // dispose nor keep it.
        using var head = Head(wide, jaw, chin);
        easel.Fill(head, skin.Mix(Colour.White, 0.06f), skin);
        easel.Inside(head, () =>
        {
            // Shadow on the right half of the face. The shape runs out to x = 160, so it relies on
            // the clip to the head.
            easel.Fill("M122 20C136 60 136 112 108 152H160V20Z", shade.WithAlpha(0.24f));
            if (looks.Skin == N_BPLAYER_SKIN_COLOR.white)
                for (int i = 1; i <= 3; i++)
                {
                    // Three faint ovals of growing size lie on one another, so the blush is
                    // strongest in the middle, about 0.13, and fades to 0.045 at its rim.
                    easel.Oval(73, 112, 4 * i, 2.6f * i, Colour.Parse("#d9563f").WithAlpha(0.045f));
                    easel.Oval(127, 112, 4 * i, 2.6f * i, Colour.Parse("#d9563f").WithAlpha(0.045f));
                }
        });

        if (looks.IsBald)
        {
            // Over 38 only patches at the temples remain. Up to 38 the whole cap is painted,
            // either faintly or with alpha 0, which leaves nothing to see.
            easel.Inside(head, () =>
            {
                // What is shaved still shows at the sides, and what was lost leaves them.
                if (looks.Age > 38)
                    easel.Fill("M40 60H64C60 78 62 92 62 98H40ZM160 60H136C140 78 138 92 138 98H160Z", hair.WithAlpha(0.85f));
                else
                    easel.Fill("M40 20H160V84C150 84 142 74 138 62C120 54 80 54 62 62C58 74 50 84 40 84Z", hair.WithAlpha(draw.Chance(50) ? 0.16f : 0));
            });
            easel.Oval(86, 54, 14, 6, Colour.White.WithAlpha(0.16f));
        }

        // The beard comes before the features so that the mouth stays visible on it, and the hair
        // after both so that it can fall over the forehead.
        Beard(easel, looks, head, hair, style, chin);
        Features(easel, looks, skin, shade, hair, iris, eyes, apart, brow, tilt, smile, nose, isYoung);
        if (!looks.IsBald)
            Hair(easel, looks, head, hair, style, wide, isAfro, isLong);

        // Painted after the hair because the band lies over it. "&&" stops at the first false, so
        // staff make no draw here and players none for the glasses.
        if (looks.IsPlayer && draw.Chance(looks.IsBald ? 6 : 14))
            easel.Inside(head, () => easel.Fill("M40 58C70 48 130 48 160 58V69C130 59 70 59 40 69Z", looks.Kit.Second.Mix(Colour.White, 0.15f)));
        if (!looks.IsPlayer && draw.Chance(34))
            Glasses(easel, eyes, apart, draw);
    }

    /// <summary>
    /// Runs clockwise from the crown at y = 36, with the left half mirroring the right. The last
    /// curve between the jaws only nears its control points at chin + 3, so the lowest point is at
    /// chin + 0.75. The caller disposes the path.
    /// </summary>
    private static SKPath Head(float wide, float jaw, float chin) => Easel.Form(head =>
    {
        head.MoveTo(100, 36);
        head.CubicTo(100 + wide * 0.72f, 36, 100 + wide, 58, 100 + wide, 88);
        head.CubicTo(100 + wide, 110, 100 + jaw + 5, 124, 100 + jaw - 8, chin - 6);
        head.CubicTo(100 + jaw - 16, chin + 3, 100 - jaw + 16, chin + 3, 100 - jaw + 8, chin - 6);
        head.CubicTo(100 - jaw - 5, 124, 100 - wide, 110, 100 - wide, 88);
        head.CubicTo(100 - wide, 58, 100 - wide * 0.72f, 36, 100, 36);
        head.Close();
    });

    /// <summary>
    /// Paints the neck first and the clothes over it. Players return early; only staff reach the
    /// draws further down.
    /// </summary>
    private static void Body(Easel easel, Looks looks, Draw draw, Colour skin, Colour shade)
    {
        const string torso = "M14 204C16 172 44 164 74 158L126 158C156 164 184 172 186 204Z";
        easel.Fill("M76 118H124V158C124 172 76 172 76 158Z", shade);
        var (main, second) = (looks.Kit.Main, looks.Kit.Second);
        if (looks.IsPlayer)
        {
            // The whole torso in skin first, because the vest leaves the shoulders and arms bare.
            easel.Fill(torso, skin);
            easel.Fill("M76 150C78 166 122 166 124 150V160C122 176 78 176 76 160Z", shade.WithAlpha(0.5f));
            easel.Fill("M44 204C46 186 50 174 54 161L72 157C76 182 124 182 128 157L146 161C150 174 154 186 156 204Z", main.Mix(Colour.White, 0.05f),
                main.Mix(Colour.Black, 0.12f));
            easel.Line("M72 157C76 182 124 182 128 157", second, 5);
            easel.Line("M54 161C50 174 46 186 44 204M146 161C150 174 154 186 156 204", second, 4);
            return;
        }
        easel.Fill("M76 150H124V164H76Z", shade);
        // A jacket takes one more draw for its colour, so the draws that Paint makes afterwards
        // follow on from the branch taken here.
        switch (draw.Next(3))
        {
            case 0: // Jacket and shirt
                Colour jacket = draw.Pick<Colour>(["#22293a", "#2d3440", "#1f2c3d", "#3a3431"]);
                easel.Fill(torso, jacket);
                easel.Fill("M78 156L100 204L122 156L112 166H88Z", "#eef1f5");
                easel.Fill("M96 172H104L107 204H93Z", main);
                easel.Line("M76 158L96 204M124 158L104 204", jacket.Mix(Colour.White, 0.18f), 3);
                break;
            case 1: // Polo
                easel.Fill(torso, main);
                easel.Fill("M72 157L100 180L128 157L120 152L100 170L80 152Z", second);
                break;
            default: // Tracksuit
                easel.Fill(torso, main.Mix(Colour.Black, 0.25f));
                easel.Fill("M70 158C78 176 122 176 130 158L136 164C126 186 74 186 64 164Z", second);
                easel.Line("M100 178V204", second.Mix(Colour.White, 0.3f), 2.5f);
                easel.Line("M38 166L28 204M162 166L172 204", second, 5);
                break;
        }
    }

    /// <summary>
    /// Works from values that Paint has already settled and makes no draws, so details can change
    /// here without altering other parts of the face.
    /// </summary>
    private static void Features(Easel easel, Looks looks, Colour skin, Colour shade, Colour hair, Colour iris, float eyes, float apart, float brow, float tilt,
        int smile, int nose, bool isYoung)
    {
        Colour line = shade.Mix("#2a0d05", 0.45f);
        // Light hair is darkened by 0.3, or the brows would be lost on the skin; dark hair is
        // softened with a little skin colour instead.
        var browColour = hair.Mix(skin, hair.Brightness > 0.5f ? 0 : 0.12f).Mix(Colour.Black, hair.Brightness > 0.5f ? 0.3f : 0);
        // Side is -1 for the left and 1 for the right, so multiplying an offset by it mirrors that
        // offset.
        foreach (int side in (int[])[-1, 1])
        {
            float x = 100 + side * apart;
            easel.Oval(x, eyes, 7.8f, 5.6f, "#faf8f5");
            easel.Disc(x, eyes + 0.1f, 4.5f, iris);
            easel.Disc(x, eyes + 0.1f, 2.3f, "#15100e");
            // Not multiplied by side: both glints sit at the upper right, as if from one light.
            easel.Disc(x + 1.6f, eyes - 1.6f, 1.3f, Colour.White);
            easel.Line($"M{x - 8.4f} {eyes + 0.2f}Q{x} {eyes - 11} {x + 8.4f} {eyes + 0.2f}", line, 1.9f);
            // Tilt moves the two ends of a brow against each other. At 2 the inner end drops to
            // eyes - 11.9 and the outer rises to eyes - 13; at -2 they are at eyes - 13.1 and eyes
            // - 11.
            easel.Line($"M{x - side * 9.5f} {eyes - 12.5f + tilt * 0.3f}Q{x + side} {eyes - 18.5f} {x + side * 11.5f} {eyes - 12 - tilt * 0.5f}", browColour,
                brow);
            if (looks.Age > 33)
                easel.Line($"M{x - 6} {eyes + 8}Q{x} {eyes + 11} {x + 6} {eyes + 8}", shade.WithAlpha(0.6f), 1.5f);
        }
        if (looks.Age > 42)
        {
            easel.Line("M80 62Q100 58 120 62M84 68Q100 65 116 68", shade.WithAlpha(0.55f), 1.6f);
            easel.Line("M78 110Q74 118 77 126M122 110Q126 118 123 126", shade.WithAlpha(0.7f), 1.8f);
        }
        easel.Line(nose switch
        {
            0 => "M97 92Q94 106 92 109Q96 115 103 113",
            1 => "M103 92Q106 105 109 109Q104 115 96 113",
            _ => "M91 108Q92 114 100 114Q108 114 109 108",
        }, shade.Mix(line, 0.25f), 2.4f);
        float size = isYoung ? 0.92f : 1;
        // Shrinks only the mouth, around its own middle at (100, 127). Without the restore below,
        // the hair and all later layers would shrink too.
        easel.Canvas.Save();
        easel.Canvas.Scale(size, size, 100, 127);
        if (smile == 0)
        {
            easel.Fill("M84 122Q100 127 116 122Q112 137 100 137Q88 137 84 122Z", "#6d2420");
            easel.Fill("M86 123Q100 127.5 114 123Q113 128 100 129Q87 128 86 123Z", "#fbf8f3");
        }
        else
        {
            easel.Line(smile switch { 1 => "M84 123Q100 137 116 123", 2 => "M86 126Q102 135 116 122", _ => "M87 125Q100 133 113 125" },
                line.Mix("#7a2a20", 0.4f), 3);
            easel.Line("M94 136Q100 138 106 136", shade.WithAlpha(0.5f), 2);
        }
        easel.Canvas.Restore();
    }

    /// <summary>
    /// The shapes are wider and longer than the face, so the clip to the head gives the beard its
    /// outer edge.
    /// </summary>
    private static void Beard(Easel easel, Looks looks, SKPath head, Colour hair, int style, float chin)
    {
        var colour = hair.WithAlpha(hair.Brightness > 0.5f ? 0.8f : 0.88f);
        easel.Inside(head, () =>
        {
            switch (looks.Beard)
            {
                case N_BPLAYER_BEARD_TYPE.knob:
                    easel.Fill($"M90 {chin - 9}Q100 {chin - 12} 110 {chin - 9}Q112 {chin + 3} 100 {chin + 5}Q88 {chin + 3} 90 {chin - 9}Z", colour);
                    // Even styles add a moustache to the chin beard.
                    if (style % 2 == 0)
                        easel.Fill("M81 121Q90 113 100 116Q110 113 119 121Q109 119 100 119Q91 119 81 121Z", colour);
                    break;
                case N_BPLAYER_BEARD_TYPE.beard:
                    // The second outline runs against the first and so leaves a hole for the
                    // mouth. The style sets the density: 6 % 3 = 0 is opaque, 7 gives 0.55 and 8
                    // gives 0.8.
                    easel.Fill("M50 92H63C64 108 70 118 82 118Q92 113 100 116Q108 113 118 118C130 118 136 108 137 92H150V160H50ZM84 122C88 140 112 140 116 122Q100 116 84 122Z",
                        style % 3 == 0 ? hair : colour.WithAlpha(style % 3 == 1 ? 0.55f : 0.8f));
                    break;
                case N_BPLAYER_BEARD_TYPE.mustache:
                    easel.Fill("M80 122Q90 112 100 117Q110 112 120 122Q110 121 100 121Q90 121 80 122Z", colour);
                    break;
                default:
                    break;
            }
        });
    }

    /// <summary>
    /// Paints what lies in front of the head. Shapes inside the head are clipped to it; the others
    /// may rise above the crown at y = 36.
    /// </summary>
    private static void Hair(Easel easel, Looks looks, SKPath head, Colour hair, int style, float wide, bool isAfro, bool isLong)
    {
        var light = hair.Mix(Colour.White, 0.12f);
        if (isAfro)
        {
            // Only the front edge, as the large oval behind the head is already painted.
            easel.Fill("M58 84C52 40 72 30 100 30S148 40 142 84C138 66 128 59 100 59S62 66 58 84Z", hair);
            return;
        }
        // A cap shared by several cuts: the outer edge runs just outside the head, the inner one
        // is the hairline at y = 60. Both follow wide, so the cap fits each head.
        string fade = $"M{100 - wide - 1} 92C{100 - wide - 3} 46 76 32 100 32S{100 + wide + 3} 46 {100 + wide + 1} 92L{100 + wide - 6} 84C{100 + wide - 6} 68 128 60 100 60S{100 - wide + 6} 68 {100 - wide + 6} 84Z";
        bool isCurly = looks.Skin == N_BPLAYER_SKIN_COLOR.black;
        // Black skin gets cases 0 to 4, the others 5 to 9, where 9 is the default. Style 7, for
        // example, gives 7 % 5 = 2, locks, or 5 + 2 = 7, up in front.
        switch (looks.IsWoman ? 6 : isCurly ? style % 5 : 5 + style % 5)
        {
            case 0: // Very short
                easel.Inside(head, () => easel.Fill("M40 20H160V88C150 84 142 76 138 64C120 56 80 56 62 64C58 76 50 84 40 88Z", hair.WithAlpha(0.92f)));
                break;
            case 1: // High top
                easel.Inside(head, () => easel.Fill("M40 20H160V88H146C142 76 138 64 136 60H64C62 64 58 76 54 88H40Z", hair.WithAlpha(0.6f)));
                easel.Fill("M62 66C57 48 60 35 70 31C88 26 112 26 130 31C140 35 143 48 138 66C121 57 79 57 62 66Z", hair);
                break;
            case 2: // Locks
                easel.Fill(fade, hair);
                // Subtracting a negative product lowers the roots towards the sides, from y = 42
                // at i = 5 to 50 at both ends. The tips go from 62 in the middle to 79 at the
                // ends.
                for (int i = 0; i < 11; i++)
                    easel.Line($"M{64 + i * 7.2f} {42 - Math.Abs(i - 5) * -1.6f}Q{62 + i * 7.6f} {50 + i % 3 * 3} {60 + i * 8} {62 + (i % 2 == 0 ? 4 : 0) + Math.Abs(i - 5) * 2.6f}",
                        i % 2 == 0 ? hair.Mix(Colour.White, 0.06f) : hair, 6.5f);
                break;
            case 3: // Rows of braids
                easel.Inside(head, () => easel.Fill("M40 20H160V88C150 84 142 76 138 64C120 56 80 56 62 64C58 76 50 84 40 88Z", hair));
                easel.Inside(head, () => easel.Line("M70 66Q74 46 88 34M84 60Q88 46 95 34M100 58V34M116 60Q112 46 105 34M130 66Q126 46 112 34",
                    Skins[looks.Skin][0].WithAlpha(0.35f), 1.6f));
                break;
            case 4: // Curls
                easel.Fill(fade, hair);
                for (int i = 0; i < 30; i++)
                {
                    // Three arcs of ten curls: i / 10 is the arc, with a reach of 44, 36 or 28,
                    // and i % 10 the place along it. The lighter ones are the places 0, 3, 6 and 9
                    // of each arc.
                    float angle = MathF.PI * (0.08f + i % 10 * 0.093f), reach = 44 - i / 10 * 8;
                    easel.Disc(100 - MathF.Cos(angle) * reach, 76 - MathF.Sin(angle) * (reach + 3), 6.2f,
                        i % 3 == i / 10 ? hair.Mix(Colour.White, 0.07f) : hair);
                }
                break;
            case 5: // Parted
                easel.Fill($"M{100 - wide - 2} 94C{100 - wide - 6} 44 74 28 104 28S{100 + wide + 6} 48 {100 + wide + 2} 94L{100 + wide - 5} 82C{100 + wide - 5} 68 126 62 118 52C104 64 76 62 {100 - wide + 6} 82Z", hair);
                easel.Line("M118 52Q110 40 96 34", light, 2.5f);
                break;
            // Must stand before the plain case 6, which would otherwise take its values; the
            // compiler refuses the reverse order.
            case 6 when !isLong: // Combed back
                easel.Fill(fade, hair);
                easel.Line("M70 54Q78 40 90 35M84 58Q90 42 98 34M116 58Q110 42 104 34M130 54Q122 40 111 35", light, 2);
                break;
            case 6: // Long
                easel.Fill($"M{100 - wide - 4} 100C{100 - wide - 8} 44 74 28 100 28S{100 + wide + 8} 44 {100 + wide + 4} 100C{100 + wide} 80 128 62 100 50C72 62 {100 - wide} 80 {100 - wide - 4} 100Z", hair);
                easel.Line("M100 50Q98 38 100 30", light, 2);
                break;
            case 7: // Up in front
                easel.Fill(fade, hair.Mix(Colour.Black, 0.12f));
                easel.Fill("M62 66C56 40 68 20 96 22C124 18 144 34 138 66C132 54 124 52 112 54C96 58 76 54 62 66Z", hair);
                easel.Line("M76 46Q88 30 104 28M92 48Q104 34 120 33", light, 2.5f);
                break;
            case 8: // Wavy
                easel.Fill($"M{100 - wide - 3} 92C{100 - wide - 10} 60 64 26 92 28C116 18 {100 + wide + 10} 44 {100 + wide + 2} 92L{100 + wide - 5} 80Q132 62 122 66Q112 54 102 64Q92 54 82 65Q72 60 {100 - wide + 5} 80Z", hair);
                easel.Line("M74 48Q84 38 94 44M106 40Q118 36 126 48", light, 2.5f);
                break;
            default: // Short
                easel.Fill(fade, hair);
                easel.Line("M72 52Q84 42 98 42", light, 2.5f);
                break;
        }
    }

    /// <summary>
    /// Placed by the same eyes and apart as the eyes themselves, so each lens is centred on its
    /// eye. The bridge spans the gap of 2 * apart - 24, which is 12 for an apart of 18.
    /// </summary>
    private static void Glasses(Easel easel, float eyes, float apart, Draw draw)
    {
        Colour frame = draw.Chance(60) ? "#23262e" : "#7a5230";
        foreach (int side in (int[])[-1, 1])
        {
            var glass = SKRect.Create(100 + side * apart - 12, eyes - 9, 24, 19);
            using var shape = Easel.Form(form => form.AddRoundRect(glass, 7, 7));
            easel.Fill(shape, Colour.White.WithAlpha(0.1f));
            easel.Line(shape, frame, 2.4f);
        }
        easel.Line($"M{100 - apart + 12} {eyes - 2}Q100 {eyes - 6} {100 + apart - 12} {eyes - 2}", frame, 2.4f);
    }
}
