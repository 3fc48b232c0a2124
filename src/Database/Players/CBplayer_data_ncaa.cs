namespace Benchside.Database;

/// <summary>What becomes of a college player when the season ends.</summary>
[Table("bplayer_data_ncaa", Dynamic, 83, Deletes = One)]
public partial class CBplayer_data_ncaa : DaoRow
{
    public partial long id_bplayer { get; set; }

    /// <summary>The one that he grew up in; colleges of its region win him more easily.</summary>
    public partial long id_ncaa_conference { get; set; }

    /// <summary>He enters the draft of this season.</summary>
    public partial bool goes_draft { get; set; }

    /// <summary>He leaves college for a club.</summary>
    public partial bool goes_professional { get; set; }

    /// <summary>He only helps out, and leaves the squad when the season ends.</summary>
    public partial bool transfers { get; set; }

    [NoWriter] public partial int retentions { get; set; }
}
