namespace Benchside.Shell;

public sealed record GameEvent_Editor_CompetitionUpdated(CCOMPETITION competition) : IGameEvent;

public sealed record GameEvent_Editor_TeamUpdated(CTEAM team) : IGameEvent;

public sealed record GameEvent_Editor_PlayerUpdated(CBplayer player) : IGameEvent;

/// <summary>The editor holds something that is not saved, or no longer does.</summary>
public sealed record GameEvent_Editor_ModificationsPending(bool isPending) : IGameEvent;
