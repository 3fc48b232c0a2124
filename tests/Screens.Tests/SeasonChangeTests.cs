using System.Collections;

namespace Benchside.Screens.Tests;

public sealed class SeasonChangeTests
{
    /// <summary>An overlay that stays would leave the player with nothing to press.</summary>
    [Fact]
    public void Every_scene_opens_from_a_running_game()
    {
        using var game = new ShownGame(isNewGame: true);
        foreach (var scene in Enum.GetValues<SCENE_TYPE>().Skip(1))
        {
            ShownGame.Get<Manager_SceneLoader>().ExecuteSceneLoad(scene);
            for (int i = 0; i < 20 && (i == 0 || LoadingScreen.IsOpen()); i++)
                game.Settle();
            Assert.False(LoadingScreen.IsOpen(), $"{scene} never opens");
        }
    }

    /// <summary>Whoever could click again would end the season twice.</summary>
    [Fact]
    public void A_season_that_is_given_up_covers_its_buttons_at_once()
    {
        using var game = new ShownGame();
        foreach (var competition in DB.COMPETITION.Fill())
            competition.Data.UpdateIs_playable(true);
        ShownGame.Get<Module_Update>().StartRoutine(ShownGame.Get<Manager_Scene_Game>().SeasonFakeAndChangeScene(N_GAME_OVER.None));
        Assert.True(LoadingScreen.IsOpen());
    }

    /// <summary>Nobody shall wait for ever below the loading page.</summary>
    [Fact]
    public void A_step_that_fails_is_told_and_keeps_nobody_from_the_next_scene()
    {
        using var game = new ShownGame();
        bool isLast = false, goesOn = false;
        IEnumerator Last()
        {
            isLast = true;
            yield break;
        }
        ShownGame.Get<Module_Update>().StartRoutine(LongSteps.Take(ShownGame.Get<Module_Popups>(), () => goesOn = true,
            () => throw new InvalidOperationException("No more"), Last));
        game.Settle();
        Assert.Equal((true, false, false), (isLast, goesOn, LoadingScreen.IsOpen()));
        game.Answer<UIPopup_Alert>(popup => popup.Button_Close!);
        Assert.True(goesOn);
    }

    [Fact]
    public void A_game_that_is_over_goes_on_for_nobody()
    {
        using var game = new ShownGame();
        DAO_Save_game.GetCurrentSavegame()!.UpdateN_game_over((short)N_GAME_OVER.Bankruptcy);
        var today = DAO_Save_game.GetCurrentDate();
        Assert.True(ShownGame.Get<Manager_Scene_Game>().Continue(false));
        game.Settle();
        Assert.Equal((UI_TYPE.GameOver, today), (ShownGame.Get<Module_UI>().GetCurrentScreen()!.UIType, DAO_Save_game.GetCurrentDate()));
    }

    [Fact]
    public void A_career_can_take_back_its_own_club_after_a_look_at_an_offer()
    {
        using var game = new ShownGame(isNewGame: true, scene: SCENE_TYPE.Scene_SeasonStart);
        DAO_Save_game.GetCurrentSavegame()!.UpdateN_game_mode_type((short)N_GAME_MODE_TYPE.Career);
        long chosen = 0;
        EventManager.AddListener<GameEvent_TeamSelected>(e => chosen = e.idTeam);
        var offers = game.Open(UI_TYPE.CreateGame_SelectTeam).Object.All<UISelectTeam_Career_Offer_Country_Selector>()[0];
        Assert.Equal(game.Team.id, chosen);
        var (own, offer) = (offers.myTeamRow.Toggle_SelectTeam, offers.teamListSection.RowsContainer.Rows[0].Toggle_SelectTeam);
        foreach (var row in new[] { offer, own, offer })
        {
            game.Canvas.Click(row.Object);
            Assert.Equal((row == own, row == own, row == offer), (chosen == game.Team.id, own.Value, offer.Value));
        }
    }

