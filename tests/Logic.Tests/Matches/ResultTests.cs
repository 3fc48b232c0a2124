namespace Benchside.Logic.Tests;

public sealed class ResultTests : IDisposable
{
    private readonly TinyLeague league = new();

    public void Dispose() => league.Dispose();

    [Theory]
    [InlineData(4, true, 5, "FollowedPlayer_Good_Streak Team_WinStreak")]
    [InlineData(9, true, 10, "FollowedPlayer_Good_Streak Team_WinStreak")]
    [InlineData(3, false, -1, "")]
    [InlineData(-2, true, 1, "")]
    [InlineData(-4, false, -5, "FollowedPlayer_Bad_Streak")]
    public void Streaks_are_counted_and_told(short before, bool hasWon, int after, string told)
    {
        var match = league.Match(0, 1);
        league.Standing(0).win_streak = before;
        TinyLeague.Matches.SetMatchResult(match, false, (short)(hasWon ? 80 : 70), 75, null, null);
        Assert.Equal(after, league.Standing(0).win_streak);
        TinyLeague.Matches.CheckTeamStreak(match, league.Clubs[0].id, false);
        Assert.Equal(told, string.Join(' ', league.Happenings.Select(happen => happen.happenEvent)));
        Assert.All(league.Happenings, happen => Assert.Equal(Math.Abs(after).ToString(), happen.extraData1));
        Assert.Equal(Math.Abs(after) == 10, Achievements.IsAchievementUnlocked(Achievements.KEY_WINNER_STREAK));
    }

    [Fact]
    public void A_result_counts_for_table_totals_and_the_best_of_the_winners()
    {
        var match = league.Match(0, 1);
        CStats_match_bplayer Box(int club, int player, short points, short rating, float minutes) => league.World.Add(DB.Stats_match_bplayer, new()
        {
            id_match = match.id, id_team = league.Clubs[club].id, id_bplayer = DAO_Bplayer.GetPlayersFromTeam(league.Clubs[club].id, false)[player].id,
            points = points, performance_index_rating = rating, minutes_played = minutes,
        });
        CStats_match_bplayer[] rows = [Box(0, 0, 30, 40, 30), Box(1, 0, 20, 25, 30), Box(1, 1, 25, 25, 30), Box(1, 2, 0, 0, 0)];
        var row = league.World.Result(match, 30, 45);
        TinyLeague.Matches.SetMatchResult(match, false, 30, 45, row, rows.ToDictionary(box => box.id_bplayer));

        Assert.Equal(rows[1].id_bplayer, row.mvp);
        Assert.Equal((1, 0, 1, 30, 45), (league.Standing(0).played, league.Standing(0).wins, league.Standing(0).loses, league.Standing(0).total_points_favour,
            league.Standing(0).total_points_against));
        Assert.Equal([30, 20, 25], DB.Stats_phase_bplayer.Fill().Select(total => (int)total.points));
        Assert.Equal((rows[0].id_bplayer, 30),
            DB.Competition_achievement_historical_stat.Fill().Where(record => record.n_bplayer_stat_type == (short)BplayerStatType.Score)
                .Select(record => (record.id_bplayer, (int)record.value_stat)).Single());
    }

    [Fact]
    public void Friendlies_count_nowhere()
    {
        var match = league.Match(0, 1);
        league.Competition.Type = N_COMPETITION_TYPE.Friendly;
        TinyLeague.Matches.SetMatchResult(match, false, 80, 70, null, null);
        Assert.Equal((0, 0), (league.Standing(0).played, DB.Stats_match.Count));
    }
}
