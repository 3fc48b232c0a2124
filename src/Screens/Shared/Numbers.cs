namespace Benchside.Screens;

/// <summary>Values as screens show them: never more than there is.</summary>
internal static class Numbers
{
    public static string Whole(float value) => LocaleManager.formatNumber(value, 0, LocaleManager.RoundNumberType.floor);

    /// <summary>How many players a squad may have.</summary>
    public static string LargestSquad => Whole(DAO_BALANCE.GetValue(N_BALANCE_KEY.Team_MaxPlayers));

    /// <summary>An average, with one decimal.</summary>
    public static string Tenths(float value) => LocaleManager.formatNumber(value, 1, LocaleManager.RoundNumberType.floor);

    /// <summary>Wins in a row, or losses: "+4", "-2".</summary>
    public static string Streak(int matches) => matches > 0 ? $"+{matches}" : matches < 0 ? $"{matches}" : "-";

    /// <summary>On the scale of a chart: a decimal only where there is one.</summary>
    public static string Scale(float value) =>
        LocaleManager.formatNumber(value, MathF.Abs(value - MathF.Round(value)) < 0.05f ? 0 : 1, LocaleManager.RoundNumberType.round);

    public static string PerMatch(float total, int matches) => Tenths(matches < 1 ? 0 : total / matches);
}
