namespace Benchside.Shell;

// What the player chose in a filter or a list; whoever shows the results listens.

public sealed record GameEvent_UI_ChangeCompetition(CCOMPETITION newCompetition, int group) : IGameEvent;

/// <param name="newConference">Null for all of them.</param>
public sealed record GameEvent_UI_ChangeNCAAConference(CNCAA_CONFERENCE? newConference) : IGameEvent;

public sealed record GameEvent_UI_ChangeCompetitionPhase(CCompetition_phase newPhase, int group) : IGameEvent;

/// <param name="newTeam">Null for all clubs.</param>
public sealed record GameEvent_UI_ChangeTeam(CTEAM? newTeam) : IGameEvent;

public sealed record GameEvent_UI_ChangePosition(N_BPLAYER_POSITION newPosition) : IGameEvent;

/// <param name="index_interval_average">Which span of ratings of the list.</param>
public sealed record GameEvent_UI_Change_Transfers_Filters(N_TRANSFERS_MARKET_TYPE market_type, int index_interval_average,
    N_BPLAYER_POSITION position) : IGameEvent;

public sealed record GameEvent_UI_Change_Playbook_Filters(N_TACTICS_ATTACK_TYPE attack_type, N_TACTICS_ATTACK_POSSESSION attack_possession,
    N_BPLAYER_POSITION position) : IGameEvent;

public sealed record GameEvent_Selected_Country(CCOUNTRY? country) : IGameEvent;

/// <param name="stage">Null when the pre-season stage was removed.</param>
public sealed record GameEvent_Selected_Stage(CSTAGE? stage) : IGameEvent;

/// <param name="idTeam">0 = free agents, -1 = none.</param>
public sealed record GameEvent_TeamSelected(long idTeam) : IGameEvent;

public sealed record GameEvent_UI_CreateGameSelectPlayableLeague(long idCompetition, bool playable) : IGameEvent;

/// <summary>The finance screens show another week.</summary>
public sealed record GameEvent_Week_Changed(int week) : IGameEvent;

/// <param name="isSeasonMode">True for the whole season, false for a week.</param>
public sealed record GameEvent_SeasonMode_Changed(bool isSeasonMode) : IGameEvent;

public sealed record GameEvent_WorldMap_Country_Selected(CCOUNTRY country) : IGameEvent;
