namespace Benchside.Database;

[Table("PRESS", Static, 12)]
public partial class CPRESS : DaoRow
{
    public partial string? name { get; set; }

    public partial string? photo { get; set; }

    public partial long id_competition { get; set; }
}
