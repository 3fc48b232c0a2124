namespace Benchside.Database;

[Table("CITY", Static, 17)]
public partial class CCITY : DaoRow
{
    public partial string? name { get; set; }

    public partial long id_country { get; set; }
}
