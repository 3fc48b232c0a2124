namespace Benchside.Logic.Tests;

public sealed class MatchDayTests
{
    /// <summary>Every result and box score, in an order that does not depend on who was first.</summary>
    private static List<string> Written() =>
    [
        .. DB.Stats_match.Fill().Select(row => $"{row.id_match} {row.junior} {row.result_a}-{row.result_b} {row.mvp}")
            .Concat(DB.Stats_match_bplayer.Fill().Select(row =>
                $"{row.id_match} {row.junior} {row.id_bplayer} {row.minutes_played} {row.points} {row.performance_index_rating}"))
            .Order(),
    ];

    [Fact]
    public void Matches_played_side_by_side_are_the_same_as_one_by_one()
    {
        var written = new List<List<string>>();
        foreach (bool atOnce in (bool[])[true, false])
        {
            using var league = new TinyLeague(8);
            var matches = Enumerable.Range(0, 4).Select(i => league.Match(2 * i, 2 * i + 1)).ToList();
            league.World.MyTeam = null;
            if (atOnce)
                league.PlayDay();
            else
                foreach (var match in matches)
                    TinyLeague.Matches.PlayMatch_Auto(match);
            Assert.DoesNotContain(league.World.Lines, line => line.Contains("Exception") || line.Contains("could not"));
            Assert.All(matches, match => Assert.NotEqual(TinyLeague.Result(match), TinyLeague.Result(match, true)));
            written.Add(Written());
        }
        Assert.Equal(written[0], written[1]);
    }

    [Fact]
    public void The_first_match_of_the_user_waits_for_him_and_all_others_are_played()
    {
        using var league = new TinyLeague(4);
        var friendly = league.World.Add(DB.Match, new CMatch
        {
            id_competition = league.World.Competition(N_COMPETITION_TYPE.Friendly).id,
            id_team_a = league.Clubs[0].id,
            id_team_b = league.Clubs[1].id,
            date = new(2025, 10, 1),
        });
        var (second, others) = (league.Match(0, 1), league.Match(2, 3));
        league.PlayDay();
        Assert.Null(TinyLeague.Result(friendly));
        Assert.NotNull(TinyLeague.Result(second));
        Assert.NotNull(TinyLeague.Result(others));
        Assert.Equal([1, 2, 3, 4], league.Clubs.Select((_, i) => (int)league.Standing(i).ranking).Order());
    }

    [Fact]
    public void A_match_that_cannot_be_played_still_has_a_result()
    {
        using var league = new TinyLeague(4);
        var match = league.Match(2, 3);
        SIMULATOR.UseRules(new(_ => "", key => key));
        league.PlayDay();
        foreach (bool junior in (bool[])[false, true])
        {
            Assert.NotNull(TinyLeague.Result(match, junior));
            Assert.Equal((1, 1), (league.Standing(2, junior).played, league.Standing(3, junior).played));
            Assert.Single(league.World.Lines, line =>
                line == $"Match {match.id} of competition {league.Competition.id}{(junior ? " (junior)" : "")} could not be played: its result is drawn");
        }
    }

    [Theory]
    [InlineData(10, 4, 7, 7, "50-0", null)]
    [InlineData(4, 3, 7, 7, "0-50", null)]
    [InlineData(10, 0, 7, 4, "50-0", "50-0")]
    [InlineData(10, 10, 4, 4, null, "0-50")]
    public void A_side_without_five_players_loses_without_playing(int home, int away, int homeJuniors, int awayJuniors, string? result, string? juniorResult)
    {
        using var league = new TinyLeague();
        league.Clubs.AddRange([league.Club(home, homeJuniors), league.Club(away, awayJuniors)]);
        var match = league.Match(2, 3);
        league.PlayDay();
        foreach (var (forced, junior) in ((string?, bool)[])[(result, false), (juniorResult, true)])
        {
            Assert.Equal(forced is not null, league.World.Lines.Exists(line => line.Contains("Faulty team id") && line.Contains("(junior)") == junior));
            string played = TinyLeague.Result(match, junior)!;
            Assert.Equal(forced ?? played, played);
            Assert.Equal(1, league.Standing(2, junior).played);
        }
    }

    [Fact]
    public void A_match_without_an_opponent_is_won()
    {
        using var league = new TinyLeague(3);
        var match = league.World.Match(league.Phase, league.Clubs[2], null);
        league.PlayDay();
        Assert.Equal("50-0", TinyLeague.Result(match));
        Assert.Equal((1, 1), (league.Standing(2).played, league.Standing(2).wins));
    }

    [Fact]
    public void The_user_gives_a_match_up()
    {
        using var league = new TinyLeague();
        var match = league.Match(1, 0);
        // Its row is there since the tickets were sold.
        league.World.Result(match, 0, 0, ended: false);
        TinyLeague.Matches.PlayMatchAuto_UserSuspend(league.Clubs[0]);
        Assert.Equal("50-0", TinyLeague.Result(match));
        Assert.NotNull(TinyLeague.Result(match, true));
        Assert.Equal(2, DB.Stats_match.Count);
    }
}
