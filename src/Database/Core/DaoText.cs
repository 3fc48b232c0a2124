using System.Globalization;
using System.Runtime.CompilerServices;

namespace Benchside.Database;

/// <summary>Values as the database files write them. Dates and truth values never fail to read; numbers do.</summary>
public static class DaoText
{
    private const string DateForm = "M/d/yyyy h:mm:ss tt";
    private static readonly CultureInfo Culture = CultureInfo.GetCultureInfo("en-US");

    /// <summary>Most cells hold a small number: their texts are shared.</summary>
    private static readonly string[] Small = [.. Enumerable.Range(-1, 1002).Select(i => i.ToString(CultureInfo.InvariantCulture))];

    public static string Write(long value) =>
        value is >= -1 and <= 1000 ? Small[value + 1] : value.ToString(CultureInfo.InvariantCulture);

    public static string Write(float value)
    {
        int whole = (int)value;
        return whole == value && whole is > 0 and <= 1000 ? Small[whole + 1] : value.ToString("G7", CultureInfo.InvariantCulture);
    }

    /// <summary>
    /// The number as a file will hold it, with seven digits. Rows keep no more than that, so that a game which was saved
    /// and loaded goes on exactly as it would have.
    /// </summary>
    public static float Keep(float value) =>
        // Nearly always it is a rating, and all players' ratings change every day.
        value is >= 10 and < 100 ? (float)(Math.Round(value * 1e5) / 1e5) : KeepAny(value);

    private static float KeepAny(float value)
    {
        double size = Math.Abs((double)value);
        if (value == (int)value && size < 1e7)
            return value;
        if (size is not (>= 1e-4 and < 1e7))
            return ReadFloat(Write(value));
        double scale = size switch
        {
            >= 1e6 => 1,
            >= 1e5 => 1e1,
            >= 1e4 => 1e2,
            >= 1e3 => 1e3,
            >= 1e2 => 1e4,
            >= 1e1 => 1e5,
            >= 1 => 1e6,
            >= 1e-1 => 1e7,
            >= 1e-2 => 1e8,
            >= 1e-3 => 1e9,
            _ => 1e10,
        };
        return (float)(Math.Round(value * scale) / scale);
    }

    public static string Write(bool value) => value ? "1" : "0";

    public static string Write(DateTime value) => value.ToString(DateForm, CultureInfo.InvariantCulture);

    public static string? Write(string? value) => value;

    public static long ReadBigInt(string? text)
    {
        if (text is { Length: > 0 and < 10 })
        {
            long value = 0;
            foreach (char c in text)
            {
                if (c is < '0' or > '9')
                    return long.Parse(text, NumberStyles.Integer, Culture);
                value = value * 10 + (c - '0');
            }
            return value;
        }
        return long.Parse(text ?? throw Missing(), NumberStyles.Integer, Culture);
    }

    public static int ReadInt(string? text) => checked((int)ReadBigInt(text));

    public static short ReadSmallInt(string? text) => checked((short)ReadBigInt(text));

    public static float ReadFloat(string? text) => float.Parse(text ?? throw Missing(), NumberStyles.Float | NumberStyles.AllowThousands, Culture);

    public static bool ReadTinyInt(string? text) => text == "1";

    public static string? ReadVarChar(string? text) => text;

    /// <summary>What is no date reads as the first day of all.</summary>
    public static DateTime ReadDateTime(string? text) => text is not null && TryReadDateTime(text, out var date) ? date : DateTime.MinValue;

    public static bool TryReadDateTime(string text, out DateTime date) =>
        ReadWritten(text, out date) || DateTime.TryParse(text, Culture, DateTimeStyles.None, out date);

    /// <summary>Reads the written form without the culture's machinery: a long career holds a million dates.</summary>
    private static bool ReadWritten(string text, out DateTime date)
    {
        date = default;
        int at = 0;
        if (!Number(text, ref at, '/', out int month) || !Number(text, ref at, '/', out int day) || !Number(text, ref at, ' ', out int year)
            || !Number(text, ref at, ':', out int hour) || !Number(text, ref at, ':', out int minute) || !Number(text, ref at, ' ', out int second))
            return false;
        bool isAfternoon = text.AsSpan(at) is "PM";
        if ((!isAfternoon && text.AsSpan(at) is not "AM") || hour is < 1 or > 12 || minute > 59 || second > 59
            || month is < 1 or > 12 || year is < 1 or > 9999 || day < 1 || day > DateTime.DaysInMonth(year, month))
            return false;
        date = new DateTime(year, month, day, hour % 12 + (isAfternoon ? 12 : 0), minute, second);
        return true;
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static bool Number(string text, ref int at, char end, out int value)
    {
        value = 0;
        int start = at;
        for (; at < text.Length && at - start < 5; at++)
        {
            char c = text[at];
            if (c == end)
                return at++ > start;
            if (c is < '0' or > '9')
                return false;
            value = value * 10 + (c - '0');
        }
        return false;
    }

    private static FormatException Missing() => new("A number is missing");
}
