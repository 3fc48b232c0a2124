namespace Benchside.Database;

/// <summary>A slot of a club's lineup.</summary>
[Table("team_lineup_position", Dynamic, 82)]
public partial class CTeam_lineup_position : DaoRow
{
    public partial long id_team { get; set; }

    /// <summary>1 to 5 start, in the order of the positions on the court; the bench follows.</summary>
    public partial short num_position { get; set; }

    /// <summary>0 for an empty slot.</summary>
    public partial long id_bplayer { get; set; }

    /// <summary>Planned for a match.</summary>
    public partial int minutes { get; set; }

    /// <summary>Belongs to the match squad.</summary>
    public partial bool aligned { get; set; }
}
