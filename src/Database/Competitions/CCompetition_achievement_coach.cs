namespace Benchside.Database;

[Table("competition_achievement_coach", Dynamic, 21)]
public partial class CCompetition_achievement_coach : DaoRow
{
    public partial long id_competition { get; set; }

    /// <summary>Its label, "2025-2026".</summary>
    public partial string? season { get; set; }

    /// <summary>The coach; -1 for the user, 0 when the club had none.</summary>
    public partial long id_employee { get; set; }

    public partial long id_team_coach { get; set; }

    /// <summary>Wins and losses of the regular season, "24-6".</summary>
    public partial string? wins { get; set; }
}
