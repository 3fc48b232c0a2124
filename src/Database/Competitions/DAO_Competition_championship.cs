namespace Benchside.Database;

public static partial class DAO_Competition_championship
{
    public static DaoList<CCompetition_championship> Fill() => throw new NotImplementedException();

    public static List<CCompetition_championship> GetChampionshipsByCompetition(long id_competition) => throw new NotImplementedException();

    public static List<CCompetition_championship> GetChampionshipsByTeam(long id_team) => throw new NotImplementedException();

    public static CCompetition_championship? GetCompetitionChampionshipByCompetitionAndTeam(long id_competition, long id_team) => throw new NotImplementedException();
}
