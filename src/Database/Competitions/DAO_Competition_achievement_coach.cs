namespace Benchside.Database;

/// <summary>The coach of the year of each season of a league.</summary>
public static partial class DAO_Competition_achievement_coach
{
    public static DaoList<CCompetition_achievement_coach> Fill() => DB.Competition_achievement_coach.Fill();

    /// <summary>The latest season first.</summary>
    public static List<CCompetition_achievement_coach> GetAchievementsByCompetition(long id_competition) =>
        [.. DB.Competition_achievement_coach.WithId_competition(id_competition).OrderByDescending(row => row.season)];

    /// <param name="season">Its label, "2025-2026".</param>
    public static CCompetition_achievement_coach? GetAchievementByCompetitionAndSeason(long id_competition, string season) =>
        DB.Competition_achievement_coach.WithId_competition(id_competition).FirstOrDefault(row => row.season == season);
}
