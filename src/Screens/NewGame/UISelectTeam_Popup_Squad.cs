namespace Benchside.Screens;

/// <summary>
/// The players and the staff of a club that the player thinks of taking. Looking prepares the staff as the new game will
/// have it, also of clubs that are not taken in the end.
/// </summary>
public sealed class UISelectTeam_Popup_Squad : VarnoBehaviour
{
    [GetDependency] private readonly Manager_Employees manager_Employees = null!;

    private CTEAM? team;

    public required UIPart_TopNav_Popup t_TabsContainer { get; init; }

    public required IReadOnlyList<Button> Button_Closes { get; init; }

    protected override void OnCreated()
    {
        base.OnCreated();
        foreach (var button in Button_Closes)
            button.Clicked += Close;
    }

    protected override void OnEnabled() => EventManager.AddListener<GameEvent_UITabPopup>(OnTabChanged);

    protected override void OnDisabled() => EventManager.RemoveListener<GameEvent_UITabPopup>(OnTabChanged);

    public void OpenSquadList(CTEAM shown)
    {
        team = shown;
        Object.Active = true;
        if (DAO_creategame_setup.GetValue(N_CREATEGAME_SETUP_KEY.No_Initial_Employees))
        {
            foreach (var employee in DAO_Employee.GetEmployeesFromTeam(team.id, excludeMainCoach: true))
                manager_Employees.DismissEmployee(employee, false, null, false);
        }
        else
        {
            manager_Employees.GenerateEmployeesForTeam(team.id);
        }
        t_TabsContainer.SetUp();
        this.AutoFill(team);
        Module_Popups.ScreenPopup_Show(Object);
    }

    public void Close() => Module_Popups.ScreenPopup_Hide(Object);

    private void OnTabChanged(GameEvent_UITabPopup e) => this.AutoFill(team);
}

/// <summary>All players of a club, the best one first.</summary>
public sealed class UISelectTeam_Squad : VarnoBehaviour, IFIllData_TEAM
{
    public required ScrollList<CBplayer, Panel> Rows { get; init; }

    public void FillData(CTEAM? team) => Rows.Items = team is null ? []
        : [.. DAO_Bplayer.GetPlayersFromTeamOrderedByAverageType(team.id, BplayerAverageType.withCurrentState, false, false)
            .Select(player => player.bPlayer)];
}

/// <summary>All who work for a club.</summary>
public sealed class UISelectTeam_Staff : VarnoBehaviour, IFIllData_TEAM
{
    public required ScrollList<CEmployee, Panel> Rows { get; init; }

    public void FillData(CTEAM? team) => Rows.Items = team is null ? [] : DAO_Employee.GetEmployeesFromTeam(team.id, excludeMainCoach: false);
}

/// <summary>The stars that he will have in the new game, which are not those of a club without the player.</summary>
public sealed class UISelectTeam_StaffStars : VarnoBehaviour, IFIllData_Employee
{
    public bool AutoFill { get; init; } = true;

    public required Slider Slider_Category { get; init; }

    public void FillData(CEmployee? employee) => Slider_Category.SetQuietly(employee is null ? 0 : Manager_Employees.ExpectedCategory(employee));
}
