using System.Collections.Immutable;

namespace Benchside.Screens.Tests;

/// <summary>The wizard of a new game, by its buttons.</summary>
public sealed class NewGameTests : IDisposable
{
    private readonly ShownGame game = new(scene: SCENE_TYPE.Scene_CreateGame);
    private readonly UIScene_CreateGame frame;

    public NewGameTests() => frame = (UIScene_CreateGame)ShownGame.Get<Module_UI>().GetCurrentScene()!;

    public void Dispose() => game.Dispose();

    private static UIScreen_Base Screen => ShownGame.Get<Module_UI>().GetCurrentScreen()!;

    private void Press(Component button)
    {
        game.Canvas.Click(button.Object);
        game.Settle(15);
    }

    /// <summary>On to a step, with what the ones before it propose.</summary>
    private void GoTo(UI_TYPE step)
    {
        for (int i = 0; i < frame.screensCreateGame.Count && Screen.UIType != step; i++)
            Press(frame.Button_Continue);
        Assert.Equal(step, Screen.UIType);
    }

    [Fact]
    public void Only_who_plans_it_himself_sees_the_pre_season()
    {
        foreach (var (difficulty, idLeague, next) in new[]
        {
            (N_GAME_DIFFICULTY.MEDIUM, 1, UI_TYPE.CreateGame_Preseason),
            (N_GAME_DIFFICULTY.EASY, 1, UI_TYPE.CreateGame_ManagersGoals),
            (N_GAME_DIFFICULTY.MEDIUM, 114, UI_TYPE.CreateGame_ManagersGoals),
        })
        {
            Press(Screen.Object.All<UICreateGame_Setup_Difficult_Toggle>().Single(toggle => toggle.difficultType == difficulty));
            GoTo(UI_TYPE.CreateGame_SelectTeam);
            ShownGame.Get<Manager_CreateGame>().SetPlayableLeague(idLeague, true);
            EventManager.TriggerEvent(new GameEvent_UI_ChangeCompetition(DAO_COMPETITION.GetCompetition(idLeague)!, idLeague == 114 ? 1 : 0));
            Press(frame.Button_Continue);
            Assert.Equal(next, Screen.UIType);
            Press(frame.Button_Back);
            Assert.Equal(UI_TYPE.CreateGame_SelectTeam, Screen.UIType);
            while (Screen.UIType != frame.InitialScreen)
                Press(frame.Button_Back);
        }
        Assert.Equal(-1, DAO_Save_game.GetCurrentSavegame()!.id_team);
        Assert.Empty(game.Errors);
    }

    /// <summary>The list of his opponents was never made: nothing can be done with it.</summary>
    [Fact]
    public void Who_cannot_have_his_pre_season_is_told_and_begins_again()
    {
        GoTo(UI_TYPE.CreateGame_Preseason);
        ShownGame.Get<Manager_Scene_CreateGame>().FinishCreateGame(null, default(ImmutableArray<(long, bool)>), DAO_TEAM.GetMyTeam()!.id);
        game.Settle();
        Assert.False(LoadingScreen.IsOpen());
        game.Answer<UIPopup_Alert>(popup => popup.Button_Close!);
        game.Settle();
        Assert.Equal("Scene_MainMenu", Scenes.CurrentName);
    }

    [Fact]
    public void Escape_closes_a_squad_and_then_leads_a_step_back()
    {
        GoTo(UI_TYPE.CreateGame_SelectTeam);
        var chosen = Screen.Object.All<UISelectTeam_TeamSelected>()[0];
        Press(chosen.Button_Squad);
        foreach (var step in new[] { UI_TYPE.CreateGame_SelectTeam, UI_TYPE.CreateGame_Manager })
        {
            game.Canvas.KeyDown(Key.Escape);
            game.Settle(15);
            Assert.Equal((step, false), (Screen.UIType, chosen.Popup_Squad.Object.ActiveInTree));
        }
    }

