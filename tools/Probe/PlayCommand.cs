namespace Benchside.Probe;

/// <summary>
/// A first evening with the game, by pointer and keys alone: menu, new game, home, squad, line-up, a match that is
/// watched, the table, the next day, and back into the saved game. Keeps a picture of every stop.
/// </summary>
internal sealed class PlayCommand : Command
{
    private const int LongestEvening = 400;

    private Person person = null!;
    private long club;

    public override string Usage => "[--seed S] [--club ID] [--size 1920x1080] [--mode pc|mobile] [--user FOLDER] [--log] --out FOLDER";

    public override bool Run(Arguments arguments)
    {
        if (!arguments.Has("out"))
        {
            Console.Error.WriteLine(Usage);
            return false;
        }
        string user = arguments.Has("user") ? arguments.Get("user") : Directory.CreateTempSubdirectory("play-").FullName;
        var errors = new List<string>();
        Log.IsQuiet = !arguments.Has("log");
        Log.Written += (level, text) =>
        {
            if (level == LogLevel.Error)
                errors.Add(text);
        };
        try
        {
            (AppInfo.UserFolder, Clock.IsStepped) = (user, true);
            Begin(arguments);
            Evening();
        }
        catch (TimeoutException stuck)
        {
            errors.Add(stuck.Message);
            person.Photograph("stuck");
        }
        finally
        {
            if (!arguments.Has("user"))
                Directory.Delete(user, true);
        }
        foreach (string error in errors.Distinct())
            Console.Error.WriteLine(error);
        return errors.Count == 0;
    }

    private void Begin(Arguments arguments)
    {
        string folder = Directory.CreateDirectory(arguments.Get("out")).FullName;
        Randoms.Begin(arguments.Number("seed", 1));
        club = arguments.Number("club", 0);
        if (club > 0)
            PrepareGame();
        var (width, height) = arguments.Size("size", 1920, 1080);
        var stage = new Stage();
        var canvas = stage.Root.Add(new SceneObject("Canvas")).Add(new Canvas());
        person = new Person(stage, canvas, canvas.FitTo(width, height), folder);
        GameScenes.Begin(canvas.Object, arguments.Get("mode") == "mobile" ? PLATFORM_MODE.MOBILE : PLATFORM_MODE.PC);
    }

    /// <summary>With a club given, its game is there already, and the wizard is left out.</summary>
    private void PrepareGame()
    {
        var stage = new Stage();
        var game = new HeadlessGame(stage);
        game.NewGame(club, leagues: []);
        game.Run(HeadlessGame.Get<Manager_Global>().SaveGameData());
        // Its overlay must not stand in for that of the program.
        stage.Root.DestroyChildren();
    }

    private void Evening()
    {
        person.WaitFor(() => IsIn(SCENE_TYPE.Scene_MainMenu), "the main menu");
        person.Photograph("menu");
        if (club > 0)
        {
            person.Press("_ui_mainmenu_continue");
            person.WaitFor(() => IsIn(SCENE_TYPE.Scene_Game), "the prepared game");
        }
        else
        {
            person.Press("_ui_mainmenu_manager");
            NewGame();
        }

        person.Photograph("home");
        Visit("_ui_frame_club", "_ui_tab_team_bplayers");
        Visit("_ui_frame_coach");
        Visit("_ui_frame_competition");
        GoOnToMatch();
        Match();

        person.Photograph("home-after-the-match");
        Visit("_ui_frame_competition");
        var day = DAO_Save_game.GetCurrentDate();
        PassDays();
        person.Photograph("another-day");
        LeaveAndReturn();
        if (DAO_Save_game.GetCurrentDate() <= day)
            throw new TimeoutException("The next day");
    }

