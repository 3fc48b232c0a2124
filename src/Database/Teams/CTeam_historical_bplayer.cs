namespace Benchside.Database;

[Table("team_historical_bplayer", Dynamic, 70)]
public partial class CTeam_historical_bplayer : DaoRow
{
    public partial long id_team { get; set; }

    public partial long id_bplayer { get; set; }

    public partial long id_retired_bplayer { get; set; }

    public partial string? years { get; set; }
}
