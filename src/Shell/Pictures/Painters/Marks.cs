/*
 * Paints small vector pictures through Easel.Paint, which takes a width, a height and the drawing
 * steps. Methods that vary their look build a Draw from an id or a name, paired with a number that
 * differs from method to method, and take tone, layout and sign from it one after another, so the
 * order of those calls is part of the look. Layers go from back to front. Sign, Initials and
 * Kit.OnTop supply shared parts: a picked emblem, short letters and a readable ink.
 */
namespace Benchside.Shell;

/// <summary>Logos of competitions, sponsors, channels and media, and other small pictures.</summary>
internal static class Marks
{
    /// <summary>
    /// Competition indexes this list by id modulo its length and others pick from it through a
    /// Draw, so adding, removing or moving a tone can recolour existing pictures.
    /// </summary>
    private static readonly Colour[] Tones = ["#2f6fd0", "#c8432f", "#1f8a70", "#e0a030", "#7a52c4", "#2b9fb8", "#27467f", "#5d8a3a", "#44506a", "#b5652c"];

    /// <summary>A badge in the competition's colour with its first letters.</summary>
    public static Picture Competition(CCOMPETITION competition) => Easel.Paint(100, 100, easel =>
    {
        var draw = new Draw(competition.id, 21);
        // The competition's own colour wins if it parses. Otherwise the id chooses a tone: id 23
        // gives 23 % 10 = 3, the fourth one.
        var colour = Kit.Read(competition.color, Tones[(int)(competition.id % Tones.Length)]);
        var (light, deep) = (colour.Mix(Colour.White, 0.12f), colour.Mix(Colour.Black, 0.3f));
        var ink = Kit.OnTop(colour);
        bool isCup = competition.Type is N_COMPETITION_TYPE.Cup or N_COMPETITION_TYPE.SuperCup or N_COMPETITION_TYPE.ContinentalSecondary
            or N_COMPETITION_TYPE.ContinentalThird;
        string letters = Initials(DAO_COMPETITION.GetCompetitionNameShort(competition));
        // Cup types are forced to layout 2, and the primary continental type to 3, which lands in
        // the default branch. The remaining types leave the choice to the draw.
        switch (isCup ? 2 : competition.Type == N_COMPETITION_TYPE.ContinentalPrimary ? 3 : draw.Next(2))
        {
            case 0: // A ball behind letters
                easel.Disc(50, 50, 48, deep);
                easel.Disc(50, 50, 44, colour);
                easel.At(50, 50, 96, () => easel.Fill(Emblems.Get("ball"), light));
                // The bar covers the middle of the ball, so the letters get their ink from the
                // bar's deep tone and not from the competition's colour.
                easel.Box(4, 34, 92, 32, deep, 8);
                easel.Letters(letters, 50, 50, 25, 80, Kit.OnTop(deep), 1);
                break;
            case 1: // A tall badge
                easel.Fill("M14 4H86C92 4 96 8 96 14V70L50 98L4 70V14C4 8 8 4 14 4Z", light, deep);
                easel.At(50, 30, 36, () => easel.Fill(Emblems.Get("ball"), ink));
                easel.Letters(letters, 50, 64, 26, 78, ink, 1);
                break;
            case 2: // A cup
                easel.Disc(50, 50, 48, deep);
                easel.Disc(50, 50, 43, colour);
                easel.Fill("M32 18H68V24H80C80 42 74 50 65 51C62 58 58 62 54 63V70H64V76H36V70H46V63C42 62 38 58 35 51C26 50 20 42 20 24H32ZM26 29C26 39 29 44 33 45L32 29ZM74 29L68 29L67 45C71 44 74 39 74 29Z", ink);
                easel.Letters(letters, 50, 85, 12, 50, ink, 0.5f);
                break;
            default: // A crown of stars
                easel.Disc(50, 50, 48, deep);
                // Twelve stars stand 30 degrees apart on a circle of radius 38, clockwise from the
                // top, since y grows downwards: i = 0 is at (50, 12) and i = 3 at (88, 50).
                for (int i = 0; i < 12; i++)
                    easel.At(50 + MathF.Sin(i * MathF.PI / 6) * 38, 50 - MathF.Cos(i * MathF.PI / 6) * 38, 13, () => easel.Fill(Emblems.Get("star"), light));
                easel.Letters(letters, 50, 50, 30, 54, light, 1);
                break;
        }
    });

    public static Picture NoCompetition() => Plain("trophy");

