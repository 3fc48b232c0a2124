namespace Benchside.Database;

public static partial class DAO_Competition_data
{
    public static DaoList<CCompetition_data> Fill() => throw new NotImplementedException();

    public static CCompetition_data? GetCompetition_data(long id_competition_data) => throw new NotImplementedException();

    public static CCompetition_data? GetCompetition_dataFromIdCompetition(long id_competition) => throw new NotImplementedException();
}
