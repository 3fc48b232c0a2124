namespace Benchside.Database;

[Table("SPONSOR", Static, 2)]
public partial class CSPONSOR : DaoRow
{
    public partial string? name { get; set; }

    /// <summary>What he asks of a club: 0 to 1000, in steps of 200.</summary>
    public partial int reputation { get; set; }

    public partial string? photo { get; set; }
}
