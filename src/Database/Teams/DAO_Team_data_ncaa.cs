namespace Benchside.Database;

public static class DAO_Team_data_ncaa
{
    public static DaoList<CTeam_data_ncaa> Fill() => DB.Team_data_ncaa.Fill();

    /// <summary>Null for a club that is no college.</summary>
    public static CTeam_data_ncaa? GetTeam_dataNCAAFromIdTeam(long team_id) => DB.Team_data_ncaa.WithId_team(team_id).First;

    public static Rows<CTeam_data_ncaa> GetTeamsDataNCAAFromConference(long id_conference) => DB.Team_data_ncaa.WithId_ncaa_conference(id_conference);

    /// <summary>Draws a college of about that standing; null when there is none at all.</summary>
    public static CTeam_data_ncaa? GetTeamDataNCAAByAverage(float _average)
    {
        var colleges = Fill();
        if (colleges.Count == 0)
            return null;
        float wanted = Math.Clamp(_average, colleges.Min(college => college.season_reputation), colleges.Max(college => college.season_reputation));
        for (int step = 1; step <= 20; step++)
        {
            var near = colleges.Where(college => college.season_reputation >= MathF.Floor(wanted)
                && college.season_reputation <= MathF.Ceiling(wanted)).ToList();
            if (near.Count > 0)
                return Randoms.For(nameof(DAO_Team_data_ncaa)).Pick(near);
            // Nobody stands there: move on towards 80, where the good colleges are.
            wanted = _average + (80 - _average) * 0.05f * step;
        }
        return colleges.MinBy(college => MathF.Abs(college.season_reputation - _average));
    }

    public static List<CTeam_data_ncaa> GetTeamsDataNCAAFromRegion(N_NCAA_REGION region) =>
        [.. Fill().Where(college => DAO_NCAA_CONFERENCE.GetNCAA_CONFERENCE(college.id_ncaa_conference)?.ncaa_region == region)];
}
