namespace Benchside.Database;

[Table("employee_maincoach_historical", Dynamic, 18)]
public partial class CEmployee_maincoach_historical : DaoRow
{
    public partial long id_employee { get; set; }

    public partial short reputation { get; set; }
}
