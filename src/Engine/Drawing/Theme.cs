namespace Benchside.Engine;

/// <summary>
/// Every look of the game, by name. Screens say what a thing is ("card", "title", "number"), never how it looks.
/// </summary>
public static partial class Theme
{
    private static readonly Dictionary<string, Colour> Colours = new()
    {
        ["page"] = Engine.Colour.Parse("#0a0e16"),
        ["rail"] = Engine.Colour.Parse("#0d121d"),
        ["card"] = Engine.Colour.Parse("#121826"),
        ["row"] = Engine.Colour.Parse("#151c2c"),
        ["raised"] = Engine.Colour.Parse("#1a2336"),
        ["hover"] = Engine.Colour.Parse("#222d45"),
        ["line"] = Engine.Colour.Parse("#232d42"),
        ["scrollbar"] = Engine.Colour.Parse("#3a4763"),

        ["text"] = Engine.Colour.Parse("#e8edf7"),
        ["soft"] = Engine.Colour.Parse("#b3bfd4"),
        ["muted"] = Engine.Colour.Parse("#7f90ac"),
        ["dark"] = Engine.Colour.Parse("#08111c"),
        ["link"] = Engine.Colour.Parse("#5cc8ff"),

        ["accent"] = Engine.Colour.Parse("#ff7a29"),
        ["good"] = Engine.Colour.Parse("#37d67a"),
        ["fair"] = Engine.Colour.Parse("#f5c542"),
        ["bad"] = Engine.Colour.Parse("#f2545b"),
        ["elite"] = Engine.Colour.Parse("#2fd4d9"),
        ["best"] = Engine.Colour.Parse("#c792ff"),
        ["gold"] = Engine.Colour.Parse("#f0d27a"),

        // Names that texts may use.
        ["white"] = Engine.Colour.White,
        ["black"] = Engine.Colour.Black,
        ["red"] = Engine.Colour.Parse("#f2545b"),
        ["green"] = Engine.Colour.Parse("#37d67a"),
        ["blue"] = Engine.Colour.Parse("#5aa2e8"),
        ["yellow"] = Engine.Colour.Parse("#f5c542"),
        ["orange"] = Engine.Colour.Parse("#ff9b45"),
        ["grey"] = Engine.Colour.Parse("#7f90ac"),
        ["clear"] = Engine.Colour.Clear,
    };

    private static readonly Dictionary<string, TextStyle> Texts = new()
    {
        ["brand"] = new(92, Weight.Bold, -2.6f, 1.1f),
        ["display"] = new(48, Weight.Bold, -0.8f, 1.2f),
        ["page"] = new(32, Weight.Bold, -0.4f, 1.25f),
        ["number"] = new(32, Weight.Bold, -0.4f, 1.2f),
        ["score"] = new(76, Weight.Bold, -2.5f, 1.05f),
        ["clock"] = new(42, Weight.Bold, -0.6f, 1.1f),
        ["club"] = new(24, Weight.Bold, -0.3f, 1.2f),
        ["title"] = new(20, Weight.Bold, -0.1f, 1.3f),
        ["strong"] = new(16, Weight.SemiBold),
        ["text"] = new(16),
        ["body"] = new(16, LineHeight: 1.55f) { Colour = Colours["soft"] },
        ["table"] = new(15, Weight.Medium),
        ["name"] = new(15, Weight.SemiBold),
        ["button"] = new(15, Weight.SemiBold),
        ["main"] = new(17, Weight.Bold),
        ["soft"] = new(15, Weight.Medium) { Colour = Colours["soft"] },
        ["note"] = new(13, Weight.Medium) { Colour = Colours["muted"] },
        ["caption"] = new(12.5f, Weight.Bold, 0.9f) { Colour = Colours["muted"], IsUpperCase = true },
        ["head"] = new(12.5f, Weight.Bold, 0.5f) { Colour = Colours["muted"], IsUpperCase = true },
        ["chip"] = new(13, Weight.Bold),
    };

    private static readonly Dictionary<string, BoxStyle> Boxes = MakeBoxes();

    public static IEnumerable<string> ColourNames => Colours.Keys;

    public static IEnumerable<string> TextNames => Texts.Keys;

    /// <summary>A colour by its name or by its hex digits; clear for anything else, which is logged.</summary>
    public static Colour Colour(string nameOrHex)
    {
        if (!TryColour(nameOrHex, out var colour))
            Log.Error($"No colour is called '{nameOrHex}'");
        return colour;
    }

