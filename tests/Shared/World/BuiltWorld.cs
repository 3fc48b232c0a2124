using Benchside.Database;

namespace Benchside.Tests;

/// <summary>
/// The world that the game ships, as a new game begins with it. The files are read once for all tests; each call makes
/// a database of its own from them, which the test may change as it likes.
/// </summary>
public static class BuiltWorld
{
    private static readonly Lazy<DBJsonTable[]> Tables = new(() =>
    [
        .. ((string[])["static", "dynamic"]).SelectMany(part =>
            DBJsonData.Read(File.ReadAllBytes(Path.Combine(AppContext.BaseDirectory, "Data", "BD", $"initial_global_db_{part}.zov"))).tables!),
    ]);

    /// <summary>A fresh copy, which is the current database from now on.</summary>
    public static BasketData Load()
    {
        var data = new BasketData();
        Parallel.ForEach(Tables.Value, data.LoadFromJsonTable_SingleTable);
        DB.SetCurrentDB(data);
        return data;
    }
}
