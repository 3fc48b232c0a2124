namespace Benchside.Database;

[Table("INJURY", Static, 13)]
public partial class CINJURY : DaoRow
{
    /// <summary>The end of its text key, "_ui_injury_" + name.</summary>
    public partial string? name { get; set; }

    public partial short weeks { get; set; }

    /// <summary>1 to 5; tired players draw from the higher groups more often.</summary>
    public partial short group { get; set; }
}
