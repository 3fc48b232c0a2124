namespace Benchside.Shell;

/// <summary>Every service of the scene is ready; its manager takes over.</summary>
public sealed record GameEvent_OnSceneLoaded : IGameEvent;

/// <summary>Build the scene's frame and open its first screen.</summary>
public sealed record GameEvent_ShowUIScene(Action? PostAction = null) : IGameEvent;

/// <summary>Open a screen. The back history keeps this very object, with the data that the screen made of it.</summary>
/// <param name="PostAction">Runs once the screen is open, also when it is reached by going back.</param>
public sealed record GameEvent_ShowUI(UI_TYPE uiType, UIData? data = null, Action? PostAction = null,
    bool ignoreForBackNavigation = false, bool isTabGroupNavigation = false) : IGameEvent
{
    public UIData? data { get; set; } = data;
}

public sealed record GameEvent_HideUI(UI_TYPE uiType) : IGameEvent;

/// <summary>A popup has become visible.</summary>
public sealed record GameEvent_ShowPopup(UI_POPUP uiType) : IGameEvent;

/// <summary>Close the current screen and open it again with its data.</summary>
public sealed record GameEvent_RefreshScreen : IGameEvent;

/// <summary>Fill the scene's frame again, as after a change of the money symbol.</summary>
public sealed record GameEvent_RefreshScene : IGameEvent;

/// <summary>The game's data changed: whoever shows some reads them again.</summary>
public sealed record GameEvent_RefreshUI : IGameEvent;

public sealed record GameEvent_RefreshPlayerState : IGameEvent;

/// <summary>What the frame's header shall show: a screen or a whole tab group.</summary>
public sealed record GameEvent_UITabInfo(UIScreen_Base? ActiveScreen, UIScreen_TabGroup? TabGroup, UIData? ActiveData, string MainTitle,
    bool ForceTabGroup_MyTeam = false, bool ForceTabGroup_NBA = false, bool ForceTabGroup_NCAA = false) : IGameEvent;

/// <summary>Another tab of the popup's own navigation was chosen.</summary>
public sealed record GameEvent_UITabPopup : IGameEvent;

/// <summary>Keep an information screen for the next break of the day loop.</summary>
public sealed record GameEvent_UI_QueuePendingInfo(UI_TYPE uiType, UIData? data = null, Action? PostAction = null) : IGameEvent;

/// <summary>Show the next information screen that waits, or the home screen when none does.</summary>
public sealed record GameEvent_UI_ShowPendingInfo(Action? PostAction = null) : IGameEvent;

/// <summary>The day loop has stopped.</summary>
public sealed record GameEvent_UI_HideDailyProgress : IGameEvent;

/// <param name="text">Translated already.</param>
public sealed record GameEvent_UI_TextSecondaryTitle(string text) : IGameEvent;

public sealed record GameEvent_UI_TooltipPressed : IGameEvent;

/// <summary>The player let go of a slider.</summary>
public sealed record GameEvent_Slider_End : IGameEvent;

/// <param name="numSections">One dot each; 0 for a screen that shows only its first section.</param>
public sealed record GameEvent_Swipe_Dots_Setup(int numSections) : IGameEvent;

public sealed record GameEvent_Swipe_Dots_Hide : IGameEvent;

/// <param name="activeSection">From 0.</param>
public sealed record GameEvent_Swiped_Section(int activeSection) : IGameEvent;

/// <summary>The player pressed a page dot.</summary>
/// <param name="selectedDot">From 0.</param>
public sealed record GameEvent_Swipe_Dots_Changed(int selectedDot) : IGameEvent;

/// <summary>The wizard of a new game took over a stored manager.</summary>
public sealed record GameEvent_ManagerLoaded : IGameEvent;
