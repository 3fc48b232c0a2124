namespace Benchside.Database;

/// <summary>A channel's contract with the user's club, or its offer.</summary>
[Table("finances_television_offer", Dynamic, 8, Deletes = One)]
public partial class CFinances_television_offer : DaoRow
{
    /// <summary>Paid at the signing and at the start of every further season.</summary>
    public partial long basic_investment { get; set; }

    /// <summary>Seasons.</summary>
    public partial int contract_duration { get; set; }

    /// <summary>Paid for reaching the super cup.</summary>
    public partial long supercup { get; set; }

    /// <summary>Paid for every phase of a cup that the club reaches.</summary>
    public partial long cup { get; set; }

    /// <summary>Paid for reaching a play-off.</summary>
    public partial long playoff { get; set; }

    /// <summary>Paid for every home match in that competition, like the next two.</summary>
    public partial long continent_third { get; set; }

    public partial long continent_secondary { get; set; }

    public partial long continent_primary { get; set; }

    /// <summary>0 for an offer.</summary>
    public partial long id_team { get; set; }

    /// <summary>The last day.</summary>
    public partial DateTime end_contract { get; set; }

    public partial long id_television { get; set; }
}
