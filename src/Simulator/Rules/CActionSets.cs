using static Benchside.Simulator.CEnums;

namespace Benchside.Simulator;

/// <summary>What the cases of switches bring about, by name: the contents of "actions_sets.xml".</summary>
public sealed class CActionSets
{
    private readonly Dictionary<string, TActionSet> m_actionSets = [];

    internal TActionSet? Find(string name) => m_actionSets.GetValueOrDefault(name);

    internal IEnumerable<TActionSet> All => m_actionSets.Values;

    internal void XmlParseString(string st, List<string> faults) => RuleFile.Read(SimulatorFiles.ActionSets, st, faults, file =>
    {
        if (file.Element != "actions_set")
            return file.Element == "actions_sets";
        var set = new TActionSet(file);
        if (set.name.Length == 0)
            file.Fault("'actions_set' with empty name");
        else if (!m_actionSets.TryAdd(set.name, set))
            file.Fault($"'{set.name}' stands there twice");
        return true;
    });
}

/// <summary>What an attack books for its players. In the files each name is written in small letters with "_" between its words.</summary>
public enum EAttackCounter
{
    addBasket1PointToAttackerSlot1,
    addBasket2PointsToAttackerSlot1,
    addBasket3PointsToAttackerSlot1,
    addFailedBasket1PointToAttackerSlot1,
    addFailedBasket2PointsToAttackerSlot1,
    addFailedBasket3PointsToAttackerSlot1,
    addDoneFaultToAttackerSlot1,
    addReceivedFaultToAttackerSlot1,
    addDoneFaultToDefenderSlot1,
    addReceivedFaultToDefenderSlot1,
    addAssistenceToAttackerSlot2,
    addOffensiveReboundToAttackerSlot1,
    addDefensiveReboundToDefenderSlot1,
    addBlockToDefenderSlot1,
    addReceivedBlockToAttackerSlot1,
    addStealToDefenderSlot1,
    addTurnoverToAttackerSlot1,
}

/// <summary>A tactic that a decision gives the query team. Written in the files as the counters are.</summary>
public enum EAttackTactic
{
    tacticZoneToQueryTeam,
    tacticIndividualToQueryTeam,
    tacticSpeedToQueryTeam,
    tacticAggressivenessToQueryTeam,

    /// <summary>The place of the player for whom it plays.</summary>
    tacticPlayForToQueryTeam,

    /// <summary>Whom the player in each place marks from now on.</summary>
    tacticBaseGetsOtherToQueryTeam,
    tacticEscoltaGetsOtherToQueryTeam,
    tacticAleroGetsOtherToQueryTeam,
    tacticAlaPivotGetsOtherToQueryTeam,
    tacticPivotGetsOtherToQueryTeam,
}

/// <summary>One bundle of consequences. Numbers are added to the attack's, marks stay set, the rest replaces what stood there.</summary>
public sealed class TActionSet
{
    private static readonly (EAttackCounter, string)[] CounterNames = Names<EAttackCounter>();
    private static readonly (EAttackTactic, string)[] TacticNames = Names<EAttackTactic>();
    private static readonly enPosicion[] Places =
        [enPosicion.enPosBase, enPosicion.enPosEscolta, enPosicion.enPosAlero, enPosicion.enPosAlaPivot, enPosicion.enPosPivot];

