using static Benchside.Simulator.CEnums;

namespace Benchside.Simulator;

public sealed partial class CPlayMatch
{
    /// <summary>No match goes on for ever, whatever the rule files say.</summary>
    private const int MaxStepsOfPeriod = 2000, MaxFailures = 3, MaxOvertimes = 20;

    private int _steps;
    private int m_localFaultsUntilLastQuarter, m_visitingFaultsUntilLastQuarter;

    /// <summary>The period being played or to be played next, from 1. All overtimes carry the number behind the last regular period.</summary>
    public int quarterLive { get; private set; }

    /// <summary>The overtime that is played or was played last, from 1; 0 before the first.</summary>
    public int overtimeLive { get; private set; }

    /// <summary>The match has gone to overtime.</summary>
    public bool prorrogaLive => overtimeLive > 0;

    private int OvertimeNumber => INPUT_MATCH.numQuartersMatch + 1;

    /// <summary>A side's fouls in this period, overtimes counting with the last one.</summary>
    internal int PeriodFouls(clsEquipo team) => team == Home
        ? m_match.GetFaltasLocal() - m_localFaultsUntilLastQuarter
        : m_match.GetFaltasVisitante() - m_visitingFaultsUntilLastQuarter;

    /// <summary>All regular periods are over and one side leads, or the match was annulled.</summary>
    public bool HasMatchEnded() =>
        m_winnerOfAnnulledMatch is not null || (quarterLive == OvertimeNumber && m_match.GetPuntosLocal() != m_match.GetPuntosVisitante());

    /// <summary>Plays a match that nobody watches to its end.</summary>
    /// <returns>False when the rule files led it nowhere, which is logged: the result then means nothing.</returns>
    public bool Play()
    {
        int failures = 0, overtimes = 0;
        while (!HasMatchEnded())
        {
            if (failures == MaxFailures || overtimes == MaxOvertimes)
            {
                Log.Error($"Match {m_match.lID} is given up after {failures} failures and {overtimes} overtimes");
                return false;
            }
            if (quarterLive == OvertimeNumber)
                overtimes++;
            if (!PlayQuarter())
                failures++;
        }
        return true;
    }

    private bool PlayQuarter()
    {
        bool isWell = StartQuarter(false);
        try
        {
            while (isWell && stepPlay(true))
            {
            }
        }
        catch (Exception e)
        {
            Log.Error($"Match {m_match.lID}, period {quarterLive}: {e}");
            isWell = false;
        }
        return EndQuarter() && isWell && _steps < MaxStepsOfPeriod;
    }

    /// <returns>False when it failed, which is logged.</returns>
    public bool StartQuarter(bool showComments)
    {
        m_showComments = showComments;
        if (quarterLive == OvertimeNumber && m_match.GetPuntosLocal() == m_match.GetPuntosVisitante())
            overtimeLive++;
        try
        {
            playQuarterLive(quarterLive);
            return true;
        }
        catch (Exception e)
        {
            Log.Error("playQuarterLive Exception: " + e);
            return false;
        }
    }

    /// <inheritdoc cref="StartQuarter"/>
    public bool EndQuarter()
    {
        try
        {
            m_currentQuarterSeconds = 0;
            endQuarter();
        }
        catch (Exception e)
        {
            Log.Error("EndQuarter Exception  " + e.Message + "   " + e.StackTrace);
            return false;
        }
        quarterLive = Math.Min(quarterLive + 1, OvertimeNumber);
        return true;
    }

    private void playQuarterLive(int quarter)
    {
        initializeQuintetos(quarter);
        MATCH_WRITER.insertNewQuarter();
        commonQuarterInit(quarter);
        m_someoneHasRequestedDeadTime = ETeams.NO_TEAM;
        int? timeouts = quarter == 1 ? INPUT_MATCH.m_timeoutsBeginningFirstQuarter
            : quarter == FirstOfSecondHalf ? INPUT_MATCH.m_timeoutsBeginningSecondHalf
            : quarter == OvertimeNumber ? INPUT_MATCH.m_timeoutsBeginningExtraTime
            : null;
        if (timeouts is { } count)
            m_pendingDeadTimesLocal = m_pendingDeadTimesVisiting = count;
        setInDeadTime(false);
        StartQuarterplay();
    }

