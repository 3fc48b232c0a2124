namespace Benchside.Database;

[Table("scouting_bplayer_record", Dynamic, 10, Deletes = One)]
public partial class CScouting_bplayer_record : DaoRow
{
    public partial long id_bplayer { get; set; }

    public partial bool is_active_search { get; set; }

    public partial DateTime discovery_date { get; set; }

    public partial bool is_discovered { get; set; }

    public partial long id_target { get; set; }
}
