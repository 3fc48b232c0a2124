namespace Benchside.Shell;

public sealed record GameEvent_Editor_CompetitionUpdated(CCOMPETITION competition) : IGameEvent;

public sealed record GameEvent_Editor_TeamUpdated(CTEAM team) : IGameEvent;

public sealed record GameEvent_Editor_PlayerUpdated(CBplayer player) : IGameEvent;
