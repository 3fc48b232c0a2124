/*
 * Checks how texts, numbers, money and dates are written from a language table. The constructor
 * stores the table below as locales.txt, points AppInfo.DataFolder at it and sets English as the
 * stored language. The tests then change the language, the money symbol or the game variables and
 * compare whole strings. The table is read on the first lookup and not before, which lets one test
 * delete it first.
 */
using System.Globalization;
using static Benchside.Foundation.LocaleManager;

namespace Benchside.Foundation.Tests;

public sealed class TextTests : IDisposable
{
    /// <summary>
    /// Columns are split by tabs, and rows may end early. The oddities are deliberate: header names
    /// in mixed case, a key given three times, empty cells, \n as two characters, an unclosed
    /// placeholder and a text that contains itself.
    /// </summary>
    private const string Table = """
        KEY	version	EN	de	xx
        		English	Deutsch	Xx
        Thousands_separator		,	.	__
        Decimal_separator		.	,
        Money_symbol		$	€	rubles
        Money_pattern		[symbol][amount]	[amount][symbol]
        _ui_common_date		[month] [day]	[day]. [month]
        _ui_common_date_short		[month] [day]	[day]. [month]
        _ui_common_date_year		[month] [day], [year]	[day]. [month] [year]
        _ui_common_month_year		[month] [year]
        twice		first	one
        twice		second	two
        twice		third
        english_only		only	
        german_only			nur
        lines		one\ntwo
        hello		Hello [name], [name] of [club]
        manager		[name:manager]: [he/she] wins [a/b/c]
        parts		<[key:twice]> [key:missing] [number:1234567:i] [number:-5:f] [var:x:m] [var:x] [number:5:d/x] [number:x:i] [key:open
        nested		[key:parts_in_parts]
        parts_in_parts		[key:twice]
        endless		x[key:endless]
        _ui_common_agosto		August	August
        _ui_common_agosto_short		Aug	Aug
        _ui_common_mayo		May	Mai
        _ui_common_mayo_short		May	Mai
        _ui_common_day		Day
        _ui_common_days		DAYS
        _ui_common_weeks		Weeks
        _ui_arena_day_remaining		day left
        _ui_arena_days_remaining		days left
        _ui_arena_weeks_remaining		weeks left
        """;

    private readonly TestGame game = new();

