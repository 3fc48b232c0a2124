namespace Benchside.Database;

/// <summary>The conferences of the colleges.</summary>
public static partial class DAO_NCAA_CONFERENCE
{
    public static DaoList<CNCAA_CONFERENCE> Fill() => DB.NCAA_CONFERENCE.Fill();

    public static CNCAA_CONFERENCE? GetNCAA_CONFERENCE(long id_ncaa_conference) => DB.NCAA_CONFERENCE.GetId(id_ncaa_conference);

    /// <summary>Null when there is no other.</summary>
    /// <param name="discardMyConference">Leaves out the one of the user's college.</param>
    public static CNCAA_CONFERENCE? GetBestConferenceByReputation(bool discardMyConference)
    {
        long mine = discardMyConference ? DAO_TEAM.GetMyTeam()?.Data_ncaa?.id_ncaa_conference ?? 0 : 0;
        return Fill().Where(row => row.id != mine).MaxBy(row => row.reputation);
    }

    public static string GetConferenceName(N_NCAA_CONFERENCE conference) => LocaleManager.getLiteral($"_ui_NCAA_conference_{conference}");

    public static string GetRegionName(N_NCAA_REGION region) => LocaleManager.getLiteral($"_ui_NCAA_region_{region}");

    /// <summary>Never more than national: colleges are not known abroad.</summary>
    public static Reputation GetConferenceReputationEnum(CNCAA_CONFERENCE? conference) => conference?.reputation switch
    {
        >= 75 => Reputation.national,
        >= 60 => Reputation.local,
        _ => Reputation.unknown,
    };

    public static string GetLiteralConferenceReputation(CNCAA_CONFERENCE? conference) =>
        LocaleManager.getLiteral($"_ui_common_reputation_{GetConferenceReputationEnum(conference)}");

    /// <summary>The filled share of its stars, 0 to 1.</summary>
    public static float GetStarsConferenceReputation(CNCAA_CONFERENCE conference) => conference.reputation / 100;

    /// <summary>The college's conference; null for a club that is no college.</summary>
    /// <param name="team_data_ncaa">The college's row where the caller has it at hand.</param>
    public static CNCAA_CONFERENCE? GetNCAA_ConferenceTeam(CTEAM team, CTeam_data_ncaa? team_data_ncaa = null) =>
        (team_data_ncaa ?? team.Data_ncaa) is { } data ? GetNCAA_CONFERENCE(data.id_ncaa_conference) : null;
}
