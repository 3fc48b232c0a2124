namespace Benchside.Database;

[Table("creategame_setup", Dynamic, 43, NoInsert = true)]
public partial class CCreategame_setup : DaoRow
{
    [NoWriter] public partial string? n_creategame_setup_key { get; set; }

    public partial bool value { get; set; }
}
