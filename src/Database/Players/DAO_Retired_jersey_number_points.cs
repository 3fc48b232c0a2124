namespace Benchside.Database;

/// <summary>What a player has done for a club, and the points that count towards a retired shirt.</summary>
public static class DAO_Retired_jersey_number_points
{
    public static DaoList<CRetired_jersey_number_points> Fill() => DB.Retired_jersey_number_points.Fill();

    public static Rows<CRetired_jersey_number_points> GetPlayersFromTeam_All(long id_team) => DB.Retired_jersey_number_points.WithId_team(id_team);

    public static CRetired_jersey_number_points? GetPointsFromTeamAndBplayer(long id_team, long id_bplayer) => throw new NotImplementedException();

    /// <summary>One row for each club.</summary>
    public static Rows<CRetired_jersey_number_points> GetPointsFromBplayer(long id_bplayer) => DB.Retired_jersey_number_points.WithId_bplayer(id_bplayer);

    /// <summary>Those whose shirt the club has not retired.</summary>
    public static List<CRetired_jersey_number_points> GetExistingPlayersFromTeam_NotRetired(long id_team) => throw new NotImplementedException();

    public static int GetPoints_Seasons(CRetired_jersey_number_points points) => throw new NotImplementedException();

    public static int GetPoints_Titles(CRetired_jersey_number_points points) => throw new NotImplementedException();

    public static int GetPoints_MonthBestStat(CRetired_jersey_number_points points) => throw new NotImplementedException();

    public static int GetPoints_MonthMVP(CRetired_jersey_number_points points) => throw new NotImplementedException();

    public static int GetPoints_SeasonBestStat(CRetired_jersey_number_points points) => throw new NotImplementedException();

    public static int GetPoints_SeasonMVP(CRetired_jersey_number_points points) => throw new NotImplementedException();

    public static int GetPoints_Total(CRetired_jersey_number_points points) => throw new NotImplementedException();
}
