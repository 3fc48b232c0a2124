namespace Benchside.Database;

/// <summary>A press medium.</summary>
[Table("PRESS", Static, 12)]
public partial class CPRESS : DaoRow
{
    public partial string? name { get; set; }

    /// <summary>Its picture. A special sender with the same one posts for it.</summary>
    public partial string? photo { get; set; }

    /// <summary>What it covers; 0 for everything.</summary>
    public partial long id_competition { get; set; }
}
