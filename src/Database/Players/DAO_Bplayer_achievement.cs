namespace Benchside.Database;

/// <summary>The honours of players, oldest first; those of retired ones stay.</summary>
public static class DAO_Bplayer_achievement
{
    public static DaoList<CBplayer_achievement> Fill() => DB.Bplayer_achievement.Fill();

    public static Rows<CBplayer_achievement> GetBplayerAchievements_FromBplayer(long id_player) =>
        DB.Bplayer_achievement.WithId_bplayer(id_player);

    /// <summary>Won while playing for the club.</summary>
    public static List<CBplayer_achievement> GetBplayerAchievements_FromTeam(long id_team, N_BPLAYER_ACHIEVEMENT_TYPE achievementType) =>
        [.. DB.Bplayer_achievement.WithId_team(id_team).Where(row => row.bplayer_achievement_type == achievementType)];

    public static List<CBplayer_achievement> GetBplayerAchievements_FromTeamAndCompetition(
        long id_team, long id_competition, N_BPLAYER_ACHIEVEMENT_TYPE achievementType) =>
        [.. GetBplayerAchievements_FromTeam(id_team, achievementType).Where(row => row.id_competition == id_competition)];
}
