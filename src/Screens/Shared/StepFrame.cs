using static Benchside.Engine.Build;

namespace Benchside.Screens;

/// <summary>
/// The frame of a scene that leads through one page after another: what the page is about on top, the way back and on
/// below, and how far the player has come between them.
/// </summary>
internal sealed class StepFrame
{
    private const float Side = 64, Top = 148, Bottom = 120;

    /// <summary>The room that the frame keeps for itself.</summary>
    public static Edges Margins => Theme.IsHandheld ? (12, 64, 12, 8) : (Side, Top, Side, Bottom);

    public Text Title { get; } = Text(style: Theme.IsHandheld ? "title" : "display");

    public Text Subtitle { get; } = Text(style: "soft");

    public Button Back { get; } = Button("_ui_frame_back", "quiet", "left").Size(0, 52);

    public Button Next { get; } = GoOn();

    public UIPart_Manager_Info Manager { get; } = ManagerCard();

    public Panel Build(bool hasWayBack = true)
    {
        var dots = new UIPart_Swipe_Dots { toggleExample = new("dot", () => ToggleWith("dot", null).Size(Sized(30, phone: 10))) }.On(Row(Sized(10, phone: 4)));
        // They only show the way.
        dots.Object.IsDeaf = true;
        // A phone has no room below the page.
        if (Theme.IsHandheld)
            return Box("page", Flow.Stack, Row(14, hasWayBack ? Back : null, Column(0, Title, Subtitle).Grow(), Stack(Manager).Hidden(), dots, Next)
                .Pinned(left: 12, top: 8, right: 12)).Pad(0);
        return Box("page", Flow.Stack,
            Row(24, Column(2, Title, Subtitle).Grow(), Manager).Pinned(left: Side, top: 34, right: Side),
            dots.Pinned(bottom: 54),
            Row(0, hasWayBack ? Back : null, Space(), Next).Pinned(left: Side - 14, right: Side, bottom: 34)).Pad(0);
    }

    /// <summary>A panel of a step that opens like a popup, over the frame as well.</summary>
    public static Panel Cover(Panel popup) => popup.Pinned(-Margins.Left, -Margins.Top, -Margins.Right, -Margins.Bottom);

    private static Button GoOn()
    {
        var label = Text("_ui_common_continue", "main");
        return new Button { Label = label }.On(Box("main", Flow.Row, label, Icon("play", 18)).Pack(Align.Centre).Size(Sized(260, phone: 170),
            Sized(56, phone: 48))).Sounds(AudioType.Click_Button_Continue);
    }

    private static UIPart_Manager_Info ManagerCard()
    {
        var (name, level, stars) = (Text(style: "strong"), Text(style: "note"), Stars());
        return new UIPart_Manager_Info { Text_ManagerName = name, Text_Xp = level, Slider_Xp = stars }
            .On(Box("inset", Flow.Row, Icon("person", 28, "muted"), Column(2, name, Row(10, stars, level))));
    }
}
