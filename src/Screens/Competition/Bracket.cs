namespace Benchside.Screens;

/// <summary>A club in a tie.</summary>
/// <param name="Team">Null while it isn't known.</param>
/// <param name="Score">Games won; points where these decide; null before the first game.</param>
public sealed record BracketSide(CTEAM? Team, int Seed, int? Score, bool IsThrough);

/// <param name="IsExpected">The clubs are those of today's table, which isn't final.</param>
public sealed record BracketTie(PhaseTie Tie, BracketSide A, BracketSide B, bool IsExpected)
{
    public bool IsOver => A.IsThrough || B.IsThrough;
}

public sealed record BracketRound(CCompetition_phase Phase, IReadOnlyList<BracketTie> Ties);

/// <summary>The way to a title, round by round. The winners of two neighbours meet in the next round.</summary>
/// <param name="Groups">The brackets that the first rounds are played in; 1 where there is only one.</param>
public sealed record Bracket(CCOMPETITION Competition, IReadOnlyList<BracketRound> Rounds, int Groups)
{
    private const int Conferences = 2;

    /// <summary>Two brackets are shown side by side; of more, only the one of that group.</summary>
    public static Bracket Of(CCOMPETITION competition, CCompetition_phase phase, int group)
    {
        var phases = DAO_Competition_phase.GetKnockoutPhases(phase);
        int groups = phases.Count == 0 ? 1 : phases[0].num_groups;
        return new(competition, [.. phases.Select(round => new BracketRound(round, [.. Order(round)
            .Where(tie => groups <= Conferences || round.num_groups == 1 || tie.Group == group)
            .Select(tie => Read(competition, tie, phases[0]))]))], groups);
    }

    /// <summary>Every round halves the one before it, down to one final.</summary>
    public bool IsHalving =>
        Rounds.Count > 1 && Rounds[^1].Ties.Count == 1 && Rounds.Zip(Rounds.Skip(1)).All(pair => pair.First.Ties.Count == 2 * pair.Second.Ties.Count);

    /// <summary>As many rounds as have room, from the one before the given phase on.</summary>
    public Bracket Around(CCompetition_phase shown, int room)
    {
        int first = Rounds.Index().FirstOrDefault(round => round.Item.Phase == shown).Index - 1;
        return this with { Rounds = [.. Rounds.Skip(Math.Clamp(first, 0, Math.Max(0, Rounds.Count - room))).Take(room)] };
    }

    private static IEnumerable<PhaseTie> Order(CCompetition_phase phase)
    {
        var ties = DAO_Competition_phase.GetTies(phase);
        int perGroup = ties.Count / Math.Max((int)phase.num_groups, 1);
        return ties.OrderBy(tie => tie.Group).ThenBy(tie => Manager_Competition.GetNumMatch(tie.First, perGroup)).ThenBy(tie => tie.First.num_team_a);
    }

    private static BracketTie Read(CCOMPETITION competition, PhaseTie tie, CCompetition_phase start)
    {
        var (phase, first) = (tie.Phase, tie.First);
        if (first.id_team_a > 0 || first.id_team_b > 0)
            return new(tie, Read(tie, first.id_team_a, start), Read(tie, first.id_team_b, start), false);
        var (a, b) = (Expected(competition, phase, first.num_team_a, tie.Group), Expected(competition, phase, first.num_team_b, tie.Group));
        return new(tie, new(a, first.num_team_a, null, false), new(b, first.num_team_b, null, false), a is not null && b is not null);
    }

    /// <param name="start">A club keeps the number with which it began there.</param>
    private static BracketSide Read(PhaseTie tie, long id_team, CCompetition_phase start)
    {
        var row = id_team > 0 ? DAO_Competition_phase_team.GetTeamPhase(tie.Phase.id, id_team, false) : null;
        return new(DAO_TEAM.GetTeam(id_team), (id_team > 0 ? DAO_Competition_phase_team.GetTeamPhase(start.id, id_team, false) ?? row : null)?.num_team ?? 0,
            row is { played: > 0 } ? Score(tie.Phase, row) : null, row is not null && DAO_Competition_phase.IsTeamQualifiedPhasePlayOff(tie.Phase, row));
    }

    private static int Score(CCompetition_phase phase, CCompetition_phase_team row) =>
        phase.Format is N_COMPETITION_PHASE_FORMAT.c or N_COMPETITION_PHASE_FORMAT.cf or N_COMPETITION_PHASE_FORMAT.cfcf ? row.total_points_favour : row.wins;

    /// <summary>While the table before it is still played, who would have the number now.</summary>
    private static CTEAM? Expected(CCOMPETITION competition, CCompetition_phase phase, int number, int group)
    {
        if (DAO_Competition_phase.GetCompetition_phase(phase.id_phase_previous) is not { is_active: true, Type: not N_COMPETITION_PHASE_TYPE.PlayOff } table
            || DAO_COMPETITION.IsNCAA(competition.id))
            return null;
        int ahead = DAO_COMPETITION.IsCompetitionLower(competition.id) ? 1 : 0;
        var row = DAO_Competition_phase_team.GetTeamsPhaseFromCompetitionPhase(table.id, false).Find(row => row is { played: > 0, ranking: > 0 }
            && (table.num_groups > 1 ? Manager_Competition.GetRankingPhaseTeamFirstPlayoffGroups(competition, row) : row.ranking - ahead) == number
            && (phase.num_groups == 1 || row.group == group));
        return row is null ? null : DAO_TEAM.GetTeam(row.id_team);
    }
}
