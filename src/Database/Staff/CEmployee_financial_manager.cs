namespace Benchside.Database;

/// <summary>Each skill is an <see cref="N_BONUS_LEVEL"/>.</summary>
[Table("employee_financial_manager", Dynamic, 71)]
public partial class CEmployee_financial_manager : DaoRow
{
    public partial long id_employee { get; set; }

    public partial short sponsors { get; set; }

    public partial short credits { get; set; }

    public partial short construction { get; set; }
}
