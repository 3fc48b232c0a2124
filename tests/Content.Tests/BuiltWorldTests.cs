namespace Benchside.Content.Tests;

public sealed class BuiltWorldTests : IDisposable
{
    private readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void The_world_loads_as_the_game_loads_it()
    {
        var data = BuiltWorld.Load();
        Assert.Equal(data.Bplayer.Count, data.Bplayer_data.Count);
        Assert.Equal(data.Bplayer.Count, data.Bplayer_state.Count);
        Assert.NotEmpty(data.Match.Fill());
    }

    /// <summary>The page of retired numbers and that of his past seasons tell of the same years.</summary>
    [Fact]
    public void Service_at_a_club_counts_every_season_there()
    {
        Assert.All(BuiltWorld.Load().Bplayer_data.Fill().Where(player => player.id_team > 0), player => Assert.Equal(
            DAO_Bplayer_stats_history.GetStatHistory_ByBplayer(player.id_bplayer).Reverse().TakeWhile(season => season.id_team == player.id_team).Count(),
            DAO_Retired_jersey_number_points.GetPointsFromTeamAndBplayer(player.id_team, player.id_bplayer)?.seasons ?? 0));
    }

    /// <summary>Whoever won a second division last season has gone up, and plays above it now.</summary>
    [Fact]
    public void Who_holds_the_record_of_his_club_never_did_better_against_anybody()
    {
        var data = BuiltWorld.Load();
        var start = data.Match.Fill().Min(match => match.date);
        var own = data.Stats_historic_bplayer.Fill().ToDictionary(record => (record.id_bplayer, record.bplayer_stat));
        Assert.All(own.Values, record => Assert.True(record is { is_all_time_record: true, record_value: > 0, id_team_rival: > 0 }
            && record.record_date < start));
        Assert.All(data.Team_achievement_historical_stat.Fill().Where(best => best.id_bplayer > 0 && best.id_retired_bplayer == 0), best =>
            Assert.InRange(own[(best.id_bplayer, best.n_bplayer_stat_type)].record_value, best.value_stat, short.MaxValue));
    }

    [Fact]
    public void The_last_champions_of_a_lower_division_have_left_it()
    {
        var data = BuiltWorld.Load();
        var lower = data.COMPETITION.Fill().Where(league => league.num_ascendants > 0).ToList();
        Assert.NotEmpty(lower);
        Assert.All(lower, league => Assert.Equal(league.id_competition_top, DAO_TEAM.GetLeague(
            data.Competition_championship_champion.Fill().Where(row => row.id_competition == league.id).MaxBy(row => row.season)!.id_team_champion)!.id));
    }

    /// <summary>As the game writes it each summer: 14 games of the conference, and those of the tournament for who was there.</summary>
    [Fact]
    public void Past_seasons_of_colleges_count_the_tournament()
    {
        var seasons = BuiltWorld.Load().Team_achievement_season_award.Fill().Where(season => season.id_competition == 114).ToList();
        Assert.NotEmpty(seasons);
        Assert.All(seasons, season => Assert.Equal(season.final_standing!.Contains("regular_season", StringComparison.Ordinal), season.games_played == 14));
    }

    /// <summary>Who takes over an NBA club finds it playing as its rivals do; a new tactic would be slow and for nobody.</summary>
    [Fact]
    public void Nba_clubs_play_fast_and_some_for_a_star_of_their_own()
    {
        var tactics = BuiltWorld.Load().Team_tactic.Fill();
        Assert.Equal(DAO_TEAM.Fill().Select(club => club.id).Where(DAO_TEAM.IsNBATeam).Order(), tactics.Select(tactic => tactic.id_team).Order());
        Assert.All(tactics, tactic => Assert.True(tactic.is_active && tactic.tactics_offensive == N_TACTICS_OFFENSIVE.FastPossessions));
        var stars = tactics.Where(tactic => tactic.id_bplayer_play_for > 0).ToList();
        Assert.NotEmpty(stars);
        Assert.All(stars, tactic => Assert.Equal(tactic.id_team, DAO_Bplayer.GetBplayer(tactic.id_bplayer_play_for)!.Data.id_team));
    }

    /// <summary>Drafted and still at home: one NBA club alone may bring him over.</summary>
    [Fact]
    public void Nba_clubs_hold_the_rights_to_good_players_abroad()
    {
        var rights = BuiltWorld.Load().Bplayer_rights.Fill();
        Assert.InRange(rights.Count, 30, 40);
        Assert.All(rights, row =>
        {
            var player = DAO_Bplayer.GetBplayer(row.id_bplayer)!;
            Assert.True(DAO_TEAM.IsNBATeam(row.id_team_nba) && !DAO_TEAM.IsNBATeam(player.Data.id_team));
            Assert.Equal((row.id_team_nba, 0), (player.Data_NBA!.id_team_destiny, player.Data_NBA.nba_years));
        });
        Assert.True(rights.Select(row => row.id_team_nba).Distinct().Count() >= 30);
    }
}
