namespace Benchside.Database;

public static class DAO_Stage_data
{
    public static DaoList<CStage_data> Fill() => DB.Stage_data.Fill();

    public static CStage_data? GetStage_dataFromIdStage(long id_stage) => DB.Stage_data.WithId_stage(id_stage).First;

    /// <summary>The stay that the user booked last; null before the first.</summary>
    public static CStage_data? GetCurrentActiveStageData() => Fill() is { Count: > 0 } rows ? rows[0] : null;
}
