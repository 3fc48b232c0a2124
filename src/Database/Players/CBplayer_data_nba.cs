namespace Benchside.Database;

/// <summary>How a player came to the NBA. All is 0 for who was signed without a draft.</summary>
[Table("bplayer_data_nba", Dynamic, 61, Deletes = One)]
public partial class CBplayer_data_nba : DaoRow
{
    public partial long id_bplayer { get; set; }

    /// <summary>Seasons that he has finished there.</summary>
    public partial short nba_years { get; set; }

    /// <summary>His pick.</summary>
    public partial short draft_position { get; set; }

    /// <summary>1 or 2.</summary>
    public partial short draft_round { get; set; }

    /// <summary>The year in which the season of the draft ended.</summary>
    public partial short draft_year { get; set; }

    /// <summary>The club from which he entered the draft; his owner, when he was on loan.</summary>
    public partial long id_team_provenance { get; set; }

    /// <summary>The club that drafted him.</summary>
    public partial long id_team_destiny { get; set; }
}
