namespace Benchside.Database;

/// <summary>A mail in the user's inbox. An id of 0 means that it is about no such thing.</summary>
[Table("mail", Dynamic, 40, Deletes = One | All)]
public partial class CMail : DaoRow
{
    /// <summary>The template it was made from; null when the data no longer hold it.</summary>
    public CMAIL_DATA? Data => DAO_MAIL_DATA.GetMAIL_DATA(id_mail_data);

    public partial long id_mail_data { get; set; }

    public partial DateTime send_date { get; set; }

    /// <summary>The member of the user's staff who signs it.</summary>
    public partial long id_employee { get; set; }

    public partial long id_bplayer { get; set; }

    public partial long id_other_team { get; set; }

    public partial long id_competition { get; set; }

    public partial long id_match { get; set; }

    public partial long id_press { get; set; }

    /// <summary>A text for the template's <see cref="N_MAIL_PARAMETER.Extra1"/>.</summary>
    public partial string? extra_data_1 { get; set; }

    /// <summary>A text for the template's <see cref="N_MAIL_PARAMETER.Extra2"/>.</summary>
    public partial string? extra_data_2 { get; set; }

    public partial bool read { get; set; }

    /// <summary>The body as it was filled on that day; empty when it is to be built from the template.</summary>
    public partial string? formated_content { get; set; }

    /// <summary>Which of the template's wordings it has, from 1.</summary>
    public partial short content_variation_index { get; set; }

    public partial long id_country { get; set; }

    public partial bool answered { get; set; }

    /// <summary>The title as it was filled on that day; empty when it is to be built from the template.</summary>
    public partial string? formated_title { get; set; }
}
