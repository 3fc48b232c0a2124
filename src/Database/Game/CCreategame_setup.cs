namespace Benchside.Database;

/// <summary>An option that a new game is made with.</summary>
[Table("creategame_setup", Dynamic, 43, NoInsert = true)]
public partial class CCreategame_setup : DaoRow
{
    /// <summary>The name of an <see cref="N_CREATEGAME_SETUP_KEY"/>.</summary>
    [NoWriter] public partial string? n_creategame_setup_key { get; set; }

    public partial bool value { get; set; }
}