    /// <summary>A wide logo: a sign and the name.</summary>
    public static Picture Sponsor(string name) => Easel.Paint(240, 100, easel =>
    {
        var draw = new Draw(Draw.Of(name), 22);
        var tone = draw.Pick(Tones);
        bool isDark = draw.Chance(35);
        // Either the tone is the ground and the ink is fitted to it, or the ground is pale and the
        // darkened tone becomes the ink.
        var (ground, ink) = isDark ? (tone, Kit.OnTop(tone)) : ((Colour)"#f3f4f6", tone.Mix(Colour.Black, 0.15f));
        easel.Box(0, 0, 240, 100, ground, 14);
        Sign(easel, draw, 46, 50, 54, ink);
        var words = name.Split(' ');
        // Rounds up, so the larger upper row takes the odd word: three words split into two and
        // one. A single word would leave the lower row empty, hence its own branch.
        int half = (words.Length + 1) / 2;
        if (words.Length == 1)
            easel.Letters(name, 156, 50, 34, 148, ink);
        else
        {
            easel.Letters(string.Join(' ', words[..half]), 156, 37, 28, 148, ink);
            easel.Letters(string.Join(' ', words[half..]), 156, 67, 20, 148, ink.Mix(ground, 0.25f));
        }
    });

    /// <summary>A screen with the channel's letters.</summary>
    public static Picture Television(string name) => Easel.Paint(160, 100, easel =>
    {
        var draw = new Draw(Draw.Of(name), 23);
        var tone = draw.Pick(Tones);
        easel.Box(0, 0, 160, 100, tone.Mix(Colour.Black, 0.35f), 16);
        easel.Box(5, 5, 150, 90, tone, 12);
        easel.Fill("M5 95L80 5H155V95Z", Colour.White.WithAlpha(0.07f));
        var words = name.Split(' ');
        // The first word alone is put in capitals, and it moves up from 50 to 40 when more words
        // follow: "Alpha Beta Gamma" shows ALPHA above "Beta Gamma".
        easel.Letters(words[0].ToUpperInvariant(), 80, words.Length > 1 ? 40 : 50, 36, 132, Kit.OnTop(tone), 1);
        if (words.Length > 1)
            easel.Letters(string.Join(' ', words[1..]), 80, 72, 20, 120, Kit.OnTop(tone).Mix(tone, 0.2f), 1);
    });

    /// <summary>A square mark of a newspaper or a site.</summary>
    public static Picture Medium(string name) => Easel.Paint(100, 100, easel =>
    {
        var draw = new Draw(Draw.Of(name), 24);
        var tone = draw.Pick(Tones);
        easel.Fill("M0 0H100V100H0Z", tone.Mix(Colour.White, 0.08f), tone.Mix(Colour.Black, 0.25f));
        var ink = Kit.OnTop(tone);
        easel.Letters(Initials(name), 50, 46, 46, 84, ink);
        easel.Box(14, 74, 72, 4, ink);
        // The drawn part is added to a base of 30, and the sum stays below the 72 of the bar
        // above, like the short last line of a text.
        easel.Box(14, 82, draw.Next(30) + 30, 4, ink.WithAlpha(0.6f));
    });

    /// <summary>A conference of colleges.</summary>
    public static Picture Conference(string name) => Easel.Paint(100, 100, easel =>
    {
        var draw = new Draw(Draw.Of(name), 25);
        // Both picks come from the same list and may be equal. The distance between them is then
        // 0, and Kit.OnTop gives the inner line white or dark instead.
        var (tone, other) = (draw.Pick(Tones), draw.Pick(Tones));
        easel.Fill("M50 3L97 26V74L50 97L3 74V26Z", tone.Mix(Colour.White, 0.1f), tone.Mix(Colour.Black, 0.2f));
        easel.Line("M50 10L91 30V70L50 90L9 70V30Z", Kit.OnTop(tone, other), 3);
        // A name made up of capitals and digits, such as "AB12", is kept whole. In others
        // underscores become spaces first, because Initials splits at spaces and hyphens:
        // "North_Lake" becomes "NL".
        string letters = name.All(letter => char.IsUpper(letter) || char.IsDigit(letter)) ? name : Initials(name.Replace('_', ' '));
        easel.Letters(letters, 50, 50, 34, 66, Kit.OnTop(tone));
    });

