namespace Benchside.Logic.Tests;

public sealed class FreeAgentTests : IDisposable
{
    private readonly TinyGame game = new();

    public void Dispose() => game.Dispose();

    /// <summary>The user's club, a full one, one that has better men and one that needs him. Nobody needs the best of all.</summary>
    [Fact]
    public void A_star_without_a_club_is_signed_by_one_that_he_makes_better()
    {
        game.World.Balance(N_BALANCE_KEY.Team_MaxPlayers, 3);
        var league = game.World.Competition();
        league.num_extras = 3;
        var phase = game.World.Phase(league);
        CTEAM Club(int players, float rating)
        {
            var club = game.World.Team(80);
            game.World.Enter(phase, club);
            for (int i = 0; i < players; i++)
                game.World.Player(club, position: N_BPLAYER_POSITION.Center, rating: rating);
            return club;
        }
        game.World.MyTeam = Club(2, 70);
        Club(3, 70);
        Club(2, 90);
        var wanted = Club(2, 70);
        var star = game.World.Player(null, position: N_BPLAYER_POSITION.Center, rating: 85);
        var weak = game.World.Player(null, position: N_BPLAYER_POSITION.Center, rating: 60);
        game.World.Player(null, position: N_BPLAYER_POSITION.PointGuard, rating: 95);
        for (int day = 0; day < 60; day++)
            TinyGame.Get<Manager_Market_IA>().AutoTransfers_SignFreeAgent();
        Assert.Equal((wanted.id, 0), (star.Data.id_team, weak.Data.id_team));
    }

    /// <summary>A fifth for each of the twenty points between them.</summary>
    [Fact]
    public void A_star_asks_a_weak_club_for_far_more()
    {
        game.World.Balance(N_BALANCE_KEY.TeamAverage_MaxPlayers, 12);
        game.World.Balance(N_BALANCE_KEY.Bplayer_Salary_Average_85, 10_000_000);
        game.World.Balance(N_BALANCE_KEY.Bplayer_Salary_Average_90, 10_000_000);
        var mine = game.World.MyTeam = game.World.Team(70);
        game.World.Enter(game.World.Phase(game.World.Competition(id: 1)), mine);
        for (int i = 0; i < 12; i++)
            game.World.Player(mine, position: N_BPLAYER_POSITION.Center, rating: 70);
        var star = game.World.Player(null, position: N_BPLAYER_POSITION.Center, rating: 90);
        Assert.Equal(50_000_000,
            TinyGame.Get<Manager_Market>().MarketOffer_GetBplayerDesiredSalaryBase(new CMarket_offer { id_bplayer = star.id, id_team_request = mine.id }));
    }
}
