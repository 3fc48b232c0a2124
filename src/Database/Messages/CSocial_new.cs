namespace Benchside.Database;

/// <summary>A post of the social network. An id of 0 means that it is about, or signed by, no such thing.</summary>
[Table("social_new", Dynamic, 38, Deletes = One)]
public partial class CSocial_new : DaoRow
{
    /// <summary>The template it was made from; null when the data no longer hold it.</summary>
    public CSOCIAL_NEW_DATA? Data => DAO_SOCIAL_NEW_DATA.GetSOCIAL_NEW_DATA(id_social_new_data);

    public partial long id_social_new_data { get; set; }

    public partial DateTime send_date { get; set; }

    public partial long id_bplayer { get; set; }

    /// <summary>The club that it is about.</summary>
    public partial long id_other_team { get; set; }

    public partial long id_competition { get; set; }

    public partial long id_match { get; set; }

    /// <summary>A text for the template's <see cref="N_MAIL_PARAMETER.Extra1"/>.</summary>
    public partial string? extra_data_1 { get; set; }

    /// <summary>A text for the template's <see cref="N_MAIL_PARAMETER.Extra2"/>.</summary>
    public partial string? extra_data_2 { get; set; }

    /// <summary>The text as it was filled on that day.</summary>
    public partial string? formated_content { get; set; }

    /// <summary>Which of the template's wordings it has, from 1.</summary>
    public partial short content_variation_index { get; set; }

    public partial long id_country { get; set; }

    /// <summary>The medium that signs it.</summary>
    public partial long id_press { get; set; }

    /// <summary>A second club that it is about.</summary>
    public partial long id_other_team2 { get; set; }

    /// <summary>The user has seen it.</summary>
    public partial bool read { get; set; }

    /// <summary>The public figure who signs it.</summary>
    public partial long id_social_special_sender { get; set; }
}
