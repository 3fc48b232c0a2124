namespace Benchside.Database;

[Table("competition_data", Dynamic, 13)]
public partial class CCompetition_data : DaoRow
{
    [NoWriter] public partial long id_competition { get; set; }

    public partial bool is_playable { get; set; }

    public partial DateTime date { get; set; }

    public partial DateTime date_signings { get; set; }
}
