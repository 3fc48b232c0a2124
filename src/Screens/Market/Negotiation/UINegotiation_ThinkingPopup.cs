namespace Benchside.Screens;

/// <summary>Lies over what was offered while the other side thinks about it.</summary>
public sealed class UINegotiation_ThinkingPopup : VarnoBehaviour
{
    [GetDependency] private readonly Module_Popups? module_Popups = null;

    /// <summary>Hidden until somebody thinks.</summary>
    public required Component Panel { get; init; }

    public void ReSet() => Panel.Object.Active = false;

    public void Show()
    {
        Panel.Object.Active = true;
        Module_Popups.ScreenPopup_Show(Panel.Object);
    }

    public void Hide()
    {
        if (!Panel.Object.Active)
            return;
        if (module_Popups.Exists())
            Module_Popups.ScreenPopup_Hide(Panel.Object);
        else
            Panel.Object.Active = false;
    }
}
