namespace Benchside.Database;

/// <summary>
/// How well assistant coaches train the senior squad.
/// A skill row is drawn from the staff member's category when it is first asked for: every getter may write.
/// </summary>
public static class DAO_Employee_coach
{
    public static DaoList<CEmployee_coach> Fill() => DB.Employee_coach.Fill();

    /// <summary>Null for a staff member of another role.</summary>
    public static CEmployee_coach? GetCoachFromEmployee(CEmployee? employee) => throw new NotImplementedException();

    public static CEmployee_coach? GetCoachFromEmployeeId(long employee_id) => GetCoachFromEmployee(DAO_Employee.GetEmployee(employee_id));

    /// <summary>Null when nobody holds the role.</summary>
    public static CEmployee_coach? GetCoachFromTeamAndType(long id_team) => throw new NotImplementedException();

    /// <summary>How many seniors can train one by one.</summary>
    public static int GetTrainingIndividualCapacity(long id_team) => throw new NotImplementedException();

    /// <summary>Percent on top of a training, for a skill level of any coach.</summary>
    public static float GetCoachBonusValue(short coach_bonus) => throw new NotImplementedException();
}
