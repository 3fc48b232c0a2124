namespace Benchside.Database;

/// <summary>A constant of the game's rules.</summary>
[Table("BALANCE", Static, 21)]
public partial class CBALANCE : DaoRow
{
    /// <summary>The name of an <see cref="N_BALANCE_KEY"/>.</summary>
    public partial string? n_balance_key { get; set; }

    public partial float value { get; set; }
}
