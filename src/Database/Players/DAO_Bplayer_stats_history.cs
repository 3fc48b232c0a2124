namespace Benchside.Database;

public static class DAO_Bplayer_stats_history
{
    public static DaoList<CBplayer_stats_history> Fill() => DB.Bplayer_stats_history.Fill();

    /// <summary>A line for each season, oldest first; also of a player who has retired.</summary>
    public static Rows<CBplayer_stats_history> GetStatHistory_ByBplayer(long id_bplayer) => DB.Bplayer_stats_history.WithId_bplayer(id_bplayer);
}
