namespace Benchside.Database;

/// <summary>The most that a player of the club reached in one match.</summary>
[Table("team_achievement_historical_stat", Dynamic, 1)]
public partial class CTeam_achievement_historical_stat : DaoRow
{
    public partial long id_team { get; set; }

    /// <summary>"2025-2026"; empty while nobody holds the record.</summary>
    public partial string? season { get; set; }

    /// <summary>0: nobody, or a player who has retired since.</summary>
    public partial long id_bplayer { get; set; }

    /// <summary>0 while the holder still plays.</summary>
    public partial long id_retired_bplayer { get; set; }

    public partial short value_stat { get; set; }

    /// <summary>A <see cref="BplayerStatType"/>.</summary>
    public partial short n_bplayer_stat_type { get; set; }

    /// <summary>Otherwise of the current season, at whose end the record is emptied.</summary>
    public partial bool is_all_time_record { get; set; }
}
