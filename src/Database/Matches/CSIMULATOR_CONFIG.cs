namespace Benchside.Database;

[Table("SIMULATOR_CONFIG", Static, 11)]
public partial class CSIMULATOR_CONFIG : DaoRow
{
    /// <summary><see cref="N_RULE_TYPE"/>.</summary>
    public partial short n_rule_type { get; set; }

    public partial string? key { get; set; }

    public partial string? value { get; set; }
}
