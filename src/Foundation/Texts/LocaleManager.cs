using System.Diagnostics.CodeAnalysis;

namespace Benchside.Foundation;

/// <summary>
/// Every text that the player sees, by its key, in the chosen language with English under it. The table is read at
/// the first lookup; while there is none, texts show their keys.
/// </summary>
public static partial class LocaleManager
{
    /// <summary>The manager's sex, which chooses between the forms of a text.</summary>
    public enum ESex { Male, Female }

    private static readonly Dictionary<string, string> game_variables = [];
    private static ESex game_sex;

    static LocaleManager()
    {
        Statics.OnReset(Reset);
        Reset();
    }

    private static void Reset()
    {
        game_variables.Clear();
        game_sex = ESex.Male;
        ForgetTable();
    }

    /// <summary>The text of the key; the key itself when the table lacks it.</summary>
    /// <param name="labels">Values for the placeholders in square brackets. An empty value leaves its placeholder.</param>
    [return: NotNullIfNotNull(nameof(key))]
    public static string? getLiteral(string? key, IReadOnlyDictionary<string, string>? labels) => getLiteral(key, labels, 0);

    /// <param name="form">Which form of a text that has several.</param>
    [return: NotNullIfNotNull(nameof(key))]
    private static string? getLiteral(string? key, IReadOnlyDictionary<string, string>? labels, int form)
    {
        if (!isInitialized)
            loadCurrentLocale();
        if (key is null || locale is null || !locale.TryGetValue(key, out string? text))
            return key;
        if (text.Contains('|'))
            text = FormOf(text, form);
        if (!text.Contains('['))
            return text;
        foreach (var (name, value) in labels ?? new Dictionary<string, string>())
            if (!string.IsNullOrEmpty(value))
                text = text.Replace($"[{name}]", LabelValue(name, value));
        return resolvePlayerGender(resolveCustomVarsName(text));
    }

    /// <inheritdoc cref="getLiteral(string?, IReadOnlyDictionary{string, string}?)"/>
    [return: NotNullIfNotNull(nameof(key))]
    public static string? getLiteral(string? key) => getLiteral(key, null);

    /// <inheritdoc cref="getLiteral(string?, IReadOnlyDictionary{string, string}?)"/>
    [return: NotNullIfNotNull(nameof(key))]
    public static string? getLiteral(string? key, string lab1, string? val1, string? lab2 = null, string? val2 = null,
        string? lab3 = null, string? val3 = null, string? lab4 = null, string? val4 = null, string? lab5 = null,
        string? val5 = null, string? lab6 = null, string? val6 = null)
    {
        var labels = new Dictionary<string, string>();
        foreach (var (label, value) in new[] { (lab1, val1), (lab2, val2), (lab3, val3), (lab4, val4), (lab5, val5), (lab6, val6) })
            if (label is not null)
                labels[label] = value ?? "";
        return getLiteral(key, labels);
    }

    public static bool existsLiteral(string key)
    {
        if (!isInitialized)
            loadCurrentLocale();
        return locale?.ContainsKey(key) ?? false;
    }

    /// <summary>A value for the "name:" tags of texts; "manager" is the current manager's name.</summary>
    public static void SetGameVar(string varname, string vardata) => game_variables[varname] = vardata;

    public static void SetGameSex(ESex sex) => game_sex = sex;

    /// <summary>Rich text that opens the screen (or popup) of that name for the record when it is clicked.</summary>
    public static string FormatTextWithLink(string uiType, string? text, long id) => $"<link={uiType}#{id}>{text}</link>";

    /// <summary>The same with any further data, each item followed by "#".</summary>
    public static string FormatTextWithLink(string uiType, string? text, params string[] extraInfo) =>
        $"<link={uiType}#{string.Concat(extraInfo.Select(item => item + "#"))}>{text}</link>";

    /// <summary>A handle of the social network.</summary>
    public static string FormatNameToNickname(string name) => "@" + name.Replace(" ", "");

    /// <summary>Shortens a text that is too long, the suffix included in its new length.</summary>
    [return: NotNullIfNotNull(nameof(s))]
    public static string? Truncate(string? s, int maximumLength, string suffix)
    {
        ArgumentNullException.ThrowIfNull(suffix);
        if (maximumLength < 1)
            throw new ArgumentException("Maximum length must be greater than zero.", nameof(maximumLength));
        if (suffix.Length >= maximumLength)
            throw new ArgumentException("Length of suffix string is greater or equal to maximumLength");
        return s is null || s.Length <= maximumLength ? s : s[..(maximumLength - suffix.Length)].Trim() + suffix;
    }
}
