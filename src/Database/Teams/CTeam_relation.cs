namespace Benchside.Database;

[Table("team_relation", Dynamic, 27)]
public partial class CTeam_relation : DaoRow
{
    public partial long id_team { get; set; }

    public partial short relation_board { get; set; }

    public partial short relation_fans { get; set; }

    public partial short last_relation_board { get; set; }

    public partial short last_relation_fans { get; set; }

    public partial short last_relation_bplayers { get; set; }
}
