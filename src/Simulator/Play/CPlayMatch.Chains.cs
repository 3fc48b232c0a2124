/*
 * Plays an attack by walking chains of rule decisions and then applying their result to the match.
 * Take resolves one decision into a worth and the decisions that follow, and the two
 * beginSwitchesChain methods multiply those worths along the tree. When a TAttackValues is passed,
 * fillAttackValues gathers actions and comments in it on the way; getSwitchesChain passes null and
 * gets only the number. Box scores and the change of sides wait for applyAttackValues, which must
 * run while m_attackerTeam and m_defenderTeam still hold the sides of that attack.
 */
using static Benchside.Simulator.CEnums;
using static Benchside.Simulator.EAttackCounter;
using static Benchside.Simulator.SIMULATOR_LINKER.TStatisticsType;

namespace Benchside.Simulator;

public sealed partial class CPlayMatch
{
    /// <summary>Far above any depth that sound rule files reach.</summary>
    private const int MaxDepth = 200;

    /// <summary>
    /// One row for each counter that reaches a box score, walked by applyAttackValues in this
    /// order. A made shot adds an attempt as well as a basket, a miss only the attempt. TakeBack
    /// searches by Type and uses the first match, so a done_fault of either side goes through the
    /// attacker's row. It passes the number negated, so each Add must also accept negative numbers.
    /// </summary>
    private static readonly Booking[] Bookings =
    [
        new(addBasket1PointToAttackerSlot1, Actor, basket_1_point, (line, n) => { line.SumarIntentos1(n); line.SumarCanastas1(n); }, 1, EPointState.THROW_IN),
        new(addBasket2PointsToAttackerSlot1, Actor, basket_2_points, (line, n) => { line.SumarIntentos2(n); line.SumarCanastas2(n); }, 2, EPointState.THROW_IN),
        new(addBasket3PointsToAttackerSlot1, Actor, basket_3_points, (line, n) => { line.SumarIntentos3(n); line.SumarCanastas3(n); }, 3, EPointState.THROW_IN),
        new(addFailedBasket1PointToAttackerSlot1, Actor, failed_basket_1_point, (line, n) => line.SumarIntentos1(n), 1, EPointState.THROW_OUT),
        new(addFailedBasket2PointsToAttackerSlot1, Actor, failed_basket_2_points, (line, n) => line.SumarIntentos2(n), 2, EPointState.THROW_OUT),
        new(addFailedBasket3PointsToAttackerSlot1, Actor, failed_basket_3_points, (line, n) => line.SumarIntentos3(n), 3, EPointState.THROW_OUT),
        new(addDoneFaultToAttackerSlot1, Actor, done_fault, (line, n) => line.SumarFaltasOfensivas(n)),
        new(addReceivedFaultToAttackerSlot1, Actor, received_fault, (line, n) => line.SumarFaltasRecibidas(n)),
        new(addDoneFaultToDefenderSlot1, Marker, done_fault, (line, n) => line.SumarFaltasDefensivas(n)),
        new(addReceivedFaultToDefenderSlot1, Marker, received_fault, (line, n) => line.SumarFaltasRecibidas(n)),
        new(addAssistenceToAttackerSlot2, Passer, assistence, (line, n) => line.SumarAsistencias(n)),
        new(addOffensiveReboundToAttackerSlot1, Actor, offensive_rebound, (line, n) => line.SumarRebotesOfensivos(n)),
        new(addDefensiveReboundToDefenderSlot1, Marker, defensive_rebound, (line, n) => line.SumarRebotesDefensivos(n)),
        new(addBlockToDefenderSlot1, Marker, done_block, (line, n) => line.SumarTapones(n)),
        new(addReceivedBlockToAttackerSlot1, Actor, received_block, (line, n) => line.SumarTaponesRecibidos(n)),
        new(addStealToDefenderSlot1, Marker, steal, (line, n) => line.SumarRecuperaciones(n)),
        new(addTurnoverToAttackerSlot1, Actor, turnover, (line, n) => line.SumarPerdidas(n)),
    ];

