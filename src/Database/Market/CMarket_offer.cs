namespace Benchside.Database;

[Table("market_offer", Dynamic, 74, Deletes = One | Several)]
public partial class CMarket_offer : DaoRow
{
    public partial long id_bplayer { get; set; }

    public partial long id_team_origin { get; set; }

    public partial long id_team_request { get; set; }

    public partial short n_market_offer_type { get; set; }

    public partial short n_market_offer_state { get; set; }

    public partial long team_offer { get; set; }

    public partial long salary { get; set; }

    public partial long clause { get; set; }

    public partial int years { get; set; }

    public partial short n_bplayer_role { get; set; }

    public partial bool cl_freedom_relegation { get; set; }

    public partial bool cl_freedom_nba_offer { get; set; }

    public partial bool cl_diets { get; set; }

    public partial bool cl_house_car { get; set; }

    public partial bool cl_house_car_luxury { get; set; }

    public partial bool bo_win_league { get; set; }

    public partial bool bo_win_cup { get; set; }

    public partial bool bo_win_continental { get; set; }

    public partial bool bo_mvp_month { get; set; }

    public partial bool bo_mvp_season { get; set; }

    public partial bool is_salary_variable { get; set; }

    public partial short n_nba_exception_type { get; set; }

    public partial bool bo_win_conference { get; set; }

    public partial bool bo_all_stars { get; set; }

    public partial DateTime date_response { get; set; }

    public partial bool waiting_ia_action { get; set; }

    public partial short offer_random { get; set; }

    public partial bool cl_first_refusal { get; set; }
}
