namespace Benchside.Screens;

/// <summary>Tabs inside a popup or panel: each shows one panel and hides the others.</summary>
public sealed class UIPart_TopNav_Popup : VarnoBehaviour
{
    private IReadOnlyList<UIPart_TopNav_Popup_Toggle> toggles = [];

    /// <summary>Each time the popup is shown.</summary>
    public void SetUp()
    {
        toggles = Object.All<UIPart_TopNav_Popup_Toggle>();
        foreach (var toggle in toggles)
            toggle.SetUp(ExecuteToggleChange);
    }

    private void ExecuteToggleChange(SceneObject? panel)
    {
        foreach (var toggle in toggles)
            toggle.CheckPanel(panel);
        EventManager.TriggerEvent(new GameEvent_UITabPopup());
    }
}

public sealed class UIPart_TopNav_Popup_Toggle : VarnoBehaviour
{
    private Action<SceneObject?>? onChange;

    /// <summary>Whether it is on when the popup opens.</summary>
    public bool initialActive { get; init; }

    public required Component panelToShow { get; init; }

    public required Toggle m_toggle { get; init; }

    protected override void OnCreated()
    {
        base.OnCreated();
        m_toggle.Changed += isOn =>
        {
            if (isOn)
                onChange?.Invoke(panelToShow.Object);
        };
    }

    public void SetUp(Action<SceneObject?> change)
    {
        onChange = change;
        m_toggle.SetQuietly(initialActive);
        panelToShow.Object.Active = initialActive;
    }

    public void CheckPanel(SceneObject? panel) => panelToShow.Object.Active = panelToShow.Object == panel;
}
