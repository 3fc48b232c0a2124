namespace Benchside.Database;

/// <summary>How a club plays: the tactic in use, and named copies that the user keeps.</summary>
[Table("team_tactic", Dynamic, 57, Deletes = One, IdWriter = true)]
public partial class CTeam_tactic : DaoRow
{
    public partial long id_team { get; set; }

    /// <summary>An <see cref="N_TACTICS_OFFENSIVE"/>.</summary>
    public partial short n_tactics_offensive { get; set; }

    /// <summary>Per cent of the attacks that look for the inside; 50 is balanced.</summary>
    public partial int innerGame { get; set; }

    /// <summary>The player for whom the attack works; below 1 for nobody.</summary>
    public partial long id_bplayer_play_for { get; set; }

    /// <summary>An <see cref="N_TACTICS_DEFENSIVE"/>.</summary>
    public partial short n_tactics_defensive { get; set; }

    /// <summary>An <see cref="N_TACTICS_AGGRESSIVENESS"/>.</summary>
    public partial short n_tactics_aggressiveness { get; set; }

    /// <summary>The position of the rival whom the own point guard marks; the next four say it of the others.</summary>
    public partial short n_bplayer_position_point_guard_gets { get; set; }

    public partial short n_bplayer_position_shooting_guard_gets { get; set; }

    public partial short n_bplayer_position_forward_gets { get; set; }

    public partial short n_bplayer_position_power_forward_gets { get; set; }

    public partial short n_bplayer_position_center_gets { get; set; }

    /// <summary>Empty in the tactic in use.</summary>
    public partial string? name { get; set; }

    /// <summary>An <see cref="N_TACTICS_DEFENSIVE_ZONE_TYPE"/>; counts in a zone defence.</summary>
    public partial short n_tactics_defensive_zone_type { get; set; }

    /// <summary>An <see cref="N_TACTICS_DEFENSIVE_PRESSURE"/>; counts man to man.</summary>
    public partial short n_tactics_defensive_pressure { get; set; }

    /// <summary>The tactic in use.</summary>
    public partial bool is_active { get; set; }

    /// <summary>The position of the rival who gets a special defence; 0 for none.</summary>
    public partial short n_bplayer_position_defense_to { get; set; }

    /// <summary>Share of the match with that defence: 25, 50 or 100 per cent; a new row has 0.</summary>
    public partial short defense_to_percentage { get; set; }
}
