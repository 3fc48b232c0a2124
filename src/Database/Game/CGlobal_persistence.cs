namespace Benchside.Database;

[Table("global_persistence", Dynamic, 58, Deletes = One)]
public partial class CGlobal_persistence : DaoRow
{
    public partial string? type { get; set; }

    public partial string? name { get; set; }

    public partial string? data { get; set; }
}
