namespace Benchside.Database;

[Table("bplayer_stats_history", Dynamic, 23)]
public partial class CBplayer_stats_history : DaoRow
{
    public partial long id_bplayer { get; set; }

    public partial long id_team { get; set; }

    public partial DateTime season { get; set; }

    public partial float average { get; set; }

    public partial float points { get; set; }

    public partial float rebounds { get; set; }

    public partial float assists { get; set; }

    public partial float steals { get; set; }

    public partial float blocks { get; set; }

    public partial float rating { get; set; }

    public partial int age { get; set; }
}
