using System.Xml.Linq;

namespace Benchside.Content;

/// <summary>
/// What attacks lead to, "outcomes.txt": what is booked, where the next attack starts, and the lines that are said meanwhile,
/// whose length moves the clocks. "lines.csv" has the lengths.
/// </summary>
internal sealed class Outcomes
{
    private static readonly string[] Tempos = ["fast", "normal", "slow"];

    private readonly List<Outcome> _outcomes = [];
    private readonly Dictionary<string, Line> _lengths;

    /// <param name="Books">Attributes of the action set.</param>
    private sealed record Outcome(RuleEntry Entry, string[] Books, List<SaidLine> Lines);

    public Outcomes(World world, Decisions decisions, List<string> faults)
    {
        _lengths = world.Read("simulator/lines.csv").ToDictionary(line => line["line"]);
        var used = decisions.Outcomes.ToHashSet();
        foreach (var entry in RuleText.Read(world, "outcomes.txt", faults))
        {
            string[] parts = entry.Text.Split(';', 2);
            var outcome = new Outcome(entry, parts[0].Split(' ', StringSplitOptions.RemoveEmptyEntries),
                [.. Lines(entry, parts.ElementAtOrDefault(1), faults)]);
            // What is only said, such as a change of tactics, is no decision's outcome.
            if (outcome.Books.Length > 0 && !used.Contains(entry.Name))
            {
                if (entry.Play.Length == 0)
                    faults.Add(entry.Fault($"no decision leads to \"{entry.Name}\""));
                continue;
            }
            if (Has(entry.Name))
                faults.Add(entry.Fault($"\"{entry.Name}\" stands there twice"));
            if (outcome.Books.FirstOrDefault(word => word[0] == '>' && !Decisions.Exists(word[1..])) is { } next)
                faults.Add(entry.Fault($"there is no decision \"{next[1..]}\""));
            _outcomes.Add(outcome);
        }
    }

    private IEnumerable<SaidLine> Lines(RuleEntry entry, string? text, List<string> faults)
    {
        foreach (string word in (text ?? "").Split(' ', StringSplitOptions.RemoveEmptyEntries))
            if (word.Split(':') is [var length, var phrase] && _lengths.TryGetValue(length, out var line))
                yield return new(line, "#" + phrase.ToUpperInvariant());
            else
                faults.Add(entry.Fault($"\"{word}\" is no \"line:PHRASE\" with a line of lines.csv"));
    }

    public bool Has(string name) => _outcomes.Any(outcome => outcome.Entry.Name == name);

    public bool EndsOrder(string name) =>
        _outcomes.Any(outcome =>
            outcome.Entry.Name == name && outcome.Books.Any(word => word.StartsWith("delete_individual_action", StringComparison.Ordinal)));

    public IEnumerable<(RuleEntry Entry, string Phrase)> Said => _outcomes.SelectMany(outcome => outcome.Lines.Select(said => (outcome.Entry, said.Phrase)));

    /// <summary>All that an attack can lead to.</summary>
    public IEnumerable<OutcomeOfAttack> Attacks => _outcomes.Where(outcome => outcome.Books.Length > 0 && outcome.Lines.Count > 0)
        .Select(outcome => new OutcomeOfAttack(outcome.Entry, outcome.Books, outcome.Lines));

    public XElement SetsToXml() => new("actions_sets", _outcomes.Where(outcome => outcome.Books.Length > 0).Select(outcome => new XElement("actions_set",
        new XAttribute("name", outcome.Entry.Name),
        outcome.Lines.Count > 0 ? new XAttribute("comment_type", outcome.Entry.Name) : null,
        MakeSimulator.Attributes(outcome.Books.Select(word => word[0] == '>' ? "start_switch_of_next_attack=~" + word[1..] : word)))));

    public XElement CommentsToXml() => new("comments", new XAttribute("time_factor", 1), new XAttribute("default_line_colour_type", "juego_"),
        _outcomes.Where(outcome => outcome.Lines.Count > 0).Select(outcome => new XElement("comment", new XAttribute("name", outcome.Entry.Name),
            outcome.Lines.All(said => Tempos.All(tempo => said.Length[tempo] == said.Length["normal"]))
                ? outcome.Lines.Select(said => ToXml(said, "normal"))
                : Tempos.Select(tempo => new XElement((tempo == "normal" ? "medium" : tempo) + "_attack", outcome.Lines.Select(said => ToXml(said, tempo)))))));

    /// <summary>Seconds are "2.5" or "9-17"; none where the marks say how long the line lasts.</summary>
    private static XElement ToXml(SaidLine said, string tempo)
    {
        string[] seconds = said.Length[tempo].Split('-');
        return new("comment_line", new XAttribute("type", said.Phrase),
            seconds[0].Length == 0 ? null : new XAttribute("min_time", seconds[0]),
            seconds.Length == 1 ? null : new XAttribute("max_time", seconds[1]),
            MakeSimulator.Attributes(said.Length["marks"].Split(' ', StringSplitOptions.RemoveEmptyEntries)));
    }
}

/// <param name="Length">A line of "lines.csv".</param>
/// <param name="Phrase">The stem of its texts.</param>
internal sealed record SaidLine(Line Length, string Phrase);

/// <param name="Booked">Attributes of the action set, and the next decision after a ">".</param>
internal sealed record OutcomeOfAttack(RuleEntry Entry, string[] Booked, List<SaidLine> Lines)
{
    public string Name => Entry.Name;


    public bool Books(string start) => Booked.Any(word => word.StartsWith(start, StringComparison.Ordinal));
}
