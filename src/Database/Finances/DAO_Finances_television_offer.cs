namespace Benchside.Database;

/// <summary>Contracts with television channels, and open offers, which have no club yet.</summary>
public static class DAO_Finances_television_offer
{
    public static DaoList<CFinances_television_offer> Fill() => DB.Finances_television_offer.Fill();

    public static Rows<CFinances_television_offer> GetFreeTelevisionOffers() => DB.Finances_television_offer.WithId_team(0);

    public static CFinances_television_offer? GetTelevisionOfferFromTeam(long id_team) => DB.Finances_television_offer.WithId_team(id_team).First;
}
