namespace Benchside.Database;

public static partial class DAO_Competition_achievement_coach
{
    public static DaoList<CCompetition_achievement_coach> Fill() => throw new NotImplementedException();

    public static List<CCompetition_achievement_coach> GetAchievementsByCompetition(long id_competition) => throw new NotImplementedException();

    public static CCompetition_achievement_coach? GetAchievementByCompetitionAndSeason(long id_competition, string season) => throw new NotImplementedException();
}
