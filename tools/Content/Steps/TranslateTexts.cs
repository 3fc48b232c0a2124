using System.Text.RegularExpressions;

namespace Benchside.Content;

/// <summary>
/// Lays the other languages beside the English texts. Each has a file of its own, whose lines begin with the English
/// text; one that means two things is found by its key instead. What has no translation stays English in the game.
/// </summary>
public sealed partial class TranslateTexts : IContentStep
{
    public void Run(World world)
    {
        string folder = Path.Combine(world.Sources, "languages");
        var languages = Directory.Exists(folder) ? Directory.GetFiles(folder, "*.tsv").Order(StringComparer.Ordinal).Select(path => new Sheet(path)).ToList()
            : [];
        var translations = languages.ConvertAll(Read);
        foreach (var (key, texts) in world.Texts.ToList())
            world.Texts[key] = [texts[0], .. translations.Select(known => Find(known, key, texts[0]))];
        world.Languages = ["en", .. languages.Select(sheet => sheet.Columns[1])];

        // A press quote is put together from its frame and its answer, unless one of them is missing.
        string Find(Dictionary<string, string> known, string key, string english) => !world.Quotes.TryGetValue(key, out var quote)
            ? known.GetValueOrDefault(key) ?? known.GetValueOrDefault(english) ?? ""
            : known.GetValueOrDefault(quote.Frame) is { Length: > 0 } frame && known.GetValueOrDefault(quote.Answer) is { Length: > 0 } answer
                ? World.Quoted(frame, answer) : "";
    }

    /// <summary>False for signs and for what the game fills in.</summary>
    public static bool HasWords(string text) => Part().Replace(text, "").Any(char.IsLetter);

    private static Dictionary<string, string> Read(Sheet sheet)
    {
        var known = new Dictionary<string, string>();
        var faults = new List<string>();
        string code = sheet.Columns[1];
        foreach (var line in sheet)
        {
            string english = line.Raw("en"), text = line.Raw(code);
            if (!known.TryAdd(english, text))
                faults.Add(line.Fault("en", "given twice").Message);
            else if (!english.StartsWith('_') && text.Length > 0 && !text.Split('|').All(form => Parts(english).SequenceEqual(Parts(form))))
                faults.Add(line.Fault(code, $"not the same placeholders and marks as in \"{english}\"").Message);
        }
        return faults.Count == 0 ? known : throw new SourceException(string.Join('\n', faults));
    }

    /// <summary>
    /// What the game fills in or reads as a mark. The order may change with the language; "[he/she]" holds words, and
    /// names may stand beside letters that aren't Latin.
    /// </summary>
    private static IEnumerable<string> Parts(string text) => Part().Matches(text).Select(part => part.Value).Order(StringComparer.Ordinal);

    [GeneratedRegex(@"\[[^\]/]*\]|<[^>]*>|\$[A-Za-z0-9_]+|\\n")]
    private static partial Regex Part();
}
