namespace Benchside.Database;

/// <summary>A public figure who posts on the social network.</summary>
[Table("SOCIAL_SPECIAL_SENDER", Static, 23)]
public partial class CSOCIAL_SPECIAL_SENDER : DaoRow
{
    public partial string? name { get; set; }

    /// <summary>Also ends the text keys of his job and his slogan.</summary>
    public partial string? nick { get; set; }

    /// <summary>His picture. A medium with the same one posts through him; it also ends the text keys of his own words.</summary>
    public partial string? photo { get; set; }
}
