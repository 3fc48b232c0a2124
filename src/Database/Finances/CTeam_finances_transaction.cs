namespace Benchside.Database;

[Table("team_finances_transaction", Dynamic, 17, Deletes = All)]
public partial class CTeam_finances_transaction : DaoRow
{
    public partial DateTime date { get; set; }

    public partial short n_transaction_type { get; set; }

    public partial long money { get; set; }

    public partial short detailed_type { get; set; }
}
