namespace Benchside.Screens;

/// <summary>What the manager has won, in all of his games.</summary>
public sealed class UIManager_Achievements : UIScreen_Base
{
    public required UIPart_Manager_Achievements_Competitions uIPart_Manager_Achievements_Competitions { get; init; }

    public required UIPart_Manager_Achievements_List uIPart_Manager_Achievements_List { get; init; }

    protected override void OnInit() { }

    protected override void OnOpen()
    {
        uIPart_Manager_Achievements_Competitions.Setup();
        uIPart_Manager_Achievements_List.Setup();
    }

    protected override void OnClose(bool isBeingDestroyed) { }
}
