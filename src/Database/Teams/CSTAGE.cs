namespace Benchside.Database;

/// <summary>A training camp before the season.</summary>
[Table("STAGE", Static, 18)]
public partial class CSTAGE : DaoRow
{
    public partial long id_city { get; set; }

    /// <summary>The host, against whom the stay ends with a match.</summary>
    public partial long id_team { get; set; }

    /// <summary>Where that match is played; 0: at the host's own.</summary>
    public partial long id_arena { get; set; }

    public partial string? photo { get; set; }

    /// <summary>The user's stay at this camp; null while he has booked another or none.</summary>
    public CStage_data? Data => DAO_Stage_data.GetStage_dataFromIdStage(id);
}
