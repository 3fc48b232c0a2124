namespace Benchside.Database;

[Table("stats_phase_bplayer", Dynamic, 72, Deletes = All)]
public partial class CStats_phase_bplayer : DaoRow
{
    public partial long id_phase { get; set; }

    public partial long id_team { get; set; }

    public partial long id_bplayer { get; set; }

    [NoWriter] public partial short season { get; set; }

    public partial short matches { get; set; }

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

    public partial bool junior { get; set; }
}
