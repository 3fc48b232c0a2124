namespace Benchside.Database;

/// <summary>Two clubs that meet until one of them is through. The tie is there before its clubs are known.</summary>
/// <param name="Games">In the order of play. Those that are not needed any more are among them, without clubs.</param>
public sealed record PhaseTie(CCompetition_phase Phase, int Group, IReadOnlyList<CMatch> Games)
{
    /// <summary>Begins at home, if its first side is known.</summary>
    public CMatch First => Games[0];
}

/// <summary>The knock-out phases as ties.</summary>
public static partial class DAO_Competition_phase
{
    /// <summary>In the order of the fixtures.</summary>
    public static List<PhaseTie> GetTies(CCompetition_phase phase) =>
        [.. DB.Match.WithId_phase(phase.id)
            .GroupBy(match => (match.group, Math.Min(match.num_team_a, match.num_team_b), Math.Max(match.num_team_a, match.num_team_b)))
            .Select(games => new PhaseTie(phase, games.Key.group, [.. games.OrderBy(match => match.round)]))];

    /// <summary>
    /// The knock-out phases that lead to the title, from the first to the last: those around a phase that is one of them,
    /// else those after it.
    /// </summary>
    public static List<CCompetition_phase> GetKnockoutPhases(CCompetition_phase phase)
    {
        var first = phase;
        while (first is { Type: not N_COMPETITION_PHASE_TYPE.PlayOff })
            first = GetCompetition_phase(first.id_phase_next);
        while (first is not null && GetCompetition_phase(first.id_phase_previous) is { Type: N_COMPETITION_PHASE_TYPE.PlayOff } previous)
            first = previous;
        var phases = new List<CCompetition_phase>();
        for (var next = first; next is { Type: N_COMPETITION_PHASE_TYPE.PlayOff }; next = GetCompetition_phase(next.id_phase_next))
            phases.Add(next);
        return phases;
    }
}
