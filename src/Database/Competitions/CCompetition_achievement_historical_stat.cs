namespace Benchside.Database;

[Table("competition_achievement_historical_stat", Dynamic, 59)]
public partial class CCompetition_achievement_historical_stat : DaoRow
{
    public partial long id_competition { get; set; }

    public partial string? season { get; set; }

    public partial long id_bplayer { get; set; }

    public partial long id_retired_bplayer { get; set; }

    public partial long id_team_bplayer { get; set; }

    public partial short value_stat { get; set; }

    public partial short n_bplayer_stat_type { get; set; }
}
