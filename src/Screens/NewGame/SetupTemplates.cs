using static Benchside.Engine.Build;

namespace Benchside.Screens;

/// <summary>The steps that set how hard the new game is.</summary>
public static class SetupTemplates
{
    /// <summary>How the texts name each difficulty, and what it changes.</summary>
    private static readonly (N_GAME_DIFFICULTY Difficulty, string Name, string Texts, string[] Effects)[] Difficulties =
    [
        (N_GAME_DIFFICULTY.EASY, "rookie", "easy", ["transfers", "sales", "manager", "economy"]),
        (N_GAME_DIFFICULTY.MEDIUM, "professional", "normal", ["transfers", "sales", "manager", "economy", "matchs"]),
        (N_GAME_DIFFICULTY.HARD, "experienced", "hard", ["transfers", "sales", "manager", "economy", "training", "matchs"]),
    ];

    /// <summary>What these keys forbid, the page offers: a switch that is on says what happens.</summary>
    private static readonly N_CREATEGAME_SETUP_KEY[] Reversed =
        [
            N_CREATEGAME_SETUP_KEY.No_Initial_FreeAgents,
            N_CREATEGAME_SETUP_KEY.Enable_Hire_ForNextYear,
            N_CREATEGAME_SETUP_KEY.No_Initial_Employees,
            N_CREATEGAME_SETUP_KEY.Hide_Level,
        ];

    public static UICreateGame_Setup Difficulty()
    {
        var group = new ToggleGroup();
        var cards = Grid(3, 24, [.. Difficulties.Select(choice => Choice(choice.Difficulty, group))]);
        new UIFillData_CreateGame_Difficulty { DifficultyTogglesGroup = group }.On(cards);
        return new UICreateGame_Setup { MainTitle = "_ui_tab_creategame_setup_difficulty", textSecondaryTitle = "_ui_creategame_difficulty_subtitle" }
            .On(ShellTemplates.Screen(cards));
    }

    private static UICreateGame_Setup_Difficult_Toggle Choice(N_GAME_DIFFICULTY difficulty, ToggleGroup group)
    {
        var mark = Icon("check", 26, "accent");
        var toggle = ToggleWith("choice", group, About(difficulty, mark).Grow().Top()).Pad(22);
        return new UICreateGame_Setup_Difficult_Toggle { difficultType = difficulty, thisToggle = toggle, frameObject = mark }.On(toggle);
    }

    /// <param name="mark">What stands at the end of its name.</param>
    private static Panel About(N_GAME_DIFFICULTY difficulty, Component? mark = null)
    {
        var (_, name, texts, effects) = Array.Find(Difficulties, known => known.Difficulty == difficulty);
        var picture = Image(DifficultyPictures.Of(difficulty), fit: Fit.Cover).With(image => image.Radius = 10).Pinned(0, 0, 0, 0);
        return Column(Sized(16, phone: 10),
            Stack(picture).Size(0, Sized(360, phone: 120)),
            Row(14, Text("_ui_creategame_setup_" + name, "page"), Stars((int)difficulty, 3).Size(78, 24), Space(), mark),
            Paragraph($"_ui_creategame_setup_{texts}_commentary"),
            Line(),
            Column(14, [.. effects.Select(effect => Effect(IconOf(effect), $"_ui_creategame_setup_{texts}_difficulty_{effect}"))]));
    }

    /// <summary>Reminds the player what he chose.</summary>
    public static UIPopup_Manager_Difficulty DifficultyDetails()
    {
        var close = Button("_ui_common_ok", "main");
        var texts = Difficulties.ToDictionary(known => known.Difficulty, known => (Component)About(known.Difficulty));
        return new UIPopup_Manager_Difficulty { Button_Close = close, Descriptions = texts }
            .On(ShellTemplates.Popup(640, [.. texts.Values, Row(0, Space(), close)]));
    }

    private static Panel Effect(string icon, string key) => Row(14, Icon(icon, 20, "muted").Top(), Paragraph(key, "soft").Grow());

    private static string IconOf(string effect) => effect switch
    {
        "transfers" => "transfers",
        "sales" => "shirt",
        "manager" => "person",
        "economy" => "finance",
        "training" => "training",
        _ => "ball",
    };

    public static UICreateGame_Setup Options()
    {
        var options = Grid(3, 24,
            Group("_ui_creategame_options_market", N_CREATEGAME_SETUP_KEY.Market_First_Season, N_CREATEGAME_SETUP_KEY.No_Initial_FreeAgents,
                N_CREATEGAME_SETUP_KEY.Enable_Hire_ForNextYear, N_CREATEGAME_SETUP_KEY.NBA_Steals_Players),
            Group("_ui_creategame_options_club", N_CREATEGAME_SETUP_KEY.PreSeason_Manual, N_CREATEGAME_SETUP_KEY.Renew_Manual,
                N_CREATEGAME_SETUP_KEY.No_Initial_Employees),
            Group("_ui_creategame_options_game", N_CREATEGAME_SETUP_KEY.Hide_Level,
                Loader.GetPlatformMode() == PLATFORM_MODE.PC ? N_CREATEGAME_SETUP_KEY.Finances_Level_1 : N_CREATEGAME_SETUP_KEY.None));
        new UIFillData_CreateGame_SetupOptions().On(options);
        return new UICreateGame_Setup { MainTitle = "_ui_tab_creategame_setup_options", textSecondaryTitle = "_ui_creategame_options_subtitle" }
            .On(ShellTemplates.Screen(options));
    }

    private static Panel Group(string title, params N_CREATEGAME_SETUP_KEY[] keys) =>
        Card(null, [Text(title, "caption").Pad((12, 10, 12, 6)), .. keys.Where(key => key != N_CREATEGAME_SETUP_KEY.None).Select(Option)]).Pad(10).Gap(8).Top();

    private static UICreateGame_Setup_Option_Toggle Option(N_CREATEGAME_SETUP_KEY key)
    {
        string text = "_ui_creategame_option_" + key.ToString().ToLowerInvariant();
        var mark = new ToggleMark(MarkShape.Switch).On(new SceneObject());
        var toggle = ToggleWith("setting", null, Column(6, Text(text, "title"), Paragraph(text + "_info", "body")).Grow(), mark).Pad((12, 18));
        return new UICreateGame_Setup_Option_Toggle { setupKey = key, IsReversed = Reversed.Contains(key), thisToggle = toggle }.On(toggle);
    }
}
