using System.Globalization;

namespace Benchside.Database;

/// <summary>Countries, with the lists from which players choose one.</summary>
public static partial class DAO_COUNTRY
{
    private const long Default = 80;

    public static DaoList<CCOUNTRY> Fill() => DB.COUNTRY.Fill();

    public static CCOUNTRY? GetCOUNTRY(long id) => DB.COUNTRY.GetId(id);

    /// <param name="onlyNationalities">Leaves out the rows that stand for several countries.</param>
    public static List<CCOUNTRY> GetCountriesByContinent(N_CONTINENT continent, bool onlyNationalities) =>
        [.. Fill().Where(row => row.continent == continent && (!onlyNationalities || IsNationality(row)))];

    public static List<CCOUNTRY> GetCountriesNationalities() => [.. Fill().Where(IsNationality)];

    /// <summary>The clubs' countries, each once, in table order.</summary>
    public static List<CCOUNTRY> GetCountriesFromTeams(IEnumerable<CTEAM> teams)
    {
        var ids = teams.Select(team => team.id_country).ToHashSet();
        return [.. Fill().Where(row => ids.Contains(row.id))];
    }

    /// <summary>Null only in a world without countries.</summary>
    public static CCOUNTRY? GetRandomCountry() => Fill().Count > 0 ? Randoms.For(nameof(DAO_COUNTRY)).Pick(Fill()) : null;

    /// <summary>"-" for null.</summary>
    public static string GetCountryName(CCOUNTRY? country) => country is null ? "-" : LocaleManager.getLiteral("_location_" + country.name);

    public static string GetContinentName(N_CONTINENT continent) => LocaleManager.getLiteral("_ui_common_" + continent.ToString().ToLowerInvariant());

    /// <summary>The continent as the name of a region for scouts.</summary>
    public static string GetContinentScoutingName(N_CONTINENT continent) =>
        LocaleManager.getLiteral("_ui_junior_scouting_" + continent.ToString().ToLowerInvariant());

    /// <summary>Where pre-season stages are offered. The best clubs invite only guests with a name.</summary>
    public static List<CCOUNTRY> GetCountriesWithStages()
    {
        bool isKnown = DAO_TEAM.GetMyTeam() is { } team && DAO_TEAM.GetTeamReputation(team) > 74;
        return Known(DAO_STAGE.Fill()
            .Where(stage => isKnown || !DAO_TEAM.IsNBATeam(stage.id_team))
            .Select(stage => DAO_CITY.GetCITY(stage.id_city) is { } city ? GetCOUNTRY(city.id_country) : null));
    }

    /// <summary>The countries that have a league.</summary>
    /// <param name="orderCompetitionsReputation">Those with the best league first; otherwise by name.</param>
    public static List<CCOUNTRY> GetCountriesWithCompetitionsLeague(bool onlyPlayables, bool orderCompetitionsReputation) =>
        InOrder(Leagues(onlyPlayables, orderCompetitionsReputation).Select(league => GetCOUNTRY(league.id_country)), orderCompetitionsReputation);

    /// <summary>The countries of the clubs that play in a league: those of a league across borders count one by one.</summary>
    /// <inheritdoc cref="GetCountriesWithCompetitionsLeague"/>
    public static List<CCOUNTRY> GetTeamCountriesWithCompetitionsLeague(bool onlyPlayables, bool orderCompetitionsReputation) =>
        InOrder(Leagues(onlyPlayables, orderCompetitionsReputation)
            .SelectMany(league => GetCountriesFromTeams(DAO_TEAM.GetTeamsFromCompetition(league.id, false))), orderCompetitionsReputation);

    /// <summary>The country that the device's language suggests.</summary>
    public static CCOUNTRY? GetCOUNTRYFromDefaultLocale() => GetCOUNTRYFromLocale(CultureInfo.InstalledUICulture);

    /// <summary>The country where the language is at home; the default country for a language without one.</summary>
    public static CCOUNTRY? GetCOUNTRYFromLocale(CultureInfo device)
    {
        string? iso = device.TwoLetterISOLanguageName switch
        {
            "af" => "ZAF",
            "ar" => "SAU",
            "eu" or "ca" or "es" => "ESP",
            "be" => "BLR",
            "bg" => "BUL",
            "zh" => "CHN",
            "cs" => "CZE",
            "da" or "fo" => "DNK",
            "nl" => "NLD",
            "en" => "USA",
            "et" => "EST",
            "fi" => "FIN",
            "fr" => "FRA",
            "de" => "DEU",
            "el" => "GRC",
            "he" => "ISR",
            "hu" => "HUN",
            "is" => "ICL",
            "id" => "IDN",
            "it" => "ITA",
            "ja" => "JPN",
            "ko" => "KOR",
            "lv" => "LVA",
            "lt" => "LTU",
            "no" or "nb" or "nn" => "NOR",
            "pl" => "POL",
            "pt" => "PRT",
            "ro" => "ROU",
            "ru" => "RUS",
            "sr" or "sh" => "SRB",
            "sk" => "SVK",
            "sl" => "SVN",
            "sv" => "SWE",
            "th" => "THA",
            "tr" => "TUR",
            "uk" => "UKR",
            "vi" => "VNM",
            _ => null,
        };
        return (iso is null ? null : Fill().FirstOrDefault(row => row.iso == iso)) ?? GetCOUNTRY(Default);
    }

    private static bool IsNationality(CCOUNTRY row) => !DAO_BALANCE.Countries_Ids.grouped_countries.Contains(row.id);

    private static List<CCOUNTRY> Known(IEnumerable<CCOUNTRY?> countries) => [.. countries.OfType<CCOUNTRY>().Distinct()];

    private static IEnumerable<CCOMPETITION> Leagues(bool onlyPlayables, bool byReputation)
    {
        var leagues = DAO_COMPETITION.GetAllCompetitionsByType(N_COMPETITION_TYPE.League, onlyPlayables);
        return byReputation ? leagues.OrderByDescending(league => league.reputation) : leagues;
    }

    private static List<CCOUNTRY> InOrder(IEnumerable<CCOUNTRY?> countries, bool isOrdered) =>
        isOrdered ? Known(countries) : [.. Known(countries).OrderBy(country => country.name)];
}
