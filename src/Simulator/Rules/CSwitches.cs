namespace Benchside.Simulator;

/// <summary>The decisions of "switches.xml". Which case is taken is not written there: that is the selector's business.</summary>
public sealed class CSwitches
{
    private readonly TSwitches?[] m_switches = new TSwitches?[Selectors.All.Count];
    private TSwitches? loadingSwitch;

    /// <summary>The switch of a "~" key; null for other keys, and for a switch that the file lacks.</summary>
    internal TSwitches? Find(TProbability key) => key.Chain < 0 ? null : m_switches[key.Chain];

    internal TSwitches? this[int chain] => m_switches[chain];

    internal IEnumerable<TSwitches> All => m_switches.OfType<TSwitches>();

    internal void XmlParseString(string st, List<string> faults) => RuleFile.Read(SimulatorFiles.Switches, st, faults, onStartElement, file =>
    {
        if (file.Element == "switch" && loadingSwitch is { } done && done.cases.Count < done.Selector.Cases)
            file.Fault($"'{done.name}' needs {done.Selector.Cases} cases and has {done.cases.Count}");
    });

    private bool onStartElement(RuleFile file)
    {
        switch (file.Element)
        {
            case "switches":
                return true;
            case "switch":
                loadingSwitch = Begin(file);
                return true;
            case "case":
                string actionSet = file.getString("do_action_set");
                var returnValue = file.getKey("return_value");
                var enterSwitch = file.getKey("enter_switch");
                if (loadingSwitch is null)
                    return true;
                loadingSwitch.cases.Add(new TSwitches.TCase(actionSet, returnValue));
                if (enterSwitch is not null)
                    loadingSwitch.cases[^1].enterSwitches.Add(enterSwitch);
                return true;
            case "enter":
                if (file.getKey("switch") is not { } key)
                    file.Fault("'enter' tag must have the 'switch' parameter defined");
                else if (loadingSwitch is { cases.Count: > 0 })
                    loadingSwitch.cases[^1].enterSwitches.Add(key);
                else
                    file.Fault("'enter' stands outside a case");
                return true;
            default:
                return false;
        }
    }

    private TSwitches? Begin(RuleFile file)
    {
        string name = file.getString("name");
        bool isRebound = file.getBool("is_rebound");
        if (!TProbability.llamadas.TryGetValue(name, out var key) || key.Chain < 0)
        {
            file.Fault($"there is no switch '{name}'");
            return null;
        }
        if (m_switches[key.Chain] is not null)
            file.Fault($"Switch name '{name}' repeated");
        // A shot's rebound belongs to the same step where the match is told: the name and the mark must agree.
        if (isRebound != name.StartsWith("~rebote", StringComparison.Ordinal))
            file.Fault($"'{name}': 'is_rebound' belongs to the switches whose names begin with '~rebote', and only to them");
        return m_switches[key.Chain] = new TSwitches(name, isRebound, Selectors.All[key.Chain]);
    }
}

/// <summary>One decision: its selector picks a case, which tells what happens and what is decided next.</summary>
public sealed class TSwitches
{
    internal TSwitches(string name, bool isRebound, Selector selector) =>
        (this.name, this.isRebound, Selector, Choose) = (name, isRebound, selector, selector.Choose);

    public string name { get; }

    /// <summary>No order of a coach replaces it as the start of an attack.</summary>
    public bool isRebound { get; }

    public List<TCase> cases { get; } = [];

    internal Selector Selector { get; }

    // A match takes thousands of decisions: what it needs of each lies side by side.
    internal readonly Func<CPlayMatch, int> Choose;
    internal Way[] Ways = [];

    /// <summary>A case as a match takes it, fixed when all files are read. What changes nothing is null.</summary>
    internal readonly struct Way(TCase way)
    {
        public readonly Func<CPlayMatch, float>? Value = way.returnValue?.Changing;
        public readonly TActionSet? Actions = way.Actions;
        public readonly TSwitches[]? Next = way.Next.Length > 0 ? way.Next : null;
        public readonly float Factor = way.returnValue?.Number ?? 1;
    }

    /// <param name="actionSet">The name of what the case brings about; "" for nothing.</param>
    /// <param name="returnValue">The case's factor in the value of its chain; null counts as 1.</param>
    public sealed class TCase(string actionSet, TProbability? returnValue)
    {
        public string actionSet { get; } = actionSet;

        public TProbability? returnValue { get; } = returnValue;

        /// <summary>What is decided next, in this order.</summary>
        public List<TProbability> enterSwitches { get; } = [];

        // Found when all files are read, so that nothing is looked up by name during a match.
        internal TActionSet? Actions;
        internal TSwitches[] Next = [];
    }
}
