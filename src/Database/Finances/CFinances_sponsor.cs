namespace Benchside.Database;

/// <summary>A sponsor's contract with a club, or his offer to the user.</summary>
[Table("finances_sponsor", Dynamic, 47, Deletes = One)]
public partial class CFinances_sponsor : DaoRow
{
    /// <summary>0 for an offer.</summary>
    public partial long id_team { get; set; }

    public partial long id_sponsor { get; set; }

    public partial bool is_main_sponsor { get; set; }

    /// <summary>The day of signing; none for an offer.</summary>
    public partial DateTime init_date { get; set; }

    /// <summary>Years; -1 for a main sponsor, who stays.</summary>
    public partial int duration { get; set; }

    /// <summary>Paid per season.</summary>
    public partial long basic_investment { get; set; }
}
