namespace Benchside.Shell;

public sealed record GameEvent_Arena_ConstructionStart : IGameEvent;

public sealed record GameEvent_Arena_CameraBlendingStarted : IGameEvent;

public sealed record GameEvent_Arena_CameraBlendingFinished : IGameEvent;

public sealed record GameEvent_Museum_ZoomInTrophies : IGameEvent;

public sealed record GameEvent_Museum_ZoomInMVPs : IGameEvent;

public sealed record GameEvent_Museum_ZoomJerseys : IGameEvent;

public sealed record GameEvent_Museum_ZoomArena : IGameEvent;

public sealed record GameEvent_Museum_SelectedItem(long id_selected, bool canMoveLeft, bool canMoveRight) : IGameEvent;

public sealed record GameEvent_UI_Popup_ArenaBuilder_SelectionChange : IGameEvent;
