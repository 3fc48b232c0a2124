using static Benchside.Simulator.COutputMatchWriter;

namespace Benchside.Logic;

/// <summary>The match that the user watches: its clocks, and the lines that are told but not due yet.</summary>
public sealed class LiveMatchHandle
{
    private readonly List<TLine> _pendingComments = [];

    internal LiveMatchHandle(CMatch match)
    {
        this.match = match;
        QuarterTime = QuarterSecondsDuration = 60 * DAO_COMPETITION.GetMatch_QuarterMinutes(DAO_COMPETITION.GetRulesOfMatch(match));
    }

    public CMatch match { get; }

    /// <summary>Length of a regular period.</summary>
    public float QuarterSecondsDuration { get; }

    /// <summary>Play was pressed for the first time.</summary>
    public bool Started { get; internal set; }

    /// <summary>The result is written.</summary>
    public bool HasEnded { get; internal set; }

    public bool IsQuarterEnd { get; internal set; }

    /// <summary>By the user, or for a popup.</summary>
    public bool IsPaused { get; internal set; }

    /// <summary>The last line told of a time-out.</summary>
    public bool IsInDeadTime { get; private set; }

    /// <summary>Seconds of the match, stops included, that have been shown.</summary>
    public float RealTime { get; internal set; }

    /// <summary>The game clock runs.</summary>
    public bool QuarterTimeRunning { get; private set; }

    /// <summary>Seconds left in the period.</summary>
    public float QuarterTime { get; private set; }

    /// <summary>Seconds left on the shot clock.</summary>
    public float QuarterPossessionsTime { get; private set; }

    /// <summary>The next line to come; null while none waits.</summary>
    public TLine? FirstPendingComment => _pendingComments.Count > 0 ? _pendingComments[0] : null;

    /// <summary>All that has happened on the court and was not told yet.</summary>
    public IReadOnlyList<TLine> PendingComments => _pendingComments;

    /// <summary>When the next line is due.</summary>
    public float NextCommentTime => FirstPendingComment?.matchTimeNoStops ?? float.PositiveInfinity;

    internal void AddPendingComments(TLine[]? lines) => _pendingComments.AddRange(lines ?? []);

    /// <summary>Takes the lines that are due before <paramref name="maxtime"/> off the list, and moves the clocks with each.</summary>
    internal void ParseAllPendingComments(float maxtime, Action<TLine> ShowComment)
    {
        for (int i = 0; i < _pendingComments.Count;)
        {
            var line = _pendingComments[i];
            if (line.matchTimeNoStops >= maxtime)
            {
                i++;
                continue;
            }
            _pendingComments.RemoveAt(i);
            (RealTime, QuarterTimeRunning) = (line.matchTimeNoStops, line.is_time_running);
            SetClocks(line.quarter_time, line.possessions_time);
            UpdateInDeadTime(SIMULATOR_LINKER.IsCommentDeadTime(line));
            ShowComment(line);
        }
    }

    internal void UpdateInDeadTime(bool isInDeadTime)
    {
        if (IsInDeadTime == isInDeadTime)
            return;
        IsInDeadTime = isInDeadTime;
        EventManager.TriggerEvent(new GameEvent_Match_IsDeadTime(isInDeadTime));
    }

    internal void SetClocks(float quarterTime, float possessionsTime)
    {
        (QuarterTime, QuarterPossessionsTime) = (Math.Max(0, quarterTime), Math.Max(0, possessionsTime));
        TellClocks();
    }

    /// <summary>Lets time pass on what runs.</summary>
    internal void Pass(float seconds)
    {
        RealTime += seconds;
        if (QuarterTimeRunning)
            SetClocks(QuarterTime - seconds, QuarterPossessionsTime - seconds);
    }

    internal void EndQuarter()
    {
        QuarterTimeRunning = false;
        SetClocks(0, 0);
        UpdateInDeadTime(false);
    }

    /// <summary>In whole seconds, rounded down.</summary>
    internal void TellClocks() => EventManager.TriggerEvent(new GameEvent_Match_TimeChange((int)QuarterTime, (int)QuarterPossessionsTime));
}
