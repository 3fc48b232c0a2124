namespace Benchside.Database;

[Table("social_new", Dynamic, 38, Deletes = One)]
public partial class CSocial_new : DaoRow
{
    /// <summary>The template it was made from; null when the data no longer hold it.</summary>
    public CSOCIAL_NEW_DATA? Data => DAO_SOCIAL_NEW_DATA.GetSOCIAL_NEW_DATA(id_social_new_data);

    public partial long id_social_new_data { get; set; }

    public partial DateTime send_date { get; set; }

    public partial long id_bplayer { get; set; }

    public partial long id_other_team { get; set; }

    public partial long id_competition { get; set; }

    public partial long id_match { get; set; }

    public partial string? extra_data_1 { get; set; }

    public partial string? extra_data_2 { get; set; }

    public partial string? formated_content { get; set; }

    public partial short content_variation_index { get; set; }

    public partial long id_country { get; set; }

    public partial long id_press { get; set; }

    public partial long id_other_team2 { get; set; }

    public partial bool read { get; set; }

    public partial long id_social_special_sender { get; set; }
}
