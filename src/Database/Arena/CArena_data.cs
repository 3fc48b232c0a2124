namespace Benchside.Database;

[Table("arena_data", Dynamic, 51)]
public partial class CArena_data : DaoRow
{
    [NoWriter] public partial long id_arena { get; set; }

    public partial int stands_capacity { get; set; }
}
