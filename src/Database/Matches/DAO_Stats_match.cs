namespace Benchside.Database;

public static partial class DAO_Stats_match
{
    public static DaoList<CStats_match> Fill() => throw new NotImplementedException();

    public static CStats_match? GetStatsFromMatch(long id_match, bool junior) => throw new NotImplementedException();

    public static string GetResultA_WithLink(CStats_match statsMatch, string uiType) => throw new NotImplementedException();

    public static string GetResultB_WithLink(CStats_match statsMatch, string uiType) => throw new NotImplementedException();

    public static string FormatResult_WithLink(long idMatch, int result, string uiType) => throw new NotImplementedException();

    public static int GetNumMVPsFromBplayer(CBplayer bplayer, bool junior, IReadOnlyCollection<CStats_match>? stats = null) => throw new NotImplementedException();

    public static List<CStats_match> GetStatsMatchFromPhase(long id_phase, bool junior) => throw new NotImplementedException();

    public static List<CStats_match> GetStatsMatchMonthFromPhase(int month, long id_phase, bool junior) => throw new NotImplementedException();

    public static List<CStats_match> GetStatsMatchMonthFromPhaseAndGroup(int month, long id_phase, bool junior, int group) => throw new NotImplementedException();
}
