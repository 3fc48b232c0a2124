namespace Benchside.Database;

[Table("market_offer_trade", Dynamic, 55, Deletes = One)]
public partial class CMarket_offer_trade : DaoRow
{
    public partial long id_team_request { get; set; }

    public partial long id_team_other { get; set; }

    public partial short n_market_offer_state { get; set; }

    public partial DateTime date_response { get; set; }

    public partial bool waiting_ia_action { get; set; }

    public partial short offer_random { get; set; }
}
