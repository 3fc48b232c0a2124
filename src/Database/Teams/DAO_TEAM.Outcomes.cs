namespace Benchside.Database;

public static partial class DAO_TEAM
{
    /// <summary>Null until the competition is decided.</summary>
    public static CTEAM? GetChampionFromCompetition(long idCompetition) => throw new NotImplementedException();

    /// <summary>The loser of the final, or its first club while it is not played; of a lower division the winner of the play-off.</summary>
    public static CTEAM? GetFinalistFromCompetition(long idCompetition) => throw new NotImplementedException();

    public static List<CTEAM> GetTeamsPromotionFromCompetition(CCOMPETITION competition) => throw new NotImplementedException();

    /// <summary>The last of the table, in its order.</summary>
    public static List<CTEAM> GetTeamsRelegationFromCompetition(CCOMPETITION competition) => throw new NotImplementedException();
}
