using System.Globalization;
using System.Xml.Linq;
using Benchside.Simulator;

namespace Benchside.Content;

/// <summary>The decisions of an attack and of the computer's coach: "decisions.txt".</summary>
internal sealed class Decisions
{
    public static readonly string[] Places = ["base", "escolta", "alero", "ala_pivot", "pivot"];

    /// <summary>The one switch that is free for a constant. Numbers that a case can't hold are products with it.</summary>
    private const string Half = "~switch_de_prueba";

    private readonly List<(RuleEntry Entry, List<Case> Cases)> _decisions = [];
    private readonly List<string> _faults;

    /// <param name="Outcome">"" for none.</param>
    /// <param name="Value">A key; "" for none.</param>
    private sealed record Case(string Outcome, string Value, List<string> Next);

    public Decisions(World world, List<string> faults)
    {
        _faults = faults;
        foreach (var entry in RuleText.Read(world, "decisions.txt", faults))
        {
            // Not every attack has all plays of the playbook.
            if (!Exists(entry.Name) && entry.Play.Length > 0)
                continue;
            if (!Exists(entry.Name))
                faults.Add(entry.Fault($"there is no decision \"{entry.Name}\""));
            else if (_decisions.Any(other => other.Entry.Name == entry.Name))
                faults.Add(entry.Fault($"\"{entry.Name}\" stands there twice"));
            else
                _decisions.Add((entry, [.. Cases(entry).Select(text => Read(entry, text))]));
        }
    }

    public static bool Exists(string name) => TProbability.llamadas.ContainsKey("~" + name);

    private static IEnumerable<string> Cases(RuleEntry entry) => entry.Text.Split('|').SelectMany<string, string>(text =>
        text.Trim() is ['*', .. var slot] ? Places.Select(place => $"@{slot}_{place}") : [text]);

    private Case Read(RuleEntry entry, string text)
    {
        string outcome = "", value = "";
        var next = new List<string>();
        foreach (string word in text.Split(' ', StringSplitOptions.RemoveEmptyEntries))
            switch (word[0])
            {
                case '@':
                    outcome = word[1..];
                    break;
                case '>':
                    next.Add("~" + word[1..]);
                    if (!Exists(word[1..]))
                        _faults.Add(entry.Fault($"there is no decision \"{word[1..]}\""));
                    break;
                case '=':
                    (value, int halves) = Value(word[1..]);
                    next.AddRange(Enumerable.Repeat(Half, halves));
                    if (!TProbability.llamadas.ContainsKey(value))
                        _faults.Add(entry.Fault($"\"{word[1..]}\" is no value that a decision can have"));
                    break;
                default:
                    if (word != "-")
                        _faults.Add(entry.Fault($"what is \"{word}\"?"));
                    break;
            }
        return new(outcome, value, next);
    }

    /// <summary>The key of a value. A number that is none is a key halved some times: 0.45 is 0.9 halved once.</summary>
    private static (string Key, int Halves) Value(string text)
    {
        if (TProbability.llamadas.ContainsKey(text) || !decimal.TryParse(text, CultureInfo.InvariantCulture, out decimal number))
            return (text, 0);
        for (int halves = 1; halves <= 4; halves++)
        {
            number *= 2;
            string key = number.ToString("0.###", CultureInfo.InvariantCulture);
            if (TProbability.llamadas.ContainsKey(key))
                return (key, halves);
        }
        return (text, 0);
    }

    public IEnumerable<string> Outcomes => _decisions.SelectMany(decision => decision.Cases).Select(way => way.Outcome).Where(name => name.Length > 0);

    public void CheckOutcomes(Outcomes outcomes)
    {
        foreach (var (entry, cases) in _decisions)
            foreach (string outcome in cases.Select(way => way.Outcome).Where(name => name.Length > 0))
                if (!outcomes.Has(outcome))
                    _faults.Add(entry.Fault($"there is no outcome \"{outcome}\""));
                else if (outcomes.EndsOrder(outcome) && !entry.Name.Contains("_ahora", StringComparison.Ordinal))
                    _faults.Add(entry.Fault($"\"{outcome}\" ends a coach's order, and this decision doesn't carry one out"));
    }

    public XElement ToXml() => new("switches", _decisions.Select(decision => new XElement("switch",
        new XAttribute("name", "~" + decision.Entry.Name),
        decision.Entry.Name.StartsWith("rebote", StringComparison.Ordinal) ? new XAttribute("is_rebound", 1) : null,
        decision.Cases.SelectMany(Elements))));

    private static IEnumerable<XElement> Elements(Case way) =>
    [
        new XElement("case",
            way.Outcome.Length > 0 ? new XAttribute("do_action_set", way.Outcome) : null,
            way.Value.Length > 0 ? new XAttribute("return_value", way.Value) : null,
            way.Next.Count > 0 ? new XAttribute("enter_switch", way.Next[0]) : null),
        .. way.Next.Skip(1).Select(next => new XElement("enter", new XAttribute("switch", next))),
    ];
}
