namespace Benchside.Database;

/// <summary>A player as he was on the day he retired. His names are those that were shown.</summary>
[Table("retired_bplayer", Dynamic, 29)]
public partial class CRetired_bplayer : DaoRow
{
    public partial string? name { get; set; }

    public partial float average { get; set; }

    public partial long id_country { get; set; }

    public partial short n_bplayer_position { get; set; }

    public partial string? photo { get; set; }

    /// <summary>The id that he had as a player.</summary>
    public partial long id_bplayer_original { get; set; }

    public partial string? nickname { get; set; }

    public partial string? surname { get; set; }

    [NoWriter] public partial short n_bplayer_skin_color { get; set; }

    [NoWriter] public partial short n_bplayer_hair_color { get; set; }

    [NoWriter] public partial short n_bplayer_hair_type { get; set; }

    [NoWriter] public partial short n_bplayer_beard_type { get; set; }
}
