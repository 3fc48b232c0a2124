namespace Benchside.Database;

/// <summary>Each skill is an <see cref="N_BONUS_LEVEL"/>.</summary>
[Table("employee_psychologist", Dynamic, 36)]
public partial class CEmployee_psychologist : DaoRow
{
    public partial long id_employee { get; set; }

    public partial short motivation { get; set; }

    public partial short confidence { get; set; }

    public partial short chemistry { get; set; }
}
