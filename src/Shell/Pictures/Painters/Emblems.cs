/*
 * Builds signs as Skia paths and keeps them by name. Get answers from the store and calls Make on
 * a miss, which reads an outline from Wholes, mirrors one from Halves, or computes the shape with
 * Star, Circle, Stroke and Join. Meant works from the other end: it searches a club's name for a
 * word in Meanings and returns a sign's name that Get understands. Holes come from the even-odd
 * rule or from combining parts, so a new sign has to mind where its contours overlap.
 */
using SkiaSharp;

namespace Benchside.Shell;

/// <summary>Signs of one colour on a grid of 100 by 100, for shields, courts and marks. Holes show what lies below.</summary>
internal static class Emblems
{
    /// <summary>Right halves of heads and other things that are the same on both sides.</summary>
    private static readonly Dictionary<string, string> Halves = new()
    {
        ["fox"] = "M50 36L61 31L80 5L89 40L97 60L76 70L62 84L50 96ZM57 53L75 45L70 57ZM50 83L58 83L50 91Z",
        ["wolf"] = "M50 28L60 26L74 3L83 34L92 46L86 52L95 64L83 67L85 77L72 77L63 91L50 97ZM57 49L75 42L70 53L60 55ZM50 79L59 78L56 86L50 89Z",
        ["bear"] = "M50 20C60 20 66 22 71 26C72 12 94 12 94 30C94 39 88 43 85 46C92 62 84 78 69 86C62 91 56 93 50 93ZM64 46A5 5 0 1 0 74 46A5 5 0 1 0 64 46ZM50 62C58 62 63 65 62 69C61 74 55 77 50 77Z",
        ["bull"] = "M50 32L64 33C80 34 90 24 88 4C102 22 99 46 78 49L75 56C73 68 67 74 66 84C64 94 56 97 50 97ZM59 52L74 48L70 58ZM55 80L62 78L61 86L55 87Z",
        ["ram"] = "M50 24C58 20 64 18 72 18C92 18 99 36 96 52C93 68 78 72 71 62C66 54 74 46 80 51C84 42 78 34 68 36L70 50C68 66 64 78 60 90C57 95 54 96 50 96ZM57 48L68 45L65 54ZM52 80L59 78L57 86Z",
        ["lion"] = "M50 3L62 11L75 6L80 19L94 22L91 37L99 50L91 61L94 76L81 79L75 92L62 89L50 99ZM50 24L50 29L63 31C71 36 72 48 68 62L59 77L50 82L50 87L63 81L74 64C79 46 77 32 66 26ZM56 48L68 43L66 51ZM50 61L58 61L50 69Z",
        ["cat"] = "M50 25L63 25L80 6L88 34L95 56L86 76L68 91L50 95ZM56 51L77 43L73 56L62 58ZM50 68L59 68L50 76Z",
        ["elk"] = "M50 44L55 40L60 32L56 12L61 10L66 24L75 20L75 4L80 4L81 17L92 10L95 14L84 26L72 31L66 40L82 42L68 53L63 74L58 92L50 96ZM56 54L64 51L62 59ZM50 80L56 80L54 88L50 89Z",
        ["owl"] =
            "M50 20L62 20L84 4L88 30C97 60 86 92 50 97ZM52 44A16 16 0 1 0 84 44A16 16 0 1 0 52 44ZM61 44A7 7 0 1 0 75 44A7 7 0 1 0 61 44ZM50 56L56 61L50 74Z",
        ["eagle"] = "M50 10C58 10 62 17 59 25L63 31C74 16 84 10 99 8C99 20 97 28 93 34L96 36C94 44 90 49 84 53L86 57C80 64 72 66 63 65L61 72L70 90L58 87L50 97ZM50 16L55 19L50 27Z",
        ["bee"] = "M50 6C58 6 63 12 62 20L59 25C72 8 97 12 97 28C97 44 78 50 63 44C76 62 66 86 50 97ZM50 50L66 50L67 58L50 58ZM50 67L66 67L63 75L50 75Z",
        ["crab"] = "M50 44C60 42 68 44 74 49L83 42C72 36 74 16 88 10L86 25L97 19C101 34 96 44 89 47L80 56L96 58L96 63L81 63L94 74L91 78L77 70C70 82 60 86 50 86ZM56 53A4 4 0 1 0 64 53A4 4 0 1 0 56 53Z",
        ["fist"] = "M50 6L60 6L60 34L92 20L96 44L72 50L92 78L74 94L50 66Z",
        ["tower"] = "M50 10L58 10L58 21L68 21L68 10L82 10L82 36L74 43L74 82L84 82L84 93L58 93L58 72C58 66 54 63 50 63ZM50 44L55 44L55 55L50 55Z",
        ["crown"] = "M50 14L64 44L90 22L83 72L50 72ZM50 78L83 78L83 88L50 88Z",
        ["anchor"] =
            "M50 4A12 12 0 0 1 57 26L57 34L74 34L74 44L57 44L57 82C68 80 77 73 80 63L70 66L86 46L97 68L90 66C85 84 70 95 50 97ZM50 10A6 6 0 0 1 50 22Z",
        ["pine"] = "M50 3L70 32L61 32L79 57L67 57L87 84L56 84L56 97L50 97Z",
        ["temple"] = "M50 8L93 30L93 36L50 36ZM56 42L65 42L65 76L56 76ZM75 42L84 42L84 76L75 76ZM50 82L93 82L93 93L50 93Z",
        ["rocket"] = "M50 3C67 18 73 40 68 66L84 82L84 95L64 80L50 80ZM50 30A9 9 0 0 1 50 48ZM50 85L60 85L50 99Z",
        ["lily"] = "M50 3C62 16 64 32 57 50C66 30 94 24 92 46C91 60 76 62 72 52C70 62 64 66 58 66L66 66L66 74L58 74C60 84 64 88 70 92L50 97Z",
        ["flame"] = "M50 3C56 24 84 40 82 66C80 86 66 97 50 97ZM50 56C56 64 64 68 63 77C62 85 56 89 50 89Z",
        ["trident"] = "M50 3L60 22L55 22L55 52C68 52 72 44 72 30L66 30L78 10L90 30L83 30C83 54 72 63 55 63L55 97L50 97Z",
        ["torch"] = "M50 3C54 14 70 20 68 34C66 44 58 47 50 47ZM50 52L74 52L70 62L50 62ZM50 67L63 67L56 97L50 97Z",
        ["mask"] = "M50 14C66 14 82 18 94 26C92 60 76 88 50 97ZM58 42C66 34 76 34 84 40C76 52 64 52 58 42ZM50 70C60 72 66 70 72 66C68 78 58 82 50 82Z",
        ["diamond"] = "M50 10L76 10L97 36L70 36L50 10ZM50 14L66 36L50 36ZM50 41L68 41L50 93ZM73 41L96 41L56 90Z",
        ["helmet"] = "M50 4C78 4 92 24 92 50L90 94L70 84L68 58L58 54L58 80L50 88ZM58 44L76 47L76 39L60 35Z",
        ["leaf"] = "M50 2L58 18L70 12L68 32L82 26L86 34L97 36L84 52L88 58L68 68L70 76L54 73L54 97L50 97Z",
        ["bridge"] =
            "M50 50C62 48 70 38 72 18L78 18L78 56L97 56L97 66L90 66L90 84L82 84C82 72 74 68 66 68C58 68 54 72 50 80ZM50 56L72 56L72 42C66 52 58 54 50 56Z",
    };

