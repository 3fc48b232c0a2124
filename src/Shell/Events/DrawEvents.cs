namespace Benchside.Shell;

public sealed record GameEvent_UIRaffle_Continue(int group) : IGameEvent;

public sealed record GameEvent_UIRaffle_End : IGameEvent;

/// <summary>The player wants the result at once.</summary>
public sealed record GameEvent_UIRaffle_ForceEnd : IGameEvent;

/// <param name="position">The club's pick, from 1.</param>
public sealed record GameEvent_UI_DraftLottery(long id_team, int position) : IGameEvent;

/// <param name="player">Null while the user has to choose.</param>
/// <param name="showOnScreen">False while the draft is skipped, but for the last pick of a round.</param>
public sealed record GameEvent_UI_DraftPlayers(long id_team, CBplayer? player, int pick, int round, bool showOnScreen) : IGameEvent;

public sealed record GameEvent_UI_DraftPlayersRoundEnded(int round) : IGameEvent;

public sealed record GameEvent_UI_DraftPlayersShowRound(int round) : IGameEvent;
