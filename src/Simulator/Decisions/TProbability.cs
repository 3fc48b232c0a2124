using System.Collections.Frozen;

namespace Benchside.Simulator;

/// <summary>
/// A quantity of the match that the rule files ask for by its key: a number as it is written, a valuation ("#"), a value read
/// from the match ("$") or the value of a chain of switches ("~"). It keeps no state, so that all matches share it.
/// </summary>
public sealed class TProbability
{
    private static readonly string[] Numbers =
    [
        "0.0", "1.0", "0", "0.5", "1", "0.3", "0.4", "0.2", "0.05", "0.25", "0.35", "0.15", "0.6", "0.20", "0.10", "0.55", "0.65", "0.8",
        "0.1", "0.7", "0.9", "0.75", "5", "2", "3", "4", "24", "-3", "0.33", "0.66", "0.85", "0.95", "0.92", "0.94", "0.96", "0.98", "60",
        "300", "-1", "9", "11", "6", "-6", "7", "10", "-0.1", "-0.05", "0.06", "0.11", "8",
    ];

    private TProbability(string name, float number) => (this.name, Number, Chain) = (name, number, -1);

    private TProbability(string name, Func<CPlayMatch, float> f, int chain = -1) => (this.name, Changing, Chain) = (name, f, chain);

    /// <summary>Every key that a rule file may name, letter for letter.</summary>
    public static readonly FrozenDictionary<string, TProbability> llamadas =
        Numbers.Select(key => new TProbability(key, SIMULATOR.floatParse(key)))
            .Concat(Valuations.All().Select(entry => new TProbability("#" + entry.Key, entry.Value)))
            .Concat(Parameters.All().Select(entry => new TProbability("$" + entry.Key, entry.Value)))
            .Concat(Selectors.All.Select((selector, i) => new TProbability("~" + selector.Name, match => match.getSwitchesChain(i), i)))
            .ToFrozenDictionary(entry => entry.name);

    public string name { get; }

    /// <summary>The number of the switch that a "~" key names; -1 for the other kinds.</summary>
    internal int Chain { get; }

    /// <summary>How the value comes about; null for a plain number.</summary>
    internal Func<CPlayMatch, float>? Changing { get; }

    internal float Number { get; }

    /// <summary>The value now. Only asking a valuation that draws, or a chain, moves the match's random numbers on.</summary>
    public float f(CPlayMatch match) => Changing is null ? Number : Changing(match);
}
