using static Benchside.Simulator.CEnums;
using static Benchside.Simulator.CEnums.ETypeTacticChange;

namespace Benchside.Simulator;

public sealed partial class CPlayMatch
{
    /// <summary>For the last two minutes everybody is wanted whose fouls allow it.</summary>
    private const float BackForTheEndMinutes = 2;

    private const float RestMinutes = 5;

    /// <summary>Made when somebody first asks for them: only a match that is watched does.</summary>
    private List<THighlightRule>? h_generalHighlightRules;

    /// <summary>Players of the user's side with a foul too many for this part of the match, about whom he wasn't asked yet.</summary>
    private readonly List<clsJugador> _inFoulTrouble = [];

    /// <summary>Players whom the user took off for their fouls, and the minute of the match from which the plan may bring them back.</summary>
    private readonly Dictionary<long, float> _restsUntil = [];

    /// <summary>The player whom the last question about foul trouble was about.</summary>
    public clsJugador? PlayerInFoulTrouble { get; private set; }

    /// <summary>Every match begins with all its rules, whatever the user answered in the one before.</summary>
    private void SetUpHighlights()
    {
        h_generalHighlightRules = null;
        _inFoulTrouble.Clear();
        _restsUntil.Clear();
        PlayerInFoulTrouble = null;
        bHasTriggeredKeysituationThisStep = false;
    }

    /// <summary>The key moment to offer now; null for none, also when the board shows no time any more. At most one for each attack.</summary>
    /// <param name="isAsked">Which of them the user wants to decide; null for all. The others hold nothing up. Foul trouble is always named.</param>
    public THighlightRule? CheckHighlightRules(Func<THighlightRule, bool>? isAsked = null)
    {
        if (!m_showComments || bHasTriggeredKeysituationThisStep || m_currentQuarterSeconds < 1 || UserTeam is not { } team)
            return null;
        h_generalHighlightRules ??= THighlightRule.GenerateAndGet_AutoRules();
        var found = h_generalHighlightRules.Find(rule => isAsked?.Invoke(rule) != false && CheckHighlightRule(rule, team)) ?? CheckFoulTrouble(team);
        bHasTriggeredKeysituationThisStep = found is not null;
        return found;
    }

    private bool IsEndOfMatch => m_currentQuarter >= INPUT_MATCH.numQuartersMatch && m_currentQuarterSeconds <= 60 * BackForTheEndMinutes;

    /// <summary>Each case is asked about once, and only while the man is on court and stays there.</summary>
    private THighlightRule? CheckFoulTrouble(clsEquipo team)
    {
        if (IsEndOfMatch || getBestSubstituteForPosition(team, enPosicion.enPosBase, out _) is null)
            return null;
        _inFoulTrouble.RemoveAll(player => IsSentOff(player) || team.nEquipoPartido.EstaJugador(player) == enPosicion.enPosFallo
            || m_pendingPlayerChanges.Exists(pair => pair.j1 == player));
        if (_inFoulTrouble.Count == 0)
            return null;
        PlayerInFoulTrouble = _inFoulTrouble[0];
        _inFoulTrouble.RemoveAt(0);
        return THighlightRule.GenerateAndGet_FaultLimitRule();
    }

    private static bool IsLastPossession(THighlightRule rule) =>
        rule.HasCondition(EPeriod.OWN_LAST_POSSESSION) || rule.HasCondition(EPeriod.RIVAL_LAST_POSSESSION);

    private bool CheckHighlightRule(THighlightRule rule, clsEquipo team) =>
        !rule.alreadyTriggered
        && rule.options.Exists(option => IsPossible(option) && !Changes(option, NONE))
        && rule.conditions.TrueForAll(condition => Holds(condition.period, team) && Holds(condition.currentResult, team));

    /// <summary>A time-out can be chosen only as long as there is one, and not during another.</summary>
    public bool IsPossible(THighlightRule.THighlightOption option) =>
        !Changes(option, DEAD_TIME) || (!m_inDeadTime && UserTeam is { } team && PendingDeadTimes(team) > 0 && !HasRequestedDeadTime);

    private static bool Changes(THighlightRule.THighlightOption option, ETypeTacticChange type) => option.changes.Exists(change => change.type == type);

    private bool Holds(EPeriod period, clsEquipo team)
    {
        int quarters = INPUT_MATCH.numQuartersMatch, third = quarters == 2 ? 2 : 3;
        return period switch
        {
            EPeriod.QUARTER_1 => m_currentQuarter == 1,
            EPeriod.QUARTER_2 => m_currentQuarter == quarters / 2,
            EPeriod.QUARTER_3 => m_currentQuarter == third,
            EPeriod.QUARTER_4 => m_currentQuarter == quarters,
            EPeriod.EXTRA_TIME => m_currentQuarter > quarters,
            EPeriod.LAST_MINUTE => m_currentQuarterSeconds <= 60,
            EPeriod.OWN_LAST_POSSESSION => IsLastPossession() && team == m_attackerTeam,
            EPeriod.RIVAL_LAST_POSSESSION => IsLastPossession() && team == m_defenderTeam,
            EPeriod.FIRST_HALF => m_currentQuarter < third,
            EPeriod.FIRST_3_QUARTERS => m_currentQuarter < quarters,
            EPeriod.LAST_QUARTER_AND_EXTRA => m_currentQuarter >= quarters,
            _ => true,
        };
    }

