namespace Benchside.Logic.Tests;

public sealed class HalfSeasonTests : IDisposable
{
    private readonly TinyGame game = new();

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData(0, 18, 1, 17)]
    [InlineData(0, 17, 1, 17)]
    [InlineData(106, 17, 1, 34)]
    [InlineData(106, 18, 2, 16)]
    [InlineData(1, 30, 2, 88)]
    [InlineData(114, 256, 32, 0)]
    public void Half_of_a_season_is_over_when_everybody_has_met(long id, int clubs, short groups, int round) =>
        Assert.Equal(round, Manager_Competition.GetLastRoundFirstLoop(game.World.Phase(game.World.Competition(id: id), groups: groups), clubs));

    [Fact]
    public void The_cup_is_drawn_once_after_the_last_match_of_the_first_half()
    {
        var cup = new TinyCompetition(game, game.World.Competition(N_COMPETITION_TYPE.Cup));
        cup.Row.n_cup_qualifying_type = 1;
        var quarters = cup.Ties(8);
        var league = new TinyCompetition(game, game.World.Competition());
        league.Row.cup = cup.Row.id;
        var table = league.Table(10);
        league.Ties(4);
        game.World.MyTeam = league.Clubs[8];
        // The ninth round is spread over two days.
        game.World.Match(table, league.Clubs[0], league.Clubs[1], "2025-10-01", 9);
        game.World.Match(table, league.Clubs[2], league.Clubs[3], "2025-10-02", 9);
        game.World.Match(table, league.Clubs[0], league.Clubs[1], "2025-12-01", 18);

        TinyCompetition.Check(table, 9);
        Assert.Equal("0-0 0-0 0-0 0-0", cup.Fixtures(quarters));
        game.World.Today = "2025-10-02";
        TinyCompetition.Check(table, 8);
        Assert.False(quarters.is_active);
        for (int i = 0; i < 2; i++)
        {
            TinyCompetition.Check(table, 9);
            Assert.True(quarters.is_active);
            int[] numbers = [.. DAO_Competition_phase_team.GetTeamsPhaseFromCompetitionPhase(quarters.id, false).OrderBy(row => row.num_team)
                .Select(row => league.Number(row.id_team))];
            Assert.Equal([1, 2, 3, 4], numbers[..4]);
            Assert.Equal([5, 6, 7, 8], numbers[4..].Order());
            Assert.Equal($"1-{numbers[7]} 4-{numbers[4]} 2-{numbers[6]} 3-{numbers[5]}", league.Fixtures(quarters));
        }
        Assert.Equal(N_HAPPEN_EVENT.PressConference_end_first_loop, game.Happenings[0].happenEvent);
    }
}
