/*
 * Looks up channels and picks out the free ones. A signed contract counts as much as an open
 * offer, so a channel stays taken while either row exists.
 */
namespace Benchside.Database;

public static class DAO_TELEVISION
{
    public static CTELEVISION? GetTELEVISION(long id_television) => DB.TELEVISION.GetId(id_television);

    public static DaoList<CTELEVISION> Fill() => DB.TELEVISION.Fill();

    /// <summary>Whether the channel has made no offer yet.</summary>
    public static bool IsTelevisionFree(CTELEVISION tv) => DB.Finances_television_offer.WithId_television(tv.id).Count == 0;

    public static List<CTELEVISION> GetFreeTelevisions() => [.. Fill().Where(IsTelevisionFree)];
}
