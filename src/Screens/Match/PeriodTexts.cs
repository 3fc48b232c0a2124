namespace Benchside.Screens;

/// <summary>Colleges play halves, and few languages have one word for them and for quarters.</summary>
internal static class PeriodTexts
{
    private static bool HasHalves => SIMULATOR.numQuartersMatch == 2;

    /// <summary>The text of the key, or its own one for halves.</summary>
    public static string Of(string key) => LocaleManager.getLiteral(KeyOf(key));

    public static string Of(string key, int period) => LocaleManager.getLiteral(KeyOf(key), "num", LocaleManager.formatNumber(period));

    /// <summary>How the clock and the commentary name it.</summary>
    public static string? NameOfHalf(int half) => HasHalves ? Of("_ui_simulator_period_number", half) : null;

    /// <summary>A line of the commentator. Few of them speak of periods.</summary>
    public static string Said(string key) => LocaleManager.existsLiteral(KeyOf(key)) ? Of(key) : LocaleManager.getLiteral(key);

    private static string KeyOf(string key) => HasHalves ? key + "_half" : key;
}
