namespace Benchside.Database;

public static partial class DAO_Competition_achievement_historical_stat
{
    public static DaoList<CCompetition_achievement_historical_stat> Fill() => throw new NotImplementedException();

    public static CCompetition_achievement_historical_stat? GetAchievementByCompetitionAndStatType(long id_competition, BplayerStatType statType) => throw new NotImplementedException();
}