    /// <summary>Through the wizard: what a step asks for is given, then on to the next.</summary>
    private void NewGame()
    {
        person.WaitFor(() => IsIn(SCENE_TYPE.Scene_CreateGame), "the wizard");
        for (var last = UI_TYPE.None; !IsIn(SCENE_TYPE.Scene_Game);)
        {
            person.WaitFor(() => IsIn(SCENE_TYPE.Scene_Game) || OpenScreen is not UI_TYPE.None && OpenScreen != last, "the next step");
            if (IsIn(SCENE_TYPE.Scene_Game))
                break;
            last = OpenScreen;
            person.Wait(0.5);
            string[] answers = ["Alex", "Rivers"];
            if (last == UI_TYPE.CreateGame_Manager)
                foreach (var (field, answer) in person.See<TextField>().Where(field => field.Value.Length == 0).Zip(answers))
                    person.Type(field, answer);
            person.Photograph(last.ToString());
            person.Press("_ui_common_continue");
        }
    }

    /// <summary>Opens an area, and if given one of its tabs.</summary>
    private void Visit(string area, string? tab = null)
    {
        person.Press(area);
        person.Wait(1);
        if (tab is not null)
            person.Press(tab);
        person.Wait(1);
        person.Photograph(OpenScreen.ToString());
    }

    private void GoOnToMatch()
    {
        for (int i = 0; i < LongestEvening && !IsIn(SCENE_TYPE.Scene_Match); i++)
            GoOn();
        person.WaitFor(() => IsIn(SCENE_TYPE.Scene_Match), "a match");
    }

    /// <summary>Presses on until a day has passed.</summary>
    private void PassDays()
    {
        var day = DAO_Save_game.GetCurrentDate();
        for (int i = 0; i < LongestEvening && DAO_Save_game.GetCurrentDate() == day; i++)
            GoOn();
    }

    /// <summary>Whatever is the next step: answer, wait for the days to pass, or press the big button.</summary>
    private void GoOn()
    {
        if (person.Find("ui_home_block_auto_solve") is { } repair)
            person.Press(repair);
        else if (person.Find("_ui_common_accept") is { } accept)
            person.Press(accept);
        else if ((person.Find("_ui_frame_match") ?? person.Find("_ui_common_continue")) is { } next)
            person.Press(next);
        person.Wait(1);
    }

    private void Match()
    {
        person.Photograph(OpenScreen.ToString());
        for (var last = OpenScreen; !IsIn(SCENE_TYPE.Scene_Game);)
        {
            GoOn();
            if (OpenScreen != last && OpenScreen != UI_TYPE.None && IsIn(SCENE_TYPE.Scene_Match))
                person.Photograph((last = OpenScreen).ToString());
        }
    }

    private void LeaveAndReturn()
    {
        var (day, club) = (DAO_Save_game.GetCurrentDate(), DAO_TEAM.GetMyTeam()?.id);
        person.Key(Key.Escape);
        person.Wait(1);
        person.Photograph("pause");
        person.Press("_ui_pause_menu_save");
        person.Press("_ui_common_accept");
        person.WaitFor(() => !LoadingScreen.IsOpen(), "the end of saving");
        person.Key(Key.Escape);
        person.Press("_ui_pause_menu_exit");
        person.Press("_ui_common_accept");
        person.WaitFor(() => IsIn(SCENE_TYPE.Scene_MainMenu), "the main menu");
        person.Photograph("menu-with-a-game");
        person.Press("_ui_mainmenu_continue");
        person.WaitFor(() => IsIn(SCENE_TYPE.Scene_Game), "the saved game");
        person.Photograph("back-in-the-game");
        if (DAO_Save_game.GetCurrentDate() != day || DAO_TEAM.GetMyTeam()?.id != club)
            throw new TimeoutException("The same day with the same club");
    }

    private static bool IsIn(SCENE_TYPE scene) => Scenes.CurrentName == scene.ToString() && !LoadingScreen.IsOpen();

    private static UI_TYPE OpenScreen => HeadlessGame.Get<Module_UI>()?.GetCurrentScreen() is { Object.Visible: true } screen ? screen.UIType : UI_TYPE.None;
}
