namespace Benchside.Database;

/// <summary>How a club sees the manager, from 0 to 99. Only clubs that he has steered have a row.</summary>
[Table("team_relation", Dynamic, 27)]
public partial class CTeam_relation : DaoRow
{
    public partial long id_team { get; set; }

    public partial short relation_board { get; set; }

    public partial short relation_fans { get; set; }

    /// <summary>Before the last change, like the two below.</summary>
    public partial short last_relation_board { get; set; }

    public partial short last_relation_fans { get; set; }

    public partial short last_relation_bplayers { get; set; }
}
