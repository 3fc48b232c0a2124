namespace Benchside.Database;

[Table("team_achievement_historical_stat", Dynamic, 1)]
public partial class CTeam_achievement_historical_stat : DaoRow
{
    public partial long id_team { get; set; }

    public partial string? season { get; set; }

    public partial long id_bplayer { get; set; }

    public partial long id_retired_bplayer { get; set; }

    public partial short value_stat { get; set; }

    public partial short n_bplayer_stat_type { get; set; }

    public partial bool is_all_time_record { get; set; }
}
