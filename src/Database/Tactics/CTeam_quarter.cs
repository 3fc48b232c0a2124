namespace Benchside.Database;

[Table("team_quarter", Dynamic, 24)]
public partial class CTeam_quarter : DaoRow
{
    public partial long id_team { get; set; }

    public partial long id_bplayer_1 { get; set; }

    public partial long id_bplayer_2 { get; set; }

    public partial long id_bplayer_3 { get; set; }

    public partial long id_bplayer_4 { get; set; }

    public partial long id_bplayer_5 { get; set; }

    public partial short quarter { get; set; }
}
