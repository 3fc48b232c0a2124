namespace Benchside.Database;

public static partial class DAO_Stats_historic_bplayer
{
    public static DaoList<CStats_historic_bplayer> Fill() => throw new NotImplementedException();

    public static List<CStats_historic_bplayer> GetHistoric_ByBplayer_All(long id_bplayer) => throw new NotImplementedException();

    public static CStats_historic_bplayer? GetHistoric_ByBplayer(long id_bplayer, BplayerStatType statType, bool is_all_time) => throw new NotImplementedException();

    public static List<CStats_historic_bplayer> GetAllHistoric_ByAllTime(bool is_all_time) => throw new NotImplementedException();
}
