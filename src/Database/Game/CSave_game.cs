namespace Benchside.Database;

[Table("save_game", Dynamic, 49, NoInsert = true)]
public partial class CSave_game : DaoRow
{
    public partial long id_team { get; set; }

    public partial short season { get; set; }

    public partial string? unique_id { get; set; }

    public partial DateTime current_date { get; set; }

    public partial short n_rule_type { get; set; }

    public partial short n_game_mode_type { get; set; }

    public partial short n_game_over { get; set; }

    public partial short n_season_goal_league { get; set; }

    public partial string? creation_id { get; set; }

    public partial string? save_as_name { get; set; }

    public partial short n_game_difficulty { get; set; }
}