    /// <summary>
    /// Signs without a mirror axis, or drawn in full anyway. A small contour inside a larger one is
    /// meant as a hole, like the eyes of the horse and the fish. Make looks here before it looks in
    /// Halves, so a name must not stand in both.
    /// </summary>
    private static readonly Dictionary<string, string> Wholes = new()
    {
        ["bolt"] = "M60 2L16 56L44 56L34 98L84 38L54 38Z",
        ["gull"] = "M4 34C22 24 38 30 47 46C56 22 74 10 97 14C84 22 80 34 75 46C69 64 54 74 38 71L18 86L27 66C18 60 12 46 4 34Z",
        ["horse"] = "M26 96C26 72 50 64 48 48C42 56 34 62 22 60L14 51C22 38 26 28 35 22L37 7L51 17C78 20 90 50 84 96ZM38 33A4 4 0 1 0 46 33A4 4 0 1 0 38 33Z",
        ["fish"] = "M3 52C20 28 52 22 72 43L95 24C89 44 89 60 95 80L72 61C52 80 20 76 3 52ZM18 47A4 4 0 1 0 26 47A4 4 0 1 0 18 47ZM38 34C44 46 44 58 38 70L43 71C49 58 49 46 43 33Z",
        ["ship"] = "M47 6L47 66L12 66ZM54 16L54 66L86 66ZM6 72L94 72L80 92L20 92Z",
        ["moon"] = "M64 8A44 44 0 1 0 92 64A36 36 0 1 1 64 8Z",
        ["mountain"] = "M2 88L36 18L54 54L66 36L98 88ZM36 32L28 49L35 45L41 51L46 48Z",
        ["paw"] = "M50 50C62 50 80 66 78 80C76 92 62 88 50 88S24 92 22 80C20 66 38 50 50 50ZM27 12A10 14 0 1 0 47 20A10 14 0 1 0 27 12ZM53 20A10 14 0 1 0 73 20A10 14 0 1 0 53 20ZM6 44A9 12 0 1 0 24 44A9 12 0 1 0 6 44ZM76 44A9 12 0 1 0 94 44A9 12 0 1 0 76 44Z",
        ["hammer"] = "M12 26L34 6C50 4 62 12 70 24L58 33L96 80L82 94L42 44L32 52Z",
        ["key"] = "M6 50A21 21 0 1 1 46 58L94 58L94 76L84 76L84 68L76 68L76 80L66 80L66 68L44 66A21 21 0 0 1 6 50ZM18 50A9 9 0 1 0 36 50A9 9 0 1 0 18 50Z",
        ["feather"] = "M94 5C60 4 28 24 22 60L6 92L13 95L28 68C62 70 88 40 94 5ZM74 24L32 63L29 60L70 20Z",
        ["tornado"] = "M8 8L92 8L86 22L16 22ZM20 28L84 28L76 40L30 40ZM36 46L76 46L70 57L42 57ZM44 63L68 63L62 73L48 73ZM50 79L62 79L50 98Z",
        ["wheat"] = "M46 98L46 30L54 30L54 98ZM50 2C60 12 60 20 50 30C40 20 40 12 50 2ZM57 46C58 32 66 26 80 26C80 40 70 46 57 46ZM43 46C42 32 34 26 20 26C20 40 30 46 43 46ZM57 68C58 54 66 48 80 48C80 62 70 68 57 68ZM43 68C42 54 34 48 20 48C20 62 30 68 43 68Z",
        ["dragon"] = "M10 60C22 54 30 46 34 30L22 22L42 20L52 6L54 20C78 20 92 40 90 62C88 82 72 96 52 96C64 86 70 78 66 66C60 74 50 76 42 70L34 78L30 68L16 70ZM48 32L60 36L52 41Z",
    };

