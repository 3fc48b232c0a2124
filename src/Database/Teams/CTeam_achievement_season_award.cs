namespace Benchside.Database;

/// <summary>How a club did in a competition that is over.</summary>
[Table("team_achievement_season_award", Dynamic, 76)]
public partial class CTeam_achievement_season_award : DaoRow
{
    public partial long id_team { get; set; }

    public partial long id_competition { get; set; }

    /// <summary>"2025-2026".</summary>
    public partial string? season { get; set; }

    public partial short games_played { get; set; }

    public partial short wins { get; set; }

    public partial short loses { get; set; }

    /// <summary>A finished text, in the language of the day on which it was written.</summary>
    public partial string? final_standing { get; set; }
}
