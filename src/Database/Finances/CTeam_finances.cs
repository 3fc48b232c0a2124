namespace Benchside.Database;

/// <summary>The money of the club that the user steers.</summary>
[Table("team_finances", Dynamic, 78, Deletes = All)]
public partial class CTeam_finances : DaoRow
{
    public partial long id_team { get; set; }

    /// <summary>For the season.</summary>
    public partial long budget { get; set; }

    /// <summary>The cash.</summary>
    public partial long currency { get; set; }

    /// <summary>How the club does in the eyes of sponsors: 0 to 1100.</summary>
    public partial int sponsors_interest { get; set; }

    /// <summary>What may be spent on players; kept up only with simple finances.</summary>
    public partial long budget_transfers { get; set; }

    /// <summary>Saved, but no rule uses it.</summary>
    [NoWriter] public partial long budget_salaries { get; set; }

    /// <summary>The fraction of <see cref="adjustable_budget"/> that the user moved from transfers to salaries: 0 to 1.</summary>
    public partial float percentage_salaries { get; set; }

    /// <summary>The main sponsor has paid his bonus this season.</summary>
    public partial bool achieved_sponsor_bonus { get; set; }

    public partial long adjustable_budget { get; set; }

    /// <summary>Granted by the board this season, like the next.</summary>
    public partial long extra_budget_salaries { get; set; }

    public partial long extra_budget_transfers { get; set; }

    /// <summary>Weeks in a row that began with a debt.</summary>
    public partial short weeks_debt_counter { get; set; }

    /// <summary>What the board last thought right.</summary>
    public partial long last_ideal_budget { get; set; }

    /// <summary>No budget falls below it; it shrinks from season to season.</summary>
    public partial long decremental_safe_budget { get; set; }
}
