namespace Benchside.Screens;

/// <summary>The coaches of the club, the player himself among them.</summary>
public sealed class UIFillData_Team_Coach_Historic_List : VarnoBehaviour, IFIllData_TEAM
{
    public required ScrollList<CTeam_historical_coach, UIPart_Team_Historic_Coach_Row> historic_List { get; init; }

    public void FillData(CTEAM? team) =>
        historic_List.Items = team is null ? [] : [.. DAO_Team_historical_coach.GetTeamHistoricCoach(team.id).OrderBy(row => row.years)];
}

public sealed class UIPart_Team_Historic_Coach_Row : VarnoBehaviour
{
    [GetDependency] private readonly Manager_User manager_User = null!;

    public required Text Text_Years { get; init; }

    public required Text Text_Name { get; init; }

    public required UIFillData_Country_Info Flag { get; init; }

    public void Setup(CTeam_historical_coach row)
    {
        var coach = row.id_employee == 0 ? null : DAO_Employee.GetEmployee(row.id_employee);
        Text_Years.Value = string.IsNullOrEmpty(row.years) ? "-" : row.years;
        Text_Name.Value = row.id_employee == 0 ? manager_User.GetCurrentUserName() : coach is null ? "-"
            : RichText.Escape(DAO_Employee.GetEmployeeFullName(coach));
        long country = row.id_employee == 0 ? manager_User.GetCurrentUserCountryId() : coach?.id_country ?? 0;
        Flag.FillData(DAO_COUNTRY.GetCOUNTRY(country));
    }
}
