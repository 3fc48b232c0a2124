using static Benchside.Database.DAO_TEAM;

namespace Benchside.Database.Tests;

/// <summary>Who wins, goes up and goes down; and what a squad may do.</summary>
public sealed class SeasonEndTests : IDisposable
{
    private readonly TinyWorld world = new();

    public void Dispose() => world.Dispose();

    /// <summary>A league of five clubs in the order of its table, with a final between two of them.</summary>
    private (CCOMPETITION league, CTEAM[] teams) League(long top, string finalists, int winner)
    {
        var league = world.Competition(top: top);
        var regular = world.Phase(league);
        var final = world.Phase(league, N_COMPETITION_PHASE_TYPE.PlayOff, N_COMPETITION_PHASE_GLOBAL.Final, N_COMPETITION_PHASE_FORMAT.cfc, teams: 2);
        CTEAM[] teams = [.. Enumerable.Range(0, 5).Select(_ => world.Team())];
        // The rows stand the other way round: only the ranking counts.
        for (int i = 4; i >= 0; i--)
            world.Enter(regular, teams[i], ranking: (short)(i + 1));
        foreach (char place in finalists)
            world.Enter(final, teams[place - '1']).wins = (short)(place - '0' == winner ? 2 : 1);
        return (league, teams);
    }

    private static string Places(CTEAM[] teams, IEnumerable<CTEAM?> found) => string.Join(" ", found.Select(team => Array.IndexOf(teams, team) + 1));

    /// <param name="winner">0 while the final is not decided.</param>
    [Theory]
    [InlineData(0, "12", 1, "1", "2")]
    [InlineData(0, "12", 2, "2", "1")]
    [InlineData(0, "12", 0, "0", "1")]
    [InlineData(1, "23", 3, "1", "3")]
    [InlineData(1, "23", 0, "1", "0")]
    public void The_last_phase_decides_who_wins(long top, string finalists, int winner, string champion, string finalist)
    {
        var (league, teams) = League(top, finalists, winner);
        Assert.Equal((champion, finalist), (Places(teams, [GetChampionFromCompetition(league.id)]), Places(teams, [GetFinalistFromCompetition(league.id)])));
    }

    [Theory]
    [InlineData(0, "23", 2, "", "")]
    [InlineData(1, "23", 2, "1", "5")]
    [InlineData(2, "23", 3, "1 3", "4 5")]
    [InlineData(2, "12", 1, "1 2", "4 5")]
    [InlineData(2, "31", 1, "1 3", "4 5")]
    [InlineData(2, "23", 0, "1", "4 5")]
    [InlineData(3, "23", 3, "1", "3 4 5")]
    public void The_leader_and_the_play_off_winner_go_up(short places, string finalists, int winner, string promoted, string relegated)
    {
        var (league, teams) = League(1, finalists, winner);
        (league.num_ascendants, league.num_descendants) = (places, places);
        Assert.Equal((promoted, relegated),
            (Places(teams, GetTeamsPromotionFromCompetition(league)), Places(teams, GetTeamsRelegationFromCompetition(league))));
        Assert.Empty(GetTeamsPromotionFromCompetition(new() { num_ascendants = places }));
    }

    /// <param name="promotedJuniors">Juniors who play with the seniors for a time.</param>
    [Theory]
    [InlineData(14, 1, 2, false, true, true, false)]
    [InlineData(13, 1, 14, true, false, true, true)]
    [InlineData(8, 0, 9, true, true, false, true)]
    [InlineData(8, 2, 7, true, true, false, true)]
    public void Squads_have_limits(int seniors, int promotedJuniors, int juniors, bool canSign, bool canSignJunior, bool canRelease, bool canReleaseJunior)
    {
        world.Balance(N_BALANCE_KEY.Team_MaxPlayers, 15);
        world.Balance(N_BALANCE_KEY.Team_MinMeetPlayers, 8);
        world.Balance(N_BALANCE_KEY.Bplayer_Junior_MaxTemporalAscended, 2);
        var team = world.Team();
        for (int i = 0; i < seniors + promotedJuniors + juniors; i++)
            world.Player(team, junior: i >= seniors + promotedJuniors).Data.temporal_ascension = i >= seniors && i < seniors + promotedJuniors;
        static (bool, string) Answer(bool allowed, string key) => (allowed, allowed ? "" : key);
        Assert.Equal(Answer(canSign, "_ui_bplayer_alert_max_players_hire"), CanTeamAddNewBplayer(team.id, false));
        Assert.Equal(Answer(canSignJunior, "_ui_bplayer_alert_max_players_hire_junior"), CanTeamAddNewBplayer(team.id, true));
        Assert.Equal(Answer(canRelease, "_ui_bplayer_alert_min_players"), CanTeamRemoveBplayer(team.id, false));
        Assert.Equal(Answer(canReleaseJunior, "_ui_bplayer_alert_min_players"), CanTeamRemoveBplayer(team.id, true));
        Assert.Equal(Answer(promotedJuniors < 2, "_ui_common_max_temporal_ascended"), CanTeamAscendTemporalJunior(team.id));
        Assert.Equal((false, ""), CanTeamAddNewBplayer(0, false));
    }

    [Fact]
    public void A_squad_is_as_good_as_its_best_players()
    {
        world.Balance(N_BALANCE_KEY.TeamAverage_MaxPlayers, 2);
        for (int i = 0; i < 5; i++)
            world.Balance(N_BALANCE_KEY.Market_Transfers_Filter_Average_0 + i, 50 + 10 * i);
        var team = world.Team();
        Assert.Equal((0, 0), (GetTeamAverageWithoutCurrentState(team.id, false), GetTeamAverageAge(team.id, false)));
        Assert.Equal(2, world.Lines.Count(line => line.EndsWith("Team Club 1 with id 1 WITHOUT PLAYERS!")));
        foreach (var (rating, born) in new[] { (60f, "2000-01-01"), (80f, "1999-01-01"), (10f, "1998-01-01"), (60f, "1998-01-01") })
            world.Player(team, born: born, position: N_BPLAYER_POSITION.Center, rating: rating);
        Assert.Equal((70, 26.25f, 3),
            (GetTeamAverageWithoutCurrentState(team.id, false), GetTeamAverageAge(team.id, false), GetIndexIntervalFromAverage(team.id)));
    }
}
