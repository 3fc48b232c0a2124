namespace Benchside.Shell;

public sealed record GameEvent_TimeNewDay(DateTime newDate) : IGameEvent;

/// <summary>It is Monday, and the week's work is still to be done.</summary>
public sealed record GameEvent_TimeNewWeek(DateTime newDate) : IGameEvent;

/// <summary>The reason is stored in the game's row already.</summary>
public sealed record GameEvent_GameOver : IGameEvent;

public sealed record GameEvent_CompetitionFinished(CCOMPETITION competition, CTEAM teamWinner) : IGameEvent;

/// <summary>The club's opponent in the next phase of a competition is known.</summary>
public sealed record GameEvent_UI_NewUserRival(CTEAM userRival) : IGameEvent;

/// <param name="deltaMoney">Negative for a payment.</param>
public sealed record GameEvent_Finances_MoneyChange(long deltaMoney) : IGameEvent;