    private int FirstOfSecondHalf => INPUT_MATCH.numQuartersMatch / 2 + 1;

    /// <summary>Of the match so far, without overtimes that are over.</summary>
    internal float MinutesPlayed => (m_currentQuarter - 1) * INPUT_MATCH.m_quarterMinutes + (QuarterSeconds(m_currentQuarter) - m_currentQuarterSeconds) / 60;

    private float QuarterSeconds(int quarter) =>
        60 * (quarter < OvertimeNumber ? INPUT_MATCH.m_quarterMinutes : INPUT_MATCH.m_extraTimeMinutes);

    private void commonQuarterInit(int quarter)
    {
        m_firstAttackOfQuarter = true;
        m_currentQuarter = quarter;
        float seconds = m_currentQuarterSeconds = QuarterSeconds(quarter);
        (m_attackerTeam, m_defenderTeam) = (Home, Away);
        m_timeIsRunning = m_inFreeThrows = false;
        m_chronometerSeconds = INPUT_MATCH.m_chronometerMaxSeconds;

        float rest = 60 * (quarter == FirstOfSecondHalf ? INPUT_MATCH.m_halfTimeRestMinutes : INPUT_MATCH.m_quarterRestMinutes);
        updatePlayersEnergies(Home, rest, true);
        updatePlayersEnergies(Away, rest, true);
        updateMinutesToQuinteto(Home, seconds / 60, true);
        updateMinutesToQuinteto(Away, seconds / 60, true);

        m_timeToThinkInDeadTimeLocal = seconds - Rules.SecondsUntilThinkInDeadTime.f(this);
        m_timeToThinkInDeadTimeVisiting = seconds - Rules.SecondsUntilThinkInDeadTime.f(this);
        doPendingPlayerChangesResultModeWithAttacks();
    }

    private void StartQuarterplay()
    {
        (firstTime, timeRunning) = (true, false);
        _steps = 0;
        _nextPlannedChange = float.MaxValue;
        if (!HasFive(Home))
            m_winnerOfAnnulledMatch = Away;
        if (!HasFive(Away))
            m_winnerOfAnnulledMatch = Home;
        if (m_winnerOfAnnulledMatch is null)
            ChangeComputerTeams(Rules.ChangeTactics);
    }

    private static bool HasFive(clsEquipo team) => !team.nEquipoPartido.nQuinteto.jugadores.AsSpan(1).Contains(null);

    private bool IsDecided =>
        m_winnerOfAnnulledMatch is not null
        || (m_currentQuarter >= INPUT_MATCH.numQuartersMatch && m_match.GetPuntosLocal() != m_match.GetPuntosVisitante());

    private void endQuarter()
    {
        m_someoneHasRequestedDeadTime = ETeams.NO_TEAM;
        if (IsDecided)
            m_pendingPlayerChanges.Clear();
        else
            doPendingPlayerChangesResultModeWithAttacks();
        initAttackValues();
        _comment.Clear();
        m_timeIsRunning = false;
        CloseQuarter();
    }

    private void CloseQuarter()
    {
        if (m_currentQuarter < INPUT_MATCH.numQuartersMatch)
            (m_localFaultsUntilLastQuarter, m_visitingFaultsUntilLastQuarter) = (m_match.GetFaltasLocal(), m_match.GetFaltasVisitante());
        // In an annulled match nothing counts that was played, minutes included.
        if (m_winnerOfAnnulledMatch is null)
        {
            updateMinutesToQuinteto(Home, 0, false);
            updateMinutesToQuinteto(Away, 0, false);
        }
    }

    /// <summary>An attack ends the period: what waits is dropped, but for the user's own substitutions. The period closes when its clock has run out.</summary>
    private void endQuarterLive()
    {
        m_someoneHasRequestedDeadTime = ETeams.NO_TEAM;
        m_pendingPlayerChanges.RemoveAll(pair => pair.j1.nEquipo!.bCambiosAutomaticos);
    }
}
