namespace Benchside.Database;

/// <summary>Something that the user chose to follow.</summary>
[Table("social_follower", Dynamic, 41, Deletes = One)]
public partial class CSocial_follower : DaoRow
{
    /// <summary>The player, club or competition that is followed.</summary>
    public partial long id_follower { get; set; }

    /// <summary><see cref="N_FOLLOWER_TYPE"/></summary>
    public partial short n_follower_type { get; set; }
}
