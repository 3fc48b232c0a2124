using static Benchside.Simulator.COutputMatchWriter;

namespace Benchside.Logic;

/// <summary>
/// The match that the user watches: its clocks, and the lines that are told but not due yet. The clocks add up frames for an
/// hour: that takes double precision.
/// </summary>
public sealed class LiveMatchHandle
{
    private readonly List<TLine> _pendingComments = [];

    internal LiveMatchHandle(CMatch match)
    {
        this.match = match;
        QuarterTime = QuarterSecondsDuration = 60 * DAO_COMPETITION.GetMatch_QuarterMinutes(DAO_COMPETITION.GetCompetition(match.id_competition));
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
    public double RealTime { get; internal set; }

    /// <summary>The game clock runs.</summary>
    public bool QuarterTimeRunning { get; private set; }

    /// <summary>Seconds left in the period.</summary>
    public double QuarterTime { get; private set; }

    /// <summary>Seconds left on the shot clock.</summary>
    public double QuarterPossessionsTime { get; private set; }

    /// <summary>The next line to come; null while none waits.</summary>
    public TLine? FirstPendingComment => _pendingComments.Count > 0 ? _pendingComments[0] : null;

    /// <summary>All that has happened on the court and was not told yet.</summary>
    public IReadOnlyList<TLine> PendingComments => _pendingComments;

    /// <summary>When the next line is due.</summary>
    public float NextCommentTime => FirstPendingComment?.matchTimeNoStops ?? float.PositiveInfinity;

    internal void AddPendingComments(TLine[]? lines) => _pendingComments.AddRange(lines ?? []);

    /// <summary>Takes the lines that are due before <paramref name="maxtime"/> off the list, and moves the clocks with each.</summary>
    internal void ParseAllPendingComments(double maxtime, Action<TLine> ShowComment)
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
            QuarterTimeRunning = line.is_time_running;
            if (double.IsInfinity(maxtime))
                RealTime = line.matchTimeNoStops;
            // A frame comes a little after the line: the clocks have run on since then.
            double late = QuarterTimeRunning ? RunsUntil(RealTime) - line.matchTimeNoStops : 0;
            SetClocks(Follow(QuarterTime, line.quarter_time - late), Follow(QuarterPossessionsTime, line.possessions_time - late));
            UpdateInDeadTime(SIMULATOR_LINKER.IsCommentDeadTime(line));
            ShowComment(line);
        }
    }

    /// <summary>Lines are rounded: a clock doesn't tick back for that.</summary>
    private static double Follow(double shown, double told) => Math.Abs(told - shown) < 0.01 ? shown : told;

    internal void UpdateInDeadTime(bool isInDeadTime)
    {
        if (IsInDeadTime == isInDeadTime)
            return;
        IsInDeadTime = isInDeadTime;
        EventManager.TriggerEvent(new GameEvent_Match_IsDeadTime(isInDeadTime));
    }

    internal void SetClocks(double quarterTime, double possessionsTime)
    {
        (QuarterTime, QuarterPossessionsTime) = (Math.Max(0, quarterTime), Math.Max(0, possessionsTime));
        TellClocks();
    }

    /// <summary>Lets time pass on what runs.</summary>
    internal void Pass(float seconds)
    {
        double before = RealTime;
        RealTime += seconds;
        if (QuarterTimeRunning && RunsUntil(RealTime) - before is > 0 and var ran)
            SetClocks(QuarterTime - ran, QuarterPossessionsTime - ran);
    }

    /// <summary>That moment, or the next line that stops the clocks, also in the middle of a frame. What isn't played yet may begin with one.</summary>
    private double RunsUntil(double moment) =>
        Math.Min(moment, _pendingComments.Find(line => !line.is_time_running)?.matchTimeNoStops ?? SIMULATOR_LINKER.GetMatchTimeNoStops());

    internal void EndQuarter()
    {
        QuarterTimeRunning = false;
        SetClocks(0, 0);
        UpdateInDeadTime(false);
    }

    /// <summary>In whole seconds, rounded down.</summary>
    internal void TellClocks() => EventManager.TriggerEvent(new GameEvent_Match_TimeChange((int)QuarterTime, (int)QuarterPossessionsTime));
}
