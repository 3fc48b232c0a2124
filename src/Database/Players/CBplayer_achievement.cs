namespace Benchside.Database;

/// <summary>An honour of a player. It stays when he has retired.</summary>
[Table("bplayer_achievement", Dynamic, 80)]
public partial class CBplayer_achievement : DaoRow
{
    public partial long id_bplayer { get; set; }

    /// <summary>His club when he won it.</summary>
    public partial long id_team { get; set; }

    public partial long id_competition { get; set; }

    public partial DateTime date { get; set; }

    /// <summary><see cref="N_BPLAYER_ACHIEVEMENT_TYPE"/>.</summary>
    public partial short n_bplayer_achievement_type { get; set; }
}
