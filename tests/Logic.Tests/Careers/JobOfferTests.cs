namespace Benchside.Logic.Tests;

/// <summary>A manager of national standing, and clubs of every band.</summary>
public sealed class JobOfferTests : IDisposable
{
    private readonly TinyGame game = new("2026-06-30");
    private readonly CCompetition_phase league, closed;
    private readonly CCOUNTRY home, abroad;

    public JobOfferTests()
    {
        World.Balance(N_BALANCE_KEY.Career_Mode_Offers_Min, 3);
        (home, abroad) = (World.Country("home"), World.Country("abroad"));
        (league, closed) = (World.Phase(World.Competition()), World.Phase(World.Competition(playable: false)));
        TinyGame.Get<Manager_User>().CreateUserInfo(new() { name = "Ana", countryId = home.id, birthDate = new(1980, 1, 1) }, null);
    }

    private TinyWorld World => game.World;

    public void Dispose() => game.Dispose();

    private CTEAM Club(short reputation, CCOUNTRY? country = null, bool playable = true)
    {
        var club = World.Team(reputation, country ?? abroad);
        World.Enter(playable ? league : closed, club);
        return club;
    }

    private List<CTEAM> Offers(short reputation, CTEAM? own, bool isOut)
    {
        TinyGame.Get<Manager_User>().GetCurrentUserInfo().historical.reputation = reputation;
        World.MyTeam = own;
        World.Save.UpdateN_game_over((short)(isOut ? N_GAME_OVER.Resign : N_GAME_OVER.None));
        return TinyGame.Get<Manager_Team>().GenerateOffersCareerMode();
    }

    [Fact]
    public void Clubs_of_his_standing_want_him_those_of_his_country_first()
    {
        var clubs = Enumerable.Range(0, 10).Select(i => Club(72, i == 7 ? home : abroad)).ToList();
        CTEAM own = Club(60), other = Club(72, playable: false);
        var offers = Offers(500, own, isOut: false);
        Assert.Equal((4, own, clubs[7]), (offers.Count, offers[0], offers[1]));
        Assert.DoesNotContain(other, offers);
        Assert.DoesNotContain(clubs[7], Offers(500, clubs[7], isOut: true));
    }

    [Fact]
    public void Without_one_the_next_band_up_is_asked_and_then_down()
    {
        List<CTEAM> unknown = [Club(40), Club(30), Club(50), Club(20)];
        Assert.Equal([unknown[3], unknown[1], unknown[0]], Offers(500, null, isOut: false));
        var local = Club(60);
        Assert.Equal([local], Offers(500, null, isOut: true));
        var great = Club(90);
        Assert.Equal([great], Offers(500, null, isOut: true));
        Assert.Equal([great, local, unknown[2], unknown[0], unknown[1], unknown[3]], Offers(900, null, isOut: true));
    }
}
