namespace Benchside.Database;

/// <summary>The prospects found on scouting trips. The active search is the latest trip.</summary>
public static class DAO_Scouting_bplayer_record
{
    public static DaoList<CScouting_bplayer_record> Fill() => DB.Scouting_bplayer_record.Fill();

    public static CScouting_bplayer_record? GetScoutingRecordFromBplayerId(long id_bplayer) => DB.Scouting_bplayer_record.WithId_bplayer(id_bplayer).First;

    /// <summary>Everyone revealed so far, on whichever trip.</summary>
    public static List<CScouting_bplayer_record> GetBplayersFromHistory() => [.. Fill().Where(record => record.is_discovered)];

    public static List<CScouting_bplayer_record> GetBplayersFromActiveSearch_All() => [.. Fill().Where(record => record.is_active_search)];

    public static List<CScouting_bplayer_record> GetBplayersFromActiveSearch_Discovered() =>
        [.. Fill().Where(record => record.is_active_search && record.is_discovered)];

    public static List<CScouting_bplayer_record> GetBplayersFromActiveSearch_NotDiscovered() =>
        [.. Fill().Where(record => record.is_active_search && !record.is_discovered)];

    /// <summary>The time until the next prospect is revealed or, when all are, until the scout returns; "-" when nobody travels.</summary>
    /// <param name="trip">Of a college's several; null for the first one.</param>
    public static string GetNextBplayerDiscovery_DaysLeft(CScouting_target? trip = null)
    {
        var next = GetBplayersFromActiveSearch_NotDiscovered().Where(record => trip is null || record.id_target == trip.id)
            .MinBy(record => record.discovery_date)?.discovery_date
            ?? (trip ?? DAO_Scouting_target.GetActiveScoutingTarget())?.end_date;
        return next is { } date ? LocaleManager.formatDaysLeft((float)(date - DAO_Save_game.GetCurrentDate()).TotalDays) : "-";
    }
}
