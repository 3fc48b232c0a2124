namespace Benchside.Database;

/// <summary>A competition that a special sender covers.</summary>
[Table("SOCIAL_SPECIAL_SENDER_COMPETITION", Static, 9)]
public partial class CSOCIAL_SPECIAL_SENDER_COMPETITION : DaoRow
{
    public partial long id_social_special_sender { get; set; }

    public partial long id_competition { get; set; }
}
