namespace Benchside.Database;

[Table("team_lineup_position", Dynamic, 82)]
public partial class CTeam_lineup_position : DaoRow
{
    public partial long id_team { get; set; }

    public partial short num_position { get; set; }

    public partial long id_bplayer { get; set; }

    public partial int minutes { get; set; }

    public partial bool aligned { get; set; }
}
