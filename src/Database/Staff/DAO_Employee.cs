namespace Benchside.Database;

/// <summary>The staff of all clubs and the market. What follows from a category is 0 for one outside 1 to 5.</summary>
public static class DAO_Employee
{
    public static DaoList<CEmployee> Fill() => DB.Employee.Fill();

    public static CEmployee? GetEmployee(long id_employee) => DB.Employee.GetId(id_employee);

    public static string GetEmployeeFullName(CEmployee employee) => $"{employee.name} {employee.surname}";

    /// <summary>The holder of the role; at a college the best assistant is the general manager.</summary>
    public static CEmployee? GetEmployeeFromTeamByType(long id_team, N_EMPLOYEE_TYPE type) => throw new NotImplementedException();

    public static CEmployee[] GetEmployeesFromTeamByType(long id_team, N_EMPLOYEE_TYPE type) => throw new NotImplementedException();

    public static CEmployee[] GetEmployeesFromTeam(long id_team, bool excludeMainCoach) => throw new NotImplementedException();

    public static CEmployee? GetBestNCAAAssistantFromTeam(long id_team) => throw new NotImplementedException();

    public static CEmployee? GetWorstNCAAAssistantFromTeam(long id_team) => throw new NotImplementedException();

    public static bool isEmployeeFree(CEmployee employee) => employee.id_team == 0;

    public static List<CEmployee> GetFreeEmployees() => throw new NotImplementedException();

    public static List<CEmployee> GetHiredEmployees() => throw new NotImplementedException();

    public static List<CEmployee> GetFreeEmployeesOfType(N_EMPLOYEE_TYPE type) => throw new NotImplementedException();

    public static List<CEmployee> GetHiredEmployeesOfType(N_EMPLOYEE_TYPE type) => throw new NotImplementedException();

    public static List<CEmployee> GetEmployeesOfType(N_EMPLOYEE_TYPE type) => throw new NotImplementedException();

    public static CEmployee? GetEmployeeByPhoto(string? photo) => throw new NotImplementedException();

    public static string GetRoleName(CEmployee employee) => GetRoleName(employee.n_employee_type);

    public static string GetRoleName(short n_employee_type) => throw new NotImplementedException();

    public static string GetInfoRoleFromType(N_EMPLOYEE_TYPE type) => throw new NotImplementedException();

    /// <summary>What it costs to dismiss him.</summary>
    public static long GetCancellationFee(CEmployee employee) => throw new NotImplementedException();

    /// <summary>How many players the general manager can watch.</summary>
    public static int GetGeneralManagerPortfolio(CEmployee? employee) => throw new NotImplementedException();

    public static int GetGeneralManagerMinDays(CEmployee employee) => throw new NotImplementedException();

    public static int GetGeneralManagerMaxDays(CEmployee employee) => throw new NotImplementedException();

    public static N_SCOUTING_TERRITORY GetScoutingTerritory(CEmployee employee) => throw new NotImplementedException();

    /// <summary>Stars of the best juniors that the scout finds.</summary>
    public static int GetScoutingMaxProjection(CEmployee employee) => throw new NotImplementedException();

    public static int GetTeamPhysicianInjuriesPlayers(CEmployee employee) => throw new NotImplementedException();

    /// <summary>How many seniors the coach can train one by one.</summary>
    public static int GetCoachBonusIndividual(CEmployee_coach coach) => throw new NotImplementedException();

    /// <summary>How many juniors the coach can train one by one.</summary>
    public static int GetU18CoachBonusIndividual(CEmployee_u18coach coach) => throw new NotImplementedException();
}
