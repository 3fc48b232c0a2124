using static Benchside.Logic.MainCoachGoalReputation;

namespace Benchside.Logic;

// The goal that the board set for the season, what the season is worth, and whether the manager may stay.
public sealed partial class Manager_User
{
    /// <summary>Levels above (positive) or below (negative) the goal of the season.</summary>
    public int CheckUserTeamGoal_Difference()
    {
        var team = MyTeam;
        var goal = DAO_TEAM.GetTeamLeagueGoalByReputation(team.id, true);
        bool isCollege = DAO_TEAM.IsNCAATeam(team.id);
        if (isCollege || goal is TeamGoal.semifinal or TeamGoal.title)
        {
            // How far it came in the play-offs: 3 champion, 2 finalist, 1 in the semifinals, 0 not as far.
            int reached = LevelInPlayoffs(team, out bool isInPlayoffs);
            if (isCollege)
                return goal != TeamGoal.playoff ? 0 : reached > 0 || isInPlayoffs ? reached : -1;
            if (goal == TeamGoal.semifinal && reached > 0)
                return reached - 1;
            if (goal == TeamGoal.title && reached > 0)
                return reached == 3 ? 0 : -1;
        }
        return DAO_TEAM.GetCurrentTeamLeagueGoal(team, goal) - goal;
    }

    public bool CheckUserTeamGoal() => CheckUserTeamGoal_Difference() >= 0;

    /// <summary>Settles the season's goal, once. Missing it costs reputation only in a hard game.</summary>
    /// <returns>Whether the goal is met.</returns>
    public bool SetUserTeamGoal()
    {
        int difference = CheckUserTeamGoal_Difference();
        if (InsertCurrentUserAchievement(-1, "", ManagerAchievementType.TeamGoalCompleted)
            && (difference >= 0 || DAO_Save_game.GetGameDifficulty() == N_GAME_DIFFICULTY.HARD))
            UpdateCurrentUserReputation(difference >= 0 ? team_goal : difference == -1 ? team_goal_fail_1 : team_goal_fail_2);
        return difference >= 0;
    }

    /// <summary>How often he achieved it this season.</summary>
    public int GetTimesManagerAchievementAchieved(ManagerEvaluationAchievement achievement)
    {
        var team = MyTeam;
        var league = DAO_COMPETITION.GetCompetitionByTeamAndType(team.id, N_COMPETITION_TYPE.League, false);
        return achievement switch
        {
            ManagerEvaluationAchievement.CoachMonth => league is null ? 0 : Enumerable.Range(1, 12).Count(month => IsBestOfMonth(league, team, month)),
            ManagerEvaluationAchievement.CoachYear => league is not null && DAO_Competition_achievement_coach
                .GetAchievementByCompetitionAndSeason(league.id, DAO_Save_game.GetCurrentSeasonStringFormat())?.id_team_coach == team.id ? 1 : 0,
            ManagerEvaluationAchievement.CompetitionWin => WonCompetitions(team).Count(),
            ManagerEvaluationAchievement.Objective => CheckUserTeamGoal() ? 1 : 0,
            ManagerEvaluationAchievement.Wins => DAO_Competition_phase_team.GetWinsFromTeam(team.id),
            _ => 0,
        };
    }

    /// <param name="achievement">Titles are worth what their competitions are, however many there are.</param>
    public int GetPointsManagerAchievement(ManagerEvaluationAchievement achievement, int times) => achievement switch
    {
        ManagerEvaluationAchievement.CoachMonth => times * Points(best_coach_month),
        ManagerEvaluationAchievement.CoachYear => times * Points(best_coach_year),
        ManagerEvaluationAchievement.CompetitionWin => WonCompetitions(MyTeam).Sum(competition => Points(TitleOf(competition.Type))),
        ManagerEvaluationAchievement.Objective => times * Points(team_goal),
        ManagerEvaluationAchievement.Wins => times * Points(DAO_Save_game.GetRulesType() == N_RULE_TYPE.NBA ? NBA_match_win : FIBA_match_win),
        _ => 0,
    };

    /// <summary>All that the season has earned him so far.</summary>
    public ushort GetCurrentUserReputationSeason() => (ushort)Math.Clamp(
        Enum.GetValues<ManagerEvaluationAchievement>().Sum(item => GetPointsManagerAchievement(item, GetTimesManagerAchievementAchieved(item))), 0, ushort.MaxValue);

