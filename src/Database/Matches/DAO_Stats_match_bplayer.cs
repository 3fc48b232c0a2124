namespace Benchside.Database;

public static partial class DAO_Stats_match_bplayer
{
    public static DaoList<CStats_match_bplayer> Fill() => throw new NotImplementedException();

    public static List<CStats_match_bplayer> GetStatsMatchBplayerFromMatchAndTeam(long id_team, long id_match, bool junior) => throw new NotImplementedException();

    public static List<CStats_match_bplayer> GetAllBplayerMatchStatsByTeam(long id_match, long id_team, bool junior) => throw new NotImplementedException();

    public static CStats_match_bplayer? GetStatsMatchBplayerFromMatch(long id_Bplayer, long id_match, bool junior) => throw new NotImplementedException();

    public static List<CStats_match_bplayer> GetStatsMatchBplayersFromRound(long id_phase, int group, int round, bool junior) => throw new NotImplementedException();

    public static List<CStats_match_bplayer> GetStatsMatchBplayersMonthFromPhase(int month, long id_phase, bool junior) => throw new NotImplementedException();

    public static List<CStats_match_bplayer> GetStatsMatchBplayersLastWeekFromPhase(long id_phase, bool junior) => throw new NotImplementedException();

    public static List<CStats_match_bplayer> GetStatsMatchBplayersMonthFromPhaseAndGroup(int month, long id_phase, int group, bool junior) => throw new NotImplementedException();

    public static List<CStats_match_bplayer> GetStatsMatchBplayersMonthFromCompetition(int month, long id_competition, bool junior) => throw new NotImplementedException();

    public static List<CStats_match_bplayer> GetStatsMatchBplayersFromCompetition(long id_competition, bool junior) => throw new NotImplementedException();

    public static short GetPerformanceIndexRatingBplayerFromMatch(CStats_match_bplayer? stats) => throw new NotImplementedException();

    public static int GetBplayerTotalRebounds(CStats_match_bplayer stats) => throw new NotImplementedException();

    public static int GetBplayerFoulsCommited(CStats_match_bplayer stats) => throw new NotImplementedException();

    public static int GetBplayerFreeThrowsMissed(CStats_match_bplayer stats) => throw new NotImplementedException();

    public static int GetBplayerTwoPointsMissed(CStats_match_bplayer stats) => throw new NotImplementedException();

    public static int GetBplayerThreePointsMissed(CStats_match_bplayer stats) => throw new NotImplementedException();

    public static int GetBplayerThrowsMissed(CStats_match_bplayer stats) => throw new NotImplementedException();

    public static bool IsTripleDouble(CStats_match_bplayer stats) => throw new NotImplementedException();

    public static CBplayerStat[] GetBPlayersStatsOrderedByStatType(IReadOnlyCollection<CStats_match_bplayer> stats, BplayerStatType statType) => throw new NotImplementedException();

    public static CBplayerStat? GetBestBplayerStatsByStatType(IReadOnlyCollection<CStats_match_bplayer> stats, BplayerStatType statType) => throw new NotImplementedException();

    public static (float points, float rebounds, float assists, float blocks, float rating) GetBPlayersStatsSummationFromList(IReadOnlyCollection<CStats_match_bplayer> stats, long id_bplayer) => throw new NotImplementedException();

    public static string GetStatName(BplayerStatType stat) => throw new NotImplementedException();
}
