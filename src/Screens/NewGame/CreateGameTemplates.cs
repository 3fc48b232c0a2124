using static Benchside.Engine.Build;

namespace Benchside.Screens;

public static class CreateGameTemplates
{
    private const float Side = 64, Top = 148, Bottom = 120;

    /// <summary>What the step is about on top, the way back and on below, and the step between them.</summary>
    public static UIScene_CreateGame Scene()
    {
        var (title, subtitle) = (Text(style: "display"), Text(style: "soft"));
        var (back, next) = (Button("_ui_frame_back", "quiet", "left").Size(0, 52), Continue());
        var manager = Manager();
        var dots = new UIPart_Swipe_Dots { toggleExample = new("dot", Dot) }.On(Row(10));
        // They only show the way.
        dots.Object.IsDeaf = true;
        return new UIScene_CreateGame
        {
            InitialScreen = UI_TYPE.CreateGame_Setup_Difficulty,
            screensCreateGame =
            [
                UI_TYPE.CreateGame_Setup_Difficulty, UI_TYPE.CreateGame_Setup_Options, UI_TYPE.CreateGame_PlayableLeagues, UI_TYPE.CreateGame_Manager, UI_TYPE.CreateGame_SelectTeam,
                UI_TYPE.CreateGame_Preseason, UI_TYPE.CreateGame_ManagersGoals, UI_TYPE.CreateGame_Competitions, UI_TYPE.CreateGame_Presentation,
            ],
            ScreenMargins = (Side, Top, Side, Bottom),
            HasAutoAnimation = false,
            Text_MainTitle = title,
            Text_SecondaryTitle = subtitle,
            Button_Back = back,
            Button_Continue = next,
            uiPartManagerInfo = manager,
        }.On(Box("page", Flow.Stack,
            Row(24, Column(2, title, subtitle).Grow(), manager).Pinned(left: Side, top: 34, right: Side),
            dots.Pinned(bottom: 54),
            Row(0, back, Space(), next).Pinned(left: Side - 14, right: Side, bottom: 34)).Pad(0));
    }

    /// <summary>A panel of a step that opens like a popup, over the frame as well.</summary>
    public static Panel OverFrame(Panel popup) => popup.Pinned(-Side, -Top, -Side, -Bottom);

    internal static Button Continue()
    {
        var label = Text("_ui_common_continue", "main");
        return new Button { Label = label }.On(Box("main", Flow.Row, label, Icon("play", 18)).Pack(Align.Centre).Size(260, 56));
    }

    internal static UIPart_Manager_Info Manager()
    {
        var (name, level, stars) = (Text(style: "strong"), Text(style: "note"), Stars());
        return new UIPart_Manager_Info { Text_ManagerName = name, Text_Xp = level, Slider_Xp = stars }
            .On(Box("inset", Flow.Row, Icon("person", 28, "muted"), Column(2, name, Row(10, stars, level))));
    }

    internal static Toggle Dot() => ToggleWith("dot", null).Size(30);
}
