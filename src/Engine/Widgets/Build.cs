namespace Benchside.Engine;

/// <summary>
/// The words that screens are written in. A template begins with <c>using static Benchside.Engine.Build;</c> and
/// composes widgets; each word answers the component, whose <c>.Object</c> is its box.
/// <code>
/// public static UIArena_Info Info()
/// {
///     var name = Text(style: "title");
///     var seats = Text(style: "number");
///     var build = Button("_ui_arena_build", "main");
///     return new UIArena_Info { Text_Name = name, Text_Seats = seats, Button_Build = build }.On(
///         Card("_ui_arena_info",
///             name,
///             Row(12, Icon("arena"), Text("_ui_arena_seats", "note"), Space(), seats),
///             Space(),
///             build.Right()));
/// }
/// </code>
/// A long list is filled row by row, and only what is in view exists:
/// <code>
/// private static readonly Template&lt;PlayerRow&gt; Row = new("player", () =&gt;
/// {
///     var (name, points) = (Text(style: "name"), Text(style: "table"));
///     return new PlayerRow { Text_Name = name, Text_Points = points }.On(Box("row", Columns, name, points));
/// });
///
/// var players = List&lt;CBplayer, PlayerRow&gt;(Row, (row, player) =&gt; row.Fill(player));
/// players.Items = squad;
/// </code>
/// A column makes its parts as wide as itself, a row puts them in the middle of its height; cards and scrolling lists
/// fill both. <see cref="Placing"/> has the words that change that: <c>.Grow()</c>, <c>.Right()</c>, <c>.Size(200, 40)</c>.
/// Looks are names of the <see cref="Theme"/>. Every value has a property that tells its listeners, and a method
/// <c>SetQuietly</c> that does not.
/// Texts in templates are keys of the text table; what has no key there shows as it is.
/// </summary>
public static class Build
{
    static Build() => Statics.OnReset(() => Translate = null);

    /// <summary>Turns a text key into the text of the player's language. Set once by whoever knows the texts.</summary>
    public static Func<string, string>? Translate { get; set; }

    private static string Say(string? key) => string.IsNullOrEmpty(key) ? "" : Translate?.Invoke(key) ?? key;

    /// <summary>One line, shortened when there is no room.</summary>
    public static Text Text(string? key = null, string style = "text", Colour? colour = null) =>
        Place(new Text { Value = Say(key), Style = Theme.Text(style), Colour = colour });

    /// <summary>As many lines as it needs.</summary>
    public static Text Paragraph(string? key = null, string style = "body", Colour? colour = null)
    {
        var text = Text(key, style, colour);
        text.Wraps = true;
        return text;
    }

    /// <param name="width">0 = by the height and the picture's shape; both 0 = the picture's own size.</param>
    public static Image Image(Picture? picture = null, float width = 0, float height = 0, Fit fit = Fit.Inside) =>
        Place(new Image { Picture = picture, Fit = fit }).Size(width, height);

    /// <summary>Room for a picture as wide as high.</summary>
    public static Image Square(float size) => Image(null, size, size);

    /// <summary>A size or number, and the one that a phone has room for: <c>Row(Sized(20, phone: 10), left, right)</c>.</summary>
    public static T Sized<T>(T usual, T phone) where T : struct => Theme.IsHandheld ? phone : usual;

    /// <summary>A picture of one colour from <see cref="Icons"/>; it takes the ink around it.</summary>
    public static Image Icon(string name, float size = 20, Colour? colour = null) =>
        Place(new Image { Picture = Icons.Get(name), Tint = colour }).Size(size, size);

    /// <summary>Anything drawn by code: a gauge, a court, a shield.</summary>
    public static Image Drawing(float width, float height, Action<Painter, SKRect> draw) =>
        Image(Picture.Drawn(width, height, draw), width, height, Fit.Stretch);

    /// <summary>Without a text it is a square with its icon.</summary>
    /// <param name="style">"main" for the one filled button of a card, "button", "outline", "danger" or "quiet".</param>
    public static Button Button(string? key = null, string style = "button", string? icon = null)
    {
        var label = key is null ? null : Text(key, Theme.Box(style).Text).Shrinking();
        var image = icon is null ? null : Icon(icon, style == "main" ? 18 : 16);
        var button = ButtonOf(new Button { Label = label, Icon = image }, style, image, label);
        // An icon alone makes a square.
        return label is null ? button.Pad(0).Size(button.Object.Height) : button;
    }

    /// <summary>A button with anything inside.</summary>
    public static Button ButtonWith(string style, params Component?[] inside) => ButtonOf(new Button(), style, inside);

    private static Button ButtonOf(Button button, string style, params Component?[] inside)
    {
        var box = Box(Flow.Row, null, style, inside);
        box.Object.AlignContent = Align.Centre;
        return box.Object.Add(button);
    }

