namespace Benchside.Logic;

/// <summary>
/// Tables, phases, draws and titles, and who plays where next season. The database holds a whole season of every
/// competition from the start: its phases, rounds and dates, with numbers in the place of clubs. What happens here only
/// fills clubs in, their ids into the fixtures of their numbers and a row for each into the standings.
/// </summary>
public sealed partial class Manager_Competition : Manager_Base
{
    [GetDependency] private readonly Manager_Finances managerFinances = null!;
    [GetDependency] private readonly Manager_Bplayer manager_Bplayer = null!;
    [GetDependency] private readonly Manager_User managerUser = null!;
    [GetDependency] private readonly Manager_Happens manager_Happens = null!;
    [GetDependency] private readonly Manager_Team manager_Team = null!;
    [GetDependency] private readonly Manager_Employees managerEmployees = null!;
    [GetDependency] private readonly Manager_NCAA manager_NCAA = null!;

    /// <summary>The playing day after which half of the professionals' season is over.</summary>
    private const int HalfSeasonOfProfessionals = 88;

    /// <summary>Ranks the clubs of the phases that were played; ties between two clubs have no table.</summary>
    public void UpdatePhasesRanking(IReadOnlyList<long> phases)
    {
        foreach (long id_phase in phases)
        {
            if (DAO_Competition_phase.GetCompetition_phase(id_phase) is not { Type: N_COMPETITION_PHASE_TYPE.League or N_COMPETITION_PHASE_TYPE.Groups })
                continue;
            foreach (int group in DAO_COMPETITION.GetGroupsFromCompetitionPhase(id_phase, false))
                foreach (bool junior in (bool[])[false, true])
                    RecalculatePhaseRankings(DAO_Competition_phase_team.GetTeamsPhaseFromCompetitionPhaseAndGroup(id_phase, group, junior));
        }
    }

    /// <param name="phaseTeams">One side of one group.</param>
    public static void RecalculatePhaseRankings(List<CCompetition_phase_team> phaseTeams)
    {
        DAO_Competition_phase_team.SortPhaseTeamsByStats(phaseTeams);
        for (int i = 0; i < phaseTeams.Count; i++)
        {
            short ranking = (short)(i + 1);
            if (phaseTeams[i].ranking != 0)
                phaseTeams[i].UpdateLast_ranking_change((short)(phaseTeams[i].ranking - ranking));
            phaseTeams[i].UpdateRanking(ranking);
        }
    }

    /// <summary>Draws the cup of a league at half season, and ends the phases that are over.</summary>
    /// <param name="phases">Those that were played today.</param>
    /// <param name="rounds">The rounds that were played today, with their competition.</param>
    public void CheckPhases(IReadOnlyList<long> phases, IReadOnlyList<(long id_competition, int round)> rounds)
    {
        foreach (long id_phase in phases)
        {
            if (DAO_Competition_phase.GetCompetition_phase(id_phase) is not { } phase
                || DAO_COMPETITION.GetCompetition(phase.id_competition) is not { } competition)
                continue;
            var phaseTeams = DAO_Competition_phase_team.GetTeamsPhaseFromCompetitionPhase(id_phase, false);
            if (phaseTeams.Count == 0)
            {
                ULog.Log(ULogFilter.Generation, $"phaseTeams 0! :: id_phase {id_phase} :: competition {phase.id_competition}");
                continue;
            }
            if (phase.Type == N_COMPETITION_PHASE_TYPE.PlayOff)
                RemoveUnnecessaryMatches(phase, phaseTeams);
            else if (competition.Type == N_COMPETITION_TYPE.League)
                CheckIsFirstLoopFinished(competition, phase, phaseTeams, rounds);
            CheckIsPhaseFinished(competition, phase, phaseTeams);
        }
    }

