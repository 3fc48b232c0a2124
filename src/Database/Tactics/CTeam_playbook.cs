namespace Benchside.Database;

/// <summary>A play of a playbook.</summary>
[Table("team_playbook", Dynamic, 53, Deletes = One)]
public partial class CTeam_playbook : DaoRow
{
    public partial long id_team_tactic_playbook { get; set; }

    /// <summary>The play in the match rules; their names tell upper from lower case.</summary>
    public partial string? id_attack { get; set; }

    public partial string? attack_name { get; set; }

    /// <summary>An <see cref="N_TACTICS_ATTACK_TYPE"/>.</summary>
    public partial short n_attack_type { get; set; }

    /// <summary>An <see cref="N_TACTICS_ATTACK_TYPE_VERSION"/>.</summary>
    public partial short n_attack_type_version { get; set; }

    /// <summary>For whom it is run.</summary>
    public partial short n_bplayer_position { get; set; }

    /// <summary>An <see cref="N_TACTICS_ATTACK_POSSESSION"/>.</summary>
    public partial short n_attack_possession { get; set; }
}
