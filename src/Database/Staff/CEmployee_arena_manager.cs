namespace Benchside.Database;

/// <summary>Each skill is an <see cref="N_BONUS_LEVEL"/>.</summary>
[Table("employee_arena_manager", Dynamic, 35)]
public partial class CEmployee_arena_manager : DaoRow
{
    public partial long id_employee { get; set; }

    public partial short stands { get; set; }

    public partial short equipment { get; set; }

    public partial short parking { get; set; }
}
