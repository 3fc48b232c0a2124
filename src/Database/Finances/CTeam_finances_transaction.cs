namespace Benchside.Database;

/// <summary>A line of the user's ledger, which begins anew every season.</summary>
[Table("team_finances_transaction", Dynamic, 17, Deletes = All)]
public partial class CTeam_finances_transaction : DaoRow
{
    public partial DateTime date { get; set; }

    /// <summary>An <see cref="N_FINANCES_TRANSACTION_TYPE"/>.</summary>
    public partial short n_transaction_type { get; set; }

    /// <summary>Negative for an expense.</summary>
    public partial long money { get; set; }

    /// <summary>The kind within the type, from 1; 0 where there are none.</summary>
    public partial short detailed_type { get; set; }
}
