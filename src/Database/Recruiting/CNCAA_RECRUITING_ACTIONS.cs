namespace Benchside.Database;

/// <summary>What a step of college recruiting costs, lasts and brings.</summary>
[Table("NCAA_RECRUITING_ACTIONS", Static, 6)]
public partial class CNCAA_RECRUITING_ACTIONS : DaoRow
{
    /// <summary><see cref="N_NCAA_RECRUITING_ACTIONS"/></summary>
    public partial short n_ncaa_recruiting_actions { get; set; }

    /// <summary>What it takes of the season's points while its row stands.</summary>
    public partial int recruiting_points { get; set; }

    /// <summary>From the step's date until it is done.</summary>
    public partial int time_days { get; set; }

    /// <summary>Money, for a prospect of the college's conference.</summary>
    public partial int cost_1 { get; set; }

    /// <summary>Money, for one of another conference of the region.</summary>
    public partial int cost_2 { get; set; }

    /// <summary>Money, for one from farther away or of no conference.</summary>
    public partial int cost_3 { get; set; }

    /// <summary>An assistant is busy with it until it is done.</summary>
    public partial bool needs_assistant { get; set; }

    /// <summary>Interest that the step adds when the prospect's own is in the lowest of five bands.</summary>
    public partial float negotiation_points_very_low { get; set; }

    public partial float negotiation_points_low { get; set; }

    public partial float negotiation_points_normal { get; set; }

    public partial float negotiation_points_high { get; set; }

    public partial float negotiation_points_very_high { get; set; }
}
