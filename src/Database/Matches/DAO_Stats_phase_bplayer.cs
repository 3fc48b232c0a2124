namespace Benchside.Database;

public static partial class DAO_Stats_phase_bplayer
{
    public static DaoList<CStats_phase_bplayer> Fill() => throw new NotImplementedException();

    public static List<CStats_phase_bplayer> GetStatsPhaseBplayerByPhase(long id_Bplayer, long id_Phase, bool junior) => throw new NotImplementedException();

    public static CStats_phase_bplayer? GetStatsPhaseBplayerByPhaseAndTeam(long id_Bplayer, long id_Phase, long id_team, bool junior) => throw new NotImplementedException();

    public static float GetStatFromStatType(CStats_phase_bplayer? stats, BplayerStatType statType) => throw new NotImplementedException();

    public static List<CStats_phase_bplayer> GetGlobalStatsFromCompetitionPhaseOrderedByStatType(CCompetition_phase competitionPhase, BplayerStatType statType, bool normalizeByMatchesPlayed, bool junior) => throw new NotImplementedException();

    public static CBplayerStat? GetGlobalBestBplayerFromTeamByStatType(long id_Team, BplayerStatType statType, bool junior) => throw new NotImplementedException();

    public static CBplayerStat? GetBestPlayerStatFromCompetitionByStatType(long id_competition, long id_regularLeaguePhase, BplayerStatType statType, bool junior, bool isUnder23) => throw new NotImplementedException();

    public static CBplayerStat? GetBestPlayerStatFromCompetitionAndTeamByStatType(long id_competition, long id_team, long id_regularLeaguePhase, BplayerStatType statType, bool junior, bool isUnder23) => throw new NotImplementedException();

    public static CStats_phase_bplayer? GetGlobalPhaseStatsByBplayer(CBplayer? player, bool junior) => throw new NotImplementedException();
}
