namespace Benchside.Screens;

/// <summary>Leaves the line-up to the assistant, and keeps line-ups under a name.</summary>
public sealed class UIFillData_Team_Lineup_ActionButtons : VarnoBehaviour, IFIllData_TEAM
{
    [GetDependency] private readonly Manager_Coach manager_Coach = null!;
    [GetDependency] private readonly Module_Popups module_Popups = null!;

    private CTEAM? myTeam;

    public bool AutoFill { get; init; } = true;

    public required Button Button_AutoLineup { get; init; }

    public required Button Button_SaveLineup { get; init; }

    protected override void OnCreated()
    {
        base.OnCreated();
        Button_AutoLineup.Clicked += OnButton_AutoLineup;
        Button_SaveLineup.Clicked += OnButton_SaveLineup;
    }

    public void FillData(CTEAM? team) => myTeam = team;

    public void Fillempty() { }

    private List<CTeam_lineup_position> Rows => DAO_Team_lineup_position.GetLineupFromTeam(myTeam?.id ?? 0);

    private void OnButton_AutoLineup() => Ask("_ui_lineup_popup_confirmation_auto", team =>
    {
        manager_Coach.Lineup_AutomaticTotal(team.id, null);
        RefreshBrothers();
    });

    private void OnButton_SaveLineup()
    {
        var saved = DAO_Global_persistence.GetPersistenceRowsOfType(DAO_Global_persistence.PERSISTENCE_TYPE.Lineup);
        module_Popups.ShowPopup_SaveElement(
            LocaleManager.getLiteral("_ui_lineup_savepopup_title"), LocaleManager.getLiteral("_ui_lineup_name_lineup"),
            [.. saved.Select(row => new PopupData_SaveElement.SaveRow(row.id, row.name ?? ""))],
            OnLineup_Save, OnLineup_Load, OnLineup_Overwrite, OnLineup_Delete);
    }

    public void OnLineup_Save(string name) => manager_Coach.Lineup_SaveNew(Rows, name);

    public void OnLineup_Load(long id) => Ask(id, "_ui_lineup_savepopup_load_confirmation", (team, saved) =>
    {
        manager_Coach.Lineup_LoadSaved(team.id, saved);
        RefreshBrothers();
    });

    public void OnLineup_Overwrite(long id) =>
        Ask(id, "_ui_lineup_savepopup_overwrite_confirmation", (_, saved) => manager_Coach.Lineup_OverwriteSaved(saved, Rows));

    public void OnLineup_Delete(long id) =>
        Ask(id, "_ui_lineup_savepopup_delete_confirmation", (_, saved) => manager_Coach.Lineup_DeleteSaved(saved));

    /// <summary>Every part of the page reads the line-up anew.</summary>
    public void RefreshBrothers() => Object.GetAbove<UIScreen_Base>()?.AutoFill(myTeam);

    private void Ask(string question, Action<CTEAM> onYes) => module_Popups.ShowPopup_Confirmation(LocaleManager.getLiteral(question), yes =>
    {
        if (yes && myTeam is not null)
            onYes(myTeam);
    });

    private void Ask(long id, string question, Action<CTEAM, CGlobal_persistence> onYes) => Ask(question, team =>
    {
        if (DAO_Global_persistence.GetGlobal_persistence(id) is { } saved)
            onYes(team, saved);
    });
}
