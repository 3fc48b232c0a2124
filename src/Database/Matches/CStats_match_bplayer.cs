namespace Benchside.Database;

[Table("stats_match_bplayer", Dynamic, 22, Deletes = All)]
public partial class CStats_match_bplayer : DaoRow
{
    public partial long id_match { get; set; }

    public partial long id_team { get; set; }

    public partial long id_bplayer { get; set; }

    public partial short points { get; set; }

    public partial short free_throws_attempted { get; set; }

    public partial short two_point_field_goals_attempted { get; set; }

    public partial short three_point_field_goals_attempted { get; set; }

    public partial short free_throws_made { get; set; }

    public partial short two_point_field_goals_made { get; set; }

    public partial short three_point_field_goals_made { get; set; }

    public partial short rebounds_defensive { get; set; }

    public partial short rebounds_offensive { get; set; }

    public partial short assists { get; set; }

    public partial short steals { get; set; }

    public partial short turnovers { get; set; }

    public partial short blocks_in_favor { get; set; }

    public partial short fouls_commited_defensive { get; set; }

    public partial short fouls_commited_ofensive { get; set; }

    public partial short fouls_received { get; set; }

    public partial short blocks_against { get; set; }

    public partial short performance_index_rating { get; set; }

    public partial float minutes_played { get; set; }

    public partial short lineup_position { get; set; }

    public partial bool junior { get; set; }
}
