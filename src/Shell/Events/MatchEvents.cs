namespace Benchside.Shell;

/// <param name="match">Null when the choice was taken back.</param>
public sealed record GameEvent_MatchSelected(CMatch? match) : IGameEvent;

public sealed record GameEvent_Match_MatchStart : IGameEvent;

/// <param name="pauseState">True while the match stands still.</param>
public sealed record GameEvent_Match_MatchPauseState(bool pauseState) : IGameEvent;

public sealed record GameEvent_Match_IsDeadTime(bool isInDeadTime) : IGameEvent;

/// <summary>The result is stored.</summary>
public sealed record GameEvent_Match_MatchEnd(CMatch match) : IGameEvent;

/// <summary>A line of the commentary is out.</summary>
public sealed record GameEvent_Match_NewComment(COutputMatchWriter.TLine comment) : IGameEvent;

/// <summary>The same line as the match scene shows it, with the result.</summary>
public sealed record GameEvent_Match_InfoRowComment(infoRowComment infoRowComment) : IGameEvent;

/// <summary>Both clocks in whole seconds, rounded down.</summary>
public sealed record GameEvent_Match_TimeChange(int newQuarterTime, int newPossessionTime) : IGameEvent;

public sealed record GameEvent_Match_QuarterStart : IGameEvent;

public sealed record GameEvent_Match_StepQuarterPlay : IGameEvent;

public sealed record GameEvent_Match_QuarterEnd : IGameEvent;

/// <summary>The player wants to see no more of this quarter.</summary>
public sealed record GameEvent_Match_QuarterSkip : IGameEvent;

public sealed record GameEvent_Simulator_IndividualOrder_Registered(CEnums.ETypeTacticChange order, clsJugador player) : IGameEvent;

public sealed record GameEvent_UIHeaderSimulatorShow(bool show) : IGameEvent;

/// <param name="shirt">Number of the kit that the club wears today.</param>
public sealed record GameEvent_UI_ChangeTeamShirt(long idTeam, int shirt) : IGameEvent;

public sealed record GameEvent_Skip_Intro_Prematch : IGameEvent;
