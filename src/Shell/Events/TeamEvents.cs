namespace Benchside.Shell;

public sealed record GameEvent_Lineup_MinutesChange(CTeam_lineup_position lineupPosition) : IGameEvent;

public sealed record GameEvent_Lineup_PositionSwitch(CTeam_lineup_position lineupPosition1, CTeam_lineup_position lineupPosition2) : IGameEvent;

public sealed record GameEvent_Lineup_RowSelectionChange(CTeam_lineup_position? lineupPosition) : IGameEvent;

/// <param name="newHoverState">True when the pointer came, false when it left.</param>
public sealed record GameEvent_Lineup_RowHoverChange(CTeam_lineup_position lineupPosition, bool newHoverState) : IGameEvent;

public sealed record GameEvent_Employee_Selected(CEmployee employee) : IGameEvent;

public sealed record GameEvent_Employee_Dismiss(CEmployee employee) : IGameEvent;

public sealed record GameEvent_Employee_Renew : IGameEvent;

/// <summary>A stored tactic or playbook took the place of the current one.</summary>
public sealed record GameEvent_UI_TacticLoaded : IGameEvent;

public sealed record GameEvent_Refresh_TeamPlaybook_Cache(List<CTeam_playbook> cacheTeamPlaybook) : IGameEvent;

/// <param name="value">Whether the club plays by its own playbook.</param>
public sealed record GameEvent_Get_TeamTacticPlaybook_Active(bool value) : IGameEvent;

public sealed record GameEvent_FriendlyMatchNonConferenceCreated : IGameEvent;
