/*
 * Gives the rows of historical coaches, all of them or those of one club by its id.
 */
namespace Benchside.Database;

public static class DAO_Team_historical_coach
{
    public static DaoList<CTeam_historical_coach> Fill() => DB.Team_historical_coach.Fill();

    public static Rows<CTeam_historical_coach> GetTeamHistoricCoach(long id_team) => DB.Team_historical_coach.WithId_team(id_team);
}