    /// <summary>
    /// Mirroring and combining paths is work worth doing once per sign. The paths in here are the
    /// very objects that Get hands out.
    /// </summary>
    private static readonly Dictionary<string, SKPath> Made = [];

    /// <summary>
    /// Field initialisers run before this body, so Made exists when its Clear is handed over.
    /// </summary>
    static Emblems() => Statics.OnReset(Made.Clear);

    /// <summary>
    /// Must stay below both tables: static initialisers run in the order of the text, and the keys
    /// of a table not yet created cannot be read. Names written out here need a case in Make, or
    /// they come out as a plain disc.
    /// </summary>
    public static IReadOnlyList<string> Names { get; } =
    [
        .. Halves.Keys, .. Wholes.Keys, "star", "sun", "wheel", "waves", "ball", "arrows", "swords", "snow", "horseshoe", "flower",
    ];

    /// <summary>Which sign goes with a word in a club's name.</summary>
    private static readonly (string Words, string Sign)[] Meanings =
    [
        ("fox coyote", "fox"), ("wol husk dog hound", "wolf"), ("bear grizzl lokiai bruin kodiak beaver badger wolverine", "bear"),
        ("bull bison buffal ox toro longhorn mammoth steer yak", "bull"), ("ram goat bighorn mouflon", "ram"), ("lion leon", "lion"),
        ("cat panther tiger cougar lynx puma jaguar leopard ocelot bobcat", "cat"), ("elk moose deer stag buck caribou antler wapiti", "elk"),
        ("owl", "owl"), ("eagle hawk falcon harrier osprey condor kestrel raptor vulture buzzard phoenix", "eagle"),
        ("gull heron egret pelican swan crane loon raven crow rook jay bird cardinal robin finch swift tern albatros duck goose geese grouse kingfisher magpie martin plover quail thrush wren roadrunner", "gull"),
        ("horse bronc colt mustang stallion rider cavalier trotter", "horse"),
        ("fish marlin trout salmon pike shark sturgeon bass whale dolphin orca porpoise barracuda tarpon", "fish"),
        ("bee hornet wasp", "bee"), ("crab craw lobster", "crab"), ("otter paw raccoon mink marten hare rabbit", "paw"),
        ("dragon gator croc lizard snake viper rattler serpent cobra", "dragon"),
        ("mariner sailor harbor harbour anchor marios admiral navigator docker bargem steamer ferry", "anchor"),
        ("ship clipper corsair buccaneer pirate voyager schooner whaler galleon", "ship"),
        ("forge iron smith hammer miner driller builder engin", "hammer"), ("wheel motor machin express rail train sprint wagon", "wheel"),
        ("thunder lightning bolt storm spark electric volt", "bolt"), ("flame fire blaze ember inferno volcan teide", "flame"),
        ("torch lantern beacon lamp light", "torch"),
        ("sun sol helio solar", "sun"), ("moon luna hilal crescent", "moon"), ("mountain peak summit alp sierra ridge mont", "mountain"),
        ("pine wood forest timber lumber logger maple oak cedar spruce", "pine"), ("leaf maple", "leaf"),
        ("lil fleur iris poppy poppies rose flower bloom", "flower"), ("wave tide river donau danube surf sea atl rapids current", "waves"),
        ("king crown royal monarch knight regal queen duke baron", "crown"),
        ("castle tower rampart fort castell alcazaba torri citadel sentinel gate ciutadella", "tower"), ("bridge pont", "bridge"),
        ("arrow archer bow scout", "arrows"), ("lancer sword saber sabre musket fencer gladiat warrior raider trojan spartan", "swords"),
        ("helmet viking centurion legion titan crusader", "helmet"),
        ("feather quill writer poet", "feather"), ("rocket comet space astro star skyline aviator pilot", "rocket"),
        ("twister tornado cyclone hurricane gale wind cierzo", "tornado"),
        ("ice frost snow polar north glacier blizzard", "snow"), ("gem diamond jewel crystal gold copper silver", "diamond"),
        ("harvest reaper farm plain wheat grain", "wheat"),
        ("trident neptun poseid triton", "trident"), ("temple olymp found senat athen akropol capit", "temple"), ("key", "key"),
        ("mask phantom ghost bandit outlaw ranger", "mask"),
    ];