    /// <summary>A line with a handle.</summary>
    public static Slider Slider(float min, float max, float value = 0, bool isWhole = false) => SliderOf(min, max, value, isWhole, SliderLook.Handle);

    /// <summary>A value that is only shown: <see cref="SliderLook"/> has its forms.</summary>
    public static Slider Bar(float max = 100, float value = 0, SliderLook look = SliderLook.Bar, Colour? colour = null)
    {
        var bar = SliderOf(0, max, value, false, look);
        bar.Colour = colour;
        return bar;
    }

    public static Slider Stars(float value = 0, int count = 5) => Bar(count, value, SliderLook.Stars);

    private static Slider SliderOf(float min, float max, float value, bool isWhole, SliderLook look)
    {
        var slider = new Slider { Look = look, IsWhole = isWhole };
        slider.SetRange(min, max);
        slider.SetQuietly(value);
        return Place(slider);
    }

    /// <summary>A switch with its text before it, or alone.</summary>
    public static Toggle Switch(string? key = null, bool isOn = false) => Marked(key, MarkShape.Switch, isOn);

    public static Toggle Check(string? key = null, bool isOn = false) => Marked(key, MarkShape.Check, isOn);

    /// <summary>One of several; give them all the same group.</summary>
    public static Toggle Radio(string? key, ToggleGroup group, bool isOn = false) => Marked(key, MarkShape.Radio, isOn).In(group);

    private static Toggle Marked(string? key, MarkShape shape, bool isOn)
    {
        var label = key is null ? null : Text(key);
        var mark = Place(new ToggleMark(shape));
        Panel box = shape == MarkShape.Switch ? Box(Flow.Row, null, "toggle", label, key is null ? null : Space(), mark)
            : Box(Flow.Row, null, "toggle", mark, label);
        return Start(box.Object.Add(new Toggle { Label = label }), isOn);
    }

    /// <summary>
    /// A toggle that looks like a button: "tab" in a bar of tabs, "section" in the strip of a page, "button" or "choice".
    /// </summary>
    public static Toggle Tab(string? key, ToggleGroup? group = null, bool isOn = false, string style = "tab", string? icon = null)
    {
        var label = key is null ? null : Text(key, Theme.Box(style).Text).Shrinking();
        return ToggleOf(new Toggle { Label = label }, group, isOn, style, icon is null ? null : Icon(icon, 16), label);
    }

    /// <summary>An area of the game: an icon above its name.</summary>
    public static Toggle Nav(string icon, string key, ToggleGroup? group = null) =>
        ToggleWith("nav", group, Column(6, Icon(icon, 26).Middle(), Text(key, Theme.Box("nav").Text).Middle()));

    /// <summary>A toggle with anything inside.</summary>
    public static Toggle ToggleWith(string style, ToggleGroup? group, params Component?[] inside) => ToggleOf(new Toggle(), group, false, style, inside);

    private static Toggle ToggleOf(Toggle toggle, ToggleGroup? group, bool isOn, string style, params Component?[] inside)
    {
        var box = Box(Flow.Row, null, style, inside);
        box.Object.AlignContent = Align.Centre;
        box.Object.Add(toggle);
        toggle.Group = group;
        return Start(toggle, isOn);
    }

    private static Toggle Start(Toggle toggle, bool isOn)
    {
        toggle.SetQuietly(isOn);
        return toggle;
    }

    public static Toggle In(this Toggle toggle, ToggleGroup group)
    {
        toggle.Group = group;
        return toggle;
    }

    /// <summary>A strip of tabs, of which one is on.</summary>
    public static Panel Tabs(params Toggle[] tabs) => Box(Flow.Row, null, "bar", tabs);

    /// <param name="hint">Shown while it is empty.</param>
    public static TextField Field(string? hint = null, string? icon = null)
    {
        var look = Theme.Box("field");
        var place = new SceneObject { Height = look.Height, Padding = look.Padding, Flow = Flow.Stack };
        place.Add(new Panel { Style = look });
        if (icon is not null)
        {
            place.Padding = look.Padding with { Left = 40 };
            place.Add(Icon(icon, 16, "muted").Pinned(left: 14).Object);
        }
        return place.Add(new TextField { Hint = Say(hint) });
    }

    public static DropDown DropDown(params string[] options)
    {
        var label = Text(null, "button");
        var box = Box(Flow.Row, null, "field", label.Grow(), Icon("down", 14, "muted"));
        return box.Object.Add(new DropDown { Label = label, Options = options });
    }

    public static Chart Chart(bool isLine = false, params Series[] series) => Place(new Chart { IsLine = isLine, Series = series });

    public static Spark Spark(params float[] values) => Place(new Spark { Values = values });

