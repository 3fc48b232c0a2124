namespace Benchside.Database;

public static partial class DAO_Competition_championship_champion
{
    public static DaoList<CCompetition_championship_champion> Fill() => throw new NotImplementedException();

    public static List<CCompetition_championship_champion> GetChampionsByCompetition(long id_competition) => throw new NotImplementedException();

    public static List<CCompetition_championship_champion> GetChampionsByTeam(long id_team) => throw new NotImplementedException();
}
