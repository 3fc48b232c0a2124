namespace Benchside.Database;

/// <summary>Who starts a period, from point guard to centre.</summary>
[Table("team_quarter", Dynamic, 24)]
public partial class CTeam_quarter : DaoRow
{
    public partial long id_team { get; set; }

    /// <summary>0 for nobody.</summary>
    public partial long id_bplayer_1 { get; set; }

    public partial long id_bplayer_2 { get; set; }

    public partial long id_bplayer_3 { get; set; }

    public partial long id_bplayer_4 { get; set; }

    public partial long id_bplayer_5 { get; set; }

    /// <summary>From 1; the one after the last stands for every extra time.</summary>
    public partial short quarter { get; set; }
}
