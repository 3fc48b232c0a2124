/*
 * Finds training records by player, and narrows that player's rows by month and attribute; the
 * first match counts, and null means that no value is recorded for that pair.
 */
namespace Benchside.Database;

public static class DAO_Training_record
{
    public static DaoList<CTraining_record> Fill() => DB.Training_record.Fill();

    /// <param name="month">1 to 12, or -1 for the start of this week.</param>
    public static CTraining_record? GetTraining_RecordByPlayerMonthParam(long id_bplayer, short month, short bplayerParam) =>
        GetTraining_RecordsByBplayer(id_bplayer).FirstOrDefault(row => row.month == month && row.bplayerParamType == bplayerParam);

    public static Rows<CTraining_record> GetTraining_RecordsByBplayer(long id_bplayer) => DB.Training_record.WithId_bplayer(id_bplayer);
}
