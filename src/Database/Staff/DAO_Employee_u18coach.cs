namespace Benchside.Database;

/// <summary>
/// How well junior coaches train.
/// A skill row is drawn from the staff member's category when it is first asked for: every getter may write.
/// </summary>
public static class DAO_Employee_u18coach
{
    public static DaoList<CEmployee_u18coach> Fill() => DB.Employee_u18coach.Fill();

    /// <summary>Null for a staff member of another role.</summary>
    public static CEmployee_u18coach? GetU18CoachFromEmployee(CEmployee? employee) => throw new NotImplementedException();

    public static CEmployee_u18coach? GetU18CoachFromEmployeeId(long employee_id) => GetU18CoachFromEmployee(DAO_Employee.GetEmployee(employee_id));

    /// <summary>Null when nobody holds the role.</summary>
    public static CEmployee_u18coach? GetU18CoachFromTeam(long id_team) => throw new NotImplementedException();

    /// <summary>How many juniors can train one by one.</summary>
    public static int GetTrainingIndividualCapacity(long id_team) => throw new NotImplementedException();
}
