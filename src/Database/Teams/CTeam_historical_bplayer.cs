namespace Benchside.Database;

/// <summary>A player whose shirt number the club has retired.</summary>
[Table("team_historical_bplayer", Dynamic, 70)]
public partial class CTeam_historical_bplayer : DaoRow
{
    public partial long id_team { get; set; }

    /// <summary>0 once he has retired himself.</summary>
    public partial long id_bplayer { get; set; }

    /// <summary>0 while he still plays.</summary>
    public partial long id_retired_bplayer { get; set; }

    /// <summary>As shown: "2021-2027".</summary>
    public partial string? years { get; set; }
}
