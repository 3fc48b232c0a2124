namespace Benchside.Database;

[Table("employee_scouting", Dynamic, 50)]
public partial class CEmployee_scouting : DaoRow
{
    public partial long id_employee { get; set; }

    /// <summary>Where he looks for players; none when he may look everywhere.</summary>
    public partial short n_continent { get; set; }

    public CEmployee? Employee => DAO_Employee.GetEmployee(id_employee);
}
