/*
 * Loads the shipped data once for all tests, from the Data folder beside the test assembly.
 */
namespace Benchside.Simulator.Tests;

/// <summary>The rule files and the court's scripts that the game ships.</summary>
internal static class Shipped
{
    /// <summary>
    /// Stays above Rules: static fields are set in the order they are written, and Rules is given
    /// Text, which reads this.
    /// </summary>
    private static readonly Dictionary<string, string> Texts = File.ReadLines(Path.Combine(AppContext.BaseDirectory, "Data", "locales.txt"))
        .Select(line => line.Split('\t')).ToDictionary(cells => cells[0], cells => cells[1]);

    public static readonly SimulatorRules Rules = new(Read, Text);

    public static readonly CourtScripts Court = new(Read(SimulatorFiles.Court));

    public static string Text(string key) => Texts.GetValueOrDefault(key, key);

    private static string Read(string name) => File.ReadAllText(Path.Combine(AppContext.BaseDirectory, "Data", SimulatorFiles.Folder, name));
}
