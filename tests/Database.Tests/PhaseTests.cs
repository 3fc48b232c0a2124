using static Benchside.Database.N_COMPETITION_PHASE_FORMAT;

namespace Benchside.Database.Tests;

public sealed class PhaseTests : IDisposable
{
    private readonly TinyWorld world = new();

    public void Dispose() => world.Dispose();

    [Theory]
    [InlineData(N_COMPETITION_PHASE_GLOBAL.RegularSeason, 8, 0, "_common_RegularSeason")]
    [InlineData(N_COMPETITION_PHASE_GLOBAL.PlayOff, 8, 0, "_common_PlayOff_Quarters")]
    [InlineData(N_COMPETITION_PHASE_GLOBAL.PlayOff, 4, 0, "_common_PlayOff_Semifinals")]
    [InlineData(N_COMPETITION_PHASE_GLOBAL.PlayOff, 16, 0, "_common_PlayOff")]
    [InlineData(N_COMPETITION_PHASE_GLOBAL.PlayOff, 8, 108, "_common_PlayOff")]
    [InlineData(N_COMPETITION_PHASE_GLOBAL.PlayOff, 4, 108, "_common_PlayOff_Semifinals")]
    public void A_phase_has_a_name(N_COMPETITION_PHASE_GLOBAL global, short clubs, long id, string key)
    {
        var competition = world.Competition(id: id);
        world.Phase(competition);
        Assert.Equal(key, DAO_Competition_phase.GetPhaseLiteral(world.Phase(competition, N_COMPETITION_PHASE_TYPE.PlayOff, global, teams: clubs)));
        if (id == 0)
            return;
        world.Phase(competition, global: N_COMPETITION_PHASE_GLOBAL.RegularSeason2);
        Assert.Equal("_common_PlayOff_Quarters", DAO_Competition_phase.GetPhaseLiteral(world.Phase(competition, global: global, teams: clubs)));
    }

    [Fact]
    public void A_competition_knows_its_phases()
    {
        CCOMPETITION league = world.Competition(), cup = world.Competition(N_COMPETITION_TYPE.Cup), friendly = world.Competition(N_COMPETITION_TYPE.Friendly);
        CCompetition_phase season = world.Phase(league), second = world.Phase(league, N_COMPETITION_PHASE_TYPE.Groups);
        CCompetition_phase? First(CCOMPETITION competition) => DAO_Competition_phase.GetFirstPhasePlayoffFromCompetition(competition.id);
        Assert.Null(First(league));
        CCompetition_phase playOff = world.Phase(league, N_COMPETITION_PHASE_TYPE.PlayOff), final = world.Phase(league, N_COMPETITION_PHASE_TYPE.PlayOff);
        var draw = world.Phase(cup, N_COMPETITION_PHASE_TYPE.PlayOff);
        world.Phase(friendly, N_COMPETITION_PHASE_TYPE.PlayOff);
        Assert.Equal([playOff, draw, null], new[] { league, cup, friendly }.Select(First));
        Assert.Equal(final, DAO_Competition_phase.GetLastPhaseFromCompetition(league.id));

        Assert.Equal(season, DAO_Competition_phase.GetActivePhaseFromCompetition(league.id));
        second.UpdateIs_active(true);
        Assert.Equal(second, DAO_Competition_phase.GetActivePhaseFromCompetition(league.id));
        Assert.Null(DAO_Competition_phase.GetActivePhaseFromCompetition(99));
    }

    [Theory]
    [InlineData(c, 1, 1, 0, 0, true)]
    [InlineData(cfc, 1, 2, 50, 90, false)]
    [InlineData(cfc, 2, 3, 50, 90, true)]
    [InlineData(ccffc, 3, 3, 0, 0, true)]
    [InlineData(cfcfc, 2, 4, 90, 50, false)]
    [InlineData(ccfffcc, 4, 6, 0, 0, true)]
    [InlineData(cf, 1, 1, 90, 50, false)]
    [InlineData(cf, 1, 2, 150, 149, true)]
    [InlineData(cf, 1, 2, 149, 150, false)]
    [InlineData(cf, 2, 2, 150, 149, true)]
    [InlineData(cfcf, 3, 3, 0, 0, true)]
    [InlineData(cfcf, 2, 4, 300, 299, true)]
    [InlineData(cfcf, 2, 3, 300, 200, false)]
    [InlineData(None, 4, 4, 90, 50, false)]
    [InlineData((N_COMPETITION_PHASE_FORMAT)10, 4, 4, 90, 50, false)]
    public void A_tie_is_won_by_wins_or_on_points(N_COMPETITION_PHASE_FORMAT format, short wins, short played, int scored, int conceded, bool isThrough)
    {
        var phase = world.Phase(world.Competition(), N_COMPETITION_PHASE_TYPE.PlayOff, format: format);
        var row = world.Enter(phase, world.Team());
        (row.wins, row.played, row.total_points_favour, row.total_points_against) = (wins, played, scored, conceded);
        Assert.Equal(isThrough, DAO_Competition_phase.IsTeamQualifiedPhasePlayOff(phase, row));
        Assert.Equal(format is None or > ccfffcc,
            world.Lines.Exists(line => line.StartsWith("[Game] GetNumVictoriesPhaseToQualify competitionPhaseFormat unknown")));
        Assert.False(DAO_Competition_phase.IsTeamQualifiedPhasePlayOff(phase, null));
    }

