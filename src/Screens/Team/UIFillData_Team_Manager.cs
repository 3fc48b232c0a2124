namespace Benchside.Screens;

/// <summary>Who coaches a club: the player himself, or its main coach.</summary>
public sealed class UIFillData_Team_Manager : VarnoBehaviour, IFIllData_TEAM
{
    [GetDependency] private readonly Manager_Images managerImage = null!;
    [GetDependency] private readonly Manager_User managerUser = null!;
    [GetDependency] private readonly Manager_Employees? managerEmployees = null;

    public bool AutoFill { get; init; } = true;

    public UIFillData_Country_Info? Country_Info { get; init; }

    public Text? Text_Name { get; init; }

    public Image? Image_EmployeePhoto { get; init; }

    public Text? Text_Coach_Literal { get; init; }

    public Text? Text_Reputation { get; init; }

    public Slider? Slider_Reputation { get; init; }

    public void FillData(CTEAM? team)
    {
        if (DAO_TEAM.IsMyTeam(team))
            SetManagerInfo();
        else
            SetInfoEmployee(team is null ? null : DAO_Employee.GetEmployeeFromTeamByType(team.id, N_EMPLOYEE_TYPE.MainCoach));
    }

    public void SetManagerInfo()
    {
        Image_EmployeePhoto?.Picture = ManagerPortrait.Photo(managerUser.GetCurrentUserInfo());
        Show("_ui_common_coach_user", managerUser.GetCurrentUserName(), managerUser.GetCurrentUserCountryId(), managerUser.GetLiteralCurrentUserReputation(),
            managerUser.GetCurrentUserStars());
    }

    public void SetInfoEmployee(CEmployee? employee)
    {
        managerImage.SetEmployeePhoto(Image_EmployeePhoto, employee);
        if (employee is null)
            Show("_ui_common_coach", "-", 0, "", 0);
        else
            Show("_ui_common_coach", RichText.Escape(DAO_Employee.GetEmployeeFullName(employee)), employee.id_country,
                ReputationOf(employee), employee.category);
    }

    /// <summary>In words; empty for who has never led a club.</summary>
    private string ReputationOf(CEmployee coach) =>
        DAO_Employee_maincoach_historical.GetEmployee_maincoach_historicalFromIdEmployee(coach.id) is { } record
            ? managerEmployees?.GetLiteralMainCoachReputation(record) ?? "" : "";

    private void Show(string role, string? name, long id_country, string reputation, float stars)
    {
        Text_Coach_Literal?.Value = LocaleManager.getLiteral(role);
        Text_Name?.Value = name;
        Country_Info?.FillData(DAO_COUNTRY.GetCOUNTRY(id_country));
        Text_Reputation?.Value = reputation;
        Slider_Reputation?.SetRange(0, 5);
        Slider_Reputation?.SetQuietly(stars);
        Slider_Reputation?.Explain($"{LocaleManager.getLiteral("_ui_creategame_preseason_reputation")} {reputation}".Trim());
    }
}
