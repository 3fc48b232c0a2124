namespace Benchside.Database;

public static partial class DAO_Competition_data
{
    public static DaoList<CCompetition_data> Fill() => DB.Competition_data.Fill();

    public static CCompetition_data? GetCompetition_data(long id_competition_data) => DB.Competition_data.GetId(id_competition_data);

    public static CCompetition_data? GetCompetition_dataFromIdCompetition(long id_competition) => DB.Competition_data.WithId_competition(id_competition).First;
}
