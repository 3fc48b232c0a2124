namespace Benchside.Database;

public static partial class DAO_COMPETITION
{
    public static CCOMPETITION? GetCompetition(long id) => throw new NotImplementedException();

    public static DaoList<CCOMPETITION> GetAllCompetitions() => throw new NotImplementedException();

    public static CCOMPETITION? GetCompetitionStage() => throw new NotImplementedException();

    public static CCOMPETITION? GetCompetitionFriendly() => throw new NotImplementedException();

    public static CCOMPETITION? GetCompetitionNonConferenceNCAA() => throw new NotImplementedException();

    public static CCOMPETITION? GetCompetitionByPhoto(string? name) => throw new NotImplementedException();

    public static string GetCompetitionName(CCOMPETITION competition) => throw new NotImplementedException();

    public static string GetCompetitionNameShort(CCOMPETITION competition) => throw new NotImplementedException();

    public static string GetCompetitionNameLink(CCOMPETITION competition, string uiType) => throw new NotImplementedException();
}
