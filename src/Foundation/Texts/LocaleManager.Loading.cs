using System.Globalization;

namespace Benchside.Foundation;

/// <summary>
/// The table is the file "locales.txt" of the built world: tab-separated, first a line of language codes beside "key", then one
/// of the languages' names, then one
/// line for each key. A language without a text of its own shows the English one.
/// </summary>
public static partial class LocaleManager
{
    private const string LanguageSetting = "LANGUAGE", English = "en";

    private static Dictionary<string, string>? locale;
    private static string mile_separator = ",", decimal_separator = ".", money_symbol = "$";
    private static bool localLanguageLoaded, isInitialized, isSymbolFirst;
    private static string AllTextData = "";

    /// <summary>The language of the texts in use; empty before the first lookup.</summary>
    public static string currentLanguage { get; private set; } = "";

    /// <summary>The name of each language of the table, by its code.</summary>
    public static Dictionary<string, string> available_languages { get; private set; } = [];

    /// <summary>Returns to the device's language when the code is empty.</summary>
    public static void ChangeLanguage(string code)
    {
        StoredSettingsCustom.SetString(LanguageSetting, code);
        localLanguageLoaded = false;
        loadCurrentLocale();
    }

    public static void loadCurrentLocale()
    {
        if (localLanguageLoaded)
            return;
        localLanguageLoaded = true;
        LoadLocaleHeaders();
        string setting = StoredSettingsCustom.GetString(LanguageSetting, "");
        loadLocale(setting.Length == 0 ? GetDefaultLocale(CultureInfo.InstalledUICulture) : setting);
        // Only another language asks for the other columns.
        AllTextData = "";
        (mile_separator, decimal_separator) = (" ", ".");
        if (locale is not { Count: > 0 })
            return;
        SetSeparatorsAndMoney();
        resolveCustomVars();
        if (setting.Length == 0)
            StoredSettingsCustom.SetString(LanguageSetting, currentLanguage);
    }

    /// <summary>The table's language for a device that speaks that one.</summary>
    public static string GetDefaultLocale(CultureInfo device) => device.TwoLetterISOLanguageName switch
    {
        "es" or "eu" or "ca" => "es",
        "pt" => "pt-br",
        "zh" => IsTraditional(device) ? "tw" : "zh",
        "de" or "fr" or "it" or "pl" or "ru" or "ja" or "vi" or "cs" or "tr" or "uk" => device.TwoLetterISOLanguageName,
        _ => English,
    };

    private static bool IsTraditional(CultureInfo device) =>
        device.Name.Contains("Hant") || device.Parent.Name.Contains("Hant") || device.Name is "zh-TW" or "zh-HK" or "zh-MO";

    private static void ForgetTable()
    {
        (locale, AllTextData, currentLanguage, available_languages) = (null, "", "", []);
        (mile_separator, decimal_separator, money_symbol) = (",", ".", "$");
        localLanguageLoaded = isInitialized = isSymbolFirst = false;
    }

    private static void InitTextData()
    {
        if (AllTextData.Length > 0)
            return;
        string path = Path.Combine(AppInfo.DataFolder, "locales.txt");
        try
        {
            AllTextData = File.ReadAllText(path);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Error("Error in locales loader, nothing found on resources path: " + path);
        }
    }

    private static void LoadLocaleHeaders()
    {
        available_languages = [];
        InitTextData();
        if (AllTextData.Length == 0)
            return;
        string header = FirstLine(AllTextData, out int length);
        string[] names = FirstLine(AllTextData.AsSpan(length), out _).Trim('\r').Split('\t');
        foreach (var (column, code) in Header(header).Index())
            if (code is not ("key" or "version"))
                available_languages.TryAdd(code, column < names.Length ? names[column].Trim() : "");
    }

    private static void loadLocale(string code)
    {
        code = code.ToLowerInvariant();
        Log.Info("Loading locale " + code);
        if (AllTextData.Length == 0)
        {
            Log.Info("loadLocale: AllTextData is Empty");
            return;
        }
        if (code != English)
            loadLocale(English);
        if (loadTSVLocale(code, AllTextData, code != English))
        {
            (currentLanguage, isInitialized) = (code, true);
            Fonts.Language = code switch { "tw" => "zh-Hant", "zh" => "zh-Hans", _ => code };
        }
        else
            Log.Info("loadTSVLocale failed");
    }

    /// <param name="additive">Lay the column over what is there, instead of starting anew.</param>
    /// <returns>False when the table has no such column.</returns>
    private static bool loadTSVLocale(string code, string text, bool additive)
    {
        string[] header = Header(FirstLine(text, out _));
        int keys = Array.IndexOf(header, "key"), texts = Array.LastIndexOf(header, code);
        if (keys < 0 || texts < 0)
            return false;
        if (!additive || locale is null)
            locale = [];
        bool isHeader = true;
        foreach (var range in text.AsSpan().Split('\n'))
        {
            var line = text.AsSpan(range).Trim('\r');
            string key = isHeader ? "" : Cell(line, keys);
            isHeader = false;
            if (key.Length == 0)
                continue;
            string value = Cell(line, texts).Replace("\\n", "\n");
            if (!additive)
                locale.TryAdd(key, value);
            else if (value.Length > 0)
                locale[key] = value;
        }
        return true;
    }

    private static string[] Header(string line) => line.Trim('\r', '\t', '\n').ToLowerInvariant().Split('\t');

    /// <summary>Of all languages only one is wanted. Empty where the line is too short.</summary>
    private static string Cell(ReadOnlySpan<char> line, int column)
    {
        for (; column > 0; column--)
        {
            int tab = line.IndexOf('\t');
            if (tab < 0)
                return "";
            line = line[(tab + 1)..];
        }
        int end = line.IndexOf('\t');
        return new(end < 0 ? line : line[..end]);
    }

    /// <param name="length">With its end.</param>
    private static string FirstLine(ReadOnlySpan<char> text, out int length)
    {
        int end = text.IndexOf('\n');
        length = end < 0 ? text.Length : end + 1;
        return new(end < 0 ? text : text[..end]);
    }

    private static void SetSeparatorsAndMoney()
    {
        (mile_separator, decimal_separator) = (getLiteral("Thousands_separator"), getLiteral("Decimal_separator"));
        isSymbolFirst = getLiteral("Money_pattern").StartsWith("[symbol]");
        if (GetMoneySymbol().Length == 0)
            SetMoneySymbol(getLiteral("Money_symbol"));
        else
            money_symbol = GetMoneySymbol();
        // A table without an entry answers the key.
        if (mile_separator.Length > 1)
            (mile_separator, decimal_separator) = (" ", ".");
        if (decimal_separator.Length > 1)
            decimal_separator = ".";
        if (money_symbol.Length > 3)
            money_symbol = "$";
    }
}
