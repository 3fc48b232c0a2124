namespace Benchside.Database;

/// <summary>An answer to the press. The relations are what it changes between the club and its board, fans and players.</summary>
[Table("PRESS_CONFERENCE_ANSWER", Static, 8)]
public partial class CPRESS_CONFERENCE_ANSWER : DaoRow
{
    /// <summary>The text key.</summary>
    public partial string? answer { get; set; }

    public partial short relation_board { get; set; }

    public partial short relation_fans { get; set; }

    public partial short relation_players { get; set; }

    /// <summary>The happening by which the answer becomes a post: <see cref="N_HAPPEN_EVENT"/>.</summary>
    public partial short n_happen_event { get; set; }
}
