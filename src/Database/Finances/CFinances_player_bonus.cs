namespace Benchside.Database;

[Table("finances_player_bonus", Dynamic, 32, Deletes = One | All)]
public partial class CFinances_player_bonus : DaoRow
{
    public partial short n_finances_player_bonus_type { get; set; }

    public partial short n_finances_goal_achieve_status { get; set; }

    public partial bool is_actual_goal { get; set; }

    public partial float percentage { get; set; }
}
