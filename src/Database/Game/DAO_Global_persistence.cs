using System.Text.Encodings.Web;
using System.Text.Json;

namespace Benchside.Database;

/// <summary>Objects of the game's rules that are saved with the game as they are, each under a type and a name.</summary>
public static class DAO_Global_persistence
{
    private static readonly JsonSerializerOptions Plain = new() { IncludeFields = true, Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    /// <summary>The data hold the names.</summary>
    public enum PERSISTENCE_TYPE { None, Lineup, HistoricTransfer }

    public static CGlobal_persistence? GetGlobal_persistence(long id) => DB.Global_persistence.GetId(id);

    public static DaoList<CGlobal_persistence> Fill() => DB.Global_persistence.Fill();

    public static List<CGlobal_persistence> GetPersistenceRowsOfType(PERSISTENCE_TYPE type)
    {
        string name = type.ToString();
        return [.. Fill().Where(row => row.type == name)];
    }

    /// <summary>The stored object; null when a damaged save holds something else, which is logged.</summary>
    public static T? Deserialize<T>(CGlobal_persistence row)
    {
        try
        {
            return JsonSerializer.Deserialize<T>(row.data ?? "null", Plain);
        }
        catch (JsonException error)
        {
            ULog.Error(ULogFilter.BD, $"global_persistence {row.id} is no {typeof(T).Name}: {error.Message}");
            return default;
        }
    }

    public static string Serialize(object obj) => JsonSerializer.Serialize(obj, Plain);
}
