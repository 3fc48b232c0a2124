namespace Benchside.Database;

/// <summary>What a game changes about an arena.</summary>
[Table("arena_data", Dynamic, 51)]
public partial class CArena_data : DaoRow
{
    [NoWriter] public partial long id_arena { get; set; }

    /// <summary>Seats. Blocks being built count once they are done.</summary>
    public partial int stands_capacity { get; set; }
}
