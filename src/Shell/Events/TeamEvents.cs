namespace Benchside.Shell;

public sealed record GameEvent_Lineup_MinutesChange(CTeam_lineup_position lineupPosition) : IGameEvent;

public sealed record GameEvent_Lineup_PositionSwitch(CTeam_lineup_position lineupPosition1, CTeam_lineup_position lineupPosition2) : IGameEvent;

public sealed record GameEvent_Lineup_RowSelectionChange(CTeam_lineup_position? lineupPosition) : IGameEvent;

/// <param name="newHoverState">True when the pointer came, false when it left.</param>
public sealed record GameEvent_Lineup_RowHoverChange(CTeam_lineup_position lineupPosition, bool newHoverState) : IGameEvent;

/// <summary>A stored tactic or playbook took the place of the current one.</summary>
public sealed record GameEvent_UI_TacticLoaded : IGameEvent;

/// <param name="position">Whom the play is for.</param>
/// <param name="idTable">0 = chosen among all plays, 1 = in the club's playbook.</param>
public sealed record GameEvent_Playbook_Attack_Selected(CConfig.TConfigParameter configParameter, string attackName, N_BPLAYER_POSITION position,
    N_TACTICS_ATTACK_POSSESSION attackPossession, short idTable) : IGameEvent;

/// <summary>The play shall join the club's playbook.</summary>
public sealed record GameEvent_Playbook_Add_Attack_Selected(CConfig.TConfigParameter configParameter, string attackName, N_BPLAYER_POSITION position,
    N_TACTICS_ATTACK_POSSESSION attackPossession) : IGameEvent;

public sealed record GameEvent_FriendlyMatchNonConferenceCreated : IGameEvent;