    /// <summary>A place to train in the summer: sky, hills and sea.</summary>
    public static Picture Camp(string name) => Easel.Paint(320, 180, easel =>
    {
        var draw = new Draw(Draw.Of(name), 26);
        var (sky, glow) = draw.Pick<(Colour, Colour)>([("#3f7fb8", "#f2d3a0"), ("#4a5f9e", "#f0a878"), ("#3f9ab0", "#e8e3b8"), ("#5b78a8", "#f4c4b0")]);
        easel.Fill("M0 0H320V180H0Z", sky, glow);
        easel.Disc(60 + draw.Next(200), 50 + draw.Next(30), 16, "#fff3cf");
        // Three ranges are painted from far to near, so that nearer hills cover farther ones.
        // Their base heights are 84, 106 and 122 + 6 = 128, and the share of dark tone grows from
        // 0 to 0.76 while the glow shrinks from 0.25 to 0.01.
        for (int range = 0; range < 3; range++)
        {
            float top = 84 + range * 22;
            string hill = "M0 180";
            // Nine points, 40 apart, reach exactly from the left edge to the right one, where the
            // outline drops to the lower corner and closes.
            for (int x = 0; x <= 320; x += 40)
                hill += $"L{x} {top + draw.Between(-20 + range * 5, 16):0.0}";
            hill += "L320 180Z";
            easel.Fill(hill, ((Colour)"#3c6e62").Mix("#16303a", range * 0.38f).Mix(glow, 0.25f - range * 0.12f));
        }
        if (draw.Chance(60))
            easel.Fill("M0 142H320V180H0Z", "#2f86a6", "#1d5c7a");
        // The pines come after the water so that they stand in front of it.
        for (int i = 0; i < 3; i++)
            easel.At(30 + draw.Next(260), 148, 40 + draw.Next(24), () => easel.Fill(Emblems.Get("pine"), "#12262b"));
    });

    /// <summary>What the voice of a post looks like: a round sign.</summary>
    public static Picture Sender(string name) => Easel.Paint(100, 100, easel =>
    {
        var draw = new Draw(Draw.Of(name), 27);
        var tone = draw.Pick(Tones);
        easel.Fill("M0 0H100V100H0Z", tone.Mix(Colour.White, 0.12f), tone.Mix(Colour.Black, 0.2f));
        Sign(easel, draw, 50, 50, 62, Kit.OnTop(tone));
    });

    /// <summary>What a coach may call for in a match: a sign for each kind of order.</summary>
    /// <param name="name">The key of the order's text.</param>
    public static Picture Situation(string name) => Easel.Paint(100, 100, easel => easel.At(50, 50, 100, () =>
    {
        // Icon shapes are enlarged by 100 / 24, so one that is 24 units wide fills the 100 units
        // used here.
        easel.Canvas.Scale(100 / 24f);
        // The first entry whose word occurs in the key wins, and case counts: "Defend" does not
        // match "defend".
        easel.Fill(Icons.Shape(Orders.First(order => name.Contains(order.Word, StringComparison.Ordinal)).Icon), "#f0843c");
    }));

    /// <summary>
    /// Order matters, since the search stops at the first match: a key with both "defend" and
    /// "shout" gets the lock. Put a narrower word before a wider one that it contains.
    /// </summary>
    private static readonly (string Word, string Icon)[] Orders =
    [
        ("penetration", "forward"), ("throw_2", "ball"), ("throw_3", "star"), ("defend", "lock"), ("fault", "whistle"),
        ("dead_time", "clock"), ("substitution", "transfers"), ("cheer", "happy"), ("shout", "warning"), ("", "play"),
    ];

    /// <summary>The neutral picture of a kind.</summary>
    public static Picture Plain(string icon, float width = 100) => Easel.Paint(width, 100, easel =>
    {
        easel.Box(0, 0, width, 100, "#26314a", 14);
        // The centre follows the width while the size stays 58, so a wider picture gains ground
        // and not a larger icon.
        easel.At(width / 2, 50, 58, () =>
        {
            easel.Canvas.Scale(100 / 24f);
            easel.Fill(Icons.Shape(icon), "#55658a");
        });
    });

    /// <summary>
    /// Takes one pick from the caller's draw, so whatever the caller draws afterwards depends on
    /// this call having been made.
    /// </summary>
    private static void Sign(Easel easel, Draw draw, float x, float y, float size, Colour ink) =>
        easel.At(x, y, size, () => easel.Fill(Emblems.Get(draw.Pick(Emblems.Names)), ink));

    /// <summary>
    /// Keeps the words that start with a capital or a digit and takes the first character of up to
    /// three: "League of the North" gives "LN". A lone kept word of up to four characters stays
    /// whole in capitals, "Euro" as "EURO", and a longer one gives its first character. If no word
    /// is kept, the name's own first character is used.
    /// </summary>
    public static string Initials(string name)
    {
        // Doubled separators leave empty parts, so the length is tested before word[0] is read.
        var words = name.Split(' ', '-').Where(word => word.Length > 0 && (char.IsUpper(word[0]) || char.IsDigit(word[0]))).ToArray();
        return words.Length switch
        {
            0 => name.Length > 0 ? name[..1].ToUpperInvariant() : "",
            1 => words[0].Length <= 4 ? words[0].ToUpperInvariant() : words[0][..1],
            _ => string.Concat(words.Take(3).Select(word => word[0])),
        };
    }
}
