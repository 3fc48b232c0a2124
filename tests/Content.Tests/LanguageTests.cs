using System.Text;

namespace Benchside.Content.Tests;

public sealed class LanguageTests : IDisposable
{
    private readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    /// <summary>What no shipped font has is a box on a machine without fonts of its own.</summary>
    [Fact]
    public void Every_letter_of_every_language_is_in_a_shipped_font()
    {
        string texts = File.ReadAllText(Path.Combine(AppInfo.DataFolder, "locales.txt"));
        Assert.Equal("", string.Concat(texts.EnumerateRunes().Distinct().Where(letter => !Rune.IsControl(letter) && !Fonts.IsShipped(letter.Value))));
    }

    /// <summary>The menu of languages has no other words for them.</summary>
    [Fact]
    public void Every_language_says_its_own_name()
    {
        LocaleManager.loadCurrentLocale();
        Assert.Equal("Polski", LocaleManager.available_languages["pl"]);
        Assert.DoesNotContain("", LocaleManager.available_languages.Values);
    }
}
