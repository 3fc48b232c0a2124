namespace Benchside.Screens;

/// <summary>A text that the player has to see; closing it in any way goes on.</summary>
public sealed class UIPopup_Alert : UIPopup_Base
{
    public required Text Text_Message { get; init; }

    private PopupData_Alert? Data => popupBaseData as PopupData_Alert;

    protected override void OnInit() { }

    protected override void OnOpen() => Text_Message.Value = Data?.TranslatedMessage;

    protected override void OnClose() => Data?.OnClose?.Invoke();
}

/// <summary>The same for good news.</summary>
public sealed class UIPopup_Information : UIPopup_Base
{
    public required Text Text_Message { get; init; }

    private PopupData_Information? Data => popupBaseData as PopupData_Information;

    protected override void OnInit() { }

    protected override void OnOpen() => Text_Message.Value = Data?.TranslatedMessage;

    protected override void OnClose() => Data?.OnClose?.Invoke();
}

/// <summary>A question with two answers. Closed otherwise, it gives none.</summary>
public sealed class UIPopup_Confirmation : UIPopup_Base
{
    public required Text Text_Message { get; init; }

    public required Button Button_Confirm { get; init; }

    public required Button Button_Cancel { get; init; }

    /// <summary>None between two courses of action: neither of them leaves all as it is.</summary>
    protected override Button? WayBack => popupBaseData switch
    {
        PopupData_Confirmation { IsYesWayBack: true } => Button_Confirm,
        PopupData_Confirmation { TranslatedNo: { Length: > 0 } } => null,
        _ => Button_Cancel,
    };

    protected override void OnInit()
    {
        Button_Confirm.Clicked += () => Answer(true);
        Button_Cancel.Clicked += () => Answer(false);
    }

    protected override void OnOpen()
    {
        var data = popupBaseData as PopupData_Confirmation;
        Text_Message.Value = data?.TranslatedMessage;
        Button_Confirm.Label!.Value = Or(data?.TranslatedOk, "_ui_common_accept");
        Button_Cancel.Label!.Value = Or(data?.TranslatedNo, "_ui_common_cancel");
    }

    protected override void OnClose() { }

    /// <summary>Closes first: the answer may lead to the next question.</summary>
    private void Answer(bool answer)
    {
        var data = popupBaseData as PopupData_Confirmation;
        Close();
        data?.OnConfirmationAnswer?.Invoke(answer);
    }

    private static string Or(string? text, string key) => string.IsNullOrEmpty(text) ? LocaleManager.getLiteral(key) : text;
}
