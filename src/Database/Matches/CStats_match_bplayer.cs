namespace Benchside.Database;

[Table("stats_match_bplayer", Dynamic, 22, Deletes = All)]
public partial class CStats_match_bplayer : DaoRow
{
    public partial long id_match { get; set; }

    /// <summary>The club for which he played.</summary>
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

    /// <summary>Shots of others that he blocked.</summary>
    public partial short blocks_in_favor { get; set; }

    public partial short fouls_commited_defensive { get; set; }

    public partial short fouls_commited_ofensive { get; set; }

    /// <summary>Fouls on him.</summary>
    public partial short fouls_received { get; set; }

    /// <summary>His shots that others blocked.</summary>
    public partial short blocks_against { get; set; }

    /// <summary>Efficiency: what helped minus what didn't; may be negative.</summary>
    public partial short performance_index_rating { get; set; }

    /// <summary>0 for who stayed on the bench.</summary>
    public partial float minutes_played { get; set; }

    /// <summary>His place in the line-up, 1 to 5 for the starters; 99 without one, 0 where the match was not simulated.</summary>
    public partial short lineup_position { get; set; }

    public partial bool junior { get; set; }
}
