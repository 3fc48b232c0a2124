namespace Benchside.Database;

/// <summary>Each skill is an <see cref="N_BONUS_LEVEL"/>.</summary>
[Table("employee_team_physician", Dynamic, 19)]
public partial class CEmployee_team_physician : DaoRow
{
    public partial long id_employee { get; set; }

    public partial short injuries { get; set; }

    public partial short physiotherapy { get; set; }

    public CEmployee? Employee => DAO_Employee.GetEmployee(id_employee);
}
