namespace Benchside.Database;

/// <summary>Two rivals, in either order; each pair has one row.</summary>
[Table("RIVALRY", Static, 15)]
public partial class CRIVALRY : DaoRow
{
    public partial long id_team_a { get; set; }

    public partial long id_team_b { get; set; }

    /// <summary>An <see cref="N_RIVALRY_TYPE"/>.</summary>
    public partial short n_rivalry_type { get; set; }
}
