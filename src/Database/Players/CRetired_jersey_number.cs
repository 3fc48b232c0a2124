namespace Benchside.Database;

[Table("retired_jersey_number", Dynamic, 42, Deletes = One)]
public partial class CRetired_jersey_number : DaoRow
{
    public partial long id_team { get; set; }

    public partial long id_bplayer { get; set; }

    public partial long id_retired_bplayer { get; set; }

    public partial bool is_number_retired { get; set; }

    public partial int dorsal_retired { get; set; }

    public partial string? years { get; set; }

    private CRetired_bplayer? _retiredBplayer;

    /// <summary>Null while the player is still active.</summary>
    public CRetired_bplayer? RetiredBplayer => _retiredBplayer ??= DAO_Retired_bplayer.GetRetired_ByRetiredId(id_retired_bplayer);
}
