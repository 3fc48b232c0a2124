namespace Benchside.Database;

/// <summary>Who starts each period.</summary>
public static class DAO_Team_quarter
{
    public static DaoList<CTeam_quarter> Fill() => DB.Team_quarter.Fill();

    /// <summary>Whether the plan covers every period and the extra time.</summary>
    public static bool TeamHasQuarters(long id_team) => throw new NotImplementedException();

    public static List<CTeam_quarter> GetQuartersFromTeam(long id_team) => throw new NotImplementedException();

    public static CTeam_quarter? GetQuarterFromTeam(long id_team, int numQuarter) => throw new NotImplementedException();
}
