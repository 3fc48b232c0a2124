using static Benchside.Engine.Build;

namespace Benchside.Screens;

/// <summary>The pages between two seasons.</summary>
public static class SeasonTemplates
{
    private const float Side = 64, Top = 148, Bottom = 120;

    private static readonly Flow ChampionColumns = Flow.Columns(-2, -2, -2, -3);

    public static UIScene_SeasonEnd End()
    {
        var (title, season, next) = (Text(style: "display"), Text(style: "soft"), CreateGameTemplates.Continue());
        return new UIScene_SeasonEnd
        {
            InitialScreen = UI_TYPE.FinalSeason_National_Champions,
            screensSeasonEnd = [UI_TYPE.FinalSeason_National_Champions, UI_TYPE.FinalSeason_Continental_Champions],
            ScreenMargins = (Side, Top, Side, Bottom),
            HasAutoAnimation = false,
            Text_MainTitle = title,
            Text_Season = season,
            Button_Continue = next,
        }.On(Frame(Column(2, title, season), null, next));
    }

    public static UIScene_SeasonStart Start()
    {
        var (title, subtitle, next, manager) = (Text(style: "display"), Text(style: "soft"), CreateGameTemplates.Continue(), CreateGameTemplates.Manager());
        return new UIScene_SeasonStart
        {
            screensSeasonStart = [UI_TYPE.CreateGame_SelectTeam, UI_TYPE.CreateGame_Preseason, UI_TYPE.CreateGame_ManagersGoals, UI_TYPE.CreateGame_Presentation],
            ScreenMargins = (Side, Top, Side, Bottom),
            HasAutoAnimation = false,
            Text_MainTitle = title,
            Text_SecondaryTitle = subtitle,
            Button_Continue = next,
            uiPartManagerInfo = manager,
        }.On(Frame(Column(2, title, subtitle), manager, next));
    }

    private static Panel Frame(Component title, Component? corner, Component next) => Box("page", Flow.Stack,
        Row(24, title.Grow(), corner).Pinned(left: Side, top: 34, right: Side),
        Row(0, Space(), next).Pinned(left: Side, right: Side, bottom: 34)).Pad(0);

    public static UIFinalSeason_National_Champions National() =>
        new UIFinalSeason_National_Champions { MainTitle = "_ui_tab_finalseason_national_champions", Champions = Champions(out var page) }.On(page);

    public static UIFinalSeason_Continental_Champions Continental() =>
        new UIFinalSeason_Continental_Champions { MainTitle = "_ui_tab_finalseason_continental_champions", Champions = Champions(out var page) }.On(page);

    private static ScrollList<CCOMPETITION, UIFinalSeason_Champion_Row> Champions(out Panel page)
    {
        var rows = List<CCOMPETITION, UIFinalSeason_Champion_Row>(new("champion", ChampionRow), (row, competition) => row.SetUp(competition), 76, 6, "_ui_finalseason_none");
        page = ShellTemplates.Screen(Card(null,
            Box("head", ChampionColumns, Text("_ui_finalseason_competition", "head"), Text("_ui_finalseason_champion", "head"), Text("_ui_finalseason_finalist", "head"), Text()),
            rows).Pad(12).Grow());
        return rows;
    }

    private static UIFinalSeason_Champion_Row ChampionRow()
    {
        var (name, changes) = (Text(style: "strong"), Paragraph(style: "note").With(text => text.MaxLines = 2));
        var (champion, finalist) = (TeamPieces.Line(style: "title", shield: 52), TeamPieces.Line(shield: 32));
        return new UIFinalSeason_Champion_Row { Text_Competition = name, Parent_Champion = champion, Parent_Finalist = finalist, Text_Changes = changes }
            .On(Box("row", ChampionColumns, name, champion, finalist, changes));
    }

    public static UIGameOver GameOver()
    {
        var (title, subtitle, menu, next) = (Paragraph(style: "page").Aligned(Align.Centre), Paragraph().Aligned(Align.Centre), Button("_ui_pause_menu_exit", "outline"), Button("_ui_finalseason_next_season", "main"));
        var shield = Image(null, 160, 160);
        new UIFillData_Team_Info { Image_TeamLogo = shield }.On(shield);
        return new UIGameOver { MainTitle = "_ui_tab_gameover", AudioKey_Open = AudioType.SFX_GameOver_Open, Text_Title = title, Text_Subtitle = subtitle, Button_Main_Menu = menu, Button_Career_Next_Season = next }
            .On(ShellTemplates.Screen(Space(), shield.Middle(), title, subtitle.Size(800).Middle(), Row(16, menu, next).Middle(), Space()));
    }
}
