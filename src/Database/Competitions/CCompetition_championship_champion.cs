namespace Benchside.Database;

[Table("competition_championship_champion", Dynamic, 85)]
public partial class CCompetition_championship_champion : DaoRow
{
    public partial long id_competition { get; set; }

    /// <summary>Its label, "2025-2026".</summary>
    public partial string? season { get; set; }

    public partial long id_team_champion { get; set; }

    /// <summary>Who lost the final; of a lower division, whose leader is the champion, who won its play-offs.</summary>
    public partial long id_team_finalist { get; set; }

    /// <summary>The most valuable player; once he has retired, he is found by this id among the retired.</summary>
    public partial long id_bplayer_mvp { get; set; }

    /// <summary>Who had retired before the game began; 0 for all others.</summary>
    [NoWriter] public partial long id_retired_bplayer_mvp { get; set; }
}
