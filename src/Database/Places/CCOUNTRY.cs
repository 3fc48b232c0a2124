namespace Benchside.Database;

[Table("COUNTRY", Static, 19)]
public partial class CCOUNTRY : DaoRow
{
    /// <summary>The end of the key of its name, and the stem of its flag.</summary>
    public partial string? name { get; set; }

    /// <summary>The short code that is shown.</summary>
    public partial string? iso { get; set; }

    /// <summary>0 to 99: how good the players are that come from there, and how dear scouts are.</summary>
    public partial short prestige { get; set; }

    /// <summary><see cref="N_CONTINENT"/>.</summary>
    public partial short n_continent { get; set; }

    /// <summary>In the European Union: its players are no foreigners there.</summary>
    public partial bool isUE { get; set; }

    /// <summary>Bound to the Union by treaty: its players have places of their own.</summary>
    public partial bool isCotonou { get; set; }

    /// <summary>The size of the pool: scouts find a fifth of it each week.</summary>
    public partial int population_ratio { get; set; }
}
