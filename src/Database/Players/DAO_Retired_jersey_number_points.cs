namespace Benchside.Database;

/// <summary>What a player has done for a club, and the points that count towards a retired shirt.</summary>
public static class DAO_Retired_jersey_number_points
{
    public static DaoList<CRetired_jersey_number_points> Fill() => DB.Retired_jersey_number_points.Fill();

    public static Rows<CRetired_jersey_number_points> GetPlayersFromTeam_All(long id_team) =>
        DB.Retired_jersey_number_points.WithId_team(id_team);

    public static CRetired_jersey_number_points? GetPointsFromTeamAndBplayer(long id_team, long id_bplayer) =>
        GetPointsFromBplayer(id_bplayer).FirstOrDefault(row => row.id_team == id_team);

    /// <summary>One row for each club.</summary>
    public static Rows<CRetired_jersey_number_points> GetPointsFromBplayer(long id_bplayer) =>
        DB.Retired_jersey_number_points.WithId_bplayer(id_bplayer);

    /// <summary>Those whose shirt the club has not retired.</summary>
    public static List<CRetired_jersey_number_points> GetExistingPlayersFromTeam_NotRetired(long id_team) =>
    [
        .. GetPlayersFromTeam_All(id_team).Where(row =>
            DAO_Retired_jersey_number.GetRetiredbplayer_FromBplayerAndTeam(id_team, row.id_bplayer) is not { is_number_retired: true }),
    ];

    public static int GetPoints_Seasons(CRetired_jersey_number_points points) =>
        Points(points.seasons, N_BALANCE_KEY.RetiredBplayer_PointsPer_SeasonInTeam);

    public static int GetPoints_Titles(CRetired_jersey_number_points points) =>
        Points(points.title_number, N_BALANCE_KEY.RetiredBplayer_PointsPer_WinCompetition);

    public static int GetPoints_MonthBestStat(CRetired_jersey_number_points points) =>
        Points(points.month_best_stat, N_BALANCE_KEY.RetiredBplayer_PointsPer_MonthBestStat);

    public static int GetPoints_MonthMVP(CRetired_jersey_number_points points) =>
        Points(points.month_mvp, N_BALANCE_KEY.RetiredBplayer_PointsPer_MonthMVP);

    public static int GetPoints_SeasonBestStat(CRetired_jersey_number_points points) =>
        Points(points.season_best_stat, N_BALANCE_KEY.RetiredBplayer_PointsPer_SeasonBestStat);

    public static int GetPoints_SeasonMVP(CRetired_jersey_number_points points) =>
        Points(points.season_mvp, N_BALANCE_KEY.RetiredBplayer_PointsPer_SeasonMVP);

    public static int GetPoints_Total(CRetired_jersey_number_points points) =>
        GetPoints_Seasons(points) + GetPoints_Titles(points) + GetPoints_MonthBestStat(points) + GetPoints_MonthMVP(points)
        + GetPoints_SeasonBestStat(points) + GetPoints_SeasonMVP(points) + points.historic_extra_points;

    private static int Points(int count, N_BALANCE_KEY each) => count * (int)DAO_BALANCE.GetValue(each);
}
