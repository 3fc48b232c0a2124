using System.Collections;

namespace Benchside.Database;

/// <summary>One whole database: the reference data and the state of one game.</summary>
public sealed partial class BasketData
{
    /// <summary>The tables of the static part, in the order of the file.</summary>
    public IReadOnlyList<DaoTable> Static => StaticTables();

    /// <summary>The tables of the dynamic part, which a save holds, in the order of the file.</summary>
    public IReadOnlyList<DaoTable> Dynamic => DynamicTables();

    /// <summary>Why a table could not be read; null when all were.</summary>
    public Exception? LoadFailure { get; private set; }

    /// <summary>The save, without extension, that the game was loaded from or saved to last; null for a new one.</summary>
    internal string? SaveFileName { get; set; }

    /// <summary>Replaces the tables that the part holds, all side by side; the others stay.</summary>
    public IEnumerator LoadFromJsonData(DBJsonData? database)
    {
        if (database?.tables is null)
        {
            ULog.Log(ULogFilter.BD, "BasketData::LoadFromJsonData() -> ERROR, NO DATA, NO TABLES");
            yield break;
        }
        var task = new WaitForThreadedMultiTask([.. database.tables.Select(table => (Action)(() => LoadFromJsonTable_SingleTable(table)))]);
        yield return task;
        LoadFailure ??= task.Failure;
    }

    /// <summary>A name that is no table's is passed over.</summary>
    public void LoadFromJsonTable_SingleTable(DBJsonTable jsonTable) => Renew(jsonTable.name ?? "")?.LoadFromJsonTable(jsonTable);

    public IEnumerator SaveToJsonData(Action<DBJsonData>? OnSavedCallback) => Save(Dynamic, OnSavedCallback);

    public IEnumerator SaveToJsonData_Static(Action<DBJsonData>? OnSavedCallback) => Save(Static, OnSavedCallback);

    private static IEnumerator Save(IReadOnlyList<DaoTable> tables, Action<DBJsonData>? saved)
    {
        var part = new DBJsonData(tables.Count);
        yield return new WaitForThreadedMultiTask([.. tables.Select((table, i) => (Action)(() => part.tables![i] = table.SaveToJsonTable()))]);
        saved?.Invoke(part);
    }

    private partial DaoTable[] StaticTables();

    private partial DaoTable[] DynamicTables();

    private partial DaoTable? Renew(string tableName);
}

/// <summary>The current database: every query and writer reaches its table here.</summary>
public static partial class DB
{
    static DB() => Statics.OnReset(() => CurrentDB = null);

    /// <summary>Null until the database service sets it; then always a whole database.</summary>
    public static BasketData? CurrentDB { get; private set; }

    private static BasketData Current
    {
        get
        {
            System.Diagnostics.Debug.Assert(WorkerTask.MayTouchData, "A worker task owns the database now");
            return CurrentDB!;
        }
    }

    public static void SetCurrentDB(BasketData? _CurrentDB) => CurrentDB = _CurrentDB;
}
