namespace Benchside.Database;

[Table("stage_data", Dynamic, 63, Deletes = All)]
public partial class CStage_data : DaoRow
{
    public partial long id_stage { get; set; }

    public partial short duration { get; set; }

    public partial DateTime end_date { get; set; }
}
