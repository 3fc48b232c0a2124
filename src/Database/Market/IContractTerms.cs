namespace Benchside.Database;

/// <summary>What is offered or signed besides money: clauses (cl) and bonuses (bo).</summary>
public interface IContractTerms
{
    bool cl_freedom_relegation { get; set; }
    bool cl_freedom_nba_offer { get; set; }
    bool cl_diets { get; set; }
    bool cl_house_car { get; set; }
    bool cl_house_car_luxury { get; set; }
    bool cl_first_refusal { get; set; }
    bool bo_win_league { get; set; }
    bool bo_win_cup { get; set; }
    bool bo_win_continental { get; set; }
    bool bo_mvp_month { get; set; }
    bool bo_mvp_season { get; set; }
    bool bo_win_conference { get; set; }
    bool bo_all_stars { get; set; }
}
