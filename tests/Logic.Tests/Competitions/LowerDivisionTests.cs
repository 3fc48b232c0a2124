namespace Benchside.Logic.Tests;

public sealed class LowerDivisionTests : IDisposable
{
    private readonly TinyGame game = new("2026-06-30");

    public void Dispose() => game.Dispose();

    private static Manager_Competition Competitions => TinyGame.Get<Manager_Competition>();

    [Fact]
    public void The_leader_is_champion_at_once_and_the_others_play_for_the_second_place()
    {
        var league = new TinyCompetition(game, game.World.Competition(top: 7));
        var table = league.Table(10);
        CCompetition_phase quarters = league.Ties(8), semis = league.Ties(4), final = league.Ties(2);
        game.World.MyTeam = league.Clubs[0];
        var titles = new List<string>();
        EventManager.AddListener<GameEvent_CompetitionFinished>(e => titles.Add($"{league.Number(e.teamWinner.id)}"));

        TinyCompetition.Check(table);
        Assert.Equal("2-9 5-6 3-8 4-7", league.Fixtures(quarters));
        Assert.Equal(["1"], titles);
        Assert.DoesNotContain(game.Happenings, happen => happen.happenEvent == N_HAPPEN_EVENT.MyTeam_Competition_PlayoffClassified);
        league.Win(quarters, 9, 5, 3, 4);
        league.Win(semis, 5, 3);
        league.Win(final, 5);
        Assert.Equal(["1"], titles);
        var honour = Assert.Single(DAO_Competition_championship_champion.Fill());
        Assert.Equal((1, 5), (league.Number(honour.id_team_champion), league.Number(honour.id_team_finalist)));
        // Each club reads in its history how the season ended.
        Assert.Equal(Enumerable.Range(1, 10), DAO_Team_achievement_season_award.Fill().Select(award => league.Number(award.id_team)).Order());
    }

    /// <summary>Two divisions of ten. The play-off below is won by its fifth, or by its leader over its fifth.</summary>
    [Theory]
    [InlineData(1, 5, "10", "1")]
    [InlineData(2, 5, "9 10", "1 5")]
    [InlineData(2, 1, "9 10", "1 5")]
    [InlineData(3, 5, "", "")]
    public void Clubs_change_places_with_their_juniors(short places, int winner, string down, string up)
    {
        long lowerId = 301;
        var upper = new TinyCompetition(game, game.World.Competition(lower: lowerId, id: 300));
        var lower = new TinyCompetition(game, game.World.Competition(top: 300, id: lowerId));
        upper.Row.num_descendants = lower.Row.num_ascendants = places;
        CCompetition_phase first = upper.Table(10), second = lower.Table(10), final = lower.Ties(2);
        foreach (int club in (int[])[1, 5])
            game.World.Enter(final, lower.Clubs[club - 1]).wins = (short)(club == winner ? 1 : 0);
        foreach (var row in DB.Competition_phase_team.Fill().Where(row => row.id_phase != final.id).ToList())
            game.World.Enter(DAO_Competition_phase.GetCompetition_phase(row.id_phase)!, DAO_TEAM.GetTeam(row.id_team)!, junior: true);
        game.World.MyTeam = upper.Clubs[9];

        game.Run(Competitions.UpdateCompetitionPhaseTeams());
        foreach (bool junior in (bool[])[false, true])
        {
            var above = DAO_Competition_phase_team.GetTeamsPhaseFromCompetitionPhase(first.id, junior);
            var below = DAO_Competition_phase_team.GetTeamsPhaseFromCompetitionPhase(second.id, junior);
            Assert.Equal(up, string.Join(' ', above.Select(row => lower.Number(row.id_team)).Where(club => club > 0).Order()));
            Assert.Equal(down, string.Join(' ', below.Select(row => upper.Number(row.id_team)).Where(club => club > 0).Order()));
            // New numbers above, so that the old fixtures bring other pairings; juniors play where their seniors do.
            foreach (var (phase, rows) in new[] { (first, above), (second, below) })
            {
                Assert.Equal(Enumerable.Range(1, 10), rows.Select(row => (int)row.num_team).Order());
                Assert.Equal(phase == first, rows.Index().Any(row => row.Item.num_team != row.Index + 1));
                Assert.All(rows, row => Assert.Equal(row.num_team, DAO_Competition_phase_team.GetTeamPhase(phase.id, row.id_team, false)!.num_team));
            }
        }
        Assert.Empty(DAO_Competition_phase_team.GetTeamsPhaseFromCompetitionPhase(final.id, false));
        Assert.Equal(0, DB.Competition_phase_team.Fill().Sum(row => row.wins + row.ranking));
        Assert.Equal(down == "" ? []
            : [N_HAPPEN_EVENT.MyTeam_Competition_Relegation, N_HAPPEN_EVENT.Competition_Promotions, N_HAPPEN_EVENT.Competition_Relegations],
            game.Happenings.Select(happen => happen.happenEvent));
    }
}
