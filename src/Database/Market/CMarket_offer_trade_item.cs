namespace Benchside.Database;

[Table("market_offer_trade_item", Dynamic, 81, Deletes = One | Several)]
public partial class CMarket_offer_trade_item : DaoRow
{
    public partial long id_team { get; set; }

    public partial short n_trade_item_type { get; set; }

    public partial long item { get; set; }

    public partial long id_market_offer_trade { get; set; }
}
