/*
 * Checks the rules that need the files already linked: SimulatorRules runs it last, and only while
 * the fault list they share is empty. Run looks for missing chains first, then walks the decisions
 * depth first for circles, and only if no fault came up looks for comments that can't be played.
 * Both walks take their way onward from Next and share _done, which is emptied between them.
 */
namespace Benchside.Simulator;

/// <summary>Slips that only show when all rule files are taken together.</summary>
internal sealed class RuleCheck(SimulatorRules rules, List<string> faults)
{
    private readonly HashSet<TSwitches> _done = [];
    private readonly List<TSwitches> _path = [];

    public void Run()
    {
        foreach (var selector in Selectors.All.Where((_, chain) => IsAskedByFormulas(chain) && rules.Switches[chain] is null))
            faults.Add($"{SimulatorFiles.Switches}: the formulas ask for '~{selector.Name}', which the file lacks");
        foreach (var start in rules.Switches.All)
            FindCircle(start);
        // FindComments takes rules.Switches[chain] as not null, which holds only when the first
        // check found every chain that the formulas ask for.
        if (faults.Count == 0)
            FindComments();
        foreach (string name in TacticLines.Names.Where(name => !rules.Comments.Has(name)))
            faults.Add($"{SimulatorFiles.Comments}: comment '{name}' is missing");
    }

    private static bool IsAskedByFormulas(int chain) => Chains.All.Contains(chain);

    /// <summary>A decision that leads back to itself would never end.</summary>
    private void FindCircle(TSwitches decision)
    {
        // Must come before the look into _done, which holds the decisions on the path too. With
        // the path X, A, B and A coming again, at is 1 and the fault reads "A > B > A", without X.
        int at = _path.IndexOf(decision);
        if (at >= 0)
            faults.Add($"{SimulatorFiles.Switches}: {string.Join(" > ", _path.Skip(at).Append(decision).Select(step => step.name))} goes round in a circle");
        if (at >= 0 || !_done.Add(decision))
            return;
        _path.Add(decision);
        foreach (var next in decision.cases.SelectMany(Next))
            FindCircle(next);
        _path.RemoveAt(_path.Count - 1);
    }

    /// <summary>Chains that are asked for their value, and the coach's decisions, are no attacks: nobody would play their comment.</summary>
    private void FindComments()
    {
        // FindCircle has left all decisions in here, so Visit would turn back at each of them.
        _done.Clear();
        foreach (int chain in Chains.All)
            Visit(rules.Switches[chain]!);
        foreach (var start in (TSwitches[])[rules.RequestDeadTime, rules.ChangeTactics, rules.ChangePlayFor])
            Visit(start);
        foreach (var value in rules.Switches.All.SelectMany(decision => decision.cases).Select(way => way.returnValue).OfType<TProbability>())
            if (rules.Switches.Find(value) is { } chain)
                Visit(chain);

        void Visit(TSwitches decision)
        {
            if (!_done.Add(decision))
                return;
            foreach (var way in decision.cases)
                if (way.Actions?.Comment is { } comment)
                    faults.Add($"{SimulatorFiles.Switches}: '{decision.name}' is asked for its value and can't play the comment '{comment.name}'");
            foreach (var next in decision.cases.SelectMany(Next))
                Visit(next);
        }
    }

    /// <summary>
    /// A case leads to the switches it enters, and before them to the chain that its return value
    /// names, if there is one.
    /// </summary>
    private IEnumerable<TSwitches> Next(TSwitches.TCase way) =>
        way.returnValue is { } value && rules.Switches.Find(value) is { } chain ? way.Next.Prepend(chain) : way.Next;
}
