namespace Benchside.Database;

[Table("team_quarter_change", Dynamic, 52)]
public partial class CTeam_quarter_change : DaoRow
{
    public partial long id_team { get; set; }

    public partial long id_bplayer_in { get; set; }

    public partial short quarter { get; set; }

    public partial short position { get; set; }

    public partial short minute { get; set; }
}
