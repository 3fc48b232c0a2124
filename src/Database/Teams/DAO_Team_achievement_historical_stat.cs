namespace Benchside.Database;

/// <summary>The best figures that a player reached in one match for each club: of this season, and of all time.</summary>
public static class DAO_Team_achievement_historical_stat
{
    public static DaoList<CTeam_achievement_historical_stat> Fill() => DB.Team_achievement_historical_stat.Fill();

    public static CTeam_achievement_historical_stat? GetHistoric_ByTeam(long id_team, BplayerStatType statType, bool is_all_time) =>
        DB.Team_achievement_historical_stat.WithId_team(id_team)
            .FirstOrDefault(record => record.n_bplayer_stat_type == (short)statType && record.is_all_time_record == is_all_time);

    public static List<CTeam_achievement_historical_stat> GetAllHistoric_ByAllTime(bool is_all_time) =>
        [.. Fill().Where(record => record.is_all_time_record == is_all_time)];
}
