namespace Benchside.Database;

/// <summary>A first name and a surname of a country. They are drawn apart and belong to nobody.</summary>
[Table("NAME_GENERATION", Static, 3)]
public partial class CNAME_GENERATION : DaoRow
{
    public partial string? name { get; set; }

    public partial string? surname { get; set; }

    public partial long id_country { get; set; }
}
