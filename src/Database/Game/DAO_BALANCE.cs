namespace Benchside.Database;

/// <summary>The game's constants. Every rule reads them here, so the answer comes from an index.</summary>
public static partial class DAO_BALANCE
{
    private static readonly Dictionary<string, N_BALANCE_KEY> Names = Enum.GetValues<N_BALANCE_KEY>().ToDictionary(key => key.ToString());
    private static float?[] _indexed = [];
    private static CBALANCEs? _indexedTable;

    static DAO_BALANCE() => Statics.OnReset(() => _indexedTable = null);

    public static DaoList<CBALANCE> Fill() => DB.BALANCE.Fill();

    /// <summary>The constant's value; 0 when the data lacks it, which is logged at every call.</summary>
    public static float GetValue(N_BALANCE_KEY key)
    {
        CheckIndexed();
        if (_indexed[(int)key] is { } value)
            return value;
        ULog.Error(ULogFilter.BD, $"ERROR! Balance key not found in database table BALANCE: {key}");
        return 0;
    }

    private static void CheckIndexed()
    {
        var table = DB.BALANCE;
        if (_indexedTable == table)
            return;
        var values = new float?[(int)Names.Values.Max() + 1];
        foreach (var row in table.Fill())
            if (row.n_balance_key is { } name && Names.TryGetValue(name, out var key))
                values[(int)key] ??= row.value;
        (_indexed, _indexedTable) = (values, table);
    }
}
