using Benchside.Simulator;

namespace Benchside.Content;

/// <summary>The rule files must load as the game loads them: with a slip in them no match is played.</summary>
public class Check_MatchRules : IContentCheck
{
    public IEnumerable<string> Run(BuiltContent built) => Load(built).Faults;

    internal static SimulatorRules Load(BuiltContent built) => new(
        name => built.Files.GetValueOrDefault($"{SimulatorFiles.Folder}/{name}", ""),
        key => built.Texts.TryGetValue(key, out string[]? texts) ? texts[0] : key);
}
