namespace Benchside.Screens;

/// <summary>One of those who train the club's players, or that nobody does it.</summary>
public sealed class UIFillData_Team_Assistant : VarnoBehaviour, IFIllData_TEAM
{
    public required N_EMPLOYEE_TYPE employee_type { get; init; }

    public required Component Panel_Employee { get; init; }

    public required Text Text_NoEmployee { get; init; }

    /// <summary>Leads to the candidates while nobody has the job.</summary>
    public required Button Button_Market { get; init; }

    protected override void OnCreated()
    {
        base.OnCreated();
        Button_Market.Clicked += () => UIFillData_Team_Employee.OpenMarket(employee_type);
    }

    public void FillData(CTEAM? team)
    {
        Object.Active = team is not null && UIFillData_Team_Employee.IsOffered(employee_type, team);
        if (team is null || !Object.Active)
            return;
        var employee = DAO_Employee.GetEmployeesFromTeamByType(team.id, employee_type).FirstOrDefault();
        Panel_Employee.Object.Active = employee is not null;
        Text_NoEmployee.Object.Active = Button_Market.Object.Active = employee is null;
        Panel_Employee.Fill(employee);
        Text_NoEmployee.Value = LocaleManager.getLiteral("_ui_employees_info_NoEmployee", "employee_type", DAO_Employee.GetRoleName(employee_type));
    }
}
