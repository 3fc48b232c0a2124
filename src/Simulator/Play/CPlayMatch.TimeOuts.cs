using static Benchside.Simulator.CEnums;

namespace Benchside.Simulator;

public sealed partial class CPlayMatch
{
    /// <summary>With so little left in the period nothing is decided any more.</summary>
    private const float TooLateSeconds = 3;

    private int m_pendingDeadTimesLocal, m_pendingDeadTimesVisiting;

    /// <summary>The side whose request waits until play allows it.</summary>
    private ETeams m_someoneHasRequestedDeadTime;

    /// <summary>A time-out was taken, and the players have still to recover.</summary>
    private bool m_inDeadTime;

    /// <summary>Who took the last time-out.</summary>
    public clsEquipo? LastDeadTimeTeam { get; private set; }

    /// <summary>Below this clock a computer's side thinks about a time-out again.</summary>
    private float m_timeToThinkInDeadTimeLocal, m_timeToThinkInDeadTimeVisiting;

    internal int PendingDeadTimes(clsEquipo team) => team == Home ? m_pendingDeadTimesLocal : m_pendingDeadTimesVisiting;

    internal bool HasRequestedDeadTime => m_someoneHasRequestedDeadTime != ETeams.NO_TEAM;

    private void thinkInDoingDeadTime(bool isLocal)
    {
        var team = isLocal ? Home : Away;
        ref float next = ref isLocal ? ref m_timeToThinkInDeadTimeLocal : ref m_timeToThinkInDeadTimeVisiting;
        if (BelongsToUser(team) || PendingDeadTimes(team) < 1 || m_currentQuarterSeconds >= next)
            return;
        if (!HasRequestedDeadTime)
        {
            m_queryTeam = team;
            if (beginSwitchesChain_Simple(Rules.RequestDeadTime, null) == 1)
            {
                requestDeadTime(isLocal);
                ShowComment(Rules.DeadTimeRequestedComment, team);
            }
        }
        // From the last time on, not from now: who was long not asked thinks at every attack until he has caught up.
        next -= Rules.SecondsUntilThinkInDeadTime.f(this);
    }

    /// <summary>Only one side's request waits at a time.</summary>
    internal void requestDeadTime(bool isLocal)
    {
        if (!HasRequestedDeadTime)
            m_someoneHasRequestedDeadTime = isLocal ? ETeams.LOCAL : ETeams.VISITING;
    }

    private void doDeadTimeLive()
    {
        if (m_currentQuarterSeconds <= TooLateSeconds)
            return;
        bool isLocal = m_someoneHasRequestedDeadTime == ETeams.LOCAL;
        if (isLocal)
            m_pendingDeadTimesLocal--;
        else
            m_pendingDeadTimesVisiting--;
        LastDeadTimeTeam = isLocal ? Home : Away;
        ShowComment(Rules.DeadTimeComment, LastDeadTimeTeam);
        m_someoneHasRequestedDeadTime = ETeams.NO_TEAM;
        updateMinutesToQuinteto(Home, m_currentQuarterSeconds / 60, false);
        updateMinutesToQuinteto(Away, m_currentQuarterSeconds / 60, false);
        ChangeComputerTeams(Rules.ChangeTactics);
        m_inDeadTime = true;
    }

    private void setInDeadTime(bool value)
    {
        if (m_inDeadTime && !value)
        {
            updatePlayersEnergies(Home, 60 * INPUT_MATCH.m_timeOutMinutes, true);
            updatePlayersEnergies(Away, 60 * INPUT_MATCH.m_timeOutMinutes, true);
        }
        m_inDeadTime = value;
    }
}
