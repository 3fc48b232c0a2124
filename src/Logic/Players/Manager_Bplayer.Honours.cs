using System.Collections;

namespace Benchside.Logic;

/// <content>Honours of months and seasons, and what they are worth to the shirt of a player.</content>
public sealed partial class Manager_Bplayer
{
    public void Achievement_Add(long id_bplayer, long id_team, long id_competititon, N_BPLAYER_ACHIEVEMENT_TYPE achievement) =>
        DAO_Insert.Bplayer_achievement(new()
        {
            id_bplayer = id_bplayer,
            id_team = id_team,
            id_competition = id_competititon,
            date = DAO_Save_game.GetCurrentDate(),
            bplayer_achievement_type = achievement,
        });

    /// <summary>The squad has won a title.</summary>
    public void Achievements_AddCompetitionWinByTeam(long id_team, CCOMPETITION competition)
    {
        bool isMine = DAO_TEAM.IsMyTeam(id_team);
        foreach (var player in SeniorsOf(id_team))
        {
            if (isMine)
            {
                var points = RetireNumber_GetOrCreateNewPointsRegistry(id_team, player.id);
                points.UpdateTitle_number(points.title_number + 1);
                points.UpdateLast_dorsal(player.Data.dorsal);
            }
            Achievement_Add(player.id, id_team, competition.id, N_BPLAYER_ACHIEVEMENT_TYPE.CompetitionWin);
        }
    }

    /// <summary>On the first of a month: the best of the last one in the competitions of the user's club.</summary>
    public IEnumerator Achievements_AddMonthStatsMyTeam()
    {
        if (DAO_TEAM.GetMyTeam() is not { } team)
            yield break;
        int month = DAO_Save_game.GetCurrentDate().AddDays(-1).Month;
        foreach (var competition in DAO_COMPETITION.GetCompetitionsFromTeam(team.id, false))
        {
            var rows = DAO_Stats_match_bplayer.GetStatsMatchBplayersMonthFromCompetition(month, competition.id);
            if (DAO_Stats_match_bplayer.GetBestBplayerStatsByStatType(rows, BplayerStatType.Performance_Index_Rating) is not { bPlayer: { } best } mvp)
                continue;
            if (DAO_Bplayer.IsMyBplayer(best))
            {
                var points = RetireNumber_GetOrCreateNewPointsRegistry(team.id, best.id);
                points.UpdateMonth_mvp(points.month_mvp + 1);
                manager_Finances.PayPlayerBonusContractMVPMonth(best);
                TellOfMonth(best, competition, BplayerStatType.Performance_Index_Rating, mvp.stat, 1, "Best MVP");
            }
            Achievement_Add(best.id, best.Data.id_team, competition.id, N_BPLAYER_ACHIEVEMENT_TYPE.MonthMVP);
            foreach (var award in SeasonAward.Leaders)
            {
                if (DAO_Stats_match_bplayer.GetBestBplayerStatsByStatType(rows, award.Stat) is not { bPlayer: { } leader } lead
                    || !DAO_Bplayer.IsMyBplayer(leader))
                    continue;
                var points = RetireNumber_GetOrCreateNewPointsRegistry(team.id, leader.id);
                points.UpdateMonth_best_stat(points.month_best_stat + 1);
                TellOfMonth(leader, competition, award.Stat, lead.stat, 0, award.MonthTitle!);
            }
        }
    }

    private void TellOfMonth(CBplayer player, CCOMPETITION competition, BplayerStatType stat, float value, int decimals, string title)
    {
        AnalyticsTracker.TrackEvent(AnalyticsCategoty.GameProgress, title, $"Player id: {player.id}", 1);
        TellOfHonour(N_HAPPEN_EVENT.MyTeam_PlayerMonthAchievement, player, competition.id, stat, value, decimals);
    }

    private void TellOfHonour(N_HAPPEN_EVENT honour, CBplayer player, long id_competition, BplayerStatType stat, float value, int decimals) =>
        manager_Happens.TriggerHappen(honour, id_bplayer: player.id, id_competition: id_competition,
            extraData1: LocaleManager.InSentence(DAO_Stats_match_bplayer.GetStatName(stat)), extraData2: LocaleManager.formatNumber(value, decimals,
                LocaleManager.RoundNumberType.floor));

    /// <summary>The best of a league's season; only of the user's own league.</summary>
    public void Achievements_AddCompetitionLeagueEndStats(IReadOnlyList<CCompetition_phase_team> phase_teams)
    {
        if (DAO_TEAM.GetMyTeam() is not { } team || !phase_teams.Any(row => row.id_team == team.id))
            return;
        var (competition, phase) = (phase_teams[0].id_competition, phase_teams[0].id_phase);
        if (Best(BplayerStatType.Performance_Index_Rating) is not { bPlayer: { } best } mvp)
            return;
        Achievement_Add(best.id, DAO_Stats_phase_bplayer.GetTeamOfPhase(best, phase), competition, N_BPLAYER_ACHIEVEMENT_TYPE.SeasonMVP);
        if (DAO_Bplayer.IsMyBplayer(best) && mvp.matches > 0)
        {
            var points = RetireNumber_GetOrCreateNewPointsRegistry(team.id, best.id);
            points.UpdateSeason_mvp(points.season_mvp + 1);
            manager_Finances.PayPlayerBonusContractMVPSeason(best);
            TellOfHonour(N_HAPPEN_EVENT.MyTeam_PlayerSeasonAchievement, best, competition, BplayerStatType.Performance_Index_Rating, mvp.stat / mvp.matches, 1);
        }
        foreach (var award in SeasonAward.Leaders)
        {
            if (Best(award.Stat) is not { bPlayer: { } leader, matches: > 0 } lead || !DAO_Bplayer.IsMyBplayer(leader))
                continue;
            var points = RetireNumber_GetOrCreateNewPointsRegistry(team.id, leader.id);
            points.UpdateSeason_best_stat(points.season_best_stat + 1);
            TellOfHonour(N_HAPPEN_EVENT.MyTeam_PlayerSeasonAchievement, leader, competition, award.Stat, lead.stat / lead.matches, 0);
        }

        CBplayerStat? Best(BplayerStatType stat) => DAO_Stats_phase_bplayer.GetBestPlayerStatFromCompetitionByStatType(competition, phase, stat, false, false);
    }

    /// <summary>One more season in the colours of the user's club.</summary>
    public void Achievements_AddSeasonEnd()
    {
        if (DAO_TEAM.GetMyTeam() is not { } team)
            return;
        foreach (var player in (IEnumerable<CBplayer>)[.. SeniorsOf(team.id), .. DAO_Bplayer.GetPlayersFromTeam(team.id, true)])
        {
            var points = RetireNumber_GetOrCreateNewPointsRegistry(team.id, player.id);
            points.UpdateSeasons(points.seasons + 1);
            points.UpdateLast_dorsal(player.Data.dorsal);
        }
    }
}
