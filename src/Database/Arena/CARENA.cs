namespace Benchside.Database;

[Table("ARENA", Static, 20)]
public partial class CARENA : DaoRow
{
    public partial string? name { get; set; }

    private CArena_data? _data;

    /// <summary>The arena's state in this game. Every arena has it; null only when the data is broken.</summary>
    public CArena_data Data => (_data ??= DAO_Arena_data.GetArena_dataFromIdArena(id))!;
}