    /// <summary>
    /// After the last match of the season: whether the board, the fans or the players have had enough of him. Only a hard
    /// game ends that way; the reason is stored, and whoever shows the end of the game is told.
    /// </summary>
    public bool CheckCurrentUserGameOver()
    {
        // A club that keeps no relations has lost patience with nobody.
        bool HasLost(RelationType type) => DAO_Team_relation.GetRelationFromTeam(MyTeam.id) is not null && GetRelationValueCurrentUserByType(type) == 0;
        var reason = CheckUserTeamGoal_Difference() < -2 || HasLost(RelationType.board) ? N_GAME_OVER.Objectives
            : HasLost(RelationType.fans) ? N_GAME_OVER.Trust_fans
            : HasLost(RelationType.bplayers) ? N_GAME_OVER.Trust_bplayers
            : N_GAME_OVER.None;
        if (reason == N_GAME_OVER.None)
            return false;
        AnalyticsTracker.TrackEvent(AnalyticsCategoty.GameProgress, "Game Over", reason.ToString(), 1);
        if (DAO_Save_game.GetGameDifficulty() != N_GAME_DIFFICULTY.HARD)
            return false;
        DAO_Save_game.GetCurrentSavegame()!.UpdateN_game_over((short)reason);
        EventManager.TriggerEvent(new GameEvent_GameOver());
        return true;
    }

    private static int LevelInPlayoffs(CTEAM team, out bool isInPlayoffs)
    {
        isInPlayoffs = false;
        if (DAO_COMPETITION.GetCompetitionByTeamAndType(team.id, N_COMPETITION_TYPE.League, false) is not { } league)
            return 0;
        if (DAO_TEAM.GetChampionFromCompetition(league.id) == team)
            return 3;
        if (DAO_TEAM.GetFinalistFromCompetition(league.id) == team)
            return 2;
        bool IsIn(CCompetition_phase? phase) => phase is not null && DAO_Competition_phase_team.GetTeamPhase(phase.id, team.id, false) is not null;
        var last = DAO_Competition_phase.GetLastPhaseFromCompetition(league.id);
        var semifinals = last is null ? null : DAO_Competition_phase.GetCompetition_phase(last.id_phase_previous);
        isInPlayoffs = semifinals is null || IsIn(DAO_Competition_phase.GetFirstPhasePlayoffFromCompetition(league.id));
        return semifinals is { Type: N_COMPETITION_PHASE_TYPE.PlayOff } && IsIn(semifinals) ? 1 : 0;
    }

    private bool IsBestOfMonth(CCOMPETITION league, CTEAM team, int month)
    {
        long best = 0;
        foreach (var global in (N_COMPETITION_PHASE_GLOBAL[])[N_COMPETITION_PHASE_GLOBAL.RegularSeason, N_COMPETITION_PHASE_GLOBAL.RegularSeason2])
            if (DAO_Competition_phase.GetCompetitionPhaseByCompetitionPhaseGlobal(league.id, global) is { } phase)
                best = managerTeam.GetBestTeamOfMonth(DAO_Stats_match.GetStatsMatchMonthFromPhase(month, phase.id, false), best).id_team;
        return best == team.id;
    }

    private static IEnumerable<CCOMPETITION> WonCompetitions(CTEAM team) =>
        DAO_COMPETITION.GetCompetitionsFromTeam(team.id, false).Where(competition => DAO_TEAM.GetChampionFromCompetition(competition.id) == team);

    private static MainCoachGoalReputation TitleOf(N_COMPETITION_TYPE type) => type switch
    {
        N_COMPETITION_TYPE.League => league_champion,
        N_COMPETITION_TYPE.ContinentalPrimary => ContinentalPrimary_champion,
        N_COMPETITION_TYPE.Cup => cup_champion,
        N_COMPETITION_TYPE.SuperCup => superCup_champion,
        N_COMPETITION_TYPE.ContinentalSecondary => ContinentalSecondary_champion,
        N_COMPETITION_TYPE.ContinentalThird => ContinentalThird_champion,
        _ => none,
    };
}