    [Fact]
    public void A_click_on_each_step_leads_to_a_first_day_with_matches_to_play()
    {
        GoTo(UI_TYPE.CreateGame_SelectTeam);
        var club = Screen.Object.All<UISelectTeam_Team_Toggle>()[3];
        Press(club);
        GoTo(UI_TYPE.CreateGame_Preseason);
        var friendlies = ((UICreateGame_Preseason)Screen).GetTeamsFriendlyMatches();
        Assert.Equal(3, friendlies.Select(match => match.id_team).Distinct().Count());

        // Another club has other opponents.
        Press(frame.Button_Back);
        Press(Screen.Object.All<UISelectTeam_Team_Toggle>()[5]);
        var chosen = Screen.Object.All<UISelectTeam_TeamSelected>()[0];
        Press(chosen.Button_Squad);
        double stars = chosen.Popup_Squad.Object.All<UISelectTeam_Staff>()[0].Rows.Items.Where(employee => employee.employee_type != N_EMPLOYEE_TYPE.MainCoach)
            .Average(employee => Manager_Employees.ExpectedCategory(employee));
        chosen.Popup_Squad.Close();
        GoTo(UI_TYPE.CreateGame_Preseason);
        friendlies = ((UICreateGame_Preseason)Screen).GetTeamsFriendlyMatches();
        var team = DAO_TEAM.GetMyTeam()!;
        GoTo(UI_TYPE.CreateGame_Presentation);
        Press(frame.Button_Continue);
        game.Settle();
        Assert.Equal((nameof(SCENE_TYPE.Scene_Game), team.id), (Scenes.CurrentName, DAO_TEAM.GetMyTeam()!.id));
        Assert.Equal(friendlies.Select(match => match.id_team), DAO_Match.GetAllMatchesFromTeam(team.id)
            .Where(match => match.id_competition == DAO_COMPETITION.GetCompetitionFriendly()!.id).OrderBy(match => match.date)
            .Select(match => match.id_team_a == team.id ? match.id_team_b : match.id_team_a));
        Assert.Single(Manager_Data.GetInstance().GetExistingSavegames() ?? []);
        // Who was shown with his squad is as good as he seemed.
        Assert.InRange(DAO_Employee.GetEmployeesFromTeam(team.id, true).Average(employee => employee.category), stars - 0.2, stars + 0.2);
        Assert.Empty(game.Errors);
    }

    /// <summary>The board's hand is as open as the game is easy.</summary>
    [Theory, InlineData(N_GAME_DIFFICULTY.EASY, 2), InlineData(N_GAME_DIFFICULTY.HARD, 2), InlineData(N_GAME_DIFFICULTY.EASY, 114)]
    public void A_club_shows_the_budget_of_its_first_day(N_GAME_DIFFICULTY difficulty, int idLeague)
    {
        Press(Screen.Object.All<UICreateGame_Setup_Difficult_Toggle>().Single(toggle => toggle.difficultType == difficulty));
        GoTo(UI_TYPE.CreateGame_SelectTeam);
        ShownGame.Get<Manager_CreateGame>().SetPlayableLeague(idLeague, true);
        EventManager.TriggerEvent(new GameEvent_UI_ChangeCompetition(DAO_COMPETITION.GetCompetition(idLeague)!, idLeague == 114 ? 1 : 0));
        string? shown = Screen.Object.All<UISelectTeam_Highlights>()[0].Text_Budget.Value;
        GoTo(UI_TYPE.CreateGame_Presentation);
        Press(frame.Button_Continue);
        game.Settle();
        Assert.Equal(LocaleManager.formatMoneyShort(DAO_Team_finances.GetTeamFinancesFromTeam(DAO_TEAM.GetMyTeam()!.id)!.budget, 1), shown);
    }

    [Fact]
    public void A_manager_is_stored_only_while_the_player_goes_on_with_him()
    {
        var stored = ShownGame.Get<Manager_User>().UserInfos;
        GoTo(UI_TYPE.CreateGame_Manager);
        var form = (UICreateGame_Manager)Screen;
        form.Input_Manager_Surname.Value = "<b>";
        Press(frame.Button_Continue);
        game.Answer<UIPopup_Alert>(popup => popup.Button_Close!);
        Assert.Equal((UI_TYPE.CreateGame_Manager, 0), (Screen.UIType, stored.Count));

        form.Input_Manager_Name.Value = " Max ";
        form.Input_Manager_Surname.Value = "Power";
        form.Toggle_Sex_Female.Value = true;
        Press(frame.Button_Continue);
        Assert.Equal((UI_TYPE.CreateGame_SelectTeam, "Max Power"), (Screen.UIType, stored.Single().name));
        Press(frame.Button_Back);
        Assert.Equal((UI_TYPE.CreateGame_Manager, 0), (Screen.UIType, stored.Count));
        Press(frame.Button_Continue);
        Assert.Equal(LocaleManager.ESex.Female, stored.Single().sex);
        Press(frame.Button_Back);

        // His birthday keeps to the calendar: the last day that there was comes back.
        TextField[] fields = [form.Input_Manager_BirthDate_Day, form.Input_Manager_BirthDate_Month, form.Input_Manager_BirthDate_Year];
        string Type(params string[] texts)
        {
            foreach (var (field, text) in fields.Zip(texts))
                field.Value = text;
            return string.Join('/', fields.Select(field => field.Value));
        }
        Assert.Equal("31/12/1900", Type("45", "14", "1850"));
        Type("31", "02");
        game.Answer<UIPopup_Alert>(popup => popup.Button_Close!);
        Assert.Equal("31/12/1900", string.Join('/', fields.Select(field => field.Value)));
    }

