namespace Benchside.Database;

[Table("SOCIAL_NEW_DATA", Static, 5)]
public partial class CSOCIAL_NEW_DATA : DaoRow
{
    public partial string? title { get; set; }

    public partial string? content { get; set; }

    public partial short content_variations { get; set; }

    public partial short n_happen_event { get; set; }

    public partial short n_happen_changetype { get; set; }

    public partial short n_social_new_type { get; set; }

    public partial short n_social_new_sender_type { get; set; }
}
