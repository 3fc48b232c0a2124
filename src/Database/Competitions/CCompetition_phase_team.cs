namespace Benchside.Database;

[Table("competition_phase_team", Dynamic, 77, Deletes = One)]
public partial class CCompetition_phase_team : DaoRow
{
    public partial long id_competition { get; set; }

    public partial long id_phase { get; set; }

    public partial short num_team { get; set; }

    public partial long id_team { get; set; }

    public partial short ranking { get; set; }

    public partial short group { get; set; }

    public partial short played { get; set; }

    public partial short wins { get; set; }

    public partial short loses { get; set; }

    public partial int total_points_favour { get; set; }

    public partial int total_points_against { get; set; }

    public partial short win_streak { get; set; }

    public partial short last_ranking_change { get; set; }

    [NoWriter] public partial bool junior { get; set; }
}
