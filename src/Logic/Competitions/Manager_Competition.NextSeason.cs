using System.Collections;

namespace Benchside.Logic;

// The standings of one season become those of the next.
public sealed partial class Manager_Competition
{
    /// <summary>Two divisions and the clubs that change places between them.</summary>
    private sealed record Exchange(CCOMPETITION Upper, CCOMPETITION Lower, List<CTEAM> Relegated, List<CTEAM> Promoted);

    /// <summary>
    /// Clubs go up and down, phases that are entered during the season lose their clubs, and all results are forgotten.
    /// </summary>
    public IEnumerator UpdateCompetitionPhaseTeams()
    {
        ULog.Log(ULogFilter.Generation, "UpdateCompetitionPhaseTeams");
        var playable = DAO_COMPETITION.GetAllPlayableCompetitions();
        // All tables are read before the first one changes.
        List<Exchange> exchanges = [.. playable.Select(GetExchange).OfType<Exchange>()];
        foreach (var exchange in exchanges)
            ChangeDivisions(exchange);

        foreach (var competition in playable)
        {
            if (competition.id_competition_lower != 0 && DAO_Competition_phase.GetFirstPhaseFromCompetition(competition.id) is { } first)
                RotateNumbers(first);
            foreach (var row in DB.Competition_phase_team.WithId_competition(competition.id))
                if (DAO_Competition_phase.GetCompetition_phase(row.id_phase) is { } phase && KeepsTeams(competition, phase))
                    ForgetResults(row);
                else
                    DAO_Delete.Competition_phase_team(row);
        }
        foreach (var team in exchanges.SelectMany(exchange => exchange.Relegated))
            manager_Team.RemoveTeamPlayersOnRelegation(team);
        yield break;
    }

    /// <summary>Whether a phase knows its clubs before the season begins.</summary>
    private static bool KeepsTeams(CCOMPETITION competition, CCompetition_phase phase)
    {
        if (phase.Type != N_COMPETITION_PHASE_TYPE.PlayOff)
            return phase.Global is not (N_COMPETITION_PHASE_GLOBAL.Top16 or N_COMPETITION_PHASE_GLOBAL.RegularSeason2);
        return DAO_Competition_phase.IsFirstCompetitionPhase(phase) && competition.Type switch
        {
            N_COMPETITION_TYPE.SuperCup => true,
            N_COMPETITION_TYPE.Cup => competition.n_cup_qualifying_type is FromLastTable or SameClubs or FromTwoDivisions,
            _ => competition.n_cup_qualifying_type is FromLastTable or FromTwoDivisions,
        };
    }

    private static Exchange? GetExchange(CCOMPETITION upper)
    {
        if (DAO_COMPETITION.GetCompetition(upper.id_competition_lower) is not { Data.is_playable: true } lower)
            return null;
        var exchange = new Exchange(upper, lower, DAO_TEAM.GetTeamsRelegationFromCompetition(upper), DAO_TEAM.GetTeamsPromotionFromCompetition(lower));
        if (exchange.Relegated.Count == upper.num_descendants && exchange.Promoted.Count == upper.num_descendants)
            return exchange;
        Log.Error("No relegatedTeams && promotionTeams updated for " + upper.name);
        return null;
    }

    /// <summary>Each relegated club takes the place and number of a promoted one, and the other way round; so their juniors.</summary>
    private void ChangeDivisions(Exchange exchange)
    {
        var (upper, lower, relegated, promoted) = exchange;
        if (relegated.Count == 0 || DAO_Competition_phase.GetFirstPhaseFromCompetition(upper.id) is not { } upperPhase
            || DAO_Competition_phase.GetFirstPhaseFromCompetition(lower.id) is not { } lowerPhase)
            return;
        Announce(exchange);
        foreach (var (down, up) in relegated.Zip(promoted))
            foreach (bool junior in (bool[])[false, true])
            {
                CCompetition_phase_team? above = DAO_Competition_phase_team.GetTeamPhase(upperPhase.id, down.id, junior),
                    below = DAO_Competition_phase_team.GetTeamPhase(lowerPhase.id, up.id, junior);
                above?.UpdateId_team(up.id);
                below?.UpdateId_team(down.id);
            }
    }

    /// <summary>While the clubs are still where they were: the user follows the competitions that his club plays in.</summary>
    private void Announce(Exchange exchange)
    {
        var (upper, lower, relegated, promoted) = exchange;
        if (promoted.Exists(DAO_TEAM.IsMyTeam))
            manager_Happens.TriggerHappen(N_HAPPEN_EVENT.MyTeam_Competition_Promotion, id_competition: upper.id);
        if (relegated.Exists(DAO_TEAM.IsMyTeam))
            manager_Happens.TriggerHappen(N_HAPPEN_EVENT.MyTeam_Competition_Relegation, id_competition: lower.id);
        if (!DAO_Social_follower.IsFollowingCompetition(upper, false))
            return;
        foreach (var (happening, teams) in new[] { (N_HAPPEN_EVENT.Competition_Promotions, promoted), (N_HAPPEN_EVENT.Competition_Relegations, relegated) })
            manager_Happens.TriggerHappen(happening, id_competition: upper.id, extraData1: DAO_TEAM.GetTeamListString(teams, nameof(UI_TYPE.Team_Information)));
    }

    /// <summary>
    /// Moves the clubs of a group on by a drawn number of places, four at least either way, so that the fixtures, which stay,
    /// bring other pairings. Fewer than eight clubs have no room for that.
    /// </summary>
    private void RotateNumbers(CCompetition_phase phase)
    {
        foreach (var group in DB.Competition_phase_team.WithId_phase(phase.id).GroupBy(row => row.group))
        {
            int clubs = group.Count(row => !row.junior), step = Random.Next(4, clubs - 4);
            if (clubs < 8)
                continue;
            // Juniors travel with their seniors.
            foreach (var row in group)
                row.UpdateNum_team((short)((row.num_team + step) % clubs + 1));
        }
    }

    private static void ForgetResults(CCompetition_phase_team row)
    {
        row.UpdateRanking(0);
        row.UpdatePlayed(0);
        row.UpdateWins(0);
        row.UpdateLoses(0);
        row.UpdateTotal_points_favour(0);
        row.UpdateTotal_points_against(0);
        row.UpdateWin_streak(0);
        row.UpdateLast_ranking_change(0);
    }
}
