namespace Benchside.Database;

[Table("employee", Dynamic, 69)]
public partial class CEmployee : DaoRow
{
    public partial string? name { get; set; }

    public partial string? surname { get; set; }

    public partial short n_employee_type { get; set; }

    public partial string? folder_photo { get; set; }

    public partial string? photo { get; set; }

    public partial long id_country { get; set; }

    public partial short category { get; set; }

    public partial int salary { get; set; }

    [NoWriter] public partial DateTime birth_date { get; set; }

    public partial long id_team { get; set; }

    [NoWriter] public partial bool is_retired { get; set; }
}