    internal TActionSet(RuleFile file)
    {
        name = file.getString("name");
        commentType = file.getString("comment_type");
        startSwitchOfNextAttack = file.getKey("start_switch_of_next_attack");
        if (startSwitchOfNextAttack is { Chain: < 0 })
            file.Fault($"'start_switch_of_next_attack': '{startSwitchOfNextAttack.name}' is no switch");
        playerWhoWillThrowFreeThrows = Word(file, "next_free_throws_player", "was_defender_slot_1", "was_attacker_slot_1", "the_best");
        winnerOfFirstJump = Word(file, "winner_of_first_jump", "local", "visiting") switch
        {
            "local" => ETeams.LOCAL,
            "visiting" => ETeams.VISITING,
            _ => ETeams.NO_TEAM,
        };
        remainingFreeThrows = file.getInt("add_free_throws");
        if (remainingFreeThrows is < -1 or > 3)
            file.Fault("'add_free_throws': valid values are between -1 and 3");

        attackerSlot1 = Slot(file, "attacker_slot_1");
        attackerSlot2 = Slot(file, "attacker_slot_2");
        defenderSlot1 = Slot(file, "defender_slot_1");
        swapAttackTeam = file.getBool("swap_attack_teams");
        resetAndStopChronometer = file.getBool("reset_and_stop_chronometer");
        endOfQuarter = file.getBool("end_of_quarter");
        penetration = file.getBool("penetration");
        deleteIndividualActionToAttacker = file.getBool("delete_individual_action_to_attacker");
        deleteIndividualActionToDefender = file.getBool("delete_individual_action_to_defender");
        counters = [.. CounterNames.Select(counter => (counter.Item1, file.getInt(counter.Item2))).Where(counter => counter.Item2 != 0)];
        tactics = [.. TacticNames.Select(tactic => (tactic.Item1, file.getInt(tactic.Item2, -1))).Where(tactic => tactic.Item2 != -1)];
        tacticExteriorToQueryTeam = file.getFloat("tactic_exterior_to_query_team", -1);

        toDoChapasBetweenAttacks = new(
            file.getBool("chapas_next_attack_start_with_pass"),
            Word(file, "chapas_next_attack_who_starts_with_the_ball", "AP_or_P", "E_or_A", "last_attacker_slot_1", "last_defender_slot_1", "nobody") switch
            {
                "AP_or_P" => EWhoStartsWithTheBall.AP_OR_P,
                "E_or_A" => EWhoStartsWithTheBall.E_OR_A,
                "last_attacker_slot_1" => EWhoStartsWithTheBall.LAST_ATTACKER_SLOT_1,
                "last_defender_slot_1" => EWhoStartsWithTheBall.LAST_DEFENDER_SLOT_1,
                _ => EWhoStartsWithTheBall.NOBODY,
            },
            file.getString("chapas_next_attack_position_configuration"));
    }

    public string name { get; }

    /// <summary>The comment that the attack plays; "" for none.</summary>
    public string commentType { get; }

    public TProbability? startSwitchOfNextAttack { get; }

    /// <summary>Who shoots the free throws: a player of this attack, "the_best" of the side that then attacks, or "" for nobody new.</summary>
    public string playerWhoWillThrowFreeThrows { get; }

    public ETeams winnerOfFirstJump { get; }

    /// <summary>Free throws more; -1 for one less.</summary>
    public int remainingFreeThrows { get; }

    /// <summary>The places of the attack's players; 0 leaves them.</summary>
    public enPosicion attackerSlot1 { get; }

    public enPosicion attackerSlot2 { get; }

    public enPosicion defenderSlot1 { get; }

    public bool swapAttackTeam { get; }

    public bool resetAndStopChronometer { get; }

    public bool endOfQuarter { get; }

    public bool penetration { get; }

    public bool deleteIndividualActionToAttacker { get; }

    public bool deleteIndividualActionToDefender { get; }

    /// <summary>Only those that the set names.</summary>
    public (EAttackCounter Counter, int Amount)[] counters { get; }

    /// <summary>Only those that the set names.</summary>
    public (EAttackTactic Tactic, int Value)[] tactics { get; }

    /// <summary>The outside game's share, from 0 to 1; -1 leaves it.</summary>
    public float tacticExteriorToQueryTeam { get; }

    public TToDoBetweenAttacks toDoChapasBetweenAttacks { get; }

    // Found when all files are read, so that nothing is looked up by name during a match.
    internal TComment? Comment;
    internal TSwitches? Next;

    private static (T, string)[] Names<T>() where T : struct, Enum => [.. Enum.GetValues<T>().Select(value =>
        (value, string.Concat(value.ToString().Select(c => char.IsLower(c) ? $"{c}" : $"_{char.ToLowerInvariant(c)}"))))];

    /// <summary>Every mark is read, so that none counts as unknown; the first place wins.</summary>
    private static enPosicion Slot(RuleFile file, string slot) =>
        Places.Where(place => file.getBool($"{PlaceWords.Of(place)}_as_{slot}")).ToList() is { Count: > 0 } marked ? marked[0] : enPosicion.enPosFallo;

    private static string Word(RuleFile file, string attr, params string[] known)
    {
        string word = file.getString(attr);
        if (word.Length == 0 || known.Contains(word))
            return word;
        file.Fault($"'{attr}' must be {string.Join(", ", known.Select(name => $"'{name}'"))} or empty, not '{word}'");
        return "";
    }
}

/// <summary>Hints for the court at the start of the next attack.</summary>
public sealed record TToDoBetweenAttacks(
    bool startWithPass = false, EWhoStartsWithTheBall whoStartsWithTheBall = EWhoStartsWithTheBall.NOBODY, string positionConfiguration = "");
