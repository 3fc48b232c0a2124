namespace Benchside.Database;

[Table("PRESS_CONFERENCE_ANSWER", Static, 8)]
public partial class CPRESS_CONFERENCE_ANSWER : DaoRow
{
    public partial string? answer { get; set; }

    public partial short relation_board { get; set; }

    public partial short relation_fans { get; set; }

    public partial short relation_players { get; set; }

    public partial short n_happen_event { get; set; }
}
