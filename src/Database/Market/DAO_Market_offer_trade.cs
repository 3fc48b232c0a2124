namespace Benchside.Database;

/// <summary>The trades that NBA clubs have proposed to each other.</summary>
public static class DAO_Market_offer_trade
{
    public static DaoList<CMarket_offer_trade> Fill() => DB.Market_offer_trade.Fill();

    /// <summary>The proposals that a computer-run side still has to answer.</summary>
    public static List<CMarket_offer_trade> GetPendingMarketOfferTrades() => [.. Fill().Where(trade => trade.waiting_ia_action)];

    /// <summary>The first proposal in which the club is on either side; null when it has none.</summary>
    public static CMarket_offer_trade? GetMarketOfferTrade_FromTeam(long id_team) =>
        Fill().FirstOrDefault(trade => trade.id_team_request == id_team || trade.id_team_other == id_team);

    public static bool ExistsMarketOfferTrade_FromTeam(long id_team) => GetMarketOfferTrade_FromTeam(id_team) is not null;
}
