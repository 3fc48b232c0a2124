namespace Benchside.Database;

[Table("match", Dynamic, 15, Deletes = One | Several)]
public partial class CMatch : DaoRow
{
    public partial long id_competition { get; set; }

    [NoWriter] public partial long id_phase { get; set; }

    [NoWriter] public partial short round { get; set; }

    [NoWriter] public partial short num_team_a { get; set; }

    [NoWriter] public partial short num_team_b { get; set; }

    public partial long id_team_a { get; set; }

    public partial long id_team_b { get; set; }

    public partial DateTime date { get; set; }

    [NoWriter] public partial short group { get; set; }
}
