using static Benchside.Database.DAO_Bplayer;

namespace Benchside.Database.Tests;

/// <summary>
/// Whether players count as foreigners. Countries: 31 and 40 in Europe, 50 an associated one, 80 in America, and 96,
/// whose players grow up in the leagues of 31.
/// </summary>
public sealed class OriginTests : IDisposable
{
    private readonly TinyWorld world = new();

    public OriginTests()
    {
        foreach (long id in new[] { 31L, 40 })
            world.Country($"{id}", id: id).isUE = true;
        world.Country("50", N_CONTINENT.Africa, 50).isCotonou = true;
        world.Country("80", N_CONTINENT.NorthAmerica, 80);
        world.Country("96", N_CONTINENT.Asia, 96);
    }

    public void Dispose() => world.Dispose();

    [Theory]
    [InlineData(2, 40, 40, 40, 0, 0, N_BPLAYER_PLACE.National)]
    [InlineData(2, 40, 40, 80, 40, 0, N_BPLAYER_PLACE.National)]
    [InlineData(2, 40, 40, 80, 0, 40, N_BPLAYER_PLACE.Formation)]
    [InlineData(2, 40, 40, 80, 0, 31, N_BPLAYER_PLACE.EU)]
    [InlineData(2, 40, 40, 80, 50, 0, N_BPLAYER_PLACE.Cotonou)]
    [InlineData(2, 40, 40, 80, 0, 0, N_BPLAYER_PLACE.Foreign)]
    [InlineData(2, 80, 80, 40, 0, 0, N_BPLAYER_PLACE.Foreign)]
    [InlineData(2, 31, 31, 96, 0, 0, N_BPLAYER_PLACE.Formation)]
    [InlineData(2, 40, 40, 96, 0, 0, N_BPLAYER_PLACE.Foreign)]
    [InlineData(2, 99, 40, 40, 0, 0, N_BPLAYER_PLACE.Foreign)]
    [InlineData(96, 31, 40, 40, 0, 0, N_BPLAYER_PLACE.National)]
    [InlineData(96, 31, 40, 31, 0, 0, N_BPLAYER_PLACE.National)]
    [InlineData(96, 31, 40, 80, 0, 31, N_BPLAYER_PLACE.EU)]
    [InlineData(96, 99, 40, 31, 0, 0, N_BPLAYER_PLACE.Foreign)]
    [InlineData(1, 80, 80, 80, 0, 0, N_BPLAYER_PLACE.None)]
    [InlineData(114, 80, 80, 80, 0, 0, N_BPLAYER_PLACE.None)]
    public void Nationality_second_passport_and_schooling_count(long league, long leagueCountry, long clubCountry, long country, long second, long formation,
        N_BPLAYER_PLACE place)
    {
        var team = world.Team();
        team.id_country = clubCountry;
        var competition = world.Competition(id: league);
        competition.id_country = leagueCountry;
        world.Enter(world.Phase(competition), team);
        var player = world.Player(null);
        (player.id_country, player.id_country_secondary, player.id_country_formation) = (country, second, formation);
        Assert.Equal(place, GetBplayerPlace(player, team));
        Assert.Equal(place is N_BPLAYER_PLACE.National or N_BPLAYER_PLACE.Formation, IsNationalPlace(player, team, competition));
        Assert.Equal(place == N_BPLAYER_PLACE.None ? "-" : LocaleManager.getLiteral($"_ui_place_{place}"), GetBplayerPlaceLiteral(place));
    }

    [Fact]
    public void Names_are_drawn_from_the_country_or_from_a_larger_one()
    {
        void Name(long country, string name) =>
            world.Add(DB.NAME_GENERATION, new CNAME_GENERATION { id_country = country, name = name, surname = name.ToUpper() });
        Assert.Equal(("", ""), DAO_NAME_GENERATION.GetRandomNameAndSurname(31));
        Name(80, "Al");
        Name(99, "Nobody");
        Assert.Equal(("Al", "AL"), DAO_NAME_GENERATION.GetRandomNameAndSurname(31));
        Assert.Equal(("Al", "AL"), DAO_NAME_GENERATION.GetRandomNameAndSurname(99));
        Name(31, "Bo");
        Name(31, "Cy");
        var drawn = Enumerable.Range(0, 50).Select(_ => DAO_NAME_GENERATION.GetRandomNameAndSurname(31)).Distinct().Order();
        Assert.Equal([("Bo", "BO"), ("Bo", "CY"), ("Cy", "BO"), ("Cy", "CY")], drawn);
    }
}
