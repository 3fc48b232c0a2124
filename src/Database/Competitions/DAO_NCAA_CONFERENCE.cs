namespace Benchside.Database;

public static partial class DAO_NCAA_CONFERENCE
{
    public static DaoList<CNCAA_CONFERENCE> Fill() => throw new NotImplementedException();

    public static CNCAA_CONFERENCE? GetNCAA_CONFERENCE(long id_ncaa_conference) => throw new NotImplementedException();

    public static CNCAA_CONFERENCE? GetBestConferenceByReputation(bool discardMyConference) => throw new NotImplementedException();

    public static string GetConferenceName(N_NCAA_CONFERENCE conference) => throw new NotImplementedException();

    public static string GetRegionName(N_NCAA_REGION region) => throw new NotImplementedException();

    public static Reputation GetConferenceReputationEnum(CNCAA_CONFERENCE? conference) => throw new NotImplementedException();

    public static string GetLiteralConferenceReputation(CNCAA_CONFERENCE? conference) => throw new NotImplementedException();

    public static float GetStarsConferenceReputation(CNCAA_CONFERENCE conference) => throw new NotImplementedException();

    public static CNCAA_CONFERENCE? GetNCAA_ConferenceTeam(CTEAM team, CTeam_data_ncaa? team_data_ncaa = null) => throw new NotImplementedException();
}
