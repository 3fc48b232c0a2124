namespace Benchside.Database;

/// <summary>
/// How well physical trainers train.
/// A skill row is drawn from the staff member's category when it is first asked for: every getter may write.
/// </summary>
public static class DAO_Employee_physical_trainer
{
    public static DaoList<CEmployee_physical_trainer> Fill() => DB.Employee_physical_trainer.Fill();

    /// <summary>Null for a staff member of another role.</summary>
    public static CEmployee_physical_trainer? GetPhysicalTrainerFromEmployee(CEmployee? employee) => throw new NotImplementedException();

    public static CEmployee_physical_trainer? GetPhysicalTrainerFromEmployeeId(long employee_id) => GetPhysicalTrainerFromEmployee(DAO_Employee.GetEmployee(employee_id));

    /// <summary>Null when nobody holds the role.</summary>
    public static CEmployee_physical_trainer? GetPhysicalTrainerFromTeam(long id_team) => throw new NotImplementedException();
}
