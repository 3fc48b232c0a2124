namespace Benchside.Screens;

/// <summary>The tabs of the screens that belong together, above the page of the one that is open.</summary>
public sealed class UIPart_TopNav : VarnoBehaviour
{
    private readonly ToggleGroup m_toggleGroup = new();
    private readonly List<UIPart_TopNav_Toggle> toggles = [];

    [GetDependency] private readonly Configuration_General configuration_General = null!;
    [GetDependency] private readonly Module_Audio? module_Audio = null;

    private GameEvent_UITabInfo? tabEvent;

    public required Template<UIPart_TopNav_Toggle> m_sectionToggle { get; init; }

    /// <summary>Shows the tabs of another group, or none.</summary>
    public void RegenerateTabs(GameEvent_UITabInfo tabInfo)
    {
        tabEvent = tabInfo;
        var screens = tabInfo.TabGroup?.GroupScreens ?? [];
        while (toggles.Count < screens.Count)
            toggles.Add(m_sectionToggle.Under(Object));
        for (int i = 0; i < toggles.Count; i++)
        {
            if (i < screens.Count)
                toggles[i].SetUp(m_toggleGroup, screens[i], tabInfo.ActiveScreen, ExecuteToggleChange);
            else
                toggles[i].Hide();
        }
        // One tab is no choice.
        Object.Active = screens.Count > 1;
    }

    /// <summary>Another screen of the same group is open.</summary>
    public void CheckTabSelection(GameEvent_UITabInfo tabInfo)
    {
        tabEvent = tabInfo;
        for (int i = 0; i < tabInfo.TabGroup?.GroupScreens.Count; i++)
            toggles[i].CheckSelect(tabInfo.ActiveScreen);
    }

    /// <summary>The next screen shows the same club, player or competition.</summary>
    private void ExecuteToggleChange(UI_TYPE uiType)
    {
        if (tabEvent?.ActiveData is { } data)
            (data.commingFromBack, data.screenSectionIndex) = (false, 0);
        EventManager.TriggerEvent(new GameEvent_ShowUI(uiType, tabEvent?.ActiveData,
            isTabGroupNavigation: configuration_General.PlatformMode == PLATFORM_MODE.PC));
        if (module_Audio.Exists())
            module_Audio.MusicOneShot_PlayMusic_Next();
    }
}

public sealed class UIPart_TopNav_Toggle : VarnoBehaviour
{
    private UI_TYPE uiType;
    private Action<UI_TYPE>? onChange;

    public required Toggle m_toggle { get; init; }

    protected override void OnCreated()
    {
        base.OnCreated();
        m_toggle.Changed += isOn =>
        {
            if (isOn)
                onChange?.Invoke(uiType);
        };
    }

    public void SetUp(ToggleGroup toggleGroup, UI_TYPE type, UIScreen_Base? activeScreen, Action<UI_TYPE>? change)
    {
        (uiType, onChange, m_toggle.Group) = (type, change, toggleGroup);
        CheckSelect(activeScreen);
        m_toggle.Label!.Value = PageTitles.Of(type);
        Object.Active = true;
    }

    public void Hide()
    {
        onChange = null;
        Object.Active = false;
    }

    public void CheckSelect(UIScreen_Base? activeScreen) => m_toggle.SetQuietly(activeScreen?.UIType == uiType);

    public void UnSelect() => m_toggle.SetQuietly(false);
}
