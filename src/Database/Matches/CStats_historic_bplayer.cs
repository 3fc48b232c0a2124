namespace Benchside.Database;

[Table("stats_historic_bplayer", Dynamic, 31, Deletes = Several)]
public partial class CStats_historic_bplayer : DaoRow
{
    public partial long id_bplayer { get; set; }

    /// <summary>Against whom it was; 0 while there is no record.</summary>
    public partial long id_team_rival { get; set; }

    /// <summary><see cref="BplayerStatType"/>.</summary>
    public partial short bplayer_stat { get; set; }

    /// <summary>The day of the match; after a new season began, that day.</summary>
    public partial DateTime record_date { get; set; }

    /// <summary>The record of his career; otherwise that of the season.</summary>
    public partial bool is_all_time_record { get; set; }

    /// <summary>His best value in one match; 0 while there is none.</summary>
    public partial short record_value { get; set; }
}
