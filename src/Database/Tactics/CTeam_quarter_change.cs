namespace Benchside.Database;

/// <summary>A planned substitution. Without a player the row is free for the next one.</summary>
[Table("team_quarter_change", Dynamic, 52)]
public partial class CTeam_quarter_change : DaoRow
{
    public partial long id_team { get; set; }

    /// <summary>Below 1 in a free row.</summary>
    public partial long id_bplayer_in { get; set; }

    /// <summary>As in <see cref="CTeam_quarter.quarter"/>.</summary>
    public partial short quarter { get; set; }

    /// <summary>Where he comes in, for whoever plays there.</summary>
    public partial short position { get; set; }

    /// <summary>Minutes of the period played by then.</summary>
    public partial short minute { get; set; }
}
