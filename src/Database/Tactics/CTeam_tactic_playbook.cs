namespace Benchside.Database;

/// <summary>A set of plays: the one in use, and named copies that the user keeps.</summary>
[Table("team_tactic_playbook", Dynamic, 79, Deletes = One, IdWriter = true)]
public partial class CTeam_tactic_playbook : DaoRow
{
    public partial long id_team { get; set; }

    /// <summary>"Auto" for the one that a club gets by itself.</summary>
    public partial string? name { get; set; }

    /// <summary>The playbook in use.</summary>
    public partial bool is_active { get; set; }
}
