namespace Benchside.Database;

[Table("press_conference_question", Dynamic, 60, NoInsert = true)]
public partial class CPress_conference_question : DaoRow
{
    [NoWriter] public partial string? question { get; set; }

    [NoWriter] public partial long answer_1 { get; set; }

    [NoWriter] public partial long answer_2 { get; set; }

    [NoWriter] public partial long answer_3 { get; set; }

    [NoWriter] public partial short n_press_conference_type { get; set; }

    public partial bool is_recently_used { get; set; }
}
