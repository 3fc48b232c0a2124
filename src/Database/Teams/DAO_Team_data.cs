/*
 * Gives the club data whole, or a club's first row by its id.
 */
namespace Benchside.Database;

public static class DAO_Team_data
{
    public static DaoList<CTeam_data> Fill() => DB.Team_data.Fill();

    public static CTeam_data? GetTeam_dataFromIdTeam(long id_team) => DB.Team_data.WithId_team(id_team).First;
}
