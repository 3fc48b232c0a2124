namespace Benchside.Database;

[Table("mail", Dynamic, 40, Deletes = One | All)]
public partial class CMail : DaoRow
{
    /// <summary>The template it was made from; null when the data no longer hold it.</summary>
    public CMAIL_DATA? Data => DAO_MAIL_DATA.GetMAIL_DATA(id_mail_data);

    public partial long id_mail_data { get; set; }

    public partial DateTime send_date { get; set; }

    public partial long id_employee { get; set; }

    public partial long id_bplayer { get; set; }

    public partial long id_other_team { get; set; }

    public partial long id_competition { get; set; }

    public partial long id_match { get; set; }

    public partial long id_press { get; set; }

    public partial string? extra_data_1 { get; set; }

    public partial string? extra_data_2 { get; set; }

    public partial bool read { get; set; }

    public partial string? formated_content { get; set; }

    public partial short content_variation_index { get; set; }

    public partial long id_country { get; set; }

    public partial bool answered { get; set; }

    public partial string? formated_title { get; set; }
}
