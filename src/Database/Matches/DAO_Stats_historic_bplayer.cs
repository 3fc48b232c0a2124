namespace Benchside.Database;

/// <summary>The best that each player did in one match: in this season, and ever.</summary>
public static partial class DAO_Stats_historic_bplayer
{
    public static DaoList<CStats_historic_bplayer> Fill() => DB.Stats_historic_bplayer.Fill();

    public static Rows<CStats_historic_bplayer> GetHistoric_ByBplayer_All(long id_bplayer) => DB.Stats_historic_bplayer.WithId_bplayer(id_bplayer);

    /// <param name="is_all_time">True for the record of his career, false for that of the season.</param>
    public static CStats_historic_bplayer? GetHistoric_ByBplayer(long id_bplayer, BplayerStatType statType, bool is_all_time) =>
        Find(GetHistoric_ByBplayer_All(id_bplayer), statType, is_all_time);

    /// <param name="records">All of one player, for who looks for several of them.</param>
    /// <inheritdoc cref="GetHistoric_ByBplayer"/>
    public static CStats_historic_bplayer? Find(Rows<CStats_historic_bplayer> records, BplayerStatType statType, bool is_all_time)
    {
        foreach (var row in records)
            if (row.bplayer_stat == (short)statType && row.is_all_time_record == is_all_time)
                return row;
        return null;
    }

    /// <summary>The records of all players.</summary>
    public static List<CStats_historic_bplayer> GetAllHistoric_ByAllTime(bool is_all_time) => [.. Fill().Where(row => row.is_all_time_record == is_all_time)];
}
