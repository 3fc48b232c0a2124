namespace Benchside.Database;

[Table("employee_u18coach", Dynamic, 2)]
public partial class CEmployee_u18coach : DaoRow
{
    public partial long id_employee { get; set; }

    public partial short offensive { get; set; }

    public partial short defensive { get; set; }

    public CEmployee? Employee => DAO_Employee.GetEmployee(id_employee);
}
