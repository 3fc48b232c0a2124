namespace Benchside.Screens;

/// <summary>A step that sets the rules of the new game: how hard it is, or its single options.</summary>
public sealed class UICreateGame_Setup : UIScreen_Base
{
    public required string textSecondaryTitle { get; init; }

    protected override void OnInit() { }

    protected override void OnOpen()
    {
        EventManager.TriggerEvent(new GameEvent_UI_TextSecondaryTitle(LocaleManager.getLiteral(textSecondaryTitle)));
        this.AutoFill();
    }

    protected override void OnClose(bool isBeingDestroyed) { }
}
