using System.Buffers;
using System.Text;
using System.Text.Encodings.Web;
using System.Text.Json;

namespace Benchside.Database;

/// <summary>A part of a database in the form of its files.</summary>
public interface IDatabaseObject;

/// <summary>One table as a file holds it: every value is a text.</summary>
public sealed class DBJsonTable
{
    public string? name;
    public long autoInc;
    public string[]? fields;
    public string[]? types;
    public string?[][]? datos;
}

/// <summary>One part of a database: a list of tables, written as one line of JSON.</summary>
public sealed class DBJsonData : IDatabaseObject
{
    private static readonly JsonWriterOptions Plain = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping, SkipValidation = true };

    public DBJsonTable[]? tables;

    public DBJsonData() { }

    public DBJsonData(int count) => tables = new DBJsonTable[count];

    public void Write(Stream stream)
    {
        using var json = new Utf8JsonWriter(stream, Plain);
        json.WriteStartObject();
        json.WriteStartArray(nameof(tables));
        foreach (var table in tables ?? [])
        {
            json.WriteStartObject();
            json.WriteString("name", table.name);
            json.WriteNumber("autoInc", table.autoInc);
            Write(json, "fields", table.fields ?? []);
            Write(json, "types", table.types ?? []);
            json.WriteStartArray("datos");
            foreach (var row in table.datos ?? [])
            {
                json.WriteStartArray();
                foreach (string? text in row)
                    json.WriteStringValue(text);
                json.WriteEndArray();
                // What is written waits in memory until it is let go.
                if (json.BytesPending > 1 << 16)
                    json.Flush();
            }
            json.WriteEndArray();
            json.WriteEndObject();
        }
        json.WriteEndArray();
        json.WriteEndObject();
    }

    private static void Write(Utf8JsonWriter json, string name, string[] texts)
    {
        json.WriteStartArray(name);
        foreach (string text in texts)
            json.WriteStringValue(text);
        json.WriteEndArray();
    }

    /// <summary>Members are found by name, in any order; unknown ones are passed over.</summary>
    /// <exception cref="JsonException">The text is no JSON or no database.</exception>
    public static DBJsonData Read(byte[] utf8)
    {
        if (utf8.AsSpan().StartsWith(Begin) && utf8.AsSpan().EndsWith(End))
            return new DBJsonData { tables = ReadSideBySide(utf8) };
        var json = new Utf8JsonReader(utf8.AsSpan().StartsWith("\uFEFF"u8) ? utf8.AsSpan(3) : utf8);
        var data = new DBJsonData();
        Expect(ref json, JsonTokenType.StartObject);
        while (Member(ref json, out string member))
        {
            if (member == nameof(tables))
                data.tables = [.. ReadTables(ref json)];
            else
                json.Skip();
        }
        ExpectEnd(ref json);
        return data;
    }

    /// <summary>One table alone; null where it isn't found at once, as in files that another program wrote.</summary>
    /// <inheritdoc cref="Read(byte[])"/>
    public static DBJsonTable? ReadTable(byte[] utf8, string name)
    {
        int at = utf8.AsSpan().IndexOf(Encoding.UTF8.GetBytes($$"""{"name":"{{name}}","""));
        if (at < 0)
            return null;
        var json = new Utf8JsonReader(utf8.AsSpan(at));
        Expect(ref json, JsonTokenType.StartObject);
        return ReadTable(ref json);
    }

    private static ReadOnlySpan<byte> Begin => "{\"tables\":[{\"name\":\""u8;

    private static ReadOnlySpan<byte> TableBegin => "{\"name\":\""u8;

    private static ReadOnlySpan<byte> End => "]}"u8;

    /// <summary>
    /// Files of this program tell where a table begins: a quotation mark inside a text is escaped, so these bytes stand
    /// nowhere else.
    /// </summary>
    private static DBJsonTable[] ReadSideBySide(byte[] utf8)
    {
        var starts = new List<int>();
        for (int at = Begin.Length - TableBegin.Length; at >= 0;)
        {
            starts.Add(at);
            int next = utf8.AsSpan(at + 1).IndexOf(TableBegin);
            at = next < 0 ? -1 : at + 1 + next;
        }
        var read = new DBJsonTable[starts.Count];
        var failures = new JsonException?[starts.Count];
        Parallel.For(0, read.Length, i =>
        {
            int end = i + 1 < starts.Count ? starts[i + 1] - 1 : utf8.Length - End.Length;
            try
            {
                var json = new Utf8JsonReader(utf8.AsSpan(starts[i], end - starts[i]));
                Expect(ref json, JsonTokenType.StartObject);
                read[i] = ReadTable(ref json);
                ExpectEnd(ref json);
            }
            catch (JsonException e)
            {
                failures[i] = e;
            }
        });
        return failures.FirstOrDefault(failure => failure is not null) is { } first ? throw first : read;
    }

    private static List<DBJsonTable> ReadTables(ref Utf8JsonReader json)
    {
        var read = new List<DBJsonTable>();
        Need(json, JsonTokenType.StartArray);
        while (json.Read() && json.TokenType != JsonTokenType.EndArray)
        {
            Need(json, JsonTokenType.StartObject);
            read.Add(ReadTable(ref json));
        }
        return read;
    }

    private static DBJsonTable ReadTable(ref Utf8JsonReader json)
    {
        var table = new DBJsonTable();
        var pool = new TextPool();
        while (Member(ref json, out string member))
            switch (member)
            {
                case "name": table.name = json.GetString(); break;
                case "autoInc": table.autoInc = json.GetInt64(); break;
                case "fields": table.fields = ReadTexts(ref json, pool, 16)!; break;
                case "types": table.types = ReadTexts(ref json, pool, 16)!; break;
                case "datos": table.datos = ReadRows(ref json, pool, table.fields?.Length ?? 16); break;
                default: json.Skip(); break;
            }
        return table;
    }

    private static string?[][] ReadRows(ref Utf8JsonReader json, TextPool pool, int width)
    {
        var rows = new List<string?[]>();
        Need(json, JsonTokenType.StartArray);
        while (json.Read() && json.TokenType != JsonTokenType.EndArray)
            rows.Add(ReadTexts(ref json, pool, width));
        return [.. rows];
    }

    private static string?[] ReadTexts(ref Utf8JsonReader json, TextPool pool, int width)
    {
        Need(json, JsonTokenType.StartArray);
        var texts = new string?[width];
        int count = 0;
        while (json.Read() && json.TokenType != JsonTokenType.EndArray)
        {
            if (count == texts.Length)
                Array.Resize(ref texts, count * 2 + 1);
            texts[count++] = json.TokenType switch
            {
                JsonTokenType.Null => null,
                JsonTokenType.String when !json.ValueIsEscaped => pool.Get(json.ValueSpan),
                JsonTokenType.String => json.GetString(),
                _ => throw new JsonException($"A text is expected, not {json.TokenType}"),
            };
        }
        if (count < texts.Length)
            Array.Resize(ref texts, count);
        return texts;
    }

    private static bool Member(ref Utf8JsonReader json, out string name)
    {
        name = "";
        if (!json.Read() || json.TokenType != JsonTokenType.PropertyName)
            return false;
        name = json.GetString()!;
        return json.Read();
    }

    private static void Expect(ref Utf8JsonReader json, JsonTokenType type)
    {
        json.Read();
        Need(json, type);
    }

    private static void ExpectEnd(ref Utf8JsonReader json)
    {
        if (json.Read())
            throw new JsonException("Something follows the end");
    }

    private static void Need(in Utf8JsonReader json, JsonTokenType type)
    {
        if (json.TokenType != type)
            throw new JsonException($"{type} is expected, not {json.TokenType}");
    }

    /// <summary>A career's file holds millions of texts, most of them the same few thousand: each is made once.</summary>
    private sealed class TextPool
    {
        private const int Size = 1 << 12;
        private readonly string?[] _texts = new string?[Size];

        public string Get(ReadOnlySpan<byte> utf8)
        {
            if (utf8.Length > 24)
                return Encoding.UTF8.GetString(utf8);
            uint hash = 2166136261;
            foreach (byte b in utf8)
                hash = (hash ^ b) * 16777619;
            ref string? slot = ref _texts[(hash ^ (hash >> 15)) & (Size - 1)];
            if (slot is not null && Same(slot, utf8))
                return slot;
            return slot = Encoding.UTF8.GetString(utf8);
        }

        private static bool Same(string text, ReadOnlySpan<byte> utf8)
        {
            if (text.Length != utf8.Length)
                return false;
            for (int i = 0; i < text.Length; i++)
                if (text[i] != utf8[i] || utf8[i] > 127)
                    return false;
            return true;
        }
    }
}
