namespace Benchside.Database;

/// <summary>Objects of the game's rules that are saved with the game as they are, each under a type and a name.</summary>
public static class DAO_Global_persistence
{
    /// <summary>The data hold the names.</summary>
    public enum PERSISTENCE_TYPE { None, Lineup, HistoricTransfer }

    public static CGlobal_persistence? GetGlobal_persistence(long id) => DB.Global_persistence.GetId(id);

    public static DaoList<CGlobal_persistence> Fill() => DB.Global_persistence.Fill();

    public static List<CGlobal_persistence> GetPersistenceRowsOfType(PERSISTENCE_TYPE type) => [.. Fill().Where(row => row.type == type.ToString())];

    public static T Deserialize<T>(CGlobal_persistence row) => throw new NotImplementedException();

    public static string Serialize(object obj) => throw new NotImplementedException();
}
