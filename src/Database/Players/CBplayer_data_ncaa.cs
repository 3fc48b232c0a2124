namespace Benchside.Database;

[Table("bplayer_data_ncaa", Dynamic, 83, Deletes = One)]
public partial class CBplayer_data_ncaa : DaoRow
{
    public partial long id_bplayer { get; set; }

    public partial long id_ncaa_conference { get; set; }

    public partial bool goes_draft { get; set; }

    public partial bool goes_professional { get; set; }

    public partial bool transfers { get; set; }

    [NoWriter] public partial int retentions { get; set; }
}
