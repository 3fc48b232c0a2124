namespace Benchside.Database;

[Table("team_achievement_season_award", Dynamic, 76)]
public partial class CTeam_achievement_season_award : DaoRow
{
    public partial long id_team { get; set; }

    public partial long id_competition { get; set; }

    public partial string? season { get; set; }

    public partial short games_played { get; set; }

    public partial short wins { get; set; }

    public partial short loses { get; set; }

    public partial string? final_standing { get; set; }
}
