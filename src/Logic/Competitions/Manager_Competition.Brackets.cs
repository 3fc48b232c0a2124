namespace Benchside.Logic;

// From one knock-out round to the next. Every tie has a position in the bracket; two neighbours feed one tie of the
// next round, in which the better seed takes the first side.
public sealed partial class Manager_Competition
{
    /// <param name="numMatch">The tie's position.</param>
    public sealed record NumMatchCurrentPhaseTeams(int numMatch, long id_team_a, long id_team_b);

    /// <summary>A club that goes through.</summary>
    /// <param name="numMatch">The position of its next tie.</param>
    /// <param name="num_team">Its number there; 0 until it has a rival.</param>
    /// <param name="ranking">Its seed.</param>
    public sealed record NumMatchNextPhaseTeam(int numMatch, short num_team, long id_team, short ranking, short group);

    /// <param name="match">The first game of a tie.</param>
    /// <returns>Its position; 0 where order doesn't matter, as between two semi-finals.</returns>
    public static int GetNumMatch(CMatch match, int matchesPerRound)
    {
        int[] seeds = matchesPerRound switch { 8 => [1, 8, 5, 4, 2, 7, 6, 3], 4 => [1, 4, 2, 3], _ => [] };
        if (seeds.Length > 0)
            return Array.FindIndex(seeds, seed => match.num_team_a == seed || match.num_team_b == seed) + 1;
        if (DAO_COMPETITION.IsBnxtLeague(match.id_competition))
            return DAO_Competition_phase.GetCompetition_phase(match.id_phase) is { } phase
                && DAO_Competition_phase.GetCompetition_phase(phase.id_phase_previous)?.Global == N_COMPETITION_PHASE_GLOBAL.RegularSeason2
                ? HasNumber(match, 1) ? 4 : HasNumber(match, 2) ? 2 : 0
                : 0;
        if (matchesPerRound > 2)
            ULog.Log(ULogFilter.Game, $"GetNumMatch :: matchesPerRound {matchesPerRound} unknown :: Competition id {match.id_competition} -> numMatch = 0");
        return 0;
    }

    /// <summary>Positions go on counting where those of the round before end.</summary>
    /// <param name="teamsPerGroup">Clubs of one bracket in the round that ends.</param>
    public static int GetNextNumMatch(int teamsPerGroup, int numMatch) => (numMatch + 1) / 2 + teamsPerGroup / 2;

    /// <summary>The tie in which the winners of two neighbours meet.</summary>
    /// <param name="matches">First games of the next round.</param>
    /// <param name="index">Which pair of the group it is, from 0.</param>
    /// <returns>Null when the group has fewer ties than pairs.</returns>
    public static CMatch? GetMatchByNumMatch(int numMatch, int group, IEnumerable<CMatch> matches, int index)
    {
        var ties = matches.Where(match => match.group == group).ToList();
        if (ties.Count != 4)
            return ties.OrderBy(match => match.num_team_a).ElementAtOrDefault(index);
        int seed = numMatch switch { 9 => 1, 10 => 4, 11 => 2, 12 => 3, _ => 0 };
        if (ties.Find(match => HasNumber(match, seed)) is { } tie)
            return tie;
        Log.Error($"GetMatchByNumMatch numMatch {numMatch} unknown");
        return ties.ElementAtOrDefault(index);
    }

    /// <summary>Pairs the winners of a round and writes them into the fixtures of the next.</summary>
    private static List<NumMatchNextPhaseTeam> SetTeamsNextPhase(CCompetition_phase next, CCompetition_phase ended, List<CCompetition_phase_team> phaseTeams)
    {
        var winners = Winners(next, ended, phaseTeams);
        var firstGames = DB.Match.WithId_phase(next.id).Where(match => match.round == 1).ToList();
        var placed = new List<NumMatchNextPhaseTeam>();
        for (int group = 1; group <= next.num_groups; group++)
            foreach (var (index, pair) in winners.Where(winner => winner.group == group).OrderBy(winner => winner.numMatch).Chunk(2).Index())
            {
                if (pair is not [var one, var other] || GetMatchByNumMatch(one.numMatch, group, firstGames, index) is not { } match)
                    continue;
                ULog.Log(ULogFilter.Generation,
                    $"SetTeamNextPhase -> Cruce completado match {one.numMatch}: {DAO_TEAM.GetTeam(one.id_team)?.name} vs {DAO_TEAM.GetTeam(other.id_team)?.name}");
                bool isFirstBetter = one.ranking < other.ranking;
                placed.Add(one with { num_team = isFirstBetter ? match.num_team_a : match.num_team_b });
                placed.Add(other with { num_team = isFirstBetter ? match.num_team_b : match.num_team_a });
            }
        UpdateMatchesIdTeamsNextPhase(next, placed);
        return placed;
    }

