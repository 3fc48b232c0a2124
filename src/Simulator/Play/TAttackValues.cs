using static Benchside.Simulator.CEnums;

namespace Benchside.Simulator;

/// <summary>The outcome of one attack, gathered while its decisions are taken and applied to the match at its end.</summary>
public sealed class TAttackValues
{
    private readonly int[] _counters = new int[Enum.GetValues<EAttackCounter>().Length];
    private readonly int[] _tactics = new int[Enum.GetValues<EAttackTactic>().Length];

    public TAttackValues()
    {
        Array.Fill(_tactics, -1);
        Clear();
    }

    /// <summary>The comment drawn for the attack, by which the court finds its script, and the tempo at that moment.</summary>
    public string? commentName { get; private set; }

    public enTacticaOfensiva offensiveTactic { get; private set; }

    /// <summary>Null for decisions that are no attack.</summary>
    public TComment.TCommentToShow? commentToShow { get; internal set; }

    internal TSwitches? startSwitchOfNextAttack { get; set; }

    /// <summary>The court's hints for the next attack.</summary>
    public TToDoBetweenAttacks toDoChapasBetweenAttacks { get; private set; } = new();

    public ETeams winnerOfFirstJump { get; private set; }

    /// <summary>Who shoots the free throws that are left; see <see cref="TActionSet.playerWhoWillThrowFreeThrows"/>.</summary>
    public string playerWhoWillThrowFreeThrows { get; private set; } = "";

    public int remainingFreeThrows { get; internal set; }

    /// <summary>Who acts, who passes and who defends: places of the two fives, 0 for nobody.</summary>
    public enPosicion attackerSlot1 { get; internal set; }

    public enPosicion attackerSlot2 { get; internal set; }

    public enPosicion defenderSlot1 { get; internal set; }

    public bool swapAttackTeam { get; private set; }

    public bool resetAndStopChronometer { get; private set; }

    public bool endOfQuarter { get; private set; }

    public bool penetration { get; private set; }

    public bool deleteIndividualActionToAttacker { get; private set; }

    public bool deleteIndividualActionToDefender { get; private set; }

    /// <summary>A line of the attack that was told had the player shoot.</summary>
    public bool playerHasAlreadyThrow { get; internal set; }

    /// <summary>The outside game's share for the query team, from 0 to 1; -1 leaves it.</summary>
    public float tacticExteriorToQueryTeam { get; private set; }

    internal bool HasCounters { get; private set; }

    internal bool HasTactics { get; private set; }

    /// <summary>The players whom the comment and the court name without a role.</summary>
    public List<enPosicion> attackerDummies { get; } = [];

    public List<enPosicion> defenderDummies { get; } = [];

    public int this[EAttackCounter counter] => _counters[(int)counter];

    public int this[EAttackTactic tactic] => _tactics[(int)tactic];

    /// <summary>Comment name, tempo and hints stay until another attack brings new ones.</summary>
    public void Clear()
    {
        commentToShow = null;
        startSwitchOfNextAttack = null;
        winnerOfFirstJump = ETeams.NO_TEAM;
        playerWhoWillThrowFreeThrows = "";
        remainingFreeThrows = 0;
        attackerSlot1 = attackerSlot2 = defenderSlot1 = enPosicion.enPosFallo;
        swapAttackTeam = resetAndStopChronometer = endOfQuarter = penetration = playerHasAlreadyThrow = false;
        deleteIndividualActionToAttacker = deleteIndividualActionToDefender = false;
        tacticExteriorToQueryTeam = -1;
        if (HasCounters)
            Array.Clear(_counters);
        if (HasTactics)
            Array.Fill(_tactics, -1);
        HasCounters = HasTactics = false;
        attackerDummies.Clear();
        defenderDummies.Clear();
    }

    /// <summary>Takes in what a decision brings about; its comment is drawn by the match.</summary>
    internal void Merge(TActionSet set)
    {
        // A later set without a winner takes an earlier one's back.
        winnerOfFirstJump = set.winnerOfFirstJump;
        if (set.Next is { } next)
        {
            startSwitchOfNextAttack = next;
            toDoChapasBetweenAttacks = set.toDoChapasBetweenAttacks;
        }
        if (set.playerWhoWillThrowFreeThrows.Length > 0)
            playerWhoWillThrowFreeThrows = set.playerWhoWillThrowFreeThrows;
        remainingFreeThrows += set.remainingFreeThrows;
        if (set.attackerSlot1 != enPosicion.enPosFallo)
            attackerSlot1 = set.attackerSlot1;
        if (set.attackerSlot2 != enPosicion.enPosFallo)
            attackerSlot2 = set.attackerSlot2;
        if (set.defenderSlot1 != enPosicion.enPosFallo)
            defenderSlot1 = set.defenderSlot1;
        swapAttackTeam |= set.swapAttackTeam;
        resetAndStopChronometer |= set.resetAndStopChronometer;
        endOfQuarter |= set.endOfQuarter;
        penetration |= set.penetration;
        deleteIndividualActionToAttacker |= set.deleteIndividualActionToAttacker;
        deleteIndividualActionToDefender |= set.deleteIndividualActionToDefender;
        foreach (var (counter, amount) in set.counters)
        {
            _counters[(int)counter] += amount;
            HasCounters = true;
        }
        foreach (var (tactic, value) in set.tactics)
        {
            _tactics[(int)tactic] = value;
            HasTactics = true;
        }
        if (set.tacticExteriorToQueryTeam != -1)
        {
            tacticExteriorToQueryTeam = set.tacticExteriorToQueryTeam;
            HasTactics = true;
        }
    }

    internal void Play(TComment comment, enTacticaOfensiva tempo) => (commentName, offensiveTactic) = (comment.name, tempo);
}
