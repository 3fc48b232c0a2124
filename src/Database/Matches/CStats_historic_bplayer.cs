namespace Benchside.Database;

[Table("stats_historic_bplayer", Dynamic, 31, Deletes = Several)]
public partial class CStats_historic_bplayer : DaoRow
{
    public partial long id_bplayer { get; set; }

    public partial long id_team_rival { get; set; }

    public partial short bplayer_stat { get; set; }

    public partial DateTime record_date { get; set; }

    public partial bool is_all_time_record { get; set; }

    public partial short record_value { get; set; }
}
