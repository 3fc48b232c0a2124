namespace Benchside.Database;

/// <summary>
/// What psychologists are good at.
/// A skill row is drawn from the staff member's category when it is first asked for: every getter may write.
/// </summary>
public static class DAO_Employee_psychologist
{
    public static DaoList<CEmployee_psychologist> Fill() => DB.Employee_psychologist.Fill();

    /// <summary>Null for a staff member of another role.</summary>
    public static CEmployee_psychologist? GetPsychologistFromEmployee(CEmployee? employee) => throw new NotImplementedException();
}
