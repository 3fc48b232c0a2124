namespace Benchside.Database;

public static class DAO_Team_data
{
    public static DaoList<CTeam_data> Fill() => DB.Team_data.Fill();

    /// <summary>Null for a club that nobody asked for its data yet.</summary>
    public static CTeam_data? GetTeam_dataFromIdTeam(long id_team) => DB.Team_data.WithId_team(id_team).First;
}
