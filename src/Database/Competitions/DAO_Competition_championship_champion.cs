namespace Benchside.Database;

/// <summary>The roll of honour, the latest season first.</summary>
public static partial class DAO_Competition_championship_champion
{
    public static DaoList<CCompetition_championship_champion> Fill() => DB.Competition_championship_champion.Fill();

    public static List<CCompetition_championship_champion> GetChampionsByCompetition(long id_competition) =>
        [.. DB.Competition_championship_champion.WithId_competition(id_competition).OrderByDescending(row => row.season)];

    /// <summary>The seasons that the club won, in any competition.</summary>
    public static List<CCompetition_championship_champion> GetChampionsByTeam(long id_team) =>
        [.. DB.Competition_championship_champion.WithId_team_champion(id_team).OrderByDescending(row => row.season)];
}
