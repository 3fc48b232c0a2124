namespace Benchside.Database;

/// <summary>A trade that one NBA club proposes to another.</summary>
[Table("market_offer_trade", Dynamic, 55, Deletes = One)]
public partial class CMarket_offer_trade : DaoRow
{
    /// <summary>The club that proposes it.</summary>
    public partial long id_team_request { get; set; }

    public partial long id_team_other { get; set; }

    /// <summary><see cref="N_MARKET_OFFER_STATE"/></summary>
    public partial short n_market_offer_state { get; set; }

    /// <summary>The day from which the computer side answers.</summary>
    public partial DateTime date_response { get; set; }

    /// <summary>A computer side has to answer.</summary>
    public partial bool waiting_ia_action { get; set; }

    /// <summary>A draw from 1 to 98 that stays with the proposal, so that asking again changes no answer.</summary>
    public partial short offer_random { get; set; }
}
