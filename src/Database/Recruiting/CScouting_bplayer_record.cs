namespace Benchside.Database;

/// <summary>A prospect found on a scouting trip.</summary>
[Table("scouting_bplayer_record", Dynamic, 10, Deletes = One)]
public partial class CScouting_bplayer_record : DaoRow
{
    public partial long id_bplayer { get; set; }

    /// <summary>Found on the latest trip.</summary>
    public partial bool is_active_search { get; set; }

    /// <summary>The user hears of him on the day after.</summary>
    public partial DateTime discovery_date { get; set; }

    /// <summary>The user has heard of him.</summary>
    public partial bool is_discovered { get; set; }

    /// <summary>The trip.</summary>
    public partial long id_target { get; set; }
}
