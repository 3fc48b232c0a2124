namespace Benchside.Screens.Tests;

public sealed class HomeScreenTests
{
    /// <summary>A match of the club with its result, as the simulator leaves it.</summary>
    private static void Play(CMatch match, int home, int away, long idScorer)
    {
        DB.Stats_match.Insert(new() { id_match = match.id, result_a = (short)home, result_b = (short)away, ended = 1 });
        DB.Stats_phase_bplayer.Insert(new() { id_bplayer = idScorer, id_team = DAO_TEAM.GetMyTeam()!.id, id_phase = match.id_phase, matches = 3, points = 41 });
    }

    [Fact]
    public void Home_follows_the_season_from_the_first_day_to_after_the_last_match()
    {
        using var game = new ShownGame(today: "2025-07-01");
        var home = game.Open(UI_TYPE.Game_Home);
        var calendar = home.Object.All<UIFillData_Team_TopCalendar>().Single();
        var leader = home.Object.All<UIHome_Team_BplayersGlobalStats_Row>()[1];
        bool[] Shown() => [.. ((Component[])[calendar.previousMatch1!, calendar.previousMatch2!, calendar.nextMatch1!,
            calendar.nextMatch2!]).Select(box => box.Object.Active)];
        Assert.Equal([false, false, true, true], Shown());
        Assert.Equal("-", leader.Text_Score.Value);

        // The leaders of yesterday are not kept, and a refresh comes from anywhere.
        var matches = DAO_Match.GetAllMatchesFromTeam(game.Team.id);
        var player = DAO_Bplayer.GetPlayersFromTeam(game.Team.id, false)[^1];
        player.UpdateNickname("<b>O'Neill</b> with a name much longer than its place");
        Play(matches[0], 80, 79, player.id);
        Play(matches[1], 60, 90, player.id);
        DB.Save_game.Fill()[0].UpdateCurrent_date(matches[1].date.AddHours(12));
        EventManager.TriggerEvent(new GameEvent_RefreshUI());
        game.Settle();
        Assert.Equal([true, true, true, true], Shown());
        Assert.Equal("13.6", leader.Text_Score.Value);
        game.Canvas.Arrange();
        var result = calendar.previousMatch2!.Object.All<UIPart_Match_FromTeamPerspective>()[0].Text_Result!.Object.CanvasBox;
        game.Canvas.PointerMove(result.Left + 10, result.MidY);
        game.Canvas.PointerDown();
        game.Canvas.PointerUp();
        game.Settle();
        Assert.Equal(UI_TYPE.StatsMatch, ShownGame.Get<Module_UI>().GetCurrentScreen()?.UIType);
        game.Open(UI_TYPE.Game_Home);
        Assert.StartsWith("<", RichText.Plain(leader.Object.All<UIFillData_Bplayer_Info>()[0].Text_bPlayerNameShort!.Value!));

        DB.Save_game.Fill()[0].UpdateCurrent_date(matches[^1].date.AddDays(1));
        EventManager.TriggerEvent(new GameEvent_RefreshUI());
        game.Settle();
        Assert.Equal([true, true, true, false], Shown());
        Assert.Empty(game.Errors);
    }

    /// <summary>A college plays for the title in its region, whose number is that of somebody else's conference.</summary>
    [Fact]
    public void In_the_tournament_a_college_still_sees_its_own_conference()
    {
        using var game = new ShownGame(idLeague: 114, today: "2026-03-19");
        var table = game.Open(UI_TYPE.Game_Home).Object.All<UIHome_Competition_Table>().Single().Table;
        var phases = DAO_Competition_phase.GetCompetitionPhases(114);
        var (regular, tournament) = (DAO_Competition_phase.GetRegularSeason(114)!, phases.Find(phase => phase.Type == N_COMPETITION_PHASE_TYPE.PlayOff)!);
        foreach (var phase in phases)
            phase.UpdateIs_active(phase == tournament);
        int conference = DAO_COMPETITION.GetTeamGroupFromCompetitionPhase(regular.id, game.Team.id);
        DAO_Insert.Competition_phase_team(new()
        {
            id_competition = 114,
            id_phase = tournament.id,
            id_team = game.Team.id,
            group = (short)(conference == 1 ? 2 : 1),
        });

        EventManager.TriggerEvent(new GameEvent_RefreshUI());
        game.Settle();
        Assert.Equal(DAO_TEAM.GetTeamsNCAAFromConference(conference).Select(team => team!.id).Order(),
            table.Rows.Items.Select(place => place.Stats.id_team).Order());
        Assert.Empty(game.Errors);
    }
}
