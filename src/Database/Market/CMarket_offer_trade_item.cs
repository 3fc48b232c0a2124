namespace Benchside.Database;

/// <summary>One thing that a side gives in a trade.</summary>
[Table("market_offer_trade_item", Dynamic, 81, Deletes = One | Several)]
public partial class CMarket_offer_trade_item : DaoRow
{
    /// <summary>The club that gives it.</summary>
    public partial long id_team { get; set; }

    /// <summary><see cref="N_TRADE_ITEM_TYPE"/></summary>
    public partial short n_trade_item_type { get; set; }

    /// <summary>By its type: a player's id, that of a player whose rights are given, a draft pick's id, or an amount of money. Below 1: nothing.</summary>
    public partial long item { get; set; }

    public partial long id_market_offer_trade { get; set; }
}
