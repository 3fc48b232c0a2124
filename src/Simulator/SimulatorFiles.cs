namespace Benchside.Simulator;

/// <summary>The rule files of the match, in the folder "Simulator" of the built world.</summary>
public static class SimulatorFiles
{
    public const string Folder = "Simulator";
    public const string Config = "config.xml", Switches = "switches.xml", Comments = "comments.xml", ActionSets = "actions_sets.xml",
        ValueFactors = "value_factors_by_positions.xml", Zones = "zones.xml", Court = "chapas.xml";

    /// <summary>All but the court's scripts.</summary>
    public static IReadOnlyList<string> Rules { get; } = [Config, Switches, Comments, ActionSets, ValueFactors, Zones];
}