    [Fact]
    public void One_league_always_stays_and_a_lower_division_takes_those_above_along()
    {
        var second = DAO_COMPETITION.GetCompetition(5)!;
        var third = new CCOMPETITION
        {
            name = "third",
            n_competition_type = second.n_competition_type,
            id_country = second.id_country,
            id_competition_top = second.id,
        };
        DB.COMPETITION.Insert(third);
        DB.Competition_phase.Insert(new() { id_competition = third.id });
        MissingRows.Add();
        GoTo(UI_TYPE.CreateGame_PlayableLeagues);
        var rows = Screen.Object.All<UICreateGame_PlayableLeagues_Row>(hiddenToo: false);
        static bool[] Played(UICreateGame_PlayableLeagues_Row row) =>
            [row.GetRowFirstCompetition()!.Data.is_playable, row.GetRowSecondCompetition()?.Data.is_playable ?? false];
        Press(((UICreateGame_PlayableLeagues)Screen).Button_SelectUnselectAll);
        Assert.Single(DAO_COMPETITION.GetAllCompetitionsByType(N_COMPETITION_TYPE.League, true));
        Press(rows[0].Toggle_SelectCompetition_1);
        Assert.Equal((true, true), (Played(rows[0])[0], rows[0].Toggle_SelectCompetition_1.Value));

        var spain = rows.Find(row => row.GetRowFirstCompetition()!.id == 2)!;
        Assert.Equal([false, false], Played(spain));
        Press(spain.Toggle_SelectCompetition_2);
        Assert.Equal([true, true], Played(spain));
        Press(spain.Toggle_SelectCompetition_1);
        Assert.Equal([false, false], Played(spain));
        Press(spain.Toggles[2]);
        Assert.Equal([true, true, true], [.. Played(spain), third.Data.is_playable]);
        Press(spain.Toggle_SelectCompetition_2);
        Assert.Equal([true, false, false], [.. Played(spain), third.Data.is_playable]);
        Press(spain.Toggle_SelectCompetition_1);

        // The choice stays when the player comes back.
        Press(frame.Button_Continue);
        Press(frame.Button_Back);
        Assert.Equal(rows[0].GetRowFirstCompetition(), DAO_COMPETITION.GetAllCompetitionsByType(N_COMPETITION_TYPE.League, true).Single());
    }

    [Fact]
    public void A_popup_answers_what_is_marked_when_the_player_confirms_and_nothing_when_he_closes_it()
    {
        var popups = ShownGame.Get<Module_Popups>();
        var answers = new List<object?>();
        popups.ShowPopup_SelectPosition(position => answers.Add(position), N_BPLAYER_POSITION.Center);
        game.Answer<UIPopup_SelectPosition>(popup => popup.Button_Confirmation);
        popups.ShowPopup_SelectPosition(position => answers.Add(position), N_BPLAYER_POSITION.Center, allPositions: false);
        game.Settle();
        var rows = popups.Object.All<UIPopup_SelectPosition>()[0].RowsContainer.Rows;
        Assert.Equal(5, rows.Count);
        Press(rows[0]);
        game.Answer<UIPopup_SelectPosition>(popup => popup.Button_Close!);

        popups.ShowPopup_SelectGeneric("", [new(7, "one"), new(8, "two", null, false)], element => answers.Add(element.value), 7);
        game.Settle();
        Press(popups.Object.All<UIPopup_SelectGeneric>()[0].RowsContainer.Rows[1]);
        game.Answer<UIPopup_SelectGeneric>(popup => popup.Button_Confirmation);

        popups.ShowPopup_SelectCountry(answers.Add, countries: DAO_COUNTRY.GetCountriesWithCompetitionsLeague(false, false));
        game.Answer<UIPopup_SelectCountry>(popup => popup.Button_Confirmation);
        Assert.Equal([N_BPLAYER_POSITION.Center, 7L, DAO_COUNTRY.GetCOUNTRY(DAO_COMPETITION.GetCompetition(20)!.id_country)], answers);
    }
}
