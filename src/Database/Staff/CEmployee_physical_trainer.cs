namespace Benchside.Database;

/// <summary>Each skill is an <see cref="N_BONUS_LEVEL"/>.</summary>
[Table("employee_physical_trainer", Dynamic, 9)]
public partial class CEmployee_physical_trainer : DaoRow
{
    public partial long id_employee { get; set; }

    public partial short physical { get; set; }

    public CEmployee? Employee => DAO_Employee.GetEmployee(id_employee);
}
