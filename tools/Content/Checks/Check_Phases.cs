namespace Benchside.Content;

/// <summary>Each competition is one unbroken road of phases that the engine can walk, year after year.</summary>
public sealed class Check_Phases : IContentCheck
{
    public IEnumerable<string> Run(BuiltContent built)
    {
        foreach (var competition in built.Data.COMPETITION.lst)
        {
            var rows = built.Data.Competition_phase.WithId_competition(competition.id);
            var phases = built.Data.Phases(competition.id);
            if (phases.Count != rows.Count || !rows.SequenceEqual(phases))
                yield return $"{competition.Named()}: {phases.Count} of its {rows.Count} phases follow one another in competition_phase";
            foreach (string fault in phases.SelectMany(Shape).Concat(Road(competition, phases)))
                yield return $"{competition.Named()}: {fault}";
        }
    }

    private static IEnumerable<string> Shape(CCompetition_phase phase)
    {
        if (phase.num_groups < 1 || phase.num_teams != phase.teams_x_group * phase.num_groups)
            yield return $"competition_phase {phase.id}: {phase.num_teams} clubs are not {phase.num_groups} groups of {phase.teams_x_group}";
        if (!Enum.IsDefined(phase.Format) || phase.n_competition_phase_format == 0)
            yield return $"competition_phase {phase.id}: n_competition_phase_format {phase.n_competition_phase_format} does not exist, the phase would never end";
        if (IsTies(phase) && phase.teams_x_group is not (2 or 4 or 8 or 16))
            yield return $"competition_phase {phase.id}: no bracket has {phase.teams_x_group} clubs";
        if (!IsTies(phase) && phase.n_competition_phase_format is not ((short)N_COMPETITION_PHASE_FORMAT.c or (short)N_COMPETITION_PHASE_FORMAT.cf
                or (short)N_COMPETITION_PHASE_FORMAT.cfc))
            yield return $"competition_phase {phase.id}: a table is not played in the format {phase.n_competition_phase_format}";
        if (phase.is_active)
            yield return $"competition_phase {phase.id}: is_active is set by the new game";
    }

    private static IEnumerable<string> Road(CCOMPETITION competition, List<CCompetition_phase> phases)
    {
        if (phases.Count == 0)
            yield break;
        foreach (var (phase, next) in phases.Zip(phases.Skip(1)))
        {
            if (!IsTies(next))
                yield return $"competition_phase {next.id}: only the first phase may be a table";
            if (IsTies(phase) && next.num_teams * 2 != phase.num_teams)
                yield return $"competition_phase {next.id}: {next.num_teams} clubs cannot come out of {phase.num_teams}";
            if (next.initial_date <= phase.end_date)
                yield return $"competition_phase {next.id}: starts on {next.initial_date:d MMM}, before the last one has ended on {phase.end_date:d MMM}";
        }
        bool groupsAllowed = competition.id is 1 or 114 || competition.Type is N_COMPETITION_TYPE.ContinentalSecondary or N_COMPETITION_TYPE.ContinentalThird;
        if (phases[0].Type == N_COMPETITION_PHASE_TYPE.Groups && !groupsAllowed)
            yield return $"competition_phase {phases[0].id}: no road leads out of groups here";
        bool isCup = competition.Type is N_COMPETITION_TYPE.Cup or N_COMPETITION_TYPE.SuperCup;
        if (!isCup && (phases[0].n_competition_phase_global != (int)N_COMPETITION_PHASE_GLOBAL.RegularSeason || IsTies(phases[0]) || phases.Count < 2))
            yield return "it needs a regular season and then a play-off";
        if (phases[^1].num_teams != 2 || phases[^1].n_competition_phase_global != (int)N_COMPETITION_PHASE_GLOBAL.Final)
            yield return $"competition_phase {phases[^1].id}: the last phase must be a final of two clubs";
    }

    public static bool IsTies(CCompetition_phase phase) => phase.Type == N_COMPETITION_PHASE_TYPE.PlayOff;
}
