namespace Benchside.Database;

/// <summary>What a game changes about a college. All rows come with the world.</summary>
[Table("team_data_ncaa", Dynamic, 3, NoInsert = true)]
public partial class CTeam_data_ncaa : DaoRow
{
    [NoWriter] public partial long id_team { get; set; }

    [NoWriter] public partial long id_ncaa_conference { get; set; }

    /// <summary>0 to 100; every match moves it.</summary>
    public partial float season_reputation { get; set; }

    /// <summary>Place in the conference, from 1.</summary>
    public partial short last_ranking { get; set; }

    /// <summary>This season, like the losses.</summary>
    public partial short wins { get; set; }

    public partial short loses { get; set; }

    /// <summary>The last match that counts for the conference or the tournament.</summary>
    public partial long last_match { get; set; }

    /// <summary>Earned by players among the best of a week, a month or the season; joins the reputation at its end.</summary>
    public partial float extra_reputation { get; set; }
}