    /// <summary>The sign that a name speaks of, or null.</summary>
    public static string? Meant(string name)
    {
        // Lower case, because the stems are. Signs go by the last word that fits: "Iron Bulls"
        // gives "bull", although "iron" alone would give "hammer". Within a word the earlier entry
        // of Meanings wins. Stems of more than three letters match the start of a word, so
        // "otters" fits "otter"; shorter ones must be the whole word, with or without an s, so
        // "ram" fits "rams" but not "ramblers". Words under three letters, and the empty ones
        // between two separators, are passed over.
        var words = name.ToLowerInvariant().Split(' ', '-', '\'', '.');
        // The last words name the animal: "Otter Creek State Otters", "Red Canyon Beekeepers".
        for (int i = words.Length - 1; i >= 0; i--)
            foreach (var (stems, sign) in Meanings)
                foreach (string stem in stems.Split(' '))
                    if (words[i].Length >= 3
                        && (stem.Length > 3 ? words[i].StartsWith(stem, StringComparison.Ordinal) : words[i] == stem || words[i] == stem + "s"))
                        return sign;
        // No word fitted; the caller has to settle on a sign by other means.
        return null;
    }

    /// <summary>
    /// The same path object goes to every caller that asks for the name, so it must not be
    /// transformed, refilled or disposed by them. A copy is needed for that.
    /// </summary>
    public static SKPath Get(string name)
    {
        // An unknown name is no error: its disc is kept under that name like any sign.
        if (!Made.TryGetValue(name, out var path))
            Made[name] = path = Make(name);
        return path;
    }

