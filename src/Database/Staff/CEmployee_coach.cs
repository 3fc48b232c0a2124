namespace Benchside.Database;

/// <summary>Each skill is an <see cref="N_BONUS_LEVEL"/>.</summary>
[Table("employee_coach", Dynamic, 75)]
public partial class CEmployee_coach : DaoRow
{
    public partial long id_employee { get; set; }

    /// <summary>Always none; the physical trainer sees to it.</summary>
    [NoWriter] public partial short physical { get; set; }

    public partial short offensive { get; set; }

    public partial short defensive { get; set; }

    public CEmployee? Employee => DAO_Employee.GetEmployee(id_employee);
}
