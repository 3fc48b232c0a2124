namespace Benchside.Database;

/// <summary>What each side puts into a trade.</summary>
public static class DAO_Market_offer_trade_item
{
    public static DaoList<CMarket_offer_trade_item> Fill() => DB.Market_offer_trade_item.Fill();

    public static Rows<CMarket_offer_trade_item> GetItems_FromTradeOffer(long id_trade) => DB.Market_offer_trade_item.WithId_market_offer_trade(id_trade);

    /// <summary>The items that the club gives.</summary>
    public static List<CMarket_offer_trade_item> GetItems_FromTradeOfferAndTeam(long id_trade, long id_team) =>
        [.. GetItems_FromTradeOffer(id_trade).Where(item => item.id_team == id_team)];
}
