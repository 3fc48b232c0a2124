namespace Benchside.Database;

/// <summary>A scouting trip. The row stays when the trip is over.</summary>
[Table("scouting_target", Dynamic, 66)]
public partial class CScouting_target : DaoRow
{
    public partial long id_country { get; set; }

    public partial int duration_weeks { get; set; }

    /// <summary>What was paid for it at its start.</summary>
    public partial long money_cost { get; set; }

    public partial DateTime end_date { get; set; }

    /// <summary>The scout is on his way.</summary>
    public partial bool active { get; set; }

    /// <summary>The scout.</summary>
    public partial long id_employee { get; set; }
}
