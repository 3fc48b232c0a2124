namespace Benchside.Content.Tests;

public sealed class TranslationTests : IDisposable
{
    private readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    private World Translate(string lines)
    {
        Directory.CreateDirectory(Path.Combine(game.Folder, "languages"));
        File.WriteAllText(Path.Combine(game.Folder, "languages", "de.tsv"), "en\tde\n" + lines);
        var world = new World(game.Folder);
        foreach (var (key, english) in new[] { ("_home_page", "Home"), ("_home_club", "Home"), ("_goal", "[name] <b>scores</b>"), ("_new", "New") })
            world.Text(key, english);
        new TranslateTexts().Run(world);
        return world;
    }

    /// <summary>A key says which of two meanings; a text that nobody has translated stays empty, and so English.</summary>
    [Fact]
    public void A_text_is_found_by_its_words_and_an_ambiguous_one_by_its_key()
    {
        var world = Translate("Home\tStart\n_home_club\tHeim\n[name] <b>scores</b>\t<b>Korb</b> von [name]\n");
        Assert.Equal(["en", "de"], world.Languages);
        Assert.Equal("Start Heim <b>Korb</b> von [name] ", string.Join(' ', new[] { "_home_page", "_home_club", "_goal", "_new" }.Select(key => world.Texts[key][1])));
    }

    [Theory]
    [InlineData("[name] <b>scores</b>\t[nome] <b>trifft</b>\n", "not the same placeholders")]
    [InlineData("[name] <b>scores</b>\t[name] trifft\n", "not the same placeholders")]
    [InlineData("Home\tStart\nHome\tHeim\n", "given twice")]
    public void What_the_game_could_not_fill_in_is_refused(string lines, string fault) =>
        Assert.Contains(fault, Assert.Throws<SourceException>(() => Translate(lines)).Message);
}
