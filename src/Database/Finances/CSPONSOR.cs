namespace Benchside.Database;

[Table("SPONSOR", Static, 2)]
public partial class CSPONSOR : DaoRow
{
    public partial string? name { get; set; }

    public partial int reputation { get; set; }

    public partial string? photo { get; set; }
}
