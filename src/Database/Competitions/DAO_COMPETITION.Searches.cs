namespace Benchside.Database;

public static partial class DAO_COMPETITION
{
    public static List<CCOMPETITION> GetAllCompetitionsByType(N_COMPETITION_TYPE type, bool onlyPlayables) => throw new NotImplementedException();

    public static List<CCOMPETITION> GetAllCompetitionsByTypeAndContinent(N_COMPETITION_TYPE type, N_CONTINENT continent, bool onlyPlayables) => throw new NotImplementedException();

    public static List<CCOMPETITION> GetAllCompetitionsContinentals() => throw new NotImplementedException();

    public static List<CCOMPETITION> GetAllPlayableCompetitions() => throw new NotImplementedException();

    public static List<CCOMPETITION> GetAllCompetitionsFromCountry(long id_country, bool onlyPlayables) => throw new NotImplementedException();

    public static List<CCOMPETITION> GetLeaguesFromCountry(long id_country, bool onlyPlayables) => throw new NotImplementedException();

    public static List<CCOMPETITION> GetCompetitionsFromTeam(long id_team, bool junior) => throw new NotImplementedException();

    public static CCOMPETITION? GetCompetitionByTeamAndType(long id_team, N_COMPETITION_TYPE type, bool isJunior) => throw new NotImplementedException();

    public static CCOMPETITION? GetNextMatchCompetition(long id_team) => throw new NotImplementedException();

    public static CCOMPETITION? GetTodayCompetition() => throw new NotImplementedException();

    public static CCOMPETITION? GetCompetitionFromCompetitionPhase(long id_phase) => throw new NotImplementedException();

    public static List<int> GetGroupsFromCompetitionPhase(long id_phase, bool junior) => throw new NotImplementedException();

    public static int GetTeamGroupFromCompetitionPhase(long id_phase, long id_team) => throw new NotImplementedException();

    public static bool IsTeamInAnyCompetition(long id_team) => throw new NotImplementedException();

    public static string GetTextCompetitionsLeagueContinentalFromTeam(long id_team) => throw new NotImplementedException();

    public static CCOMPETITION? GetSuperCupFromCompetition(CCOMPETITION competition, bool onlyPlayables) => throw new NotImplementedException();

    public static CCOMPETITION? GetLeagueFromCountryAndDivision(long id_country, int division, bool onlyPlayables) => throw new NotImplementedException();

    public static CCOMPETITION? GetContinentalPrimaryFromCompetition(CCOMPETITION competition) => throw new NotImplementedException();

    public static CCOMPETITION? GetContinentalSecondaryFromCompetition(CCOMPETITION competition) => throw new NotImplementedException();

    public static CCOMPETITION? GetContinentalThirdFromCompetition(CCOMPETITION competition) => throw new NotImplementedException();

    public static CCOMPETITION? GetCompetitionFromCountryAndType(long id_country, N_COMPETITION_TYPE type) => throw new NotImplementedException();

    public static CCOMPETITION? GetContinentalCompetitionFromCountryAndType(long id_country, N_COMPETITION_TYPE type) => throw new NotImplementedException();

    public static CCOMPETITION? GetNationalCompetitionFromCountryAndType(long id_country, N_COMPETITION_TYPE type) => throw new NotImplementedException();

    public static bool IsCompetitionMatchNeutral(CCOMPETITION? competition, CMatch? match) => throw new NotImplementedException();

    public static DateTime GetMarketCloseDate(CCOMPETITION? competition) => throw new NotImplementedException();

    public static DateTime GetFirstPhasePlayoffCompetitionDate(CCOMPETITION? competition) => throw new NotImplementedException();

    public static DateTime GetCompetitionLastDate(CCOMPETITION? competition) => throw new NotImplementedException();

    public static int GetNumRoundsLeagueFromCompetition(long id_competition) => throw new NotImplementedException();
}
