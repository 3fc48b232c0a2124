using System.Collections;

namespace Benchside.Logic;

/// <content>The best of a month and of a season in the competitions that the player follows.</content>
public sealed partial class Manager_News
{
    private static readonly (BplayerStatType Stat, bool IsUnder23, N_HAPPEN_EVENT Award, string? Achievement)[] SeasonAwards =
    [
        (BplayerStatType.Performance_Index_Rating, false, N_HAPPEN_EVENT.Player_MVP_Season, Achievements.KEY_FRANCHISE_PLAYER),
        (BplayerStatType.Score, false, N_HAPPEN_EVENT.Player_Score_Season, Achievements.KEY_SCORING_MACHINE),
        (BplayerStatType.Rebounds, false, N_HAPPEN_EVENT.Player_Rebounds_Season, Achievements.KEY_REBOUNDER),
        (BplayerStatType.Assists, false, N_HAPPEN_EVENT.Player_Assists_Season, Achievements.KEY_ASSISTS_DELIVERY),
        (BplayerStatType.Performance_Index_Rating, true, N_HAPPEN_EVENT.Player_Junior_Season, null),
    ];

    /// <param name="month">1 to 12.</param>
    public void GenerateMonthlyNews(int month)
    {
        foreach (var league in DAO_Social_follower.GetFollowedCompetitions())
            if (league.Type == N_COMPETITION_TYPE.League
                && DAO_Stats_match_bplayer.GetBestBplayerStatsByStatType(DAO_Stats_match_bplayer.GetStatsMatchBplayersMonthFromCompetition(month, league.id), BplayerStatType.Performance_Index_Rating) is { bPlayer: { } best })
                manager_Happens.TriggerHappen(N_HAPPEN_EVENT.Player_MVP_Month, id_bplayer: best.id, id_competition: league.id);
    }

    public IEnumerator GenerateNewsEndSeason()
    {
        long mine = DAO_TEAM.GetMyTeam()?.id ?? 0;
        foreach (var competition in DAO_Social_follower.GetFollowedCompetitions())
        {
            if (DAO_Competition_phase.GetCompetitionPhaseByCompetitionPhaseGlobal(competition.id, N_COMPETITION_PHASE_GLOBAL.RegularSeason) is { } phase)
                GiveAwards(competition, phase, mine);
            if (DAO_Competition_achievement_coach.GetAchievementByCompetitionAndSeason(competition.id, DAO_Save_game.GetCurrentSeasonStringFormat()) is { } coach && coach.id_team_coach == mine)
                Achievements.UnlockAchievement(Achievements.KEY_COACH_OF_THE_SEASON);
        }
        yield break;
    }

    private void GiveAwards(CCOMPETITION competition, CCompetition_phase phase, long mine)
    {
        foreach (var (stat, isUnder23, award, achievement) in SeasonAwards)
        {
            if (DAO_Stats_phase_bplayer.GetBestPlayerStatFromCompetitionByStatType(competition.id, phase.id, stat, false, isUnder23) is not { bPlayer: { } winner })
                continue;
            manager_Happens.TriggerHappen(award, id_bplayer: winner.id, id_competition: competition.id);
            if (achievement is not null && DAO_Stats_phase_bplayer.GetTeamOfPhase(winner, phase.id) == mine)
                Achievements.UnlockAchievement(achievement);
        }
    }
}
