namespace Benchside.Database;

/// <summary>One club's offer for one player. It lives until the deal is done or off; a new one has neither type nor state.</summary>
[Table("market_offer", Dynamic, 74, Deletes = One | Several)]
public partial class CMarket_offer : DaoRow, IContractTerms
{
    public partial long id_bplayer { get; set; }

    /// <summary>The club that holds the player; 0 for a free agent.</summary>
    public partial long id_team_origin { get; set; }

    /// <summary>The club that makes the offer; for a renewal, the player's own.</summary>
    public partial long id_team_request { get; set; }

    /// <summary><see cref="N_MARKET_OFFER_TYPE"/></summary>
    public partial short n_market_offer_type { get; set; }

    /// <summary><see cref="N_MARKET_OFFER_STATE"/></summary>
    public partial short n_market_offer_state { get; set; }

    /// <summary>What the player's club is paid.</summary>
    public partial long team_offer { get; set; }

    /// <summary>A year's pay; in a loan, the percentage of his pay that the borrower takes over.</summary>
    public partial long salary { get; set; }

    /// <summary>What frees the player from the new contract.</summary>
    public partial long clause { get; set; }

    /// <summary>Seasons that the contract, or the loan, lasts.</summary>
    public partial int years { get; set; }

    /// <summary>The role that the player is promised.</summary>
    public partial short n_bplayer_role { get; set; }

    /// <summary>He may leave when the club is relegated.</summary>
    public partial bool cl_freedom_relegation { get; set; }

    /// <summary>He may leave when an NBA club wants him.</summary>
    public partial bool cl_freedom_nba_offer { get; set; }

    /// <summary>The club pays his daily expenses.</summary>
    public partial bool cl_diets { get; set; }

    public partial bool cl_house_car { get; set; }

    public partial bool cl_house_car_luxury { get; set; }

    public partial bool bo_win_league { get; set; }

    public partial bool bo_win_cup { get; set; }

    public partial bool bo_win_continental { get; set; }

    public partial bool bo_mvp_month { get; set; }

    public partial bool bo_mvp_season { get; set; }

    /// <summary>NBA: the pay rises over the years instead of staying fixed.</summary>
    public partial bool is_salary_variable { get; set; }

    /// <summary>NBA: the exception that lets the pay go over the salary cap; 0 for none.</summary>
    public partial short n_nba_exception_type { get; set; }

    public partial bool bo_win_conference { get; set; }

    public partial bool bo_all_stars { get; set; }

    /// <summary>The day from which the computer side answers.</summary>
    public partial DateTime date_response { get; set; }

    /// <summary>A computer side has to answer.</summary>
    public partial bool waiting_ia_action { get; set; }

    /// <summary>A draw from 1 to 98 that stays with the offer, so that asking again changes no answer; 50 in the user's renewals.</summary>
    public partial short offer_random { get; set; }

    /// <summary>The club may match an offer that he gets later.</summary>
    public partial bool cl_first_refusal { get; set; }
}
