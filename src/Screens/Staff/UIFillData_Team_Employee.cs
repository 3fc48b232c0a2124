namespace Benchside.Screens;

/// <summary>The staff of the player's club, and the market where he finds them.</summary>
public sealed class UIEmployees : UIMyTeam;

/// <summary>A post in the staff: who has it, or that it is free.</summary>
public sealed class UIFillData_Team_Employee : VarnoBehaviour, IFIllData_TEAM
{
    [GetDependency] private readonly Module_Popups module_Popups = null!;
    [GetDependency] private readonly Manager_Employees manager_Employees = null!;

    private CEmployee? employee;

    public required N_EMPLOYEE_TYPE employee_type { get; init; }

    /// <summary>Which of a college's assistants, from 0.</summary>
    public int employee_category { get; init; }

    public required Component Panel_Employee { get; init; }

    public required Component Panel_NoEmployee { get; init; }

    /// <summary>Names the post that is free.</summary>
    public required Text Text_NoEmployee { get; init; }

    /// <summary>What the post is good for.</summary>
    public required Text Text_InfoRole { get; init; }

    public required Button Button_Dismiss { get; init; }

    public required Button Button_Market { get; init; }

    protected override void OnCreated()
    {
        base.OnCreated();
        Button_Dismiss.Clicked += Dismiss;
        Button_Market.Clicked += () => OpenMarket(employee_type);
    }

    /// <summary>Shows who could have the job.</summary>
    public static void OpenMarket(N_EMPLOYEE_TYPE type) =>
        EventManager.TriggerEvent(new GameEvent_ShowUI(UI_TYPE.Employees_Market, new UIData { screenSectionIndex = (int)type }));

    public void FillData(CTEAM? team)
    {
        Object.Active = team is not null && IsOffered(employee_type, team);
        if (team is null || !Object.Active)
            return;
        employee = DAO_Employee.GetEmployeesFromTeamByType(team.id, employee_type).ElementAtOrDefault(employee_category);
        Panel_Employee.Object.Active = employee is not null;
        Panel_NoEmployee.Object.Active = employee is null;
        Panel_Employee.Fill(employee);
        Text_NoEmployee.Value = DAO_Employee.GetRoleName(employee_type);
        Text_InfoRole.Value = DAO_Employee.GetInfoRoleFromType(employee_type);
    }

    /// <summary>Whether a club of that kind has the post at all.</summary>
    public static bool IsOffered(N_EMPLOYEE_TYPE type, CTEAM team)
    {
        bool isCollege = DAO_TEAM.IsNCAATeam(team.id);
        return type switch
        {
            N_EMPLOYEE_TYPE.U18Coach or N_EMPLOYEE_TYPE.Scouting => !isCollege && !DAO_TEAM.IsNBATeam(team.id),
            N_EMPLOYEE_TYPE.GeneralManager => !isCollege,
            N_EMPLOYEE_TYPE.NCAA_Assistant => isCollege,
            N_EMPLOYEE_TYPE.FinancialManager or N_EMPLOYEE_TYPE.ArenaManager => !DAO_Team_finances.IsSimple,
            _ => true,
        };
    }

    private void Dismiss()
    {
        if (employee is not { } leaving)
            return;
        string question = "_ui_employees_popup_confirmation_dismiss" + (DAO_Team_finances.IsSimple ? "_free" : "");
        string fee = LocaleManager.formatMoney(DAO_Employee.GetCancellationFee(leaving));
        module_Popups.ShowPopup_Confirmation(
            LocaleManager.getLiteral(question, "money", fee, "name", RichText.Escape(DAO_Employee.GetEmployeeFullName(leaving))), isSure =>
            {
                if (!isSure)
                    return;
                manager_Employees.DismissEmployee(leaving, true, null, true);
                EventManager.TriggerEvent(new GameEvent_RefreshUI());
            });
    }
}
