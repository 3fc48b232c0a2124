namespace Benchside.Database;

/// <summary>The header of the running game. There is one row, and none in the menu and the editor.</summary>
[Table("save_game", Dynamic, 49, NoInsert = true)]
public partial class CSave_game : DaoRow
{
    /// <summary>The user's club; -1 while a new game has none.</summary>
    public partial long id_team { get; set; }

    /// <summary>Counts the seasons of this game from 1.</summary>
    public partial short season { get; set; }

    /// <summary>Names this copy of the game.</summary>
    public partial string? unique_id { get; set; }

    /// <summary>The in-game date, which is all the time there is.</summary>
    public partial DateTime current_date { get; set; }

    /// <summary><see cref="N_RULE_TYPE"/> of the user's league.</summary>
    public partial short n_rule_type { get; set; }

    /// <summary><see cref="N_GAME_MODE_TYPE"/></summary>
    public partial short n_game_mode_type { get; set; }

    /// <summary><see cref="N_GAME_OVER"/>; 0 while the game goes on.</summary>
    public partial short n_game_over { get; set; }

    /// <summary>What the board expects in the league: <see cref="TeamGoal"/>.</summary>
    public partial short n_season_goal_league { get; set; }

    /// <summary>Names the game; all its copies share it.</summary>
    public partial string? creation_id { get; set; }

    /// <summary>The name that the user gave this copy; empty for the first.</summary>
    public partial string? save_as_name { get; set; }

    /// <summary><see cref="N_GAME_DIFFICULTY"/></summary>
    public partial short n_game_difficulty { get; set; }

    /// <summary>The manager at the last save, as <see cref="UserInfo.Write"/> puts him; empty in older saves.</summary>
    public partial string? manager { get; set; }
}