    /// <summary>How many decisions are being taken for the sake of another.</summary>
    private int _depth;

    /// <summary>How a counter of the attack reaches the box scores. A shot also carries its points and what became of it.</summary>
    private sealed record Booking(
        EAttackCounter Counter, Func<CPlayMatch, TAttackValues, clsJugador?> Player, SIMULATOR_LINKER.TStatisticsType Type,
        Action<clsEstadistica, int> Add, int Points = 0, EPointState State = EPointState.THROW_NONE);

    /// <summary>
    /// The slot is a place on court, not a player: whoever stands there at the moment of booking
    /// gets the entry. Null for an empty place, which Book turns into an exception.
    /// </summary>
    private static clsJugador? Actor(CPlayMatch m, TAttackValues values) => m.m_attackerTeam.nEquipoPartido.nQuinteto.jugadores[(int)values.attackerSlot1];

    private static clsJugador? Passer(CPlayMatch m, TAttackValues values) => m.m_attackerTeam.nEquipoPartido.nQuinteto.jugadores[(int)values.attackerSlot2];

    /// <summary>
    /// Reads the defending side, so after the teams are swapped it would credit a player of the
    /// wrong one.
    /// </summary>
    private static clsJugador? Marker(CPlayMatch m, TAttackValues values) => m.m_defenderTeam.nEquipoPartido.nQuinteto.jugadores[(int)values.defenderSlot1];

    /// <summary>The value of a chain of decisions: the product of what its cases are worth. Nothing of it happens.</summary>
    internal float getSwitchesChain(int chain) => beginSwitchesChain_Simple(Rules.Switches[chain]!, null);

    /// <summary>Takes a decision and all that follow from it, each to its end before the next.</summary>
    /// <param name="values">Takes what the decisions bring about; null when only the value matters.</param>
    /// <returns>The product of what the cases taken are worth.</returns>
    private float beginSwitchesChain_Simple(TSwitches first, TAttackValues? values)
    {
        var next = Take(first, values, out float value);
        return next is null ? value : value * beginSwitchesChain(next, values);
    }

    /// <summary>
    /// Goes depth first: all that follows from one decision is finished before its neighbour is
    /// taken. If the first is worth 0.5 and leads to one worth 0.4, and the second is worth 0.9,
    /// the result is 0.5 * 0.4 * 0.9 = 0.18. An empty array gives 1, which leaves the caller's
    /// product unchanged.
    /// </summary>
    private float beginSwitchesChain(TSwitches[] switches, TAttackValues? values)
    {
        float product = 1;
        foreach (var decision in switches)
        {
            var next = Take(decision, values, out float value);
            product *= value;
            if (next is not null)
                product *= beginSwitchesChain(next, values);
        }
        return product;
    }

    /// <returns>What is to be decided next; null for nothing.</returns>
    private TSwitches[]? Take(TSwitches decision, TAttackValues? values, out float value)
    {
        // Choose and a changing value receive the match and may evaluate further chains from
        // inside this call; only that nesting is counted. The count drops again before Next is
        // followed, so a long chain doesn't use it up. The 201st level throws, ahead of a stack
        // overflow that could not be caught.
        if (++_depth > MaxDepth)
            throw DependsOnItself(decision);
        ref readonly var way = ref decision.Ways[decision.Choose(this)];
        value = way.Value is { } changing ? changing(this) : way.Factor;
        _depth--;
        // The worth is settled before the actions are merged, so a way's own actions can't change
        // it.
        if (values is not null && way.Actions is { } actions)
            fillAttackValues(actions, values);
        return way.Next;
    }

    /// <summary>
    /// Names the decision at which the limit was passed; in a loop of several that can be any of
    /// them.
    /// </summary>
    private static SimulatorException DependsOnItself(TSwitches decision) => new($"The decision '{decision.name}' depends on itself");

