namespace Benchside.Database;

[Table("employee_maincoach_historical", Dynamic, 18)]
public partial class CEmployee_maincoach_historical : DaoRow
{
    public partial long id_employee { get; set; }

    /// <summary>Points; every 200 make a star.</summary>
    public partial short reputation { get; set; }
}