    private static SKPath Make(string name)
    {
        // Taken as drawn, with no mirroring and no change of the fill rule here.
        if (Wholes.TryGetValue(name, out string? whole))
            return Easel.Shape(whole);
        if (Halves.TryGetValue(name, out string? half))
        {
            // Half outlines begin and end on x = 50, the axis of the mirror.
            var right = Easel.Shape(half);
            var left = new SKPath();
            // Scaling by -1 about x = 50 turns x into 100 - x, so an ear at 80 gets its twin at
            // 20. The result goes into left, and right stays as it was for the union.
            right.Transform(SKMatrix.CreateScale(-1, 1, 50, 0), left);
            // Half a unit over the middle, so that no line shows between the halves.
            var both = right.Op(left, SKPathOp.Union) ?? right;
            // Eyes and mouths are contours inside the head; even-odd makes them holes whichever
            // way they run. If Skia cannot form the union, the right half alone is used.
            both.FillType = SKPathFillType.EvenOdd;
            return both;
        }
        // Computed signs. In the sun the three shapes cancel in turn: filled up to 21 from the
        // middle, open from 21 to 27, filled again from there out to the rays. In the ball the
        // seams are stroked lines that cut through the disc. Swords and snow are one stroke each,
        // so their crossings stay filled.
        return name switch
        {
            "star" => Star(5, 48, 20),
            "sun" => Join(Star(12, 49, 33), Circle(50, 50, 27), Circle(50, 50, 21)),
            "wheel" => Wheel(),
            "waves" => Stroke("M4 30Q16 14 28 30T52 30T76 30T100 30M0 54Q12 38 24 54T48 54T72 54T96 54M4 78Q16 62 28 78T52 78T76 78T100 78", 10),
            "ball" => Join(Circle(50, 50, 46), Stroke("M50 4V96M4 50H96M18 17C38 36 38 64 18 83M82 17C62 36 62 64 82 83", 5)),
            "arrows" => Join(Stroke("M14 14L82 82M86 14L18 82", 7), Easel.Shape("M4 4L28 8L8 28ZM96 4L92 28L72 8Z"),
                Easel.Shape("M76 92L92 76L97 88L88 97ZM24 92L8 76L3 88L12 97Z")),
            "swords" => Stroke("M10 6L70 74M90 6L30 74M58 84L80 62M42 84L20 62M74 78L88 94M26 78L12 94", 8),
            "snow" => Stroke(
                "M50 4V96M10 27L90 73M10 73L90 27M38 10L50 22L62 10M38 90L50 78L62 90M10 42L26 37L23 21M90 58L74 63L77 79M10 58L26 63L23 79M90 42L74 37L77 21",
                6),
            "horseshoe" => Stroke("M26 90C-4 40 18 12 50 12S104 40 74 90", 15),
            "flower" => Flower(),
            _ => Circle(50, 50, 40),
        };
    }

