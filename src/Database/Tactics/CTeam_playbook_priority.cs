namespace Benchside.Database;

[Table("team_playbook_priority", Dynamic, 64, Deletes = One)]
public partial class CTeam_playbook_priority : DaoRow
{
    public partial long id_team_tactic_playbook { get; set; }

    public partial short n_attack_type { get; set; }

    public partial short priority { get; set; }
}
