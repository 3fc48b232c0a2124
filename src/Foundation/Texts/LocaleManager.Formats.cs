using System.Collections.ObjectModel;
using System.Globalization;

namespace Benchside.Foundation;

/// <summary>Numbers, money, durations and dates as the player reads them.</summary>
public static partial class LocaleManager
{
    /// <summary>To the nearest (halves to the even neighbour), down, or up.</summary>
    public enum RoundNumberType { round, floor, ceil }

    private const string MoneySetting = "Money_symbol";

    /// <summary>The second form of a month is the one in a date: "Июль|июля".</summary>
    private const int BesideDay = 1;

    /// <summary>What a player may choose; the setting holds the place in this list.</summary>
    public static ReadOnlyCollection<string> available_money_symbols { get; } = ["€", "$", "£", "CHF"];

    /// <summary>The words that month keys are made of, January first.</summary>
    public static ReadOnlyCollection<string> months { get; } =
        ["enero", "febrero", "marzo", "abril", "mayo", "junio", "julio", "agosto", "septiembre", "octubre", "noviembre", "diciembre"];

    public static string MoneySymbol => money_symbol;

    /// <summary>The symbol that the player chose; empty for the language's own.</summary>
    public static string GetMoneySymbol() => available_money_symbols.ElementAtOrDefault(StoredSettingsCustom.GetInt(MoneySetting, -1)) ?? "";

    /// <summary>Empty text forgets the choice; a symbol that can't be chosen gives the first one.</summary>
    public static void SetMoneySymbol(string moneySymbol)
    {
        int index = available_money_symbols.IndexOf(moneySymbol);
        if (index < 0 && moneySymbol.Length > 0)
            index = 0;
        money_symbol = index < 0 ? "" : available_money_symbols[index];
        StoredSettingsCustom.SetInt(MoneySetting, index);
    }

    public static string formatNumber(long number) => formatNumber(number.ToString(CultureInfo.InvariantCulture));

    /// <summary>Groups the digits of a text by threes.</summary>
    public static string formatNumber(string num)
    {
        for (int at = num.Length - 3; at > (num.StartsWith('-') ? 1 : 0); at -= 3)
            num = num.Insert(at, mile_separator);
        return num;
    }

    public static string formatNumber(float number, int decimals, RoundNumberType round_number_type)
    {
        float power = MathF.Pow(10, Math.Max(decimals, 0));
        float scaled = number * power;
        float rounded = round_number_type switch
        {
            RoundNumberType.floor => MathF.Floor(scaled),
            RoundNumberType.ceil => MathF.Ceiling(scaled),
            _ => MathF.Round(scaled),
        };
        // Adding 0 takes the sign from a zero.
        string[] parts = (rounded / power + 0f).ToString("F" + Math.Max(decimals, 0), CultureInfo.InvariantCulture).Split('.');
        return formatNumber(parts[0]) + (parts.Length > 1 ? decimal_separator + parts[1] : "");
    }

    /// <summary>Thousands as "K", millions as "M", billions as "B"; rounded toward zero, without decimals from 100 on.</summary>
    public static string formatNumberShort(float num, int decimals)
    {
        var (unit, suffix) = Math.Abs(num) switch
        {
            >= 1_000_000_000 => (1_000_000_000f, "B"),
            >= 1_000_000 => (1_000_000f, "M"),
            > 1000 => (1000f, "K"),
            _ => (1f, ""),
        };
        float value = num / unit;
        return formatNumber(value, Math.Abs(value) >= 100 ? 0 : decimals, value < 0 ? RoundNumberType.ceil : RoundNumberType.floor) + suffix;
    }

    public static string formatMoney(long number) => WithSymbol(formatNumber(number));

    public static string formatMoney(ulong number) => formatMoney(unchecked((long)number));

    public static string formatMoneyShort(float number, int decimals) => WithSymbol(formatNumberShort(number, decimals));

    /// <summary>Each language has its side for the symbol; a minus stands before both.</summary>
    private static string WithSymbol(string amount)
    {
        string minus = amount.StartsWith('-') ? "-" : "", digits = amount[minus.Length..], gap = money_symbol.Length > 1 ? "\u00a0" : "";
        return minus + (isSymbolFirst ? money_symbol + gap + digits : digits + gap + money_symbol);
    }

