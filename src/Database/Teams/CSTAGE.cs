namespace Benchside.Database;

[Table("STAGE", Static, 18)]
public partial class CSTAGE : DaoRow
{
    public partial long id_city { get; set; }

    public partial long id_team { get; set; }

    public partial long id_arena { get; set; }

    public partial string? photo { get; set; }

    /// <summary>The user's stay at this camp; null while he has booked another or none.</summary>
    public CStage_data? Data => DAO_Stage_data.GetStage_dataFromIdStage(id);
}
