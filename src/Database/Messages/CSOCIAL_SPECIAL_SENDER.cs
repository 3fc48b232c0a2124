namespace Benchside.Database;

[Table("SOCIAL_SPECIAL_SENDER", Static, 23)]
public partial class CSOCIAL_SPECIAL_SENDER : DaoRow
{
    public partial string? name { get; set; }

    public partial string? nick { get; set; }

    public partial string? photo { get; set; }
}
