namespace Benchside.Database;

[Table("team_tactic_playbook", Dynamic, 79, Deletes = One, IdWriter = true)]
public partial class CTeam_tactic_playbook : DaoRow
{
    public partial long id_team { get; set; }

    public partial string? name { get; set; }

    public partial bool is_active { get; set; }
}
