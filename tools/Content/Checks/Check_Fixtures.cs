namespace Benchside.Content;

/// <summary>Every phase has all its matches, with the right numbers, and with clubs only where they are known.</summary>
public sealed class Check_Fixtures : IContentCheck
{
    private const int ProfessionalGames = 82;

    public IEnumerable<string> Run(BuiltContent built)
    {
        foreach (var competition in built.Data.COMPETITION.lst)
            foreach (var (place, phase) in built.Data.Phases(competition.id).Index())
            {
                var matches = built.Data.Match.WithId_phase(phase.id);
                var clubs = place > 0 ? [] : built.Data.Competition_phase_team.WithId_phase(phase.id).Where(row => !row.junior)
                    .ToDictionary(row => ((int)row.num_team, (int)row.group), row => row.id_team);
                var faults = Check_Phases.IsTies(phase) ? Ties(phase, matches) : competition.rule_type == N_RULE_TYPE.NBA ? Professional(matches)
                    : Table(phase, matches);
                foreach (string fault in faults.Concat(Clubs(competition, matches, clubs)))
                    yield return $"{competition.Named()}, competition_phase {phase.id}: {fault}";
            }
    }

    private static IEnumerable<string> Table(CCompetition_phase phase, IReadOnlyList<CMatch> matches)
    {
        string sides = phase.Format.ToString();
        for (int group = 1; group <= phase.num_groups; group++)
        {
            var games = matches.Where(match => match.group == group).CountBy(match => (match.num_team_a, match.num_team_b)).ToDictionary();
            for (short one = 1; one <= phase.teams_x_group; one++)
                for (short other = (short)(one + 1); other <= phase.teams_x_group; other++)
                {
                    int home = games.GetValueOrDefault((one, other)), away = games.GetValueOrDefault((other, one));
                    if (home + away != sides.Length || Math.Abs(home - away) > sides.Length % 2)
                        yield return $"numbers {one} and {other} of group {group} meet {home} times there and {away} times here";
                }
        }
    }

    private static IEnumerable<string> Professional(IReadOnlyList<CMatch> matches)
    {
        var home = matches.CountBy(match => match.num_team_a).ToDictionary();
        var away = matches.CountBy(match => match.num_team_b).ToDictionary();
        for (short club = 1; club <= 30; club++)
            if (home.GetValueOrDefault(club) != ProfessionalGames / 2 || away.GetValueOrDefault(club) != ProfessionalGames / 2)
                yield return $"number {club} plays {home.GetValueOrDefault(club)} games at home and {away.GetValueOrDefault(club)} away";
        foreach (var match in matches.Where(match => match.group != (match.num_team_a > 15 != match.num_team_b > 15 ? 0 : match.num_team_a > 15 ? 2 : 1)))
            yield return $"match {match.id}: group is {match.group} for numbers {match.num_team_a} and {match.num_team_b}";
    }

    private static IEnumerable<string> Ties(CCompetition_phase phase, IReadOnlyList<CMatch> matches)
    {
        if (phase.teams_x_group is not (2 or 4 or 8 or 16))
            yield break;
        string sides = phase.Format.ToString();
        for (int group = 1; group <= phase.num_groups; group++)
            for (int game = 1; game <= sides.Length; game++)
            {
                var expected = Rounds.Bracket(phase.teams_x_group).Select(tie => sides[game - 1] == 'c' ? tie : (tie.Away, tie.Home));
                var found = matches.Where(match => match.group == group && match.round == game).Select(match => ((int)match.num_team_a, (int)match.num_team_b));
                if (!expected.Order().SequenceEqual(found.Order()))
                    yield return $"game {game} of group {group} does not pair the numbers as a bracket of {phase.teams_x_group} does";
            }
    }

    private static IEnumerable<string> Clubs(CCOMPETITION competition, IReadOnlyList<CMatch> matches, Dictionary<(int, int), long> clubs)
    {
        foreach (var match in matches)
        {
            // Games between the conferences belong to no group.
            long Club(short number) => clubs.GetValueOrDefault((number, match.group != 0 ? match.group : number > 15 ? 2 : 1));
            if (match.id_team_a != Club(match.num_team_a) || match.id_team_b != Club(match.num_team_b))
                yield return $"match {match.id}: the clubs {match.id_team_a} and {match.id_team_b} do not bear the numbers {match.num_team_a} and {match.num_team_b}";
            if (match.id_competition != competition.id)
                yield return $"match {match.id}: id_competition is {match.id_competition}";
        }
    }
}
