namespace Benchside.Database;

[Table("ARENA", Static, 20)]
public partial class CARENA : DaoRow
{
    public partial string? name { get; set; }

    private CArena_data? _data;

    /// <summary>The arena's state in this game. Writes: an arena without a row gets one with 5000 seats.</summary>
    public CArena_data Data => _data ??= DAO_Arena_data.GetArena_dataFromIdArena(id) ?? NewData();

    private CArena_data NewData()
    {
        var row = new CArena_data { id_arena = id, stands_capacity = 5000 };
        DAO_Insert.Arena_data(row);
        return row;
    }
}