    public static bool TryColour(string nameOrHex, out Colour colour) =>
        Colours.TryGetValue(nameOrHex, out colour) || (nameOrHex.StartsWith('#') && Engine.Colour.TryParse(nameOrHex, out colour));

    /// <summary>A text style by name; an unknown one is logged and looks like "text".</summary>
    public static TextStyle Text(string name) => Get(IsHandheld ? HandheldTexts : Texts, name, "text");

    /// <summary>A box style by name; an unknown one is logged and looks like nothing.</summary>
    public static BoxStyle Box(string name) => Get(IsHandheld ? HandheldBoxes : Boxes, name, "");

    private static T Get<T>(Dictionary<string, T> styles, string name, string instead)
    {
        if (styles.TryGetValue(name, out var style))
            return style;
        Log.Error($"No style is called '{name}'");
        return styles[instead];
    }

    private static Dictionary<string, BoxStyle> MakeBoxes()
    {
        var (accent, white, muted) = (Colours["accent"], Colours["white"], Colours["muted"]);
        var button = new BoxStyle
        {
            Fill = Colours["raised"],
            Border = Colours["line"],
            Radius = 10,
            Height = 42,
            Padding = (20, 0),
            Gap = 10,
            Text = "button",
            Ink = Colours["text"],
        };
        button = button with
        {
            Hover = button with { Fill = Colours["hover"] },
            Pressed = button with { Fill = Colours["row"] },
            Disabled = button with { Fill = Colours["card"], Ink = muted.WithAlpha(0.55f) },
            On = button with { Fill = accent, Border = accent, Ink = white },
        };
        var main = button with
        {
            Fill = accent.Mix(white, 0.1f),
            FillBelow = accent.Mix(Colours["red"], 0.4f),
            Border = default,
            Height = 52,
            Padding = (28, 0),
            Text = "main",
            Ink = white,
            Radius = 12,
            On = null,
        };
        main = main with
        {
            Hover = main with { Fill = accent.Mix(white, 0.25f) },
            Pressed = main with { Fill = accent.Mix(Colours["black"], 0.1f), FillBelow = default },
            Disabled = main with { Fill = Colours["raised"], FillBelow = default, Ink = muted.WithAlpha(0.6f) },
        };
        var outline = button with { Fill = default, Border = Colours["scrollbar"], On = null };
        outline = outline with
        {
            Hover = outline with { Fill = Colours["hover"] },
            Pressed = outline with { Fill = Colours["row"] },
            Disabled = outline with { Border = Colours["line"], Ink = muted.WithAlpha(0.5f) },
        };
        var danger = outline with { Border = Colours["bad"].WithAlpha(0.7f), Ink = Colours["bad"] };
        danger = danger with
        {
            Hover = danger with { Fill = Colours["bad"], Ink = white },
            Pressed = danger with { Fill = Colours["bad"].Mix(Colours["black"], 0.2f), Ink = white },
        };
        var quiet = button with { Fill = default, Border = default, Ink = Colours["soft"], Padding = (14, 0), On = null };
        quiet = quiet with
        {
            Hover = quiet with { Fill = Colours["hover"], Ink = Colours["text"] },
            Pressed = quiet with { Fill = Colours["row"] },
            Disabled = quiet with { Ink = muted.WithAlpha(0.5f) },
        };
        // A list may have its scroll bar above the right end.
        var row = new BoxStyle { Padding = (12, 0, 20, 0), Gap = 12, Height = 36, Text = "table", Radius = 6 };
        row = row with { Hover = row with { Fill = Colours["hover"] }, On = row with { Fill = accent.WithAlpha(0.14f), Edge = accent } };
        var field = new BoxStyle { Fill = Colours["page"], Border = Colours["line"], Radius = 10, Height = 42, Padding = (14, 0), Gap = 10, Text = "button" };
        field = field with
        {
            Hover = field with { Border = Colours["scrollbar"] },
            On = field with { Border = accent },
            Disabled = field with { Fill = Colours["card"], Ink = muted },
        };
        var tab = new BoxStyle { Radius = 9, Height = 36, Padding = (18, 0), Gap = 8, Text = "button", Ink = Colours["soft"] };
        tab = tab with
        {
            Hover = tab with { Fill = Colours["hover"], Ink = Colours["text"] },
            On = tab with { Fill = accent, Ink = white },
            Disabled = tab with { Ink = muted.WithAlpha(0.5f) },
        };
        var section = new BoxStyle { Height = 44, Padding = (14, 0), Gap = 8, Text = "button", Ink = muted };
        section = section with
        {
            Hover = section with { Ink = Colours["text"] },
            On = section with { Ink = Colours["text"], Underline = accent },
            Disabled = section with { Ink = muted.WithAlpha(0.5f) },
        };
        // The head of a column that sorts its table.
        var column = new BoxStyle { Radius = 6, Height = 34, Padding = (0, 0), Text = "head" };
        column = column with { Hover = column with { Fill = Colours["hover"] }, On = column with { Underline = accent } };
        var nav = new BoxStyle { Radius = 12, Padding = (8, 12), Gap = 6, Text = "chip", Ink = muted };
        nav = nav with
        {
            Hover = nav with { Fill = Colours["hover"], Ink = Colours["text"] },
            On = nav with { Fill = accent.WithAlpha(0.14f), Ink = accent, Edge = accent },
            Disabled = nav with { Ink = muted.WithAlpha(0.5f) },
        };
        var choice = button with { Fill = Colours["row"], Height = 0, Padding = (16, 12), Disabled = button with { Ink = muted } };
        choice = choice with
        {
            Hover = choice with { Fill = Colours["hover"] },
            Pressed = null,
            On = choice with { Fill = accent.WithAlpha(0.14f), Border = accent, Hover = null, Pressed = null },
        };
        // A player on the floor of a court.
        var court = button with
        {
            Fill = Colours["page"].WithAlpha(0.86f),
            Border = white.WithAlpha(0.14f),
            Radius = 12,
            Height = 0,
            Padding = (10, 8),
            Disabled = null,
        };
        court = court with { Hover = court with { Fill = Colours["hover"], Border = accent }, Pressed = court with { Fill = Colours["row"] }, On = null };
        return new()
        {
            [""] = new(),
            ["page"] = new() { Fill = Colours["page"], Glow = accent.WithAlpha(0.17f), Padding = 24, Gap = 16 },
            ["curtain"] = new() { Fill = Colours["page"] },
            ["rail"] = new() { Fill = Colours["rail"], Padding = (8, 14), Gap = 4 },
            ["card"] = new() { Fill = Colours["card"], Border = Colours["line"], Radius = 14, Padding = 20, Gap = 12 },
            ["inset"] = new() { Fill = Colours["row"], Radius = 10, Padding = (14, 10), Gap = 10 },
            ["popup"] = new() { Fill = Colours["card"], Border = Colours["scrollbar"], Radius = 16, Padding = 28, Gap = 18, Shadow = 40 },
            ["tooltip"] = new() { Fill = Engine.Colour.Parse("#2b3853"), Radius = 8, Padding = (14, 9), Shadow = 14 },
            ["bar"] = new() { Fill = white.WithAlpha(0.05f), Radius = 12, Padding = 4, Gap = 3 },
            ["shade"] = new() { Fill = Colours["black"].WithAlpha(0.6f) },
            ["row"] = row,
            ["head"] = new() { Padding = row.Padding, Gap = 12, Height = 40, Text = "head", Fill = Colours["raised"], Radius = 8 },
            ["option"] = row with { Text = "button", On = row with { Fill = Colours["hover"], Ink = accent, Hover = null } },
            ["menu"] = new() { Fill = Colours["raised"], Border = Colours["scrollbar"], Radius = 12, Padding = 6, Shadow = 24 },
            ["toggle"] = new() { Gap = 12, Height = 32, Disabled = new() { Ink = muted.WithAlpha(0.6f) } },
            ["field"] = field,
            ["tab"] = tab,
            ["section"] = section,
            ["column"] = column,
            ["nav"] = nav,
            ["choice"] = choice,
            ["court"] = court,
            ["result"] = new() { Radius = 6 },
            // What of a row can be carried; it is on while it is.
            ["handle"] = new() { Gap = 10, On = new() { Fill = Colours["hover"], Border = accent, Radius = 20, Gap = 10 } },
            ["setting"] = new() { Radius = 10, Padding = (12, 12), Gap = 24, Hover = new() { Fill = Colours["hover"], Radius = 10 } },
            ["dot"] = new() { Fill = Colours["line"], Radius = 4, Height = 8, On = new() { Fill = accent, Radius = 4 } },
            ["chip"] = new() { Fill = Colours["raised"], Radius = 7, Padding = (10, 3) },
            ["button"] = button,
            ["main"] = main,
            ["outline"] = outline,
            ["danger"] = danger,
            ["quiet"] = quiet,
        };
    }
}
