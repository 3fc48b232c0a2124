/*
 * Gives the rows of historical players, all of them or those of one club by its id.
 */
namespace Benchside.Database;

public static class DAO_Team_historical_bplayer
{
    public static DaoList<CTeam_historical_bplayer> Fill() => DB.Team_historical_bplayer.Fill();

    public static Rows<CTeam_historical_bplayer> GetTeamHistorical(long id_team) => DB.Team_historical_bplayer.WithId_team(id_team);
}