    /// <summary>A long list that scrolls; see <see cref="ScrollList{TItem, TRow}"/>.</summary>
    /// <param name="empty">What it says while it has no items.</param>
    public static ScrollList<TItem, TRow> List<TItem, TRow>(Template<TRow> row, Action<TRow, TItem> fill, float rowHeight = 36, float gap = 0,
        string? empty = null)
        where TRow : Component
    {
        ScrollList<TItem, TRow> list = null!;
        rowHeight = Math.Max(rowHeight, Theme.LeastControl);
        var content = new SceneObject { Flow = new ListFlow(() => list) };
        var view = ScrollOf(content, (rowHeight, gap));
        var nothing = Paragraph(empty, "note").Aligned(Align.Centre).MaxSize(420).Pinned(top: 32);
        view.Object.Add(nothing.Object);
        return list = view.Object.Add(new ScrollList<TItem, TRow>(row, fill, rowHeight, gap) { View = view, Empty = nothing });
    }

    /// <summary>A small coloured label: a position, a grade, a state.</summary>
    public static Panel Chip(Text text, Colour? fill = null)
    {
        text.Style = Theme.Text("chip");
        text.Align = Align.Centre;
        var chip = Box(Flow.Stack, null, "chip", text).Left();
        chip.Fill = fill;
        return chip;
    }

    /// <summary>A thin line between parts.</summary>
    public static Panel Line()
    {
        var line = Box(Flow.Stack, 0, "").Size(0, 1);
        line.Fill = "line";
        return line;
    }

    /// <summary>A name, and its value at the end of the line.</summary>
    public static Panel Fact(string key, Component value) => Row(12, Text(key, "soft"), Space(), value);

    public static Panel Row(float gap, params Component?[] inside) => Box(Flow.Row, gap, "", inside);

    public static Panel Column(float gap, params Component?[] inside) => Box(Flow.Column, gap, "", inside);

    /// <summary>On top of each other, the last one in front.</summary>
    public static Panel Stack(params Component?[] inside) => Box(Flow.Stack, 0, "", inside);

    /// <summary>Side by side, going on in the next line.</summary>
    public static Panel Wrap(float gap, params Component?[] inside) => Box(Flow.Wrap, gap, "", inside);

    /// <summary>Cells of one width; <c>.Span(n)</c> covers several. Pages use 12 columns with gaps of 16.</summary>
    public static Panel Grid(int columns, float gap, params Component?[] inside) => Box(Flow.Grid(columns), gap, "", inside);

    /// <summary>The surface that groups things, with a caption unless <paramref name="key"/> is null.</summary>
    public static Panel Card(string? key, params Component?[] inside)
    {
        var card = Box(Flow.Column, null, "card", key is null ? inside : [Text(key, "caption"), .. inside]);
        card.Object.Down = Align.Stretch;
        return card;
    }

    /// <summary>A box with any look of the theme.</summary>
    public static Panel Box(string style, Flow flow, params Component?[] inside) => Box(flow, null, style, inside);

    /// <summary>A column that scrolls when it is higher than its room.</summary>
    public static ScrollView Scroll(float gap, params Component?[] inside)
    {
        return ScrollOf(Column(gap, inside).Object);
    }

    /// <summary>
    /// The parts of a page that was composed for a large window, on a small one: cards flow below each other, two side by
    /// side where they are narrow, and the whole scrolls.
    /// </summary>
    /// <param name="composedWidth">The room that the parts have in a large window.</param>
    public static ScrollView Cards(float composedWidth, params Component?[] inside)
    {
        var page = Column(12, inside).Object;
        return ScrollOf(page, flow: new CardsFlow(page, composedWidth));
    }

    private static ScrollView ScrollOf(SceneObject content, (float Height, float Gap) line = default, Flow? flow = null)
    {
        var place = new SceneObject { Flow = flow ?? new ScrollFlow(), Clips = true, Grow = 1, Down = Align.Stretch };
        place.Add(content);
        return place.Add(new ScrollView { Content = content, Line = line });
    }

    /// <summary>Room that grows, or that has a size.</summary>
    public static Panel Space(float size = 0)
    {
        var space = Box(Flow.Stack, 0, "");
        if (size > 0)
            return space.Size(size, size);
        space.Object.Grow = 1;
        return space;
    }

    private static Panel Box(Flow flow, float? gap, string style, params Component?[] inside)
    {
        var look = Theme.Box(style);
        var place = new SceneObject { Flow = flow, Gap = gap ?? look.Gap, Padding = look.Padding, Height = look.Height > 0 ? look.Height : float.NaN };
        var panel = place.Add(new Panel { Style = look });
        foreach (var component in inside)
            if (component is not null)
                place.Add(component.Object);
        return panel;
    }

    private static T Place<T>(T component) where T : Component => new SceneObject().Add(component);
}
