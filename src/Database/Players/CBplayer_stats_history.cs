namespace Benchside.Database;

/// <summary>A season of a player, written when it ended. The numbers are per match, for his club of that day.</summary>
[Table("bplayer_stats_history", Dynamic, 23, Deletes = Several)]
public partial class CBplayer_stats_history : DaoRow
{
    public partial long id_bplayer { get; set; }

    public partial long id_team { get; set; }

    /// <summary>The day of writing.</summary>
    public partial DateTime season { get; set; }

    /// <summary>His rating on that day.</summary>
    public partial float average { get; set; }

    public partial float points { get; set; }

    public partial float rebounds { get; set; }

    public partial float assists { get; set; }

    public partial float steals { get; set; }

    public partial float blocks { get; set; }

    /// <summary>His efficiency.</summary>
    public partial float rating { get; set; }

    public partial int age { get; set; }
}
