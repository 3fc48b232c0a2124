namespace Benchside.Database;

[Table("RIVALRY", Static, 15)]
public partial class CRIVALRY : DaoRow
{
    public partial long id_team_a { get; set; }

    public partial long id_team_b { get; set; }

    public partial short n_rivalry_type { get; set; }
}
