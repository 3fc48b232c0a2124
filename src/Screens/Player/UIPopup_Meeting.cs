namespace Benchside.Screens;

/// <summary>One of the user's players has something on his mind. One answer, and the club shows what it thinks of it.</summary>
public sealed class UIPopup_Meeting : UIPopup_Base
{
    [GetDependency] private readonly Manager_Bplayer manager_bplayer = null!;

    private CBplayer bplayer = null!;

    public required Text Text_Meeting_Message { get; init; }

    /// <summary>Gone after the answer.</summary>
    public required Component Panel_Answers { get; init; }

    public required Button Button_Encourage { get; init; }

    public required Button Button_Quarrel { get; init; }

    public required UIPart_Manager_Team_Relations Team_Relations { get; init; }

    protected override void OnInit()
    {
        Button_Encourage.Clicked += () => Answer(manager_bplayer.EncouragePlayer);
        Button_Quarrel.Clicked += () => Answer(manager_bplayer.QuarrelPlayer);
    }

    protected override void OnOpen()
    {
        if (popupBaseData is PopupData_Player data)
            bplayer = data.bplayer;
        Text_Meeting_Message.Value = LocaleManager.getLiteral("_ui_bplayer_meeting_message", "player_name",
            RichText.Escape(DAO_Bplayer.GetPlayerFullName(bplayer)));
        Text_Meeting_Message.Object.Active = Panel_Answers.Object.Active = true;
        Team_Relations.Object.Active = false;
        Button_Quarrel.Object.Active = DAO_Bplayer_state.IsPlayerMoodLow(bplayer.State) || bplayer.State.conflictive;
        this.AutoFill(bplayer);
    }

    protected override void OnClose() { }

    private void Answer(Action<CBplayer> answer)
    {
        answer(bplayer);
        Text_Meeting_Message.Object.Active = Panel_Answers.Object.Active = false;
        Team_Relations.Object.Active = true;
        Team_Relations.Setup(isMeeting: true);
        this.AutoFill(bplayer);
        EventManager.TriggerEvent(new GameEvent_RefreshUI());
    }
}