    /// <summary>Rounds an amount down as people who haggle do: to thousands above a million, to hundreds above 1000.</summary>
    public static long MoneyPrettify(long inputAmount)
    {
        long unit = inputAmount > 1_000_000 ? 1000 : inputAmount > 1000 ? 100 : 1;
        return Math.Max(inputAmount / unit * unit, unit);
    }

    public static long MoneyPrettify(float inputAmount) => MoneyPrettify((long)inputAmount);

    /// <summary>Days, or weeks from two of them on; empty below one day.</summary>
    public static string formatDaysLeft(float time) => (int)MathF.Floor(time) switch
    {
        < 1 => "",
        < 14 and var days => InSentence(Counted("_ui_common_day", "_ui_common_days", days)),
        var days => InSentence(Counted("_ui_common_week", "_ui_common_weeks", Weeks(days))),
    };

    /// <summary>A word that follows a number: small, except in German, which writes its nouns with a capital.</summary>
    public static string Unit(string key) => InSentence(getLiteral(key));

    /// <summary>A text as it stands inside another one.</summary>
    public static string InSentence(string text) => currentLanguage == "de" ? text : text.ToLower(Culture);

    /// <summary>The order in which the language lists names.</summary>
    public static StringComparer Alphabet => StringComparer.Create(Culture, CompareOptions.None);

    /// <summary>How the language sorts and makes small letters into capitals.</summary>
    /// <remarks>The text table calls traditional Chinese "tw", which is another language to the system.</remarks>
    public static CultureInfo Culture => CultureInfo.GetCultureInfo(currentLanguage switch { "" => English, "tw" => "zh-TW", var code => code });

    public static string FormatDaysRemaining(int days) => days switch
    {
        < 1 => "",
        < 14 => Counted("_ui_arena_day_remaining", "_ui_arena_days_remaining", days),
        _ => $"{Weeks(days)}{Gap}{getLiteral("_ui_arena_weeks_remaining", null, (int)AmountOf(Weeks(days)))}",
    };

    private static int Weeks(int days) => (int)MathF.Round(days / 7f);

    /// <param name="time">Seconds.</param>
    /// <param name="hours">Write full hours before the minutes.</param>
    public static string formatTimeLeftSecs(float time, bool hours)
    {
        int seconds = (int)Math.Max(MathF.Floor(time), 0);
        int minutes = seconds / 60;
        string clock = $"{(hours ? minutes % 60 : minutes):00}:{seconds % 60:00}";
        return hours && minutes >= 60 ? $"{minutes / 60:00}:{clock}" : clock;
    }

    /// <param name="format">"default" for month and day, or a date pattern.</param>
    public static string formatDate(DateTime current_date, string format = "default", bool shortformat = false)
    {
        if (format != "default")
            return current_date.ToString(format);
        return InOrder("_ui_common_date", current_date, shortformat);
    }

    public static string formatMonthYear(DateTime current_date, bool shortformat) =>
        getLiteral("_ui_common_month_year", "month", getLiteral(MonthKey(current_date, shortformat)), "year", $"{current_date.Year}");

    public static string formatDateLong(DateTime current_date, bool shortformat = false) => InOrder("_ui_common_date_year", current_date, shortformat);

    /// <summary>"Thu", as the language shortens it.</summary>
    public static string formatWeekDayShort(DateTime current_date) => getLiteral($"_ui_common_{current_date.DayOfWeek.ToString().ToLowerInvariant()}_short");

    /// <summary>A season is named by the year in which it starts.</summary>
    public static string FormatSeason(int season) => $"{season} - {season + 1}";

    /// <summary>The parts of a date in the order of the language.</summary>
    private static string InOrder(string key, DateTime date, bool isShort)
    {
        string month = getLiteral(MonthKey(date, isShort), null, BesideDay);
        return getLiteral(isShort ? key + "_short" : key, "day", $"{date.Day}", "month", month, "year", $"{date.Year}");
    }

    private static string MonthKey(DateTime date, bool isShort) => $"_ui_common_{months[date.Month - 1]}{(isShort ? "_short" : "")}";
}
