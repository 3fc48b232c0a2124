namespace Benchside.Database;

[Table("STAGE", Static, 18)]
public partial class CSTAGE : DaoRow
{
    public partial long id_city { get; set; }

    public partial long id_team { get; set; }

    public partial long id_arena { get; set; }

    public partial string? photo { get; set; }
}
