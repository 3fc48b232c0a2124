namespace Benchside.Screens;

/// <summary>Stored line-ups, tactics or playbooks: keep the present one, or take, replace and delete an old one.</summary>
public sealed class UIPopup_SaveElement : UIPopup_Base
{
    private PopupData_SaveElement.SaveRow? selectedRow;

    public required Text Text_Title { get; init; }

    public required ScrollList<PopupData_SaveElement.SaveRow, UIPopup_SaveElement_Row> Rows { get; init; }

    public required Button Button_ONewSave { get; init; }

    public required Button Button_Load { get; init; }

    public required Button Button_OverWrite { get; init; }

    public required Button Button_Delete { get; init; }

    public required Component Panel_NewSave { get; init; }

    public required Text Text_NewSave { get; init; }

    public required TextField Input_NewSave { get; init; }

    public required Button Button_NewSaveConfirm { get; init; }

    public required Button Button_NewSaveCancel { get; init; }

    private PopupData_SaveElement? Data => popupBaseData as PopupData_SaveElement;

    protected override void OnInit()
    {
        Button_ONewSave.Clicked += () =>
        {
            Select(null);
            ShowNewSave(true);
        };
        Button_NewSaveCancel.Clicked += () => ShowNewSave(false);
        Button_NewSaveConfirm.Clicked += SaveNew;
        Input_NewSave.Submitted += _ => SaveNew();
        Button_Load.Clicked += () => Act(Data?.OnLoad);
        Button_OverWrite.Clicked += () => Act(Data?.OnOverWrite);
        Button_Delete.Clicked += () => Act(Data?.OnDelete);
    }

    protected override void OnOpen()
    {
        ShowNewSave(false);
        Text_Title.Value = Data?.title;
        Text_NewSave.Value = Data?.newSave;
        Button_ONewSave.Object.Active = Data?.OnSaveNew is not null;
        Button_Load.Object.Active = Data?.OnLoad is not null;
        Button_OverWrite.Object.Active = Data?.OnOverWrite is not null;
        Button_Delete.Object.Active = Data?.OnDelete is not null;
        Select(null);
    }

    protected override void OnClose() { }

    public void Fill(UIPopup_SaveElement_Row row, PopupData_SaveElement.SaveRow saved) => row.SetUp(saved, saved == selectedRow, Select);

    private void Select(PopupData_SaveElement.SaveRow? row)
    {
        selectedRow = row;
        Button_Load.IsInteractable = Button_OverWrite.IsInteractable = Button_Delete.IsInteractable = row is not null;
        Rows.Items = Data?.existingSavesList ?? [];
    }

    private void ShowNewSave(bool isShown)
    {
        Input_NewSave.SetQuietly("");
        Panel_NewSave.Object.Active = isShown;
        if (isShown)
            Input_NewSave.Focus();
    }

    private void SaveNew()
    {
        if (Input_NewSave.Value.Trim() is not { Length: > 0 } name)
            return;
        Data?.OnSaveNew?.Invoke(name);
        Close();
    }

    /// <summary>Whoever wants to ask first does so in his action.</summary>
    private void Act(Action<long>? action)
    {
        if (selectedRow is null)
            return;
        action?.Invoke(selectedRow.id);
        Close();
    }
}

public sealed class UIPopup_SaveElement_Row : Component
{
    private PopupData_SaveElement.SaveRow? saveElementData;
    private Action<PopupData_SaveElement.SaveRow>? OnClickCallback;

    public required Button Button_Action { get; init; }

    public required Text Text_RowName { get; init; }

    public required Text Text_RowExtraInfo { get; init; }

    protected override void OnCreated() => Button_Action.Clicked += () => OnClickCallback?.Invoke(saveElementData!);

    public void SetUp(PopupData_SaveElement.SaveRow saved, bool isSelected, Action<PopupData_SaveElement.SaveRow> onClick)
    {
        (saveElementData, OnClickCallback) = (saved, onClick);
        Text_RowName.Value = RichText.Escape(saved.name);
        Text_RowExtraInfo.Value = string.Join("  ", new[] { saved.extraInfo1, saved.extraInfo2, saved.extraInfo3 }.Where(info => info.Length > 0));
        Object.Get<Panel>()!.IsOn = isSelected;
    }
}
