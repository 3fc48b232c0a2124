namespace Benchside.Database;

/// <summary>A bonus that the user has promised his players.</summary>
[Table("finances_player_bonus", Dynamic, 32, Deletes = One | All)]
public partial class CFinances_player_bonus : DaoRow
{
    /// <summary>An <see cref="N_FINANCES_PLAYER_BONUS_TYPE"/>.</summary>
    public partial short n_finances_player_bonus_type { get; set; }

    /// <summary>0 open, 2 reached and paid, 3 missed.</summary>
    public partial short n_finances_goal_achieve_status { get; set; }

    /// <summary>Otherwise for the next higher goal.</summary>
    public partial bool is_actual_goal { get; set; }

    /// <summary>Of the season budget.</summary>
    public partial float percentage { get; set; }
}
