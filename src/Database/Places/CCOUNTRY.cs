namespace Benchside.Database;

[Table("COUNTRY", Static, 19)]
public partial class CCOUNTRY : DaoRow
{
    public partial string? name { get; set; }

    public partial string? iso { get; set; }

    public partial short prestige { get; set; }

    public partial short n_continent { get; set; }

    public partial bool isUE { get; set; }

    public partial bool isCotonou { get; set; }

    public partial int population_ratio { get; set; }
}