    private static List<NumMatchNextPhaseTeam> Winners(CCompetition_phase next, CCompetition_phase ended, List<CCompetition_phase_team> phaseTeams)
    {
        var ties = DB.Match.WithId_phase(ended.id).Where(match => match.round == 1)
            .Select(match => new NumMatchCurrentPhaseTeams(GetNumMatch(match, ended.teams_x_group / 2), match.id_team_a, match.id_team_b)).ToList();
        var first = DAO_Competition_phase.GetFirstPhasePlayoffFromCompetition(next.id_competition);
        var winners = new List<NumMatchNextPhaseTeam>();
        // Two clubs wait for the winners of this round; those are seeded behind them.
        bool isSomebodyWaiting = DAO_COMPETITION.IsBnxtLeague(next.id_competition) && first == ended;
        if (isSomebodyWaiting)
            foreach (var row in DAO_Competition_phase_team.GetTeamsPhaseFromCompetitionPhase(next.id, false))
                winners.Add(new(GetNextNumMatch(ended.teams_x_group, row.ranking == 1 ? 1 : 3), 0, row.id_team, row.ranking, row.group));

        // Conferences and regions end where their winners meet.
        bool isGroupless = IsFromGroups(next) && next.Global is N_COMPETITION_PHASE_GLOBAL.FinalFour or N_COMPETITION_PHASE_GLOBAL.Final;
        foreach (var row in phaseTeams)
        {
            if (!DAO_Competition_phase.IsTeamQualifiedPhasePlayOff(ended, row))
                continue;
            int position = ties.Find(tie => tie.id_team_a == row.id_team || tie.id_team_b == row.id_team)?.numMatch ?? 0;
            int seed = first is null ? 0 : DAO_Competition_phase_team.GetTeamPhase(first.id, row.id_team, false)?.ranking ?? 0;
            winners.Add(new(GetNextNumMatch(ended.teams_x_group, position), 0, row.id_team, (short)(seed + (isSomebodyWaiting ? 2 : 0)),
                isGroupless ? (short)1 : row.group));
        }
        return winners;
    }

    private static void UpdateMatchesIdTeamsNextPhase(CCompetition_phase next, List<NumMatchNextPhaseTeam> teams)
    {
        bool isByGroup = !(IsFromGroups(next) && next.Global == N_COMPETITION_PHASE_GLOBAL.Final);
        foreach (var match in DB.Match.WithId_phase(next.id))
        {
            foreach (var team in teams.Where(team => !isByGroup || team.group == match.group))
            {
                if (match.num_team_a == team.num_team)
                    match.UpdateId_team_a(team.id_team);
                if (match.num_team_b == team.num_team)
                    match.UpdateId_team_b(team.id_team);
            }
            if (match.id_team_a == 0 || match.id_team_b == 0)
                continue;
            if (match.id_team_a == match.id_team_b)
                ULog.Log(ULogFilter.Generation, $"ERROR: Dos equipos con la misma ID {match.id_team_a} en un partido!");
            else if (DAO_Match.GetMySide(match) is { } mine && DAO_TEAM.GetTeam(match.id_team_a == mine ? match.id_team_b : match.id_team_a) is { } rival)
            {
                ULog.Log(ULogFilter.Generation, "My next opponent in the play-off: " + rival.name);
                EventManager.TriggerEvent(new GameEvent_UI_NewUserRival(rival));
            }
        }
    }

    /// <summary>Enters the winners into the standings of their next phase. Their ranking there stays their seed.</summary>
    private void InsertMatchesNextPhaseCompetitionsTeams(CCOMPETITION competition, CCompetition_phase next, List<NumMatchNextPhaseTeam> teams)
    {
        foreach (var team in teams)
            Insert(next, team.id_team, team.num_team, team.ranking, team.group);
        if (teams.Exists(team => DAO_TEAM.IsMyTeam(team.id_team)))
            AnnouncePhase(N_HAPPEN_EVENT.MyTeam_Competition_NextPhaseClassified, competition, next);
    }

    /// <summary>The competitions whose play-offs begin in several brackets and end in one.</summary>
    private static bool IsFromGroups(CCompetition_phase phase) =>
        DAO_COMPETITION.IsNBA(phase.id_competition) || DAO_COMPETITION.IsNCAA(phase.id_competition) || DAO_COMPETITION.IsChileLeague(phase.id_competition);

    private static bool HasNumber(CMatch match, int number) => match.num_team_a == number || match.num_team_b == number;
}
