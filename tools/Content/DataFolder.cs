using System.Text;

namespace Benchside.Content;

/// <summary>Writes the world in the form in which the game reads it: the same bytes for the same sources.</summary>
public static class DataFolder
{
    public static void Write(World world, string folder)
    {
        Directory.CreateDirectory(Path.Combine(folder, "BD"));
        Write(world.Data.Static, Path.Combine(folder, "BD", "initial_global_db_static.zov"));
        Write(world.Data.Dynamic, Path.Combine(folder, "BD", "initial_global_db_dynamic.zov"));

        var texts = new StringBuilder();
        texts.Append("key\t").AppendJoin('\t', world.Languages).Append('\n');
        foreach (var (key, languages) in world.Texts)
            texts.Append(key).Append('\t').AppendJoin('\t', languages).Append('\n');
        foreach (var (name, text) in world.Files)
        {
            string path = Path.Combine(folder, name);
            Directory.CreateDirectory(Path.GetDirectoryName(path)!);
            File.WriteAllText(path, text);
        }
        // The last file: a build that was broken off is done again.
        File.WriteAllText(Path.Combine(folder, "locales.txt"), texts.ToString());
    }

    private static void Write(IReadOnlyList<DaoTable> tables, string path)
    {
        using var file = File.Create(path);
        new DBJsonData { tables = [.. tables.Select(table => table.SaveToJsonTable())] }.Write(file);
    }
}
