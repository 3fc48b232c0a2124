namespace Benchside.Database;

/// <summary>A member of a club's staff, or one who looks for work.</summary>
[Table("employee", Dynamic, 69)]
public partial class CEmployee : DaoRow
{
    public partial string? name { get; set; }

    public partial string? surname { get; set; }

    /// <summary>An <see cref="N_EMPLOYEE_TYPE"/>.</summary>
    public partial short n_employee_type { get; set; }

    /// <summary>Empty for the common folder.</summary>
    public partial string? folder_photo { get; set; }

    public partial string? photo { get; set; }

    public partial long id_country { get; set; }

    /// <summary>Stars, from 1 to 5.</summary>
    public partial short category { get; set; }

    /// <summary>Per season.</summary>
    public partial int salary { get; set; }

    [NoWriter] public partial DateTime birth_date { get; set; }

    /// <summary>0 while he looks for work.</summary>
    public partial long id_team { get; set; }

    [NoWriter] public partial bool is_retired { get; set; }
}
