/*
 * Finds a club's season awards by its id, then narrows them to one competition and season by going
 * through that club's rows; the first match counts, and null means that there is none.
 */
namespace Benchside.Database;

public static class DAO_Team_achievement_season_award
{
    public static DaoList<CTeam_achievement_season_award> Fill() => DB.Team_achievement_season_award.Fill();

    public static Rows<CTeam_achievement_season_award> GetSeasonAwardsByTeam(long id_team) => DB.Team_achievement_season_award.WithId_team(id_team);

    /// <param name="season">As the row has it: "2025-2026".</param>
    public static CTeam_achievement_season_award? GetSeasonAwardByTeamAndSeason(long id_team, long id_competition, string? season) =>
        GetSeasonAwardsByTeam(id_team).FirstOrDefault(award => award.id_competition == id_competition && award.season == season);
}
