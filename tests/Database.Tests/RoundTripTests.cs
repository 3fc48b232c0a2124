using System.Text;

namespace Benchside.Database.Tests;

public sealed class RoundTripTests : IDisposable
{
    private readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    /// <summary>Both parts of a database with 600 clubs and 8,000 players, every table filled with texts of all kinds.</summary>
    private static DBJsonData[] World()
    {
        var random = Randoms.For("world");
        string? Text(DaoColumn column, int row) => column.Type switch
        {
            _ when column.Name == "id" => $"{row + 1}",
            DaoColumnType.Float => DaoText.Write(random.Next(0, 100_000) / 1000f),
            DaoColumnType.TinyInt => DaoText.Write(random.Next(2) == 1),
            DaoColumnType.DateTime => DaoText.Write(new DateTime(2026, 1, 1).AddSeconds(random.Next(100_000_000))),
            DaoColumnType.VarChar => random.Pick(["", null, "Zoë \"Zip\" Ñandú", "back\\slash", "篮球\n", $"{random.Next(100)}"]),
            _ => DaoText.Write(random.Next(-100, 30_000)),
        };
        DBJsonTable Fill(DaoTable table)
        {
            string name = table.GetTableName();
            int rows = name.StartsWith("bplayer") ? 8_000 : name.StartsWith("team", StringComparison.OrdinalIgnoreCase) ? 600 : 20;
            return new()
            {
                name = name,
                autoInc = rows,
                fields = [.. table.Columns.Select(c => c.Name)],
                types = [.. table.Columns.Select(c => c.TypeWord)],
                datos = [.. Enumerable.Range(0, rows).Select(row => table.Columns.Select(c => Text(c, row)).ToArray())],
            };
        }
        var data = new BasketData();
        return [new() { tables = [.. data.Static.Select(Fill)] }, new() { tables = [.. data.Dynamic.Select(Fill)] }];
    }

    private static byte[] Bytes(DBJsonData part)
    {
        using var stream = new MemoryStream();
        part.Write(stream);
        return stream.ToArray();
    }

    [Fact]
    public void A_world_goes_out_and_in_again_with_the_same_bytes()
    {
        byte[][] files = [.. World().Select(Bytes)];
        var data = new BasketData();
        foreach (var file in files)
            game.Stage.StartRoutine(data.LoadFromJsonData(DBJsonData.Read(file)));
        game.Step();
        Assert.Equal((600, 8_000), (data.TEAM.Count, data.Bplayer.Count));

        byte[][] Save()
        {
            var saved = new List<byte[]>();
            game.Stage.StartRoutine(data.SaveToJsonData_Static(part => saved.Add(Bytes(part))));
            game.Stage.StartRoutine(data.SaveToJsonData(part => saved.Add(Bytes(part))));
            game.Step();
            return [.. saved];
        }
        var again = Save();
        Assert.True(files[0].AsSpan().SequenceEqual(again[0]));
        Assert.True(files[1].AsSpan().SequenceEqual(again[1]));

        DB.SetCurrentDB(data);
        data.Bplayer.GetId(4711)!.UpdateHeight(201.5f);
        string[] before = Encoding.UTF8.GetString(files[1]).Split("],["), after = Encoding.UTF8.GetString(Save()[1]).Split("],[");
        Assert.Equal(before.Length, after.Length);
        Assert.StartsWith("\"4711\"", Assert.Single(after.Where((row, i) => row != before[i])));
    }

    [Fact]
    public void Files_are_one_line_of_texts_and_read_in_any_shape()
    {
        var part = new DBJsonData
        {
            tables = [new() { name = "BALANCE", autoInc = 3, fields = ["id", "value"], types = ["bigint", "float"], datos = [["3", "0.5"], ["4", null]] }],
        };
        Assert.Equal("""{"tables":[{"name":"BALANCE","autoInc":3,"fields":["id","value"],"types":["bigint","float"],"datos":[["3","0.5"],["4",null]]}]}""",
            Encoding.UTF8.GetString(Bytes(part)));

        var read = DBJsonData.Read(
            "\uFEFF{ \"version\": {\"a\": [1]}, \"tables\": [ {\"datos\": [[\"\\u00e9\", \"é\"]], \"extra\": 1, \"fields\": [\"id\"], \"name\": \"x\"} ] }"u8.ToArray());
        Assert.Equal("é é", string.Join(" ", read.tables![0].datos![0]));
        Assert.Null(DBJsonData.Read("{}"u8.ToArray()).tables);
        foreach (string broken in (string[])["", "[]", "{\"tables\":[{\"datos\":[[1]]}]}", "{\"tables\":[{\"name\":\"x\"", "{} {}",
            "{\"tables\":[{\"name\":\"x\"},{\"name\":\"y\",]}"])
            Assert.ThrowsAny<System.Text.Json.JsonException>(() => DBJsonData.Read(Encoding.UTF8.GetBytes(broken)));
    }
}
