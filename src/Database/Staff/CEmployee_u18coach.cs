namespace Benchside.Database;

/// <summary>Each skill is an <see cref="N_BONUS_LEVEL"/>.</summary>
[Table("employee_u18coach", Dynamic, 2)]
public partial class CEmployee_u18coach : DaoRow
{
    public partial long id_employee { get; set; }

    public partial short offensive { get; set; }

    public partial short defensive { get; set; }

    public CEmployee? Employee => DAO_Employee.GetEmployee(id_employee);
}
