namespace Benchside.Screens;

/// <summary>Opens a screen from a button on the same object. Where the game has no such screen, there is no button.</summary>
public sealed class UIFillData_OpenScreen_Button(UI_TYPE screenToOpen, int sectionIndex = 0) : VarnoBehaviour
{
    [GetDependency] private readonly Module_UI module_UI = null!;

    public override System.Collections.IEnumerator Init()
    {
        Object.Active = module_UI.GetScreenTemplate(screenToOpen) is not null;
        if (Object.Get<Button>() is { } myButton)
            myButton.Clicked += () => EventManager.TriggerEvent(new GameEvent_ShowUI(screenToOpen, new UIData { screenSectionIndex = sectionIndex }));
        yield break;
    }
}
