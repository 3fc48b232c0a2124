namespace Benchside.Database;

[Table("MAIL_DATA", Static, 10)]
public partial class CMAIL_DATA : DaoRow
{
    public partial string? title { get; set; }

    public partial string? content { get; set; }

    public partial short content_variations { get; set; }

    public partial short n_mail_type { get; set; }

    public partial short n_happen_event { get; set; }

    public partial short n_happen_changetype { get; set; }

    public partial bool auto_send { get; set; }

    public partial bool is_important { get; set; }

    public partial bool must_answer { get; set; }

    public partial string? response1_literal { get; set; }

    public partial string? response2_literal { get; set; }

    public partial string? response1_action { get; set; }

    public partial string? response2_action { get; set; }

    public partial short send_probability { get; set; }
}
