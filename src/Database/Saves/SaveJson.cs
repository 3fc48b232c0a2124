using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Benchside.Database;

/// <summary>
/// The shape of the files that hold managers and the index of saves, known ahead: to find it out at every start would
/// make the player wait.
/// </summary>
[JsonSourceGenerationOptions(IncludeFields = true)]
[JsonSerializable(typeof(List<UserInfo>))]
[JsonSerializable(typeof(Dictionary<string, SaveGameInfo>))]
public sealed partial class SaveJson : JsonSerializerContext;

/// <summary>How managers and the index of saves are written.</summary>
public static class SaveForm
{
    public static JsonSerializerOptions Plain { get; } = new()
    {
        TypeInfoResolver = SaveJson.Default,
        IncludeFields = true,
        RespectNullableAnnotations = true,
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
    };
}
