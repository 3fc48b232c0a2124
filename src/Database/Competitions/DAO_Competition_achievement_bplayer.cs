namespace Benchside.Database;

public static partial class DAO_Competition_achievement_bplayer
{
    public static DaoList<CCompetition_achievement_bplayer> Fill() => throw new NotImplementedException();

    public static List<CCompetition_achievement_bplayer> GetAchievementsByCompetition(long id_competition) => throw new NotImplementedException();
}