    /// <summary>The player only presses the button that goes on, from the last day of a season to the first of the next.</summary>
    [Fact]
    public void A_season_ends_and_the_next_begins_by_one_button()
    {
        using var game = new ShownGame(today: "2026-06-30", isNewGame: true);
        var stops = new List<string>();
        while (stops.Count < 12 && !stops.Contains("Scene_Game Game_Home"))
        {
            game.Canvas.Click(ShownGame.Get<Module_UI>().GetCurrentScene() switch
            {
                UIScene_Game { Button_Continue.IsInteractable: true } playing => playing.Button_Continue.Object,
                // A draw has a button of its own, which waits for the last ball.
                UIScene_Game => Draw().Object,
                UIScene_SeasonEnd end => end.Button_Continue.Object,
                UIScene_SeasonStart start => start.Button_Continue.Object,
                _ => throw new InvalidOperationException("Nothing leads on from " + Scenes.CurrentName),
            });
            for (int i = 0; i < 20 && (i == 0 || LoadingScreen.IsOpen()); i++)
                game.Settle();
            stops.Add($"{Scenes.CurrentName} {ShownGame.Get<Module_UI>().GetCurrentScreen()?.UIType}");
        }
        // Nobody played the season, so its second division has nobody to send up.
        Assert.DoesNotContain(game.Errors, error => !error.Contains("relegatedTeams"));
        Assert.Equal(
        [
            "Scene_SeasonEnd Manager_Evaluation", "Scene_SeasonEnd FinalSeason_National_Champions", "Scene_SeasonEnd FinalSeason_Continental_Champions",
            "Scene_SeasonEnd FinalSeason_MVPs", "Scene_SeasonEnd FinalSeason_MVPs_Stats",
            "Scene_SeasonStart CreateGame_Preseason", "Scene_SeasonStart CreateGame_ManagersGoals", "Scene_Game Competition_Raffle",
            "Scene_Game Competition_Raffle", "Scene_Game Game_Home",
        ], stops);
        Assert.Equal(new DateTime(2026, 7, 1), DAO_Save_game.GetCurrentDate());
    }

    [Fact]
    public void Who_resigns_looks_back_before_other_clubs_call()
    {
        using var game = new ShownGame(today: "2026-03-01", isNewGame: true);
        DAO_Save_game.GetCurrentSavegame()!.UpdateN_game_mode_type((short)N_GAME_MODE_TYPE.Career);
        // The club has had enough of him too, but he knows already.
        DAO_Save_game.GetCurrentSavegame()!.UpdateN_game_difficulty((short)N_GAME_DIFFICULTY.HARD);
        ShownGame.Get<Manager_Team>().TeamRelations_ChangeRelationBoard(-99);
        ShownGame.Get<Module_Update>().StartRoutine(ShownGame.Get<Manager_Scene_Game>().SeasonFakeAndChangeScene(N_GAME_OVER.Resign));
        var stops = new List<UI_TYPE?>();
        for (int i = 0; i < 10 && stops.LastOrDefault() != UI_TYPE.CreateGame_SelectTeam; i++)
        {
            for (int wait = 0; wait < 20 && (wait == 0 || LoadingScreen.IsOpen()); wait++)
                game.Settle();
            stops.Add(ShownGame.Get<Module_UI>().GetCurrentScreen()?.UIType);
            // Not a match was played while he was there: whatever his club won is not his.
            if (ShownGame.Get<Module_UI>().GetCurrentScreen() is UIManager_Evaluation review)
                Assert.Equal((true, "-", "", false), (review.Image_Goal_NO.Object.Active, review.Text_Ranking.Value, review.Text_Outcomes.Value,
                    review.uIPart_Manager_Evaluation_Competitions_Win.Object.Active));
            if (ShownGame.Get<Module_UI>().GetCurrentScene() is UIScene_SeasonEnd end)
                game.Canvas.Click(end.Button_Continue.Object);
        }
        Assert.Equal((UI_TYPE.Manager_Evaluation, UI_TYPE.FinalSeason_National_Champions, UI_TYPE.CreateGame_SelectTeam), (stops[0], stops[1], stops[^1]));
        Assert.DoesNotContain(UI_TYPE.GameOver, stops.OfType<UI_TYPE>());
        Assert.Equal(new DateTime(2026, 7, 1), DAO_Save_game.GetCurrentDate());
    }

    private static Button Draw()
    {
        var buttons = ShownGame.Get<Module_UI>().GetCurrentScreen()!.Object.All<UIRaffle_ActionButtons>().Single();
        return buttons.Button_ForceEnd.Object.Active ? buttons.Button_ForceEnd : buttons.Button_Continue;
    }
}
