namespace Benchside.Database;

/// <summary>A number that a player wore at a club and that it may keep for him for ever.</summary>
[Table("retired_jersey_number", Dynamic, 42, Deletes = One)]
public partial class CRetired_jersey_number : DaoRow
{
    public partial long id_team { get; set; }

    /// <summary>Stays when he has retired.</summary>
    public partial long id_bplayer { get; set; }

    /// <summary>0 while he plays.</summary>
    public partial long id_retired_bplayer { get; set; }

    /// <summary>No senior of the club may wear it any more.</summary>
    public partial bool is_number_retired { get; set; }

    public partial int dorsal_retired { get; set; }

    /// <summary>The year in which the user retired it; empty when it came by itself.</summary>
    public partial string? years { get; set; }

    private CRetired_bplayer? _retiredBplayer;

    /// <summary>Null while the player is still active.</summary>
    public CRetired_bplayer? RetiredBplayer => _retiredBplayer ??= DAO_Retired_bplayer.GetRetired_ByRetiredId(id_retired_bplayer);
}
