namespace Benchside.Database;

[Table("competition_phase_team", Dynamic, 77, Deletes = One)]
public partial class CCompetition_phase_team : DaoRow
{
    public partial long id_competition { get; set; }

    public partial long id_phase { get; set; }

    /// <summary>The club's number in its group, from 1: fixtures name their sides by it.</summary>
    public partial short num_team { get; set; }

    public partial long id_team { get; set; }

    /// <summary>Place in the group; 0 until the first table of the season. In a new knock-out phase the seed.</summary>
    public partial short ranking { get; set; }

    /// <summary>From 1.</summary>
    public partial short group { get; set; }

    /// <summary>This and all other counters cover the phase; in a knock-out phase that is the club's tie.</summary>
    public partial short played { get; set; }

    public partial short wins { get; set; }

    public partial short loses { get; set; }

    /// <summary>Points scored.</summary>
    public partial int total_points_favour { get; set; }

    /// <summary>Points conceded.</summary>
    public partial int total_points_against { get; set; }

    /// <summary>3 after three wins in a row, -3 after three losses.</summary>
    public partial short win_streak { get; set; }

    /// <summary>Places won (or lost, negative) at the last new table.</summary>
    public partial short last_ranking_change { get; set; }

    /// <summary>The club's juniors, who play beside the seniors on the same fixtures.</summary>
    [NoWriter] public partial bool junior { get; set; }
}
