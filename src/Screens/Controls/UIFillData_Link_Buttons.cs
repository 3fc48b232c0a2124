/*
 * Ties a record to a click: FillData stores it, and the first fill that finds a Button on the
 * object subscribes to its click. The click asks the derived class's Open for the event to
 * trigger, so a subclass adds just its record type and screen.
 */
namespace Benchside.Screens;

/// <summary>Makes the button on the same object open a screen of the record it was filled with.</summary>
public abstract class UIFillData_Link_Button<T> : VarnoBehaviour, IFIllData_<T> where T : class
{
    private Button? myButton;
    private T? shown;

    public bool autoFillData { get; init; }

    bool IFIllData_<T>.AutoFill => autoFillData;

    protected abstract GameEvent_ShowUI Open(T record);

    public void FillData(T? record)
    {
        shown = record;
        // A later fill must not attach a second handler, or one click would trigger the event
        // twice. The handler reads the field when clicked, so it follows the latest record.
        if (myButton is not null || Object.Get<Button>() is not { } button)
            return;
        myButton = button;
        myButton.Clicked += () =>
        {
            if (shown is not null)
                EventManager.TriggerEvent(Open(shown));
        };
    }

    /// <summary>It goes on leading to the last one.</summary>
    void IFIllData_<T>.Fillempty() { }
}

public sealed class UIFillData_Bplayer_Button : UIFillData_Link_Button<CBplayer>, IFIllData_Bplayer
{
    public UI_TYPE screenToOpen { get; init; } = UI_TYPE.Bplayer;

    protected override GameEvent_ShowUI Open(CBplayer record) => new(screenToOpen, new UIData_Bplayer { bplayer = record });
}

public sealed class UIFillData_Team_Button : UIFillData_Link_Button<CTEAM>, IFIllData_TEAM
{
    public UI_TYPE screenToOpen { get; init; } = UI_TYPE.Team_Information;

    protected override GameEvent_ShowUI Open(CTEAM record) => new(screenToOpen, new UIData_TEAM { team = record });
}
