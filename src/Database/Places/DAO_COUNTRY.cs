namespace Benchside.Database;

public static partial class DAO_COUNTRY
{
    public static CCOUNTRY? GetCOUNTRY(long id) => throw new NotImplementedException();

    public static DaoList<CCOUNTRY> Fill() => throw new NotImplementedException();

    public static List<CCOUNTRY> GetCountriesByContinent(N_CONTINENT continent, bool onlyNationalities) => throw new NotImplementedException();

    public static List<CCOUNTRY> GetCountriesFromTeams(IEnumerable<CTEAM> teams) => throw new NotImplementedException();

    public static CCOUNTRY? GetRandomCountry() => throw new NotImplementedException();

    public static string GetCountryName(CCOUNTRY? country) => throw new NotImplementedException();

    public static string GetContinentName(N_CONTINENT continent) => throw new NotImplementedException();

    public static string GetContinentScoutingName(N_CONTINENT continent) => throw new NotImplementedException();

    public static List<CCOUNTRY> GetCountriesWithStages() => throw new NotImplementedException();

    public static List<CCOUNTRY> GetCountriesNationalities() => throw new NotImplementedException();

    public static CCOUNTRY? GetCOUNTRYFromDefaultLocale() => throw new NotImplementedException();

    public static List<CCOUNTRY> GetCountriesWithCompetitionsLeague(bool onlyPlayables, bool orderCompetitionsReputation) => throw new NotImplementedException();

    public static List<CCOUNTRY> GetTeamCountriesWithCompetitionsLeague(bool onlyPlayables, bool orderCompetitionsReputation) => throw new NotImplementedException();
}
