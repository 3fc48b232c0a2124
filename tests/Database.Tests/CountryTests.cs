using System.Globalization;

namespace Benchside.Database.Tests;

public sealed class CountryTests : IDisposable
{
    private readonly TinyWorld world = new();

    public void Dispose() => world.Dispose();

    [Theory]
    [InlineData("fr-CA", "france")]
    [InlineData("fo-FO", "denmark")]
    [InlineData("nb-NO", "home")]
    [InlineData("cy-GB", "home")]
    public void A_language_suggests_a_country(string device, string name)
    {
        world.Country("france", iso: "FRA");
        world.Country("denmark", iso: "DNK");
        world.Country("home", id: 80);
        Assert.Equal(name, DAO_COUNTRY.GetCOUNTRYFromLocale(new CultureInfo(device))?.name);
    }

    [Fact]
    public void Nobody_comes_from_several_countries_at_once()
    {
        Assert.Null(DAO_COUNTRY.GetRandomCountry());
        CCOUNTRY grouped = world.Country("adriatic", id: 224), a = world.Country("a"), b = world.Country("b", N_CONTINENT.Asia);
        Assert.Equal([a, b], DAO_COUNTRY.GetCountriesNationalities());
        Assert.Equal([a], DAO_COUNTRY.GetCountriesByContinent(N_CONTINENT.Europe, true));
        Assert.Equal([grouped, a], DAO_COUNTRY.GetCountriesByContinent(N_CONTINENT.Europe, false));
        Assert.Equal(("-", "_location_a", LocaleManager.getLiteral("_ui_common_northamerica")),
            (DAO_COUNTRY.GetCountryName(null), DAO_COUNTRY.GetCountryName(a), DAO_COUNTRY.GetContinentName(N_CONTINENT.NorthAmerica)));
    }

    [Fact]
    public void Countries_with_leagues_come_by_name_or_with_the_best_first()
    {
        CCOUNTRY z = world.Country("z"), m = world.Country("m"), a = world.Country("a");
        foreach (var (country, reputation) in new[] { (z, 60), (a, 70), (z, 80), (m, 90) })
        {
            var phase = world.Phase(world.Competition(country: country, reputation: (short)reputation, playable: country != m));
            world.Enter(phase, world.Team(country: a));
        }
        Assert.Equal([a, m, z], DAO_COUNTRY.GetCountriesWithCompetitionsLeague(false, false));
        Assert.Equal([z, a], DAO_COUNTRY.GetCountriesWithCompetitionsLeague(true, true));
        Assert.Equal([a], DAO_COUNTRY.GetTeamCountriesWithCompetitionsLeague(false, true));
    }

    [Theory, InlineData(74, "near"), InlineData(75, "near far")]
    public void The_best_clubs_invite_only_guests_with_a_name(short reputation, string countries)
    {
        CTEAM small = world.Team(), big = world.Team();
        world.MyTeam = world.Team(reputation);
        world.Enter(world.Phase(world.Competition(id: 1)), big);
        foreach (var (host, name) in new[] { (small, "near"), (big, "far"), (small, "near") })
            world.Add(DB.STAGE, new()
            {
                id_team = host.id,
                id_city = world.Add(DB.CITY, new() { id_country = (DB.COUNTRY.Fill().FirstOrDefault(row => row.name == name) ?? world.Country(name)).id }).id,
            });
        Assert.Equal(countries, string.Join(" ", DAO_COUNTRY.GetCountriesWithStages().Select(row => row.name)));
    }

    [Fact]
    public void Conferences_are_known_at_home_at_most()
    {
        foreach (float reputation in new[] { 59.9f, 60, 74.9f, 75, 99 })
            world.Add(DB.NCAA_CONFERENCE, new() { reputation = reputation });
        Assert.Equal([Reputation.unknown, Reputation.local, Reputation.local, Reputation.national, Reputation.national],
            DAO_NCAA_CONFERENCE.Fill().Select(DAO_NCAA_CONFERENCE.GetConferenceReputationEnum));

        var college = world.Team();
        world.MyTeam = college;
        world.Add(DB.Team_data_ncaa, new() { id_team = college.id, id_ncaa_conference = 5 });
        Assert.Equal((5L, 4L, 5L), (DAO_NCAA_CONFERENCE.GetBestConferenceByReputation(false)?.id, DAO_NCAA_CONFERENCE.GetBestConferenceByReputation(true)?.id,
            DAO_NCAA_CONFERENCE.GetNCAA_ConferenceTeam(college)?.id));
    }
}
