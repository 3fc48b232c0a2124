namespace Benchside.Logic.Tests;

public sealed class StatisticalResultTests : IDisposable
{
    private readonly TinyGame game = new();

    public void Dispose() => game.Dispose();

    private static Manager_Match Matches => TinyGame.Get<Manager_Match>();

    [Theory]
    [InlineData(70, 70, 50)]
    [InlineData(80, 70, 68)]
    [InlineData(60, 80, 18)]
    public void The_stronger_side_wins_more_often(float home, float away, int percent)
    {
        var scores = Enumerable.Range(0, 20_000).Select(_ => Matches.RandomNormalizedScore(home, away)).ToList();
        Assert.InRange(scores.Count(score => score.Item1 > score.Item2) / 200.0, percent - 1.5, percent + 1.5);
        Assert.Equal((55, 97), (scores.Min(score => Math.Min(score.Item1, score.Item2)), scores.Max(score => Math.Min(score.Item1, score.Item2))));
        Assert.Equal((1, 19), (scores.Min(score => Math.Abs(score.Item1 - score.Item2)), scores.Max(score => Math.Abs(score.Item1 - score.Item2))));
    }

    [Fact]
    public void A_result_is_counted_in_tables_box_scores_and_totals()
    {
        var phase = game.World.Phase(game.World.Competition());
        CTEAM home = game.World.Team(), away = game.World.Team();
        foreach (var club in new[] { home, away })
        {
            game.World.Enter(phase, club).win_streak = -2;
            for (int i = 0; i < 12; i++)
            {
                var player = game.World.Player(club, rating: 70);
                if (i < 10)
                    game.World.Add(DB.Team_lineup_position,
                        new() { id_team = club.id, id_bplayer = player.id, num_position = (short)(i + 1), aligned = true, minutes = 20 });
            }
        }
        var match = game.World.Match(phase, home, away);
        Matches.PlayMatch_Dummy(match, false);

        var result = Assert.Single(DAO_Stats_match.Fill());
        bool isHomeWin = result.result_a > result.result_b;
        CCompetition_phase_team winner = DAO_Competition_phase_team.GetTeamPhase(phase.id, isHomeWin ? home.id : away.id, false)!,
            loser = DAO_Competition_phase_team.GetTeamPhase(phase.id, isHomeWin ? away.id : home.id, false)!;
        Assert.Equal((1, 1, 0, 1), (winner.played, winner.wins, winner.loses, winner.win_streak));
        Assert.Equal((1, 0, 1, -3), (loser.played, loser.wins, loser.loses, loser.win_streak));
        Assert.Equal((Math.Max(result.result_a, result.result_b), Math.Min(result.result_a, result.result_b)),
            ((short)winner.total_points_favour, (short)winner.total_points_against));

        foreach (var (club, points) in new[] { (home, result.result_a), (away, result.result_b) })
        {
            var rows = DAO_Stats_match_bplayer.GetStatsMatchBplayerFromMatchAndTeam(club.id, match.id, false);
            Assert.Equal(12, rows.Count);
            Assert.Equal(points, rows.Sum(row => row.points));
            Assert.Equal(rows.Where(row => row.minutes_played > 0).Select(row => (row.id_bplayer, row.points)),
                DAO_Stats_phase_bplayer.Fill().Where(row => row.id_team == club.id && row.matches == 1).Select(row => (row.id_bplayer, row.points)));
        }
        var best = DAO_Stats_match_bplayer.GetStatsMatchBplayerFromMatchAndTeam(winner.id_team, match.id, false);
        Assert.Equal(best.MaxBy(row => row.performance_index_rating)!.id_bplayer, result.mvp);
    }

    [Theory]
    [InlineData(5, 116)]
    [InlineData(10, 116)]
    [InlineData(10, 1)]
    public void The_players_of_a_match_make_its_points_and_the_others_nothing(int playing, int points)
    {
        var club = game.World.Team();
        var players = Enumerable.Range(0, 12).Select(_ => game.World.Player(club).id).ToList();
        foreach (long id_bplayer in players.TakeLast(playing))
            game.World.Add(DB.Team_lineup_position, new() { id_team = club.id, id_bplayer = id_bplayer, aligned = true, minutes = 20 });

        var rows = Matches.CreateMatchStatsForTeam(club, false, new(), points, false).Values;
        Assert.Equal((12, points), (rows.Count, rows.Sum(row => row.points)));
        Assert.All(rows, row => Assert.Equal(row.points,
            3 * row.three_point_field_goals_made + 2 * row.two_point_field_goals_made + row.free_throws_made));
        Assert.Equal(players.TakeLast(playing), rows.Where(row => row.rebounds_defensive + row.assists + row.points > 0).Select(row => row.id_bplayer));
    }

    [Theory]
    [InlineData(true, false, 50, 0)]
    [InlineData(false, true, 0, 50)]
    [InlineData(false, false, 0, 0)]
    public void A_missing_club_loses_without_a_match(bool hasHome, bool hasAway, short home, short away)
    {
        var phase = game.World.Phase(game.World.Competition());
        var match = game.World.Match(phase, hasHome ? game.World.Team() : null, hasAway ? game.World.Team() : null);
        Matches.PlayMatch_Dummy(match, false);
        var result = Assert.Single(DAO_Stats_match.Fill());
        Assert.Equal((home, away, (short)1, 0L), (result.result_a, result.result_b, result.ended, result.mvp));
        Assert.Empty(DAO_Stats_match_bplayer.Fill());
    }
}
