namespace Benchside.Database;

[Table("team_data", Dynamic, 46, Deletes = Several)]
public partial class CTeam_data : DaoRow
{
    [NoWriter] public partial long id_team { get; set; }

    public partial short reputation { get; set; }

    public partial long n_academy_level { get; set; }

    [NoWriter] public partial long id_bplayer_captain { get; set; }

    public partial short extra_reputation { get; set; }
}
