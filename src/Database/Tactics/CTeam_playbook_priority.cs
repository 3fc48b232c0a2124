namespace Benchside.Database;

[Table("team_playbook_priority", Dynamic, 64, Deletes = One)]
public partial class CTeam_playbook_priority : DaoRow
{
    public partial long id_team_tactic_playbook { get; set; }

    /// <summary>An <see cref="N_TACTICS_ATTACK_TYPE"/>; a playbook has a row for each.</summary>
    public partial short n_attack_type { get; set; }

    /// <summary>1 comes first, 3 last; 0: no order, as computer clubs have it.</summary>
    public partial short priority { get; set; }
}