    /// <summary>
    /// Lays twice as many corners as there are points around 50, 50, outer and inner by turns, and
    /// closes the outline.
    /// </summary>
    public static SKPath Star(int points, float outer, float inner) => Easel.Form(form => form.AddPoly([.. Enumerable.Range(0, points * 2).Select(i =>
    {
        // Half a turn divided by the points is the step between corners: 36 degrees for five
        // points, where even corners lie at 48 and odd ones at 20.
        float angle = MathF.PI * i / points, radius = i % 2 == 0 ? outer : inner;
        // Sine for x and minus cosine for y put the first corner straight up and go clockwise, as
        // y grows downwards. The five-pointed star starts at 50, 2 and goes on to about 61.8,
        // 33.8.
        return new SKPoint(50 + MathF.Sin(angle) * radius, 50 - MathF.Cos(angle) * radius);
    })], true));

    private static SKPath Circle(float x, float y, float radius) => Easel.Form(form => form.AddCircle(x, y, radius));

    /// <summary>
    /// Turns a line into the outline of its stroke. Signs are filled shapes, and only areas can be
    /// joined with others or cut out of them.
    /// </summary>
    private static SKPath Stroke(string line, float width)
    {
        // Butt ends stop exactly at the line's last point, so a stroke reaches no further than its
        // coordinates say, apart from its width and the mitred corners.
        using var paint = new SKPaint { Style = SKPaintStyle.Stroke, StrokeWidth = width, StrokeCap = SKStrokeCap.Butt, StrokeJoin = SKStrokeJoin.Miter };
        var outline = Easel.Form(form => paint.GetFillPath(Easel.Shape(line), form));
        // Simplify melts overlapping pieces into one area. Otherwise crossing strokes could cancel
        // each other under an even-odd fill. Should it fail, the raw outline is used.
        return outline.Simplify() ?? outline;
    }

    /// <summary>Where two parts lie on each other is a hole.</summary>
    private static SKPath Join(params SKPath[] parts)
    {
        // Parts are added one after the other, so a place covered by an odd number of them is
        // filled and an even number leaves a hole. At least one part is required.
        var all = parts[0];
        // A part that Skia cannot combine is left out, and the sign goes on without it.
        foreach (var part in parts.AsSpan(1))
            all = all.Op(part, SKPathOp.Xor) ?? all;
        // With a single part this changes the part itself, since no new path was made.
        all.FillType = SKPathFillType.EvenOdd;
        return all;
    }

    private static SKPath Wheel()
    {
        // Two circles leave a ring from 28 to 40.
        var rim = Join(Circle(50, 50, 40), Circle(50, 50, 28));
        var all = rim;
        for (int i = 0; i < 8; i++)
        {
            // A fresh bar for each turn, because Transform changes the path in place. It is 8 wide
            // and runs from the middle to 50, so it sticks out 10 beyond the rim as a grip.
            var spoke = Easel.Form(form => form.AddRect(SKRect.Create(46, 0, 8, 50)));
            spoke.Transform(SKMatrix.CreateRotationDegrees(i * 45, 50, 50));
            // Union and not Join: with Join the crossings of spokes and rim, and the spokes on
            // each other, would cancel into holes.
            all = all.Op(spoke, SKPathOp.Union) ?? all;
        }
        // The eight bars cover the middle completely out to about 10, so this circle of 6 falls on
        // filled ground and becomes a clean hole for the axle.
        return Join(all, Circle(50, 50, 6));
    }

    private static SKPath Flower()
    {
        // Starts empty, and the union with the first petal is then the petal itself.
        var all = new SKPath();
        for (int i = 0; i < 6; i++)
        {
            // Each petal reaches from 48 down to 2 units from the middle and is turned about the
            // middle in steps of 60 degrees.
            var petal = Easel.Form(form => form.AddOval(new SKRect(36, 2, 64, 48)));
            petal.Transform(SKMatrix.CreateRotationDegrees(i * 60, 50, 50));
            // Neighbouring petals overlap near the middle; the union keeps those places filled.
            all = all.Op(petal, SKPathOp.Union) ?? all;
        }
        // The larger circle opens the petals' inner ends and the smaller one fills them again,
        // which leaves an open ring from 8 to 13 around the heart. As the petals stop 2 short of
        // the middle, only the two circles cover that spot, and it stays a small hole.
        return Join(all, Circle(50, 50, 13), Circle(50, 50, 8));
    }
}
