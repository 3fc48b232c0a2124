namespace Benchside.Database;

/// <summary>How many titles each club has won.</summary>
public static partial class DAO_Competition_championship
{
    public static DaoList<CCompetition_championship> Fill() => DB.Competition_championship.Fill();

    /// <summary>The club with the most titles first.</summary>
    public static List<CCompetition_championship> GetChampionshipsByCompetition(long id_competition) =>
        [.. DB.Competition_championship.WithId_competition(id_competition).OrderByDescending(row => row.championships)];

    public static List<CCompetition_championship> GetChampionshipsByTeam(long id_team) => [.. DB.Competition_championship.WithId_team(id_team)];

    public static CCompetition_championship? GetCompetitionChampionshipByCompetitionAndTeam(long id_competition, long id_team) =>
        DB.Competition_championship.WithId_team(id_team).FirstOrDefault(row => row.id_competition == id_competition);
}
