using System.Globalization;
using System.Xml;
using System.Xml.Linq;
using Benchside.Simulator;

namespace Benchside.Content;

/// <summary>Writes the rule files of the match out of the small sources in "simulator/". All slips are told at once.</summary>
public sealed class MakeSimulator : IContentStep
{
    public void Run(World world)
    {
        var faults = new List<string>();
        var decisions = new Decisions(world, faults);
        var outcomes = new Outcomes(world, decisions, faults);
        var phrases = new Phrases(world, outcomes, faults);
        phrases.Tell();
        decisions.CheckOutcomes(outcomes);
        faults.AddRange(outcomes.Attacks.SelectMany(outcome =>
            OutcomeChecks.Run(outcome).Select(fault => outcome.Entry.Fault($"\"{outcome.Entry.Name}\" {fault}"))));
        var settings = RuleText.Read(world, "settings.txt", faults);
        if (faults.Count > 0)
            throw new SourceException(string.Join('\n', faults));

        Write(world, SimulatorFiles.Switches, decisions.ToXml());
        Write(world, SimulatorFiles.ActionSets, outcomes.SetsToXml());
        Write(world, SimulatorFiles.Comments, outcomes.CommentsToXml());
        Write(world, SimulatorFiles.Court, new CourtFile(world, outcomes).ToXml());
        Write(world, SimulatorFiles.Config, new("config", settings.Select(Parameter)));
        Write(world, SimulatorFiles.Zones, new("zones", world.Read("simulator/zones.csv").Select(line => new XElement("zone",
            new XAttribute("name", line["name"]), Number(line, "min_radius"), Number(line, "max_radius"), Number(line, "min_angle"),
            Number(line, "max_angle")))));
        Write(world, SimulatorFiles.ValueFactors, new("value_factors_by_positions", world.Read("simulator/places.csv").Select(line =>
            new XElement("real_player_position", new XAttribute("position", line["own"]), Decisions.Places.Select(place =>
                new XElement("current_player_position", new XAttribute("position", place), new XAttribute("factor_value", line.Float(place))))))));
    }

    private static XElement Parameter(RuleEntry entry) => new("parameter",
        new XAttribute("name", entry.Name), new XAttribute("value", entry.Words[0]), Attributes(entry.Words.Skip(1)));

    private static XAttribute Number(Line line, string column) => new(column, line.Float(column));

    /// <summary>"name=value", or only "name" for a mark.</summary>
    internal static IEnumerable<XAttribute> Attributes(IEnumerable<string> words) =>
        words.Select(word => word.Split('=', 2)).Select(parts => new XAttribute(parts[0], parts.ElementAtOrDefault(1) ?? "1"));

    internal static void Write(World world, string name, XElement root)
    {
        using var text = new StringWriter(CultureInfo.InvariantCulture) { NewLine = "\n" };
        using (var writer = XmlWriter.Create(text, new() { Indent = true, IndentChars = " ", NewLineChars = "\n", OmitXmlDeclaration = true }))
            root.Save(writer);
        world.Files[$"{SimulatorFiles.Folder}/{name}"] = text + "\n";
    }
}
