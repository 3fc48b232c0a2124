namespace Benchside.Database;

[Table("ARENA", Static, 20)]
public partial class CARENA : DaoRow
{
    public partial string? name { get; set; }
}
