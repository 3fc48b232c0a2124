namespace Benchside.Shell;

/// <summary>The tables of frames, screens, popups and tab groups, and how fast they come and go.</summary>
public sealed class Configuration_UI : Configuration_Base
{
    /// <summary>Seconds that a screen takes to open or close; the next one waits for it.</summary>
    public float Screen_OpenWaitTime { get; init; } = 0.25f;

    /// <summary>Seconds that a popup takes to open or close.</summary>
    public float Popup_OpenWaitTime { get; init; } = 0.25f;

    public TemplateTable<SCENE_TYPE, UIScene_Base> UIHomeDefinitions { get; init; } = [];

    public TemplateTable<UI_TYPE, UIScreen_Base> UIDefinitions { get; init; } = [];

    /// <summary>Take the place of the general ones while the player's club plays in the NBA.</summary>
    public TemplateTable<UI_TYPE, UIScreen_Base> UIDefinitionsNBA { get; init; } = [];

    /// <summary>Take the place of the general ones while the player's club is a college team.</summary>
    public TemplateTable<UI_TYPE, UIScreen_Base> UIDefinitionsNCAA { get; init; } = [];

    public TemplateTable<UI_POPUP, UIPopup_Base> PopupDefinitions { get; init; } = [];

    public List<UIScreen_TabGroup> UITabGroups { get; init; } = [];

    /// <summary>For screens that show the player's own club.</summary>
    public List<UIScreen_TabGroup> UITabGroups_MyTeam { get; init; } = [];

    public List<UIScreen_TabGroup> UITabGroups_MyTeamNCAA { get; init; } = [];

    public List<UIScreen_TabGroup> UITabGroups_NBA { get; init; } = [];

    public List<UIScreen_TabGroup> UITabGroups_NCAA { get; init; } = [];
}
