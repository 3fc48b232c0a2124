namespace Benchside.Database;

[Table("team_tactic", Dynamic, 57, Deletes = One, IdWriter = true)]
public partial class CTeam_tactic : DaoRow
{
    public partial long id_team { get; set; }

    public partial short n_tactics_offensive { get; set; }

    public partial int innerGame { get; set; }

    public partial long id_bplayer_play_for { get; set; }

    public partial short n_tactics_defensive { get; set; }

    public partial short n_tactics_aggressiveness { get; set; }

    public partial short n_bplayer_position_point_guard_gets { get; set; }

    public partial short n_bplayer_position_shooting_guard_gets { get; set; }

    public partial short n_bplayer_position_forward_gets { get; set; }

    public partial short n_bplayer_position_power_forward_gets { get; set; }

    public partial short n_bplayer_position_center_gets { get; set; }

    public partial string? name { get; set; }

    public partial short n_tactics_defensive_zone_type { get; set; }

    public partial short n_tactics_defensive_pressure { get; set; }

    public partial bool is_active { get; set; }

    public partial short n_bplayer_position_defense_to { get; set; }

    public partial short defense_to_percentage { get; set; }
}
