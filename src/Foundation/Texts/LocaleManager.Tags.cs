using System.Globalization;
using System.Text.RegularExpressions;

namespace Benchside.Foundation;

/// <summary>What may stand in square brackets in a text, apart from the caller's placeholders.</summary>
public static partial class LocaleManager
{
    private const int LongestText = 20_000;

    /// <summary>[he/she]: the form for a male manager, then the one for a female one.</summary>
    [GeneratedRegex(@"\[((?<M>[^[\]]+?)/(?<F>[^[\]]+?))\]")]
    private static partial Regex PatternSex { get; }

    /// <summary>Fills the [name:…] tags from the game's variables.</summary>
    public static string resolveCustomVarsName(string text) => findLabelInText(text, "name:");

    private static string resolvePlayerGender(string text) =>
        text.Contains('/') ? PatternSex.Replace(text, match => match.Groups[game_sex == ESex.Female ? "F" : "M"].Value) : text;

    /// <summary>A placeholder with a colon takes another text, number or name in place of a plain value.</summary>
    private static string LabelValue(string name, string value)
    {
        if (!name.Contains(':'))
            return value;
        bool isTag = value.StartsWith("var:", StringComparison.Ordinal) || value.StartsWith("key:", StringComparison.Ordinal)
            || value.StartsWith("name:", StringComparison.Ordinal);
        return isTag ? resolveCustomVar(value) : $"//Unknown format = {name}//";
    }

    /// <summary>
    /// Resolves once what depends on the table alone. All texts are computed before any is changed, so a [key:…] tag
    /// takes the other text as it was written.
    /// </summary>
    private static void resolveCustomVars()
    {
        if (locale is null)
            return;
        var changed = new List<(string Key, string Text)>();
        foreach (var (key, text) in locale)
        {
            if (!text.Contains('['))
                continue;
            string resolved = findLabelInText(findLabelInText(findLabelInText(text, "key:"), "var:"), "number:");
            if (resolved != text)
                changed.Add((key, resolved));
        }
        foreach (var (key, text) in changed)
            locale[key] = text;
    }

    private static string findLabelInText(string text, string label)
    {
        string start = "[" + label;
        int at = text.IndexOf(start, StringComparison.Ordinal);
        // Tags inside what a tag inserts count too; one that inserts itself would never end.
        while (at >= 0 && at + start.Length < text.Length && text.Length < LongestText)
        {
            int end = text.IndexOf(']', at);
            if (end < 0)
                break;
            string tag = text[at..(end + 1)];
            text = text.Replace(tag, resolveCustomVar(tag[1..^1]));
            at = at + 1 < text.Length ? text.IndexOf(start, at + 1, StringComparison.Ordinal) : -1;
        }
        return text;
    }

    private static string resolveCustomVar(string var)
    {
        string[] parts = var.Split(':');
        return parts switch
        {
            ["key", var key, ..] => locale?.GetValueOrDefault(key) ?? "",
            // No text names a constant of the game so far: each reads as 0.
            ["var", _] => "0",
            ["var", _, var form, ..] => formatCustomVarNumber(0, form),
            ["number", var number, var form] when int.TryParse(number, NumberStyles.Integer, CultureInfo.InvariantCulture, out int value) =>
                formatCustomVarNumber(value, form),
            ["name", var name, ..] => game_variables.GetValueOrDefault(name) ?? $"//Var NOT FOUND: {var}//",
            _ => "",
        };
    }

    private static string formatCustomVarNumber(int value, string form) => form.Split('/')[0] switch
    {
        "i" => formatNumber(value, 0, RoundNumberType.floor),
        "f" => formatNumber(value, 2, RoundNumberType.floor),
        "m" => formatMoney(value),
        "d" => "**decide how to format dates**",
        _ => "",
    };
}
