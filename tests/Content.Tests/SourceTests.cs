namespace Benchside.Content.Tests;

/// <summary>Whoever slips in a list inside a cell reads which file it is, and what was expected.</summary>
public sealed class SourceTests : IDisposable
{
    private readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData("calendar.csv", "stage,dates\nx,27 Sep..25 Apr", "\"27 Sep..25 Apr\" is no series like")]
    [InlineData("imports.csv", "to,from\nx,spain:3 italy", "imports.csv line 2: from is \"spain:3 italy\", italy has no weight")]
    [InlineData("countries.csv", "french+arabic", "countries.csv: names is \"french+arabic\", neither")]
    [InlineData("names/french.txt", "skin: 80 ten 10", "names/french.txt: \"ten\" is no whole number")]
    public void A_slip_is_named(string file, string text, string named)
    {
        string path = Path.Combine(game.Folder, file);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.WriteAllText(path, text);
        var world = new World(game.Folder);
        Assert.Contains(named, Assert.Throws<SourceException>(() =>
        {
            switch (file)
            {
                case "calendar.csv": world.Calendar.Days("x"); break;
                case "imports.csv": MakePlayers.Origin(world, "x", Randoms.For("x")); break;
                case "countries.csv": world.Names.Assign(1, text); break;
                default: world.Names.Assign(1, "french"); break;
            }
        }).Message);
    }
}
