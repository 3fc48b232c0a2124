namespace Benchside.Database;

/// <summary>The stay that the user booked last.</summary>
[Table("stage_data", Dynamic, 63, Deletes = All)]
public partial class CStage_data : DaoRow
{
    public partial long id_stage { get; set; }

    /// <summary>Days.</summary>
    public partial short duration { get; set; }

    /// <summary>The last day, on which the match is played.</summary>
    public partial DateTime end_date { get; set; }
}
