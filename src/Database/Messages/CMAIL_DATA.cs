namespace Benchside.Database;

/// <summary>What a mail is made from. Some are sent by their id, the others by a happening.</summary>
[Table("MAIL_DATA", Static, 10)]
public partial class CMAIL_DATA : DaoRow
{
    /// <summary>For the authors only.</summary>
    public partial string? title { get; set; }

    /// <summary>The stem of the text keys: stem_1_title, stem_1_desc, stem_2_title and so on.</summary>
    public partial string? content { get; set; }

    /// <summary>How many wordings there are, from 1.</summary>
    public partial short content_variations { get; set; }

    /// <summary>The sender: <see cref="N_MAIL_TYPE"/>.</summary>
    public partial short n_mail_type { get; set; }

    /// <summary><see cref="N_HAPPEN_EVENT"/></summary>
    public partial short n_happen_event { get; set; }

    /// <summary><see cref="N_HAPPEN_CHANGETYPE"/>; 0 answers every one.</summary>
    public partial short n_happen_changetype { get; set; }

    /// <summary>Its happening sends it.</summary>
    public partial bool auto_send { get; set; }

    /// <summary>Days don't go on until it is read.</summary>
    public partial bool is_important { get; set; }

    /// <summary>Days don't go on until it is answered.</summary>
    public partial bool must_answer { get; set; }

    /// <summary>The text key of the first answer; empty when there is none.</summary>
    public partial string? response1_literal { get; set; }

    /// <summary>The text key of the second answer; empty when there is none.</summary>
    public partial string? response2_literal { get; set; }

    /// <summary>The screen that the answer opens, or a word that the inbox knows.</summary>
    public partial string? response1_action { get; set; }

    /// <summary>The same for the second answer.</summary>
    public partial string? response2_action { get; set; }

    /// <summary>In per cent; 100 for always.</summary>
    public partial short send_probability { get; set; }
}
