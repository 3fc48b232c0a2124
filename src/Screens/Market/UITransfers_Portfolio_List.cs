namespace Benchside.Screens;

/// <summary>The players whom the general manager watches, as many as he can. A college has its best assistant for that.</summary>
public sealed class UITransfers_Portfolio_List : VarnoBehaviour, IFIllData_TEAM
{
    public required UIPart_Bplayer_Toggle_List PlayerList { get; init; }

    public required Component Panel_No_GeneralManager { get; init; }

    public required Button Button_No_GeneralManager { get; init; }

    /// <summary>"4 / 10".</summary>
    public required Text Text_AvailablePlayers { get; init; }

    protected override void OnCreated()
    {
        base.OnCreated();
        Button_No_GeneralManager.Clicked += () => EventManager.TriggerEvent(new GameEvent_ShowUI(UI_TYPE.Team_Employees));
    }

    public void FillData(CTEAM? team)
    {
        var generalManager = team is null ? null : DAO_Employee.GetEmployeeFromTeamByType(team.id, N_EMPLOYEE_TYPE.GeneralManager);
        Panel_No_GeneralManager.Object.Active = generalManager is null;
        PlayerList.Object.Active = generalManager is not null;
        if (generalManager is null)
            return;
        CBplayer[] watched = [.. DAO_Employee_general_manager_portfolio_player.Fill().Select(row => DAO_Bplayer.GetBplayer(row.id_bplayer)).OfType<CBplayer>()];
        Text_AvailablePlayers.Value = $"{watched.Length} / {DAO_Employee.GetGeneralManagerPortfolio(generalManager)}";
        PlayerList.Setup(watched);
    }
}

public sealed class UITransfers_Portfolio_Action_Buttons : ChosenBplayerButtons
{
    [GetDependency] private readonly Manager_Employees manager_Employees = null!;

    public required Button Button_Player_Discard { get; init; }

    protected override void OnCreated()
    {
        base.OnCreated();
        Button_Player_Discard.Clicked += () =>
        {
            manager_Employees.RemovePlayerFromPortfolio(selectedPlayer!);
            EventManager.TriggerEvent(new GameEvent_RefreshUI());
        };
    }

    protected override void Refresh() => Button_Player_Discard.IsInteractable = selectedPlayer is not null;
}
