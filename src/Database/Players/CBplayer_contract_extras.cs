namespace Benchside.Database;

/// <summary>What the contract grants besides money: clauses (cl) and bonuses (bo).</summary>
[Table("bplayer_contract_extras", Dynamic, 5, Deletes = One)]
public partial class CBplayer_contract_extras : DaoRow, IContractTerms
{
    public partial long id_bplayer { get; set; }

    /// <summary>He may leave for nothing when the club goes down.</summary>
    public partial bool cl_freedom_relegation { get; set; }

    /// <summary>An NBA club gets him without paying the clause.</summary>
    public partial bool cl_freedom_nba_offer { get; set; }

    /// <summary>Allowances.</summary>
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

    /// <summary>The club may match any offer, so talks can wait until the contract ends.</summary>
    public partial bool cl_right_first_refusal { get; set; }

    bool IContractTerms.cl_first_refusal { get => cl_right_first_refusal; set => cl_right_first_refusal = value; }
}
