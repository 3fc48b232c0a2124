namespace Benchside.Database;

[Table("CITY", Static, 17)]
public partial class CCITY : DaoRow
{
    /// <summary>The key of its name.</summary>
    public partial string? name { get; set; }

    public partial long id_country { get; set; }
}
