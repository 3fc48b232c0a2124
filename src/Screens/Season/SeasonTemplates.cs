using static Benchside.Engine.Build;

namespace Benchside.Screens;

/// <summary>The turn of the season: who won, and what comes next.</summary>
public static class SeasonTemplates
{
    private const float CardWidth = 420;

    public static UIScene_SeasonEnd End()
    {
        var frame = new StepFrame();
        UI_TYPE[] pages =
        [
            UI_TYPE.Manager_Evaluation, UI_TYPE.FinalSeason_National_Champions, UI_TYPE.FinalSeason_Continental_Champions,
            UI_TYPE.FinalSeason_MVPs, UI_TYPE.FinalSeason_MVPs_Stats,
        ];
        return new UIScene_SeasonEnd
        {
            InitialScreen = pages[0],
            screensSeasonEnd = pages,
            ScreenMargins = StepFrame.Margins,
            HasAutoAnimation = false,
            Text_MainTitle = frame.Title,
            Button_Continue = frame.Next,
            uiPartManagerInfo = frame.Manager,
        }.On(frame.Build(hasWayBack: false));
    }

    public static UIScene_SeasonStart Start()
    {
        var frame = new StepFrame();
        return new UIScene_SeasonStart
        {
            ScreenMargins = StepFrame.Margins,
            HasAutoAnimation = false,
            Text_MainTitle = frame.Title,
            Text_SecondaryTitle = frame.Subtitle,
            Button_Continue = frame.Next,
            uiPartManagerInfo = frame.Manager,
        }.On(frame.Build(hasWayBack: false));
    }

    public static UIFinalSeason_National_Champions NationalChampions()
    {
        static UIFillData_Country_Champions_Box Of(N_COMPETITION_TYPE type, int division = 1) =>
            new UIFillData_Country_Champions_Box { competition_type = type, division = division }.On(Winner(Champion()));
        var country = ButtonWith("button", PlacePieces.Country("button"), Icon("down", 14, "muted"));
        var countries = new UIPart_Country_Selector { Button_Country = country }.On(country.Left());
        return new UIFinalSeason_National_Champions
        {
            MainTitle = "_ui_tab_finalseason_national_champions",
            countrySelector = countries,
            Secondary_Music = AudioType.Music_Champions,
        }.On(ShellTemplates.Screen(
            countries, Space(), Row(24, Of(N_COMPETITION_TYPE.League), Of(N_COMPETITION_TYPE.Cup), Of(N_COMPETITION_TYPE.SuperCup),
                Of(N_COMPETITION_TYPE.League, 2)).Pack(Align.Centre),
            Movement(), Space()));
    }

    /// <summary>Who goes up and who goes down, side by side.</summary>
    private static Component Movement()
    {
        static (Panel Card, Text Title, Panel[] Clubs) Side(string icon, Colour colour)
        {
            var (title, clubs) = (Text(style: "strong"), Enumerable.Range(0, 3).Select(_ => TeamPieces.Line(style: "strong", shield: 32)).ToArray());
            return (Box("card", Flow.Row, [Icon(icon, 22, colour), title, Space(), .. clubs]).Gap(20).Pad((24, 14)).Grow(), title, clubs);
        }
        var (up, down) = (Side("arrow-up", "good"), Side("arrow-down", "bad"));
        return new UIFillData_Country_Promotion_Relegation
        {
            Text_Promotion = up.Title,
            Text_Relegation = down.Title,
            Transform_Team_Promotion = up.Clubs,
            Transform_Team_Relegation = down.Clubs,
        }.On(Row(24, up.Card, down.Card).Size(4 * CardWidth + 3 * 24).Middle());
    }

    public static UIFinalSeason_Continental_Champions ContinentalChampions()
    {
        static UIFinalSeason_Continental_Champions_Box Of(N_COMPETITION_TYPE type)
        {
            var (champion, finalist) = (Champion(), TeamPieces.Line(style: "strong", shield: 36));
            return new UIFinalSeason_Continental_Champions_Box { competition_type = type, Champion = champion, Finalist = finalist }
                .On(Winner(champion, Line(), Text("_ui_finalseason_finalist", "caption"), finalist));
        }
        return new UIFinalSeason_Continental_Champions { MainTitle = "_ui_tab_finalseason_continental_champions", Secondary_Music = AudioType.Music_Champions }
            .On(ShellTemplates.Screen(
                Space(), Row(24, Of(N_COMPETITION_TYPE.ContinentalPrimary), Of(N_COMPETITION_TYPE.ContinentalSecondary),
                    Of(N_COMPETITION_TYPE.ContinentalThird)).Pack(Align.Centre), Space()));
    }

    private static Panel Winner(params Component[] inside) =>
        Box("card", Flow.Column, [CompetitionPieces.Line("title", 40), Line(), .. inside]).Gap(18).Pad(28).Size(CardWidth).High();

    private static Panel Champion()
    {
        var (shield, name) = (Square(Sized(190, phone: 100)).Middle(), Paragraph(style: "page").Aligned(Align.Centre));
        var champion = Column(14, shield, Row(8, Icon("trophy", 20, "gold"), Text("_ui_finalseason_champion", "caption", "gold")).Middle(), name);
        new UIFillData_Team_Info { AutoFill = false, Image_TeamLogo = shield, Text_TeamName = name }.On(champion);
        return champion;
    }

    public static UIGameOver GameOver()
    {
        var (title, reason, shield) = (Paragraph(style: "display").Aligned(Align.Centre), Paragraph().Aligned(Align.Centre), Image(null, 140, 140).Middle());
        var (menu, next) = (Button("_ui_tab_mainmenu", "outline"), Button("_ui_finalseason_next_season", "main", "play"));
        var news = Column(18, shield, title, reason);
        new UIFillData_Team_Info { Image_TeamLogo = shield }.On(news);
        new UIFillData_Team_GameOver { Text_Title = title, Text_Subtitle = reason }.On(news);
        return new UIGameOver { Button_Main_Menu = menu, Button_Career_Next_Season = next, AudioKey_Open = AudioType.SFX_GameOver_Open }
            .On(ShellTemplates.Screen(Space(),
                Box("card", Flow.Column, news, Row(16, menu.Size(0, 52), next).Middle()).Gap(36).Pad(56).Size(900).Middle(), Space()));
    }
}
