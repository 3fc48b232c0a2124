namespace Benchside.Screens;

/// <summary>Playbooks that were kept under a name.</summary>
public sealed class UIFillData_Team_Tactic_Playbook_ActionButtons : VarnoBehaviour, IFIllData_TEAM
{
    [GetDependency] private readonly Manager_Tactics manager_Tactics = null!;
    [GetDependency] private readonly Module_Popups module_Popups = null!;

    private CTEAM? myTeam;

    public required Button Button_SaveTacticPlaybook { get; init; }

    protected override void OnCreated()
    {
        base.OnCreated();
        Button_SaveTacticPlaybook.Clicked += OnButton_SaveTacticPlaybook;
    }

    public void FillData(CTEAM? team) => myTeam = team;

    private IReadOnlyList<CTeam_playbook> Plays =>
        [.. DAO_Team_playbook.GetAllTeamPlaybookByTeamTactic(manager_Tactics.GenerateTacticPlaybook(myTeam!.id, false).id)];

    private void OnButton_SaveTacticPlaybook()
    {
        if (myTeam is null)
            return;
        module_Popups.ShowPopup_SaveElement(
            LocaleManager.getLiteral("_ui_tactics_playbook_savepopup_title"), LocaleManager.getLiteral("_ui_tactics_playbook_name_playbook"),
            [.. DAO_Team_tactic_playbook.GetTeamTacticPlaybooks(myTeam.id).Where(playbook => !playbook.is_active)
                .Select(playbook => new PopupData_SaveElement.SaveRow(playbook.id, playbook.name ?? ""))],
            name => manager_Tactics.SaveTacticPlaybook(myTeam.id, name, Plays),
            id => Ask("load", () => Load(id)),
            id => Ask("overwrite", () => manager_Tactics.OverwriteTacticPlaybook(myTeam.id, id, Plays)),
            id => Ask("delete", () => manager_Tactics.DeleteTacticPlaybook(id)));
    }

    private void Load(long id)
    {
        if (DAO_Team_tactic_playbook.GetTeam_tactic_playbook(id) is not { } saved)
            return;
        manager_Tactics.UpdateActiveTacticPlaybook(saved);
        EventManager.TriggerEvent(new GameEvent_UI_TacticLoaded());
    }

    private void Ask(string action, Action confirmed) =>
        module_Popups.ShowPopup_Confirmation(LocaleManager.getLiteral($"_ui_tactics_playbook_savepopup_{action}_confirmation"), answer =>
        {
            if (answer)
                confirmed();
        });
}
