/*
 * Checks that a word takes the form its number asks for, and a month the form its neighbours ask
 * for, in the chosen language. The constructor writes a tab-separated table into the folder of the
 * test game and points AppInfo.DataFolder at it, which has to happen before a test looks anything
 * up. Each theory row then switches the language and compares one composed line of text.
 */
using static Benchside.Foundation.LocaleManager;

namespace Benchside.Foundation.Tests;

public sealed class PluralTests : IDisposable
{
    private readonly TestGame game = new();

    public PluralTests()
    {
        // A cell may hold several forms split by |. The plain lookup of "more" shows the first, so
        // Russian матчи|матча|матчей gives матчи as the heading, матча for 2 and матчей for 5.
        File.WriteAllLines(Path.Combine(game.Folder, "locales.txt"),
            ["key\ten\tpl\tru\tcs\tja", "\tEnglish\tPolski\tРусский\tČeština\t日本語", "one\tgame\tmecz\tматч\tzápas\t試合",
                "more\tgames\tmecze|mecze|meczów\tматчи|матча|матчей\tzápasy|zápasy|zápasů\t試合",
            "_ui_common_julio\tJuly\tLipiec|lipca\tИюль|июля\tČervenec|července\t7月",
            "_ui_common_date\t[month] [day]\t[day] [month]\t[day] [month]\t[day]. [month]\t[month][day]日",
            "_ui_common_month_year\t[month] [year]\t[month] [year]\t[month] [year]\t[month] [year]\t[year]年[month]"]);
        AppInfo.DataFolder = game.Folder;
    }

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData("en", "games: 0 games, 1 game, 2 games, 5 games, 12 games, 21 games, 22 games")]
    [InlineData("pl", "mecze: 0 meczów, 1 mecz, 2 mecze, 5 meczów, 12 meczów, 21 meczów, 22 mecze")]
    [InlineData("ru", "матчи: 0 матчей, 1 матч, 2 матча, 5 матчей, 12 матчей, 21 матч, 22 матча")]
    [InlineData("cs", "zápasy: 0 zápasů, 1 zápas, 2 zápasy, 5 zápasů, 12 zápasů, 21 zápasů, 22 zápasů")]
    [InlineData("ja", "試合: 0 試合, 1 試合, 2 試合, 5 試合, 12 試合, 21 試合, 22 試合")]
    public void A_word_takes_the_form_that_its_number_asks_for(string language, string text)
    {
        ChangeLanguage(language);
        // The numbers separate the rules: 21 is singular in Russian but takes the third form in
        // Polish, 22 takes the second form in Polish and the third in Czech, and 12 takes the
        // third although it ends in 2.
        Assert.Equal(text,
            $"{getLiteral("more")}: " + string.Join(", ", new[] { 0, 1, 2, 5, 12, 21, 22 }.Select(number => $"{number} {Plural("one", "more", number)}")));
    }

    [Theory]
    [InlineData("en", "July 2026, July 5")]
    [InlineData("ru", "Июль 2026, 5 июля")]
    [InlineData("cs", "Červenec 2026, 5. července")]
    [InlineData("ja", "2026年7月, 7月5日")]
    public void A_month_has_another_form_beside_a_day(string language, string text)
    {
        ChangeLanguage(language);
        var date = new DateTime(2026, 7, 5);
        // Without a day the month shows its first form, Июль, and beside a day its second, июля.
        // The single form of English and Japanese serves both.
        Assert.Equal(text, $"{formatMonthYear(date, false)}, {formatDate(date)}");
    }
}
