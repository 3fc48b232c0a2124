namespace Benchside.Database;

/// <summary>What a post is made from.</summary>
[Table("SOCIAL_NEW_DATA", Static, 5)]
public partial class CSOCIAL_NEW_DATA : DaoRow
{
    /// <summary>For the authors only.</summary>
    public partial string? title { get; set; }

    /// <summary>The stem of the text keys: stem_1, stem_2 and so on, or stem_photo, stem_photo_2 and so on for a special sender's own words.</summary>
    public partial string? content { get; set; }

    /// <summary>How many wordings there are, from 1.</summary>
    public partial short content_variations { get; set; }

    /// <summary><see cref="N_HAPPEN_EVENT"/></summary>
    public partial short n_happen_event { get; set; }

    /// <summary><see cref="N_HAPPEN_CHANGETYPE"/>; 0 answers every one.</summary>
    public partial short n_happen_changetype { get; set; }

    /// <summary><see cref="N_SOCIAL_NEW_TYPE"/></summary>
    public partial short n_social_new_type { get; set; }

    /// <summary><see cref="N_SOCIAL_NEW_SENDER_TYPE"/></summary>
    public partial short n_social_new_sender_type { get; set; }
}
