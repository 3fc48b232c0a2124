namespace Benchside.Database;

/// <summary>
/// How well arena managers build.
/// A skill row is drawn from the staff member's category when it is first asked for: every getter may write.
/// </summary>
public static class DAO_Employee_arena_manager
{
    public static DaoList<CEmployee_arena_manager> Fill() => DB.Employee_arena_manager.Fill();

    /// <summary>Null for a staff member of another role.</summary>
    public static CEmployee_arena_manager? GetArenaManagerFromEmployee(CEmployee? employee) => throw new NotImplementedException();

    public static CEmployee_arena_manager? GetArenaManagerFromEmployeeId(long employee_id) => GetArenaManagerFromEmployee(DAO_Employee.GetEmployee(employee_id));

    /// <summary>Null when nobody holds the role.</summary>
    public static CEmployee_arena_manager? GetArenaManagerFromTeam(long id_team) => throw new NotImplementedException();
}
