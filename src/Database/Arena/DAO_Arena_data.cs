namespace Benchside.Database;

public static class DAO_Arena_data
{
    public static DaoList<CArena_data> Fill() => DB.Arena_data.Fill();

    public static CArena_data? GetArena_dataFromIdArena(long id_arena) => DB.Arena_data.WithId_arena(id_arena).First;
}
