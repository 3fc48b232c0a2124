namespace Benchside.Database;

[Table("team_finances", Dynamic, 78, Deletes = All)]
public partial class CTeam_finances : DaoRow
{
    public partial long id_team { get; set; }

    public partial long budget { get; set; }

    public partial long currency { get; set; }

    public partial int sponsors_interest { get; set; }

    public partial long budget_transfers { get; set; }

    [NoWriter] public partial long budget_salaries { get; set; }

    public partial float percentage_salaries { get; set; }

    public partial bool achieved_sponsor_bonus { get; set; }

    public partial long adjustable_budget { get; set; }

    public partial long extra_budget_salaries { get; set; }

    public partial long extra_budget_transfers { get; set; }

    public partial short weeks_debt_counter { get; set; }

    public partial long last_ideal_budget { get; set; }

    public partial long decremental_safe_budget { get; set; }
}
