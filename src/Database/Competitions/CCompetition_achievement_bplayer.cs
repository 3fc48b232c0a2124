namespace Benchside.Database;

[Table("competition_achievement_bplayer", Dynamic, 68)]
public partial class CCompetition_achievement_bplayer : DaoRow
{
    public partial long id_competition { get; set; }

    /// <summary>Its label, "2025-2026".</summary>
    public partial string? season { get; set; }

    /// <summary>The most valuable player; once he has retired, he is found by this id among the retired.</summary>
    public partial long id_bplayer_mvp { get; set; }

    /// <summary>Who had retired before the game began; 0 for all others.</summary>
    [NoWriter] public partial long id_retired_bplayer_mvp { get; set; }

    /// <summary>His club at that time.</summary>
    public partial long id_team_mvp { get; set; }

    /// <summary>His average efficiency; 0 when it isn't known.</summary>
    public partial float rating { get; set; }
}
