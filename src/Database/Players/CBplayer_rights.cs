namespace Benchside.Database;

/// <summary>Clubs that keep a hold on a player who is not theirs.</summary>
[Table("bplayer_rights", Dynamic, 7, Deletes = One)]
public partial class CBplayer_rights : DaoRow
{
    public partial long id_bplayer { get; set; }

    /// <summary>The only NBA club that may sign him; 0 for none.</summary>
    public partial long id_team_nba { get; set; }

    /// <summary>The club that he left for the NBA; 0 for none.</summary>
    public partial long id_team_europe { get; set; }
}
