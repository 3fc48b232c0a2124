namespace Benchside.Database;

/// <summary>The most valuable player of each season of a league.</summary>
public static partial class DAO_Competition_achievement_bplayer
{
    public static DaoList<CCompetition_achievement_bplayer> Fill() => DB.Competition_achievement_bplayer.Fill();

    /// <summary>The latest season first.</summary>
    public static List<CCompetition_achievement_bplayer> GetAchievementsByCompetition(long id_competition) =>
        [.. DB.Competition_achievement_bplayer.WithId_competition(id_competition).OrderByDescending(row => row.season)];
}