    [Theory, InlineData(50, 50, 0), InlineData(50, 51, 1), InlineData(51, 50, 0)]
    public void A_tie_that_is_level_in_all_has_one_winner(short first, short second, int winner)
    {
        var phase = world.Phase(world.Competition(), N_COMPETITION_PHASE_TYPE.PlayOff, format: cf);
        CTEAM a = world.Team(first), b = world.Team(second);
        world.Match(phase, a, b, round: 1);
        world.Match(phase, b, a, round: 2);
        CCompetition_phase_team[] rows = [world.Enter(phase, a), world.Enter(phase, b)];
        foreach (var row in rows)
            (row.wins, row.played, row.total_points_favour, row.total_points_against) = (1, 2, 150, 150);
        Assert.Equal(rows[winner], Assert.Single(rows, row => DAO_Competition_phase.IsTeamQualifiedPhasePlayOff(phase, row)));
        Assert.True(DAO_Competition_phase.IsCompetitionPhaseFinished(phase, rows, false));
    }

    [Theory]
    [InlineData("2025-09-30", false, false, false)]
    [InlineData("2025-10-01", true, false, false)]
    [InlineData("2025-10-02", true, true, false)]
    [InlineData("2025-09-01", true, true, true)]
    public void A_league_is_over_with_its_last_match_or_its_last_day(string today, bool isOver, bool isOverWithoutToday, bool hasEnded)
    {
        var phase = world.Phase(world.Competition());
        Assert.True(DAO_Competition_phase.IsCompetitionPhaseFinished(phase, [], true));
        world.Result(world.Match(phase, world.Team(), world.Team(), "2025-09-20"), 80, 70);
        world.Result(world.Match(phase, world.Team(), world.Team(), "2025-10-01"), 0, 0, ended: hasEnded);
        world.Today = today;
        Assert.Equal((isOver, isOverWithoutToday),
            (DAO_Competition_phase.IsCompetitionPhaseFinished(phase, [], false), DAO_Competition_phase.IsCompetitionPhaseFinished(phase, [], true)));
        Assert.Equal(isOver && !hasEnded, world.Lines.Exists(line => line.EndsWith("PhaseFinished forced")));
        phase.Type = N_COMPETITION_PHASE_TYPE.PlayOff;
        Assert.False(DAO_Competition_phase.IsCompetitionPhaseFinished(phase, [], false));
    }

    [Theory]
    [InlineData(N_COMPETITION_PHASE_GLOBAL.RegularSeason, 30, 0, "Round 1")]
    [InlineData(N_COMPETITION_PHASE_GLOBAL.RegularSeason, 1, 1, "")]
    [InlineData(N_COMPETITION_PHASE_GLOBAL.FinalFour, 1, 1, "_common_FinalFour")]
    [InlineData(N_COMPETITION_PHASE_GLOBAL.Final, 5, 3, "_common_Final - Game 3")]
    [InlineData(N_COMPETITION_PHASE_GLOBAL.RegularSeason, 157, 2, "", 1)]
    public void A_round_has_a_caption(N_COMPETITION_PHASE_GLOBAL global, short rounds, short round, string text, long id_competition = 0)
    {
        var phase = world.Phase(world.Competition(id: id_competition), global: global);
        phase.n_competition_phase_type = (short)(global == N_COMPETITION_PHASE_GLOBAL.RegularSeason ? N_COMPETITION_PHASE_TYPE.League
            : N_COMPETITION_PHASE_TYPE.PlayOff);
        world.Match(phase, null, null, round: rounds);
        world.Texts("_ui_common_round\tRound [number]", "_ui_competition_game\tGame [number]");
        Assert.Equal(text, DAO_Competition_phase.GetRoundText(world.Match(phase, null, null, round: round)));
        Assert.Equal("", DAO_Competition_phase.GetRoundText(new()));
    }
}
