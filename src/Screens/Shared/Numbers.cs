namespace Benchside.Screens;

/// <summary>Values as screens show them: never more than there is.</summary>
internal static class Numbers
{
    public static string Whole(float value) => LocaleManager.formatNumber(value, 0, LocaleManager.RoundNumberType.floor);

    /// <summary>An average, with one decimal.</summary>
    public static string Tenths(float value) => LocaleManager.formatNumber(value, 1, LocaleManager.RoundNumberType.floor);

    public static string PerMatch(float total, int matches) => Tenths(matches < 1 ? 0 : total / matches);
}
