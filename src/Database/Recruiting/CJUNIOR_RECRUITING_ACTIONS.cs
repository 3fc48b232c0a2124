namespace Benchside.Database;

/// <summary>What a step of junior recruiting costs, lasts and brings.</summary>
[Table("JUNIOR_RECRUITING_ACTIONS", Static, 22)]
public partial class CJUNIOR_RECRUITING_ACTIONS : DaoRow
{
    /// <summary><see cref="N_JUNIOR_RECRUIT_ACTIONS"/></summary>
    public partial short n_junior_recruit_actions { get; set; }

    /// <summary>What it takes of the season's points while its row stands.</summary>
    public partial int recruiting_points { get; set; }

    /// <summary>Money, for a junior of the club's country.</summary>
    public partial int cost_1 { get; set; }

    /// <summary>Money, for a junior of another country of the continent.</summary>
    public partial int cost_2 { get; set; }

    /// <summary>Money, for a junior of another continent.</summary>
    public partial int cost_3 { get; set; }

    /// <summary>From the step's date until it is done.</summary>
    public partial int time_days { get; set; }

    /// <summary>Interest that the step adds when the junior's own is above 80.</summary>
    public partial float negotiation_points_very_high { get; set; }

    /// <summary>The same above 60.</summary>
    public partial float negotiation_points_high { get; set; }

    /// <summary>The same above 40.</summary>
    public partial float negotiation_points_normal { get; set; }

    /// <summary>The same from 21.</summary>
    public partial float negotiation_points_low { get; set; }

    /// <summary>The same below 21.</summary>
    public partial float negotiation_points_very_low { get; set; }
}
