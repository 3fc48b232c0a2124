namespace Benchside.Database;

/// <summary>The best that anybody ever did in one match of a competition.</summary>
public static partial class DAO_Competition_achievement_historical_stat
{
    public static DaoList<CCompetition_achievement_historical_stat> Fill() => DB.Competition_achievement_historical_stat.Fill();

    /// <summary>The record over all seasons.</summary>
    public static CCompetition_achievement_historical_stat? GetAchievementByCompetitionAndStatType(long id_competition, BplayerStatType statType) =>
        DB.Competition_achievement_historical_stat.WithId_competition(id_competition).FirstOrDefault(row => row.n_bplayer_stat_type == (short)statType);
}
