namespace Benchside.Database;

[Table("INJURY", Static, 13)]
public partial class CINJURY : DaoRow
{
    public partial string? name { get; set; }

    public partial short weeks { get; set; }

    public partial short group { get; set; }
}
