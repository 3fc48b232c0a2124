using System.Text.RegularExpressions;

namespace Benchside.Content;

/// <summary>One entry of the simulator's sources: "name: text", written out.</summary>
/// <param name="Play">The play of the playbook for which it was written; "" for the plain attack.</param>
internal sealed record RuleEntry(string File, int Number, string Name, string Text, string Play)
{
    public string Fault(string what) => $"simulator/{File} line {Number}: {what}";

    public string[] Words => Text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
}

/// <summary>
/// Reads the notation in which decisions, outcomes and settings of the match are written; it is explained at the top of
/// "decisions.txt".
/// </summary>
internal static partial class RuleText
{
    private static readonly string[] Plays = ["", "_pickandroll", "_isolation", "_postuplow", "_postuphigh"];

    public static List<RuleEntry> Read(World world, string file, List<string> faults)
    {
        var abbreviations = new Dictionary<string, string>();
        var entries = new List<RuleEntry>();
        foreach (var (index, line) in File.ReadLines(Path.Combine(world.Sources, "simulator", file)).Index())
        {
            string text = line.Split("//")[0].Trim();
            if (text.Length == 0)
                continue;
            if (text.Split(" = ", 2) is [var word, var meaning])
                abbreviations[word] = WriteOut(meaning, abbreviations);
            else if (Groups(text) is not { } variants)
                faults.Add($"simulator/{file} line {index + 1}: groups of a line need the same number of words");
            else
                entries.AddRange(variants.SelectMany(variant => Entries(file, index + 1, WriteOut(variant, abbreviations), faults)));
        }
        return entries;
    }

    private static IEnumerable<RuleEntry> Entries(string file, int number, string text, List<string> faults)
    {
        int colon = text.IndexOf(':');
        if (colon < 0)
        {
            faults.Add($"simulator/{file} line {number}: no \"name: text\"");
            yield break;
        }
        string name = text[..colon], rest = text[(colon + 1)..].Replace("+", name.TrimEnd('^') + "_");
        foreach (string play in name.EndsWith('^') ? Plays : [""])
            yield return new(file, number, name.Replace("^", play), rest.Replace("^", play), play);
    }

    /// <summary>The line once for each word of its groups, which go side by side; null when their lengths differ.</summary>
    private static List<string>? Groups(string text)
    {
        string[][] groups = [.. Group().Matches(text).Select(match => match.Groups[1].Value.Split(','))];
        if (groups.Length == 0)
            return [text];
        if (groups.Any(words => words.Length != groups[0].Length))
            return null;
        return [.. groups[0].Select((first, i) =>
        {
            int at = 0;
            return Group().Replace(text, _ => groups[at++][i]).Replace("{}", first);
        })];
    }

    /// <summary>An abbreviation is a whole word, or ends with "." and begins one; the signs before it stay.</summary>
    private static string WriteOut(string text, Dictionary<string, string> abbreviations) => Word().Replace(text, match =>
    {
        string word = match.Value;
        if (abbreviations.TryGetValue(word, out string? meaning))
            return meaning;
        int dot = word.IndexOf('.');
        return dot > 0 && abbreviations.TryGetValue(word[..(dot + 1)], out meaning) ? meaning + word[(dot + 1)..] : word;
    });

    [GeneratedRegex(@"\{([^{}]+)\}")]
    private static partial Regex Group();

    [GeneratedRegex(@"(?<=^|[\s>@])[\w.]+")]
    private static partial Regex Word();
}
