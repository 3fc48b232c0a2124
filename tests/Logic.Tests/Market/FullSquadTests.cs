namespace Benchside.Logic.Tests;

public sealed class FullSquadTests : IDisposable
{
    private readonly TinyGame game = new();

    public void Dispose() => game.Dispose();

    /// <summary>The weakest of a full squad is the boy who came up for the next match.</summary>
    [Fact]
    public void A_junior_who_helps_out_is_not_sent_away()
    {
        game.World.Balance(N_BALANCE_KEY.Team_MaxPlayers, 3);
        game.World.MyTeam = game.World.Team();
        var team = game.World.Team(80);
        var men = Enumerable.Range(0, 3).Select(i => game.World.Player(team, position: N_BPLAYER_POSITION.Center, rating: 70 + i)).ToList();
        var boy = game.World.Player(team, position: N_BPLAYER_POSITION.Center, rating: 40);
        boy.Data.UpdateTemporal_ascension(true);
        TinyGame.Get<Manager_Market>().AutomaticRemovePlayersFromTeam(team);
        Assert.Equal((team.id, true), (boy.Data.id_team, boy.Data.temporal_ascension));
        Assert.Equal([0, team.id, team.id], men.Select(man => man.Data.id_team));
    }
}
