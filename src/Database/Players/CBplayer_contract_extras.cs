namespace Benchside.Database;

[Table("bplayer_contract_extras", Dynamic, 5, Deletes = One)]
public partial class CBplayer_contract_extras : DaoRow
{
    public partial long id_bplayer { get; set; }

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

    public partial bool bo_win_conference { get; set; }

    public partial bool bo_all_stars { get; set; }

    public partial bool cl_right_first_refusal { get; set; }
}
