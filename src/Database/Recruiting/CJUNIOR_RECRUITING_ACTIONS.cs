namespace Benchside.Database;

[Table("JUNIOR_RECRUITING_ACTIONS", Static, 22)]
public partial class CJUNIOR_RECRUITING_ACTIONS : DaoRow
{
    public partial short n_junior_recruit_actions { get; set; }

    public partial int recruiting_points { get; set; }

    public partial int cost_1 { get; set; }

    public partial int cost_2 { get; set; }

    public partial int cost_3 { get; set; }

    public partial int time_days { get; set; }

    public partial float negotiation_points_very_high { get; set; }

    public partial float negotiation_points_high { get; set; }

    public partial float negotiation_points_normal { get; set; }

    public partial float negotiation_points_low { get; set; }

    public partial float negotiation_points_very_low { get; set; }
}
