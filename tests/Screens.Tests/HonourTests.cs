namespace Benchside.Screens.Tests;

public sealed class HonourTests
{
    /// <summary>M is the manager: an equal reputation counts as reached, and nobody is left out.</summary>
    [Theory]
    [InlineData(95, "100 M 90 80 70")]
    [InlineData(90, "100 M 90 80 70")]
    [InlineData(101, "M 100 90 80 70")]
    [InlineData(0, "100 90 80 70 M")]
    public void The_manager_has_a_place_among_the_coaches(int reputation, string expected)
    {
        var ranking = UIPart_MainCoaches_Ranking_Panel.Rank([.. new[] { 100, 90, 80, 70 }.Select(points => (new CEmployee(), points))], reputation);
        Assert.Equal(expected, string.Join(' ', ranking.Select(place => place.Coach is null ? "M" : $"{place.Reputation}")));
        Assert.Equal(Enumerable.Range(1, 5), ranking.Select(place => place.Position));
    }

    [Fact]
    public void The_leader_of_a_clubs_last_season_may_have_left_it_and_is_no_junior()
    {
        using var game = new ShownGame(isNewGame: true);
        void Score(CBplayer player, float points) => DB.Bplayer_stats_history.Insert(
            new() { id_bplayer = player.id, id_team = game.Team.id, season = DAO_Save_game.GetCurrentDate(), points = points });
        var departed = DAO_Bplayer.GetPlayersFromTeam(DAO_TEAM.GetTeamsFromCompetition(2, false).First(team => team.id != game.Team.id).id, false)[0];
        Score(DAO_Bplayer.GetPlayersFromTeam(game.Team.id, false)[0], 20);
        Score(departed, 25);
        Score(DAO_Bplayer.GetPlayersFromTeam(game.Team.id, true)[0], 30);
        var leaders = game.Open(UI_TYPE.Team_Information).Object.All<UIFillData_Team_BestPlayers>()[0];
        Assert.Equal("25.0", leaders.Boxes.Single(box => box.statType == BplayerStatType.Score).Text_StatValue!.Value);
    }

    /// <summary>Of the oldest titles only the number is known.</summary>
    [Fact]
    public void All_titles_of_a_club_are_accounted_for()
    {
        using var game = new ShownGame();
        foreach (var row in DAO_Competition_championship.GetChampionshipsByTeam(game.Team.id))
            DB.Competition_championship.Delete(row);
        foreach (var row in DAO_Competition_championship_champion.GetChampionsByTeam(game.Team.id))
            DB.Competition_championship_champion.Delete(row);
        DB.Competition_championship.Insert(new() { id_competition = 2, id_team = game.Team.id, championships = 4 });
        DB.Competition_championship_champion.Insert(new() { id_competition = 2, id_team_champion = game.Team.id, season = "2023-2024" });
        var seasons = game.Open(UI_TYPE.Team_Achievements).Object.All<UIFillData_Team_Championship_Champion>()[0];
        Assert.Single(seasons.RowsContainer.Items);
        Assert.EndsWith(" 3", seasons.Text_Earlier.Value);
    }

    [Fact]
    public void The_titles_of_a_player_are_counted_by_kind()
    {
        using var game = new ShownGame();
        var titles = HonourPieces.OfPlayer();
        game.Canvas.Object.Add(titles.Object);
        var player = DAO_Bplayer.GetPlayersFromTeam(game.Team.id, false)[0];
        foreach (var row in DAO_Bplayer_achievement.GetBplayerAchievements_FromBplayer(player.id).ToList())
            DB.Bplayer_achievement.Delete(row);
        foreach (var (competition, type) in ((long, N_BPLAYER_ACHIEVEMENT_TYPE)[])[(2, N_BPLAYER_ACHIEVEMENT_TYPE.CompetitionWin),
            (5, N_BPLAYER_ACHIEVEMENT_TYPE.CompetitionWin),
            (60, N_BPLAYER_ACHIEVEMENT_TYPE.CompetitionWin), (2, N_BPLAYER_ACHIEVEMENT_TYPE.SeasonMVP), (2, N_BPLAYER_ACHIEVEMENT_TYPE.MonthMVP)])
            DB.Bplayer_achievement.Insert(
                new() { id_bplayer = player.id, id_competition = competition, n_bplayer_achievement_type = (short)type, date = new(2024, 6, 1) });
        titles.FillData(player);
        Assert.Equal("2 - - 1 - 1", string.Join(' ', titles.achievementBoxes.Select(box => box.Text_AchievementValue.Value)));

        var leagues = titles.achievementBoxes[0];
        game.Settle();
        Assert.Equal((false, true), (leagues.Button_Previous.IsInteractable, leagues.Button_Next.IsInteractable));
    }
}
