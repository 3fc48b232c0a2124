namespace Benchside.Screens;

/// <summary>A decision of the coach while the match runs. The match stands still meanwhile, and goes on if it ran before.</summary>
public abstract class UIPopup_Simulator_Base : UIPopup_Base
{
    [GetDependency] protected readonly Manager_Match managerMatch = null!;

    private bool has_To_Pause_Match;

    protected override void OnInit() { }

    protected override void OnOpen()
    {
        has_To_Pause_Match = managerMatch is { IsMatchPaused: false, isPlayingLiveMatch: true };
        if (has_To_Pause_Match)
            managerMatch.PauseMatch(true);
    }

    protected override void OnClose()
    {
        if (has_To_Pause_Match)
            managerMatch.PauseMatch(false);
    }
}

/// <summary>Asks whether the coach wants to decide something himself.</summary>
public sealed class UIPopup_Simulator_Confirmation : UIPopup_Simulator_Base
{
    private PopupData_Simulator_Confirmation? data;

    public required Text Text_Title { get; init; }

    public required Text Text_Message { get; init; }

    public required Button Button_Confirm { get; init; }

    public required Button Button_Cancel { get; init; }

    protected override void OnInit()
    {
        Button_Confirm.Clicked += () => Answer(true);
        Button_Cancel.Clicked += () => Answer(false);
    }

    protected override void OnOpen()
    {
        base.OnOpen();
        data = popupBaseData as PopupData_Simulator_Confirmation;
        if (data is null)
        {
            Close();
            return;
        }
        Text_Title.Value = data.TranslatedTitle;
        Text_Message.Value = data.TranslatedMessage;
    }

    /// <summary>The answer may open the next popup.</summary>
    private void Answer(bool isYes)
    {
        var answered = data;
        Close();
        answered?.OnConfirmationAnswer?.Invoke(isYes);
    }
}
