namespace Benchside.Database;

[Table("BALANCE", Static, 21)]
public partial class CBALANCE : DaoRow
{
    public partial string? n_balance_key { get; set; }

    public partial float value { get; set; }
}
