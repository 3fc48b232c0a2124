namespace Benchside.Database;

[Table("team_playbook", Dynamic, 53, Deletes = One)]
public partial class CTeam_playbook : DaoRow
{
    public partial long id_team_tactic_playbook { get; set; }

    public partial string? id_attack { get; set; }

    public partial string? attack_name { get; set; }

    public partial short n_attack_type { get; set; }

    public partial short n_attack_type_version { get; set; }

    public partial short n_bplayer_position { get; set; }

    public partial short n_attack_possession { get; set; }
}
