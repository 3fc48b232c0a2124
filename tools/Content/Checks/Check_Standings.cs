namespace Benchside.Content;

/// <summary>The first phase of each competition is full, every club has its number, and the juniors stand as the seniors do.</summary>
public sealed class Check_Standings : IContentCheck
{
    public IEnumerable<string> Run(BuiltContent built)
    {
        var data = built.Data;
        foreach (var competition in data.COMPETITION.lst)
        {
            var phases = data.Phases(competition.id);
            if (phases.Count == 0)
                continue;
            foreach (var late in phases.Skip(1).SelectMany(phase => data.Competition_phase_team.WithId_phase(phase.id)))
                yield return $"competition_phase_team {late.id}: {competition.Named()} has clubs in a phase that nobody has reached";

            var rows = data.Competition_phase_team.WithId_phase(phases[0].id).Where(row => !row.junior).ToList();
            var juniors = data.Competition_phase_team.WithId_phase(phases[0].id).Where(row => row.junior).ToList();
            bool drawnLater = competition.Type == N_COMPETITION_TYPE.Cup && competition.n_cup_qualifying_type == 1;
            int expected = drawnLater ? 0 : phases[0].num_teams;
            if (rows.Count != expected)
                yield return $"{competition.Named()}: competition_phase_team has {rows.Count} clubs for {expected} places";
            foreach (var twice in rows.GroupBy(row => row.id_team).Where(group => group.Count() > 1))
                yield return $"{competition.Named()}: the club {twice.Key} stands {twice.Count()} times in competition_phase_team";
            // The professionals go on counting in their second conference.
            foreach (var group in rows.GroupBy(row => row.group))
            {
                int first = competition.rule_type == N_RULE_TYPE.NBA && group.Key == 2 ? phases[0].teams_x_group : 0;
                if (group.Key < 1 || !group.Select(row => (int)row.num_team).Order().SequenceEqual(Enumerable.Range(first + 1, phases[0].teams_x_group)))
                    yield return $"{competition.Named()}: the numbers of group {group.Key} do not run from {first + 1} to {first + phases[0].teams_x_group} in competition_phase_team";
            }
            bool playsJuniors = competition.rule_type == N_RULE_TYPE.FIBA && !Check_Phases.IsTies(phases[0]);
            if (!juniors.Select(row => (row.id_team, row.num_team, row.group))
                .SequenceEqual(playsJuniors ? rows.Select(row => (row.id_team, row.num_team, row.group)) : []))
                yield return $"{competition.Named()}: the junior rows of competition_phase_team {(playsJuniors ? "differ from the senior ones" : "must not be there")}";
            foreach (var row in rows.Concat(juniors).Where(row => row.played + row.wins + row.loses + row.ranking != 0))
                yield return $"competition_phase_team {row.id}: the season has not begun, but the counters are not 0";
        }
    }
}
