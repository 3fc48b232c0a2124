namespace Benchside.Database;

[Table("competition_achievement_historical_stat", Dynamic, 59)]
public partial class CCompetition_achievement_historical_stat : DaoRow
{
    public partial long id_competition { get; set; }

    /// <summary>When it was; null while there is no record.</summary>
    public partial string? season { get; set; }

    /// <summary>Who holds it; once he has retired, he is found by this id among the retired.</summary>
    public partial long id_bplayer { get; set; }

    /// <summary>Who had retired before the game began; 0 for all others.</summary>
    public partial long id_retired_bplayer { get; set; }

    /// <summary>His club in that match.</summary>
    public partial long id_team_bplayer { get; set; }

    /// <summary>In one match.</summary>
    public partial short value_stat { get; set; }

    /// <summary><see cref="BplayerStatType"/>.</summary>
    public partial short n_bplayer_stat_type { get; set; }
}