    public TextTests()
    {
        // Written with Windows line endings, so a carriage return left on the last cell of a row
        // would show up in the comparisons.
        File.WriteAllText(Path.Combine(game.Folder, "locales.txt"), Table.ReplaceLineEndings("\r\n"));
        AppInfo.DataFolder = game.Folder;
        // A stored language keeps the culture of the machine that runs the tests from choosing
        // one.
        StoredSettingsCustom.SetString("LANGUAGE", "en");
    }

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData("en", "twice", "first")]
    [InlineData("DE", "twice", "two")]
    [InlineData("de", "english_only", "only")]
    [InlineData("en", "german_only", "")]
    [InlineData("de", "german_only", "nur")]
    [InlineData("fr", "twice", "first")]
    [InlineData("en", "missing", "missing")]
    [InlineData("en", "lines", "one\ntwo")]
    [InlineData("en", "parts", "<first>  1,234,567 -5.00 $0 0 **decide how to format dates**  [key:open")]
    [InlineData("de", "parts", "<two>  1.234.567 -5,00 0€ 0 **decide how to format dates**  [key:open")]
    [InlineData("en", "nested", "[key:twice]")]
    public void Texts_come_in_the_chosen_language_with_English_under_it(string language, string key, string text)
    {
        // A repeated key keeps its first text in English but ends with the last filled one in
        // German: "first" against "two". An empty German cell or an unknown language falls back to
        // English, an empty English cell stays empty, and only an unknown key shows itself.
        ChangeLanguage(language);
        // Placeholders are filled in one pass: "nested" stops at [key:twice] instead of going on
        // to "first". In "parts" an unknown key and a number that is none become empty, an unset
        // variable counts as 0, and the unclosed [key:open stays as written.
        Assert.Equal(text, getLiteral(key));
        Assert.Equal(key != "missing", existsLiteral(key));
    }

    [Fact]
    public void Placeholders_names_and_forms_are_filled_at_each_lookup()
    {
        // Each [name] is filled, but an empty value leaves its placeholder standing.
        Assert.Equal("Hello Ann, Ann of [club]", getLiteral("hello", "name", "Ann", "club", ""));
        // Before a sex is set the part up to the first slash is taken, so [a/b/c] gives a. For a
        // female it is all that follows that slash, b/c.
        Assert.Equal("//Var NOT FOUND: name:manager//: he wins a", getLiteral("manager"));
        // The value names its own variable, as "endless" below names its own key. Both lookups
        // must come to an end.
        SetGameVar("manager", "Ann [name:manager]");
        SetGameSex(ESex.Female);
        Assert.EndsWith(": she wins b/c", getLiteral("manager"));
        Assert.StartsWith("x", getLiteral("endless"));

        var labels = new Dictionary<string, string> { ["name"] = "key:twice" };
        // A label goes in as plain text: "key:twice" is not looked up, and [club], which has no
        // label, stays.
        Assert.Equal("Hello key:twice, key:twice of [club]", getLiteral("hello", labels));
        Assert.Null(getLiteral(null));
    }

    [Fact]
    public void A_missing_table_is_reported_once_and_shows_keys()
    {
        // Deleted before the first lookup. The two lookups that follow must leave one report and
        // not two.
        File.Delete(Path.Combine(game.Folder, "locales.txt"));
        Assert.Equal("hello", getLiteral("hello"));
        Assert.False(existsLiteral("hello"));
        Assert.Single(game.Lines, line => line.Contains("nothing found"));
        // With no table there are still built-in signs: a space for thousands, a point for
        // decimals and $ for money.
        Assert.Equal("1 234.50$", formatNumber(1234.5f, 2, RoundNumberType.round) + MoneySymbol);
    }

    [Theory]
    [InlineData("es-MX", "es"), InlineData("eu-ES", "es"), InlineData("pt-PT", "pt-br"), InlineData("zh-TW", "tw")]
    [InlineData("zh-CN", "zh"), InlineData("uk-UA", "uk"), InlineData("sv-SE", "en")]
    public void The_device_chooses_the_first_language(string culture, string code) =>
        Assert.Equal(code, GetDefaultLocale(CultureInfo.GetCultureInfo(culture)));

    [Fact]
    public void The_money_symbol_is_the_languages_until_the_player_chooses()
    {
        ChangeLanguage("de");
        Assert.Equal("1.500.000€", formatMoney(1_500_000));
        Assert.Equal("17. Mai 2026", formatDateLong(new(2026, 5, 17)));
        // A chosen symbol outlives a change of language, but its place follows the new language: £
        // stands in front in English, where German puts the symbol behind.
        SetMoneySymbol("£");
        ChangeLanguage("en");
        Assert.Equal("£1,500,000", formatMoney(1_500_000));
        // An empty symbol is shown as empty at first, yet doesn't count as a choice: the next
        // change of language brings back $.
        SetMoneySymbol("");
        Assert.Equal(("", ""), (MoneySymbol, GetMoneySymbol()));
        ChangeLanguage("en");
        Assert.Equal(("$", "$"), (MoneySymbol, GetMoneySymbol()));
        // Kč is not taken over. Both reads give €, although the language is English with $ as its
        // own symbol.
        SetMoneySymbol("Kč");
        Assert.Equal(("€", "€"), (MoneySymbol, GetMoneySymbol()));
    }

    /// <summary>
    /// Some borders in the list: halves round to the even number (2.5 to 2, 3.5 to 4), short forms
    /// start above 1000 and cut off (1,250,000 is 1.2M), and days turn into weeks from 14 on,
    /// rounded (17 days are 2 weeks, 18 are 3).
    /// </summary>
    [Fact]
    public void Numbers_money_and_dates_read_as_in_the_examples()
    {
        // A lookup comes before the formats, since they take separators, patterns and month names
        // from the table.
        getLiteral("");
        // The table has names for August and May only, so other months can't be used here without
        // adding rows.
        var august = new DateTime(2026, 8, 5);
        var may = new DateTime(2026, 5, 17);
        (string Written, string Expected)[] formats =
        [
            (formatNumber(1_234_567), "1,234,567"),
            (formatNumber(-123_456), "-123,456"),
            (formatNumber(-123), "-123"),
            (formatNumber(999), "999"),
            (formatNumber(1234.567f, 2, RoundNumberType.floor), "1,234.56"),
            (formatNumber(2.5f, 0, RoundNumberType.round), "2"),
            (formatNumber(3.5f, 0, RoundNumberType.round), "4"),
            (formatNumber(-1.2f, 0, RoundNumberType.floor), "-2"),
            (formatNumber(0.5f, 1, RoundNumberType.ceil), "0.5"),
            (formatNumber(-0.2f, 0, RoundNumberType.ceil), "0"),
            (formatNumber(1, 2, RoundNumberType.round), "1.00"),
            (formatNumberShort(1500, 1), "1.5K"),
            (formatNumberShort(999.9f, 1), "999"),
            (formatNumberShort(1000, 1), "1,000"),
            (formatNumberShort(250_000, 1), "250K"),
            (formatNumberShort(150_000, 2), "150K"),
            (formatNumberShort(1_250_000, 1), "1.2M"),
            (formatNumberShort(3_000_000_000, 1), "3.0B"),
            (formatMoneyShort(-2500, 1), "-$2.5K"),
            (string.Join(' ', new[] { 5678, 1_234_567, 1000, 1001, 0, -70 }.Select(amount => MoneyPrettify((long)amount))), "5600 1234000 1000 1000 1 1"),
            (string.Join('|', new[] { 0.9f, 1, 13.99f, 17, 18 }.Select(formatDaysLeft)), "|1 day|13 days|2 weeks|3 weeks"),
            (string.Join('|', new[] { 0, 1, 13, 14 }.Select(FormatDaysRemaining)), "|1 day left|13 days left|2 weeks left"),
            (formatTimeLeftSecs(65, true), "01:05"),
            (formatTimeLeftSecs(3725, true), "01:02:05"),
            (formatTimeLeftSecs(3725, false), "62:05"),
            (formatTimeLeftSecs(-3, false), "00:00"),
            (formatDate(august), "August 5"),
            (formatDate(august, shortformat: true), "Aug 5"),
            (formatDate(may, shortformat: true), "May 17"),
            (formatDate(may, "dd/MM/yyyy"), "17/05/2026"),
            (formatMonthYear(may, true), "May 2026"),
            (formatDateLong(august), "August 5, 2026"),
            (FormatSeason(2024), "2024 - 2025"),
            (FormatTextWithLink("Bplayer", "Ann", 7), "<link=Bplayer#7>Ann</link>"),
            (FormatTextWithLink("News", "Ann", "a", "b"), "<link=News#a#b#>Ann</link>"),
            (FormatNameToNickname("A B C"), "@ABC"),
            (Truncate("ninechars", 6, "."), "ninec."),
            (Truncate("sixsix", 6, "."), "sixsix"),
            (Truncate("four five", 6, "."), "four."),
        ];
        // Goes through all pairs and reports each one that differs, instead of stopping at the
        // first.
        Assert.All(formats, format => Assert.Equal(format.Expected, format.Written));
    }
}
