namespace Benchside.Database;

/// <summary>A question of the press, with the three answers that it offers.</summary>
[Table("press_conference_question", Dynamic, 60, NoInsert = true)]
public partial class CPress_conference_question : DaoRow
{
    /// <summary>The text key.</summary>
    [NoWriter] public partial string? question { get; set; }

    [NoWriter] public partial long answer_1 { get; set; }

    [NoWriter] public partial long answer_2 { get; set; }

    [NoWriter] public partial long answer_3 { get; set; }

    /// <summary><see cref="N_PRESS_CONFERENCE_TYPE"/></summary>
    [NoWriter] public partial short n_press_conference_type { get; set; }

    /// <summary>Asked since the questions of its type last ran out.</summary>
    public partial bool is_recently_used { get; set; }
}
