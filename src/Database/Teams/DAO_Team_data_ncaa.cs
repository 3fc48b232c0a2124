namespace Benchside.Database;

public static class DAO_Team_data_ncaa
{
    public static DaoList<CTeam_data_ncaa> Fill() => DB.Team_data_ncaa.Fill();

    /// <summary>Null for a club that is no college.</summary>
    public static CTeam_data_ncaa? GetTeam_dataNCAAFromIdTeam(long team_id) => DB.Team_data_ncaa.WithId_team(team_id).First;

    public static Rows<CTeam_data_ncaa> GetTeamsDataNCAAFromConference(long id_conference) => DB.Team_data_ncaa.WithId_ncaa_conference(id_conference);

    /// <summary>Draws a college of about that standing; null when there is none at all.</summary>
    public static CTeam_data_ncaa? GetTeamDataNCAAByAverage(float _average) => throw new NotImplementedException();

    public static List<CTeam_data_ncaa> GetTeamsDataNCAAFromRegion(N_NCAA_REGION region) => throw new NotImplementedException();
}