    private void fillAttackValues(TActionSet set, TAttackValues values)
    {
        // Without a script to write to, the comment is skipped but the actions are still merged
        // below.
        if (set.Comment is { } comment && values.commentToShow is { } script)
        {
            var tempo = m_attackerTeam.nTacticaOfensiva;
            // The smaller of the two clocks is passed: with 14 seconds to shoot and 9 left in the
            // quarter, 9.
            comment.getRandomComment(script, tempo, Math.Min(m_currentQuarterSeconds, m_chronometerSeconds), m_showComments, this);
            values.Play(comment, tempo);
        }
        values.Merge(set);
    }

    private void initAttackValues()
    {
        // Clearing comes first, so that it can't undo the two assignments after it.
        m_attackValues.Clear();
        m_attackValues.commentToShow = _comment;
        m_attackValues.startSwitchOfNextAttack = Rules.StartOfQuarter;
    }

    private void applyAttackValues(TAttackValues values)
    {
        if (values.resetAndStopChronometer)
            ResetChronometer(values.swapAttackTeam);
        if (values.winnerOfFirstJump != ETeams.NO_TEAM)
            m_winnerOfFirstJump = values.winnerOfFirstJump;
        // Booking precedes the end of the quarter and the swap: the last attack's entries are in
        // the box scores when the quarter closes, and the slots are looked up in the right teams.
        if (values.HasCounters)
            foreach (var booking in Bookings)
                if (values[booking.Counter] is var n and not 0)
                    Book(booking, n, values);
        if (values.endOfQuarter)
            endQuarterLive();
        if (values.deleteIndividualActionToAttacker)
            deleteIndividualAction(m_attackerTeam);
        if (values.deleteIndividualActionToDefender)
            deleteIndividualAction(m_defenderTeam);
        if (m_queryTeam is { } team)
        {
            if (values.HasTactics)
                applyTacticChangesToTeam(values, team);
            // Cleared even when no tactics came, so that a later attack can't change the tactics
            // of this team by mistake.
            m_queryTeam = null;
        }
        // The swap comes after all steps that speak of attacker and defender, the deletion of
        // orders included.
        if (values.swapAttackTeam)
        {
            (m_attackerTeam, m_defenderTeam) = (m_defenderTeam, m_attackerTeam);
            if (!_bringsBallIn)
                ResetChronometer(true);
        }
        else if (values[addDefensiveReboundToDefenderSlot1] > 0)
        {
            // Reached only when the sides stay as they are. The clock is raised to the shorter
            // time but never lowered: if that were 14 seconds, 5 would become 14 and 18 would
            // stay.
            ResetChronometer(false);
        }
    }

    private void Book(Booking booking, int n, TAttackValues values)
    {
        var player = booking.Player(this, values)
            ?? throw new SimulatorException($"The attack '{values.commentName}' books {booking.Counter} for nobody");
        // The box score is kept for every match; the notes below are written only when comments
        // are shown.
        booking.Add(player.GetEstadistica(), n);
        if (!m_showComments)
            return;
        // Points are set for missed shots too, so both kinds get a note and State tells them
        // apart. Rows without points, such as fouls and rebounds, get only the statistics entry.
        if (booking.Points > 0)
            MATCH_WRITER.insertBasketThrowNote(booking.Points, booking.State, m_attackerTeam, values.penetration);
        MATCH_WRITER.insertStatistics(booking.Type, n, player.lID);
    }

    /// <summary>Takes an entry out of a box score again. Fouls count together, whoever had the ball.</summary>
    internal static void TakeBack(clsEstadistica line, COutputMatchWriter.TStatistics entry) =>
        Array.Find(Bookings, booking => booking.Type.ToString() == entry.type)?.Add(line, -entry.number);

    /// <summary>The shot clock stands, full for a new attack; who keeps the ball gets at least the shorter time.</summary>
    private void ResetChronometer(bool fulltime) => m_chronometerSeconds = fulltime
        ? INPUT_MATCH.m_chronometerMaxSeconds
        : Math.Max(m_chronometerSeconds, INPUT_MATCH.m_chronometerMaxSeconds_KeepPossession);
}
