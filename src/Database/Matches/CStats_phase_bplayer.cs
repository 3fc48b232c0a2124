namespace Benchside.Database;

[Table("stats_phase_bplayer", Dynamic, 72, Deletes = All)]
public partial class CStats_phase_bplayer : DaoRow
{
    public partial long id_phase { get; set; }

    /// <summary>The club for which he played; who changes clubs has a row for each.</summary>
    public partial long id_team { get; set; }

    public partial long id_bplayer { get; set; }

    /// <summary>Not used.</summary>
    [NoWriter] public partial short season { get; set; }

    /// <summary>Those in which he came on court. All that follows are totals over them.</summary>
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

    /// <summary>Shots of others that he blocked.</summary>
    public partial short blocks_in_favor { get; set; }

    public partial short fouls_commited_defensive { get; set; }

    public partial short fouls_commited_ofensive { get; set; }

    public partial short fouls_received { get; set; }

    /// <summary>His shots that others blocked.</summary>
    public partial short blocks_against { get; set; }

    /// <summary>The sum of the matches' efficiency ratings.</summary>
    public partial short performance_index_rating { get; set; }

    public partial float minutes_played { get; set; }

    public partial bool junior { get; set; }

    /// <summary>Counts one more match with its box score.</summary>
    public void Add(CStats_match_bplayer match)
    {
        matches++;
        points += match.points;
        free_throws_attempted += match.free_throws_attempted;
        two_point_field_goals_attempted += match.two_point_field_goals_attempted;
        three_point_field_goals_attempted += match.three_point_field_goals_attempted;
        free_throws_made += match.free_throws_made;
        two_point_field_goals_made += match.two_point_field_goals_made;
        three_point_field_goals_made += match.three_point_field_goals_made;
        rebounds_defensive += match.rebounds_defensive;
        rebounds_offensive += match.rebounds_offensive;
        assists += match.assists;
        steals += match.steals;
        turnovers += match.turnovers;
        blocks_in_favor += match.blocks_in_favor;
        fouls_commited_defensive += match.fouls_commited_defensive;
        fouls_commited_ofensive += match.fouls_commited_ofensive;
        fouls_received += match.fouls_received;
        blocks_against += match.blocks_against;
        performance_index_rating += match.performance_index_rating;
        minutes_played += match.minutes_played;
        dirty = true;
    }

    /// <summary>Adds every counter of another row, without marking this one as changed.</summary>
    internal void Add(CStats_phase_bplayer other)
    {
        matches += other.matches;
        points += other.points;
        free_throws_attempted += other.free_throws_attempted;
        two_point_field_goals_attempted += other.two_point_field_goals_attempted;
        three_point_field_goals_attempted += other.three_point_field_goals_attempted;
        free_throws_made += other.free_throws_made;
        two_point_field_goals_made += other.two_point_field_goals_made;
        three_point_field_goals_made += other.three_point_field_goals_made;
        rebounds_defensive += other.rebounds_defensive;
        rebounds_offensive += other.rebounds_offensive;
        assists += other.assists;
        steals += other.steals;
        turnovers += other.turnovers;
        blocks_in_favor += other.blocks_in_favor;
        fouls_commited_defensive += other.fouls_commited_defensive;
        fouls_commited_ofensive += other.fouls_commited_ofensive;
        fouls_received += other.fouls_received;
        blocks_against += other.blocks_against;
        performance_index_rating += other.performance_index_rating;
        minutes_played += other.minutes_played;
    }
}