    /// <summary>Half of the matches of a league are played when everybody has met everybody once.</summary>
    /// <returns>0 for a league whose first half nobody asks about.</returns>
    public static int GetLastRoundFirstLoop(CCompetition_phase phase, int clubs)
    {
        if (DAO_COMPETITION.IsNBA(phase.id_competition))
            return HalfSeasonOfProfessionals;
        if (DAO_COMPETITION.IsNCAA(phase.id_competition))
            return 0;
        // With an odd number somebody rests in each round, which makes one more.
        int last = (clubs + clubs % 2) / Math.Max(phase.num_groups, (short)1) - 1;
        return DAO_COMPETITION.IsChileLeague(phase.id_competition) ? 2 * last : last;
    }

    private void CheckIsFirstLoopFinished(CCOMPETITION competition, CCompetition_phase phase, List<CCompetition_phase_team> phaseTeams,
        IReadOnlyList<(long id_competition, int round)> rounds)
    {
        int last = GetLastRoundFirstLoop(phase, phaseTeams.Count);
        // A round may be spread over several days: the table is right for a draw only after the last of them.
        var today = DAO_Save_game.GetCurrentDate().Date;
        if (last == 0 || !rounds.Contains((phase.id_competition, last))
            || DAO_Match.GetAllMatchesFromPhaseRound(phase.id, last).Exists(match => match.date.Date > today))
            return;
        if (!DAO_COMPETITION.IsNBA(competition.id) && DAO_COMPETITION.GetCompetition(competition.cup) is { n_cup_qualifying_type: FromHalfSeason } cup)
            DrawCup(competition, cup, phase, phaseTeams);
        if (phaseTeams.Exists(DAO_Competition_phase_team.IsMyTeam))
            manager_Happens.TriggerHappen(N_HAPPEN_EVENT.PressConference_end_first_loop);
    }

    private void DrawCup(CCOMPETITION league, CCOMPETITION cup, CCompetition_phase leaguePhase, List<CCompetition_phase_team> phaseTeams)
    {
        if (DAO_Competition_phase.GetFirstPhaseFromCompetition(cup.id) is not { } phase)
        {
            ULog.Log(ULogFilter.Game, $"Competition Cup first phase Cup NULL. Id competition league -> {league.id}");
            return;
        }
        if (DAO_Competition_phase_team.GetTeamsPhaseFromCompetitionPhase(phase.id, false).Count > 0)
            return;
        InsertCupPhaseTeams(cup, phase, leaguePhase, phaseTeams);
        phase.UpdateIs_active(true);
        if (phase.num_teams > 3)
            QueueInfo(UI_TYPE.Competition_Raffle, cup, phase);
    }

    /// <summary>Takes the clubs out of the games that a decided tie no longer needs, so that they are never played.</summary>
    private static void RemoveUnnecessaryMatches(CCompetition_phase phase, List<CCompetition_phase_team> phaseTeams)
    {
        var winners = phaseTeams.Where(row => DAO_Competition_phase.IsTeamQualifiedPhasePlayOff(phase, row)).Select(row => row.id_team).ToHashSet();
        if (winners.Count == 0)
            return;
        foreach (var match in DB.Match.WithId_phase(phase.id))
            if ((winners.Contains(match.id_team_a) || winners.Contains(match.id_team_b))
                && DAO_Stats_match.GetStatsFromMatch(match.id, false) is not { ended: 1 })
                SetTeams(match, 0, 0);
    }

    private static void SetTeams(CMatch match, long id_team_a, long id_team_b)
    {
        match.UpdateId_team_a(id_team_a);
        match.UpdateId_team_b(id_team_b);
    }

    /// <summary>Keeps a screen for the next stop of the calendar, if the user follows the competition.</summary>
    /// <param name="extraData">The champion's id where the competition ends.</param>
    private static void QueueInfo(UI_TYPE screen, CCOMPETITION competition, CCompetition_phase phase, long extraData = -1)
    {
        if (DAO_Social_follower.IsFollowingCompetition(competition, false))
            EventManager.TriggerEvent(new GameEvent_UI_QueuePendingInfo(screen,
                new UIData_COMPETITION { competition = competition, competitionPhase = phase, ExtraData = extraData }));
    }
}
