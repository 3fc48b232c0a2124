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
        world.Quote("_post", "The coach: [answer]", "Home");
        new TranslateTexts().Run(world);
        return world;
    }

    /// <summary>A key says which of two meanings; a text that nobody has translated stays empty, and so English.</summary>
    [Fact]
    public void A_text_is_found_by_its_words_and_an_ambiguous_one_by_its_key()
    {
        var world = Translate("Home\tStart\n_home_club\tHeim\n[name] <b>scores</b>\t<b>Korb</b> von [name]\n");
        Assert.Equal(["en", "de"], world.Languages);
        Assert.Equal("Start Heim <b>Korb</b> von [name] ",
            string.Join(' ', new[] { "_home_page", "_home_club", "_goal", "_new" }.Select(key => world.Texts[key][1])));
    }

    [Theory]
    [InlineData("Home\tStart\nThe coach: [answer]\t[answer], so der Trainer\n", "Start, so der Trainer")]
    [InlineData("The coach: [answer]\t[answer], so der Trainer\n", "")]
    public void A_quote_is_put_together_from_its_two_texts(string lines, string post) => Assert.Equal(post, Translate(lines).Texts["_post"][1]);

    [Fact]
    public void Words_for_him_and_her_may_be_added_and_a_name_may_stand_beside_any_letter()
    {
        var world = Translate("[name] <b>scores</b>\t[name] [забил/забила] <b>мяч</b>\n$player_throw scores\t$player_throwが得点\n");
        Assert.Equal("[name] [забил/забила] <b>мяч</b>", world.Texts["_goal"][1]);
    }

    [Theory]
    [InlineData("[name] <b>scores</b>\t[nome] <b>trifft</b>\n", "not the same placeholders")]
    [InlineData("[name] <b>scores</b>\t[name] trifft\n", "not the same placeholders")]
    [InlineData("Home\tStart\nHome\tHeim\n", "given twice")]
    public void What_the_game_could_not_fill_in_is_refused(string lines, string fault) =>
        Assert.Contains(fault, Assert.Throws<SourceException>(() => Translate(lines)).Message);
}