    /// <summary>The ball comes into play now: an order given before a free throw or a rebound would go to some later attack.</summary>
    private bool IsLastPossession() => m_currentQuarterSeconds <= INPUT_MATCH.m_chronometerMaxSeconds
        && m_attackValues.remainingFreeThrows < 1 && m_attackValues.startSwitchOfNextAttack is not { isRebound: true };

    private bool Holds(ECurrentResult result, clsEquipo team)
    {
        int lead = getAdvantageOfTeam(team);
        return result switch
        {
            ECurrentResult.WIN_MORE_THAN_25 => lead > 25,
            ECurrentResult.WIN_11_TO_25 => lead is >= 11 and <= 25,
            ECurrentResult.WIN_7_TO_10 => lead is >= 7 and <= 10,
            ECurrentResult.WIN_4_TO_6 => lead is >= 4 and <= 6,
            ECurrentResult.WIN_3 => lead == 3,
            ECurrentResult.WIN_1 => lead == 1,
            ECurrentResult.EQUAL_OR_WIN_2 => lead is >= 0 and <= 2,
            ECurrentResult.EQUAL => lead == 0,
            ECurrentResult.LOSE_1_TO_2 => lead is >= -2 and <= -1,
            ECurrentResult.LOSE_3 => lead == -3,
            ECurrentResult.LOSE_4_TO_6 => lead is >= -6 and <= -4,
            ECurrentResult.LOSE_7_TO_10 => lead is >= -10 and <= -7,
            ECurrentResult.LOSE_11_TO_25 => lead is >= -25 and <= -11,
            ECurrentResult.LOSE_MORE_THAN_25 => lead < -25,
            ECurrentResult.LESS_DIFF_THAN_5 => lead is >= -5 and <= 5,
            _ => true,
        };
    }

    /// <param name="option">What the user chose; null when he left it to his assistant.</param>
    public void ApplyHighlightResolution(THighlightRule rule, THighlightRule.THighlightOption? option)
    {
        rule.alreadyTriggered = true;
        if (UserTeam is not { } team)
            return;
        if (option is null)
        {
            // He lets most moments pass, but takes off who is in foul trouble.
            if (rule.options.Exists(choice => Changes(choice, SUBSTITUTUION)))
                SubstituteFouler(team, null);
            return;
        }
        var before = (m_queryPlayer, m_outPlayer);
        (m_queryPlayer, m_outPlayer) = (team.GetJugador(option.selectedChangeToApply), PlayerInFoulTrouble);
        foreach (var change in option.changes)
        {
            int value = change.type != DEFENSIVE_TACTIC ? change.value
                : option.hasToSelect_DefensivePressure ? (int)option.selectedChangeToApply + 1
                : (int)option.selectedChangeToApply + 5;
            if (ApplyTacticChange(team, change.type, value, option.selectedChangeToApply))
                insertLineOfAppliedTacticChange(team, change.type, value);
            if (IsLastPossession(rule))
                rule.alreadyTriggered = false;
        }
        (m_queryPlayer, m_outPlayer) = before;
    }

    /// <param name="pick">The id of the player whom the change is about.</param>
    /// <returns>True for a change that is told.</returns>
    private bool ApplyTacticChange(clsEquipo team, ETypeTacticChange type, int value, long pick)
    {
        switch (type)
        {
            case PLAY_FOR:
                if (team.nEquipoPartido.nJugarPara == pick)
                    return false;
                team.nEquipoPartido.nJugarPara = pick;
                return true;
            case SHOUT_ANGRY:
                team.GetJugador(pick)?.IndividualAction_Gritar();
                return true;
            case CHEER_POSITIVE:
                team.GetJugador(pick)?.IndividualOrder_Cheer();
                return true;
            case DEAD_TIME:
                if (PendingDeadTimes(team) > 0)
                    requestDeadTime(team == Home);
                return true;
            case SUBSTITUTUION:
                SubstituteFouler(team, pick);
                return false;
            default:
                if (ActionOf(type) is not (var action and not EIndividualActions.NONE))
                    return SetTactic(team, type, value);
                makeIndividualAction(team, team.GetJugador(pick), action);
                return false;
        }
    }

    /// <summary>He stays on the bench for a while, late in the match until the last two minutes, unless the user himself brings him back.</summary>
    /// <param name="pick">Who comes in; null for the best in his place, which need not be his own position.</param>
    private void SubstituteFouler(clsEquipo team, long? pick)
    {
        if (PlayerInFoulTrouble is not { } fouler || team.nEquipoPartido.EstaJugador(fouler) is not (var place and not enPosicion.enPosFallo)
            || (pick ?? getBestSubstituteForPosition(team, place, out _)?.lID) is not { } substitute)
            return;
        pushPendingPlayerChange(team, place, substitute);
        float rest = RestMinutes;
        if (m_currentQuarter >= INPUT_MATCH.numQuartersMatch)
        {
            rest = Math.Min(rest, m_currentQuarterSeconds / 60 - BackForTheEndMinutes);
            INPUT_MATCH.getPendingChangesByQuarter(team == Home, m_currentQuarter)
                .Add(new(place, QuarterSeconds(m_currentQuarter) / 60 - BackForTheEndMinutes, fouler.lID));
            _nextPlannedChange = float.MaxValue;
        }
        _restsUntil[fouler.lID] = MinutesPlayed + rest;
    }

    private bool Rests(long player) => _restsUntil.TryGetValue(player, out float minute) && MinutesPlayed < minute;
}
