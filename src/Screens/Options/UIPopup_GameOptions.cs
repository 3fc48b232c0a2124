namespace Benchside.Screens;

/// <summary>The options during a game.</summary>
public sealed class UIPopup_GameOptions : UIPopup_Base
{
    public required Button Button_Confirm { get; init; }

    protected override void OnInit() => Button_Confirm.Clicked += Close;

    protected override void OnOpen() { }

    protected override void OnClose() { }
}

/// <summary>The options in the main menu.</summary>
public sealed class UIScreen_MainMenu_Options : UIScreen_Base
{
    public required Button Button_Back { get; init; }

    public override Button? WayBack => Button_Back;

    protected override void OnInit() => Button_Back.Clicked += () => EventManager.TriggerEvent(new GameEvent_ShowUI(UI_TYPE.MainMenu));

    protected override void OnOpen() { }

    protected override void OnClose(bool isBeingDestroyed) { }
}
