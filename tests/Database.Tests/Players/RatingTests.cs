using static Benchside.Database.DAO_Bplayer;

namespace Benchside.Database.Tests;

public sealed class RatingTests : IDisposable
{
    private readonly TinyWorld world = new();

    public RatingTests()
    {
        world.Balance(N_BALANCE_KEY.BplayerCurrentState_Penalty_0_20, -8);
        world.Balance(N_BALANCE_KEY.BplayerCurrentState_Penalty_21_40, -5);
        world.Balance(N_BALANCE_KEY.BplayerCurrentState_Penalty_41_60, -3);
        world.Balance(N_BALANCE_KEY.BplayerCurrentState_Penalty_61_80, -1);
        world.Balance(N_BALANCE_KEY.TeamAverage_MaxPlayers, 3);
    }

    public void Dispose() => world.Dispose();

    private static void SetState(CBplayer player, float shape, float mood, float teammates, float coach)
    {
        (player.State.physical_state, player.State.mood) = (shape, mood);
        (player.State.trust_teammates, player.State.trust_coach) = (teammates, coach);
    }

    [Theory]
    [InlineData(N_BPLAYER_POSITION.PointGuard, 49, 65, 20)]
    [InlineData(N_BPLAYER_POSITION.ShootingGuard, 51.5f, 63.333f, 43.333f)]
    [InlineData(N_BPLAYER_POSITION.Forward, 52.75f, 63.333f, 46.667f)]
    [InlineData(N_BPLAYER_POSITION.PowerForward, 44, 51.667f, 35)]
    [InlineData(N_BPLAYER_POSITION.Center, 44.625f, 47.5f, 42.5f)]
    [InlineData((N_BPLAYER_POSITION)6, 11.5f, 0, 0)]
    public void Each_position_counts_its_own_attributes(N_BPLAYER_POSITION position, float rating, float attack, float defence)
    {
        var player = world.Player(null, position: position);
        SetState(player, 99, 99, 99, 99);
        var data = player.Data;
        (data.speed, data.resistance, data.steal, data.throw1, data.throw2) = (10, 20, 30, 40, 50);
        (data.throw3, data.pass, data.dribling, data.mark, data.power) = (60, 70, 80, 90, 15);
        (data.jump, data.rebound, data.dunk, data.fight, data.block) = (25, 35, 45, 55, 65);
        Assert.Equal(rating, GetBplayerAverageWithoutCurrentState(player), 0.001f);
        Assert.Equal(rating, DAO_Bplayer_data.GetBplayerParameterValue(data, BplayerParamType.None), 0.001f);
        Assert.Equal(attack, GetBplayerAverageAttackByPosition(player, N_BPLAYER_POSITION.None), 0.001f);
        Assert.Equal(defence, GetBplayerAverageDefenseByPosition(player, N_BPLAYER_POSITION.None), 0.001f);
    }

    [Theory]
    [InlineData(20, 99, 99, 99, -8)]
    [InlineData(20.5f, 99, 99, 99, -5)]
    [InlineData(60, 99, 99, 99, -3)]
    [InlineData(80, 99, 99, 99, -1)]
    [InlineData(80.5f, 90, 90, 60, -1)]
    [InlineData(30, 20, 10, 30, -13)]
    public void Low_shape_and_morale_cost_rating(float shape, float mood, float teammates, float coach, float penalty)
    {
        var player = world.Player(null, position: N_BPLAYER_POSITION.Center, rating: 80);
        SetState(player, shape, mood, teammates, coach);
        player.Data.center = 85.9f;
        Assert.Equal(80 + penalty, GetBplayerAverageWithCurrentState(player));
        Assert.Equal((80 + penalty) * 85, GetBplayerAverageLineupByPosition(player, N_BPLAYER_POSITION.None));
        Assert.Equal(80 + penalty, GetBplayerAverageAttackByPosition(player, N_BPLAYER_POSITION.PointGuard));
    }

    [Theory, InlineData("2007-10-01", 76), InlineData("2000-09-30", 70.75f), InlineData("1999-10-01", 70), InlineData("1990-10-01", 70)]
    public void Youth_raises_the_price(string born, float rating) =>
        Assert.Equal(rating, GetAveragePoweredByAge(world.Player(null, born: born, position: N_BPLAYER_POSITION.Center, rating: 70)));

    [Fact]
    public void A_rated_squad_goes_from_the_best_down_and_equals_stay_in_order()
    {
        var team = world.Team();
        CBplayer[] squad = [.. new[] { 60f, 80, 70, 80, 50 }.Select(rating => world.Player(team, position: N_BPLAYER_POSITION.Forward, rating: rating))];
        world.Player(team, junior: true, rating: 99);
        IEnumerable<CBplayer> Rated(bool resize) =>
            GetPlayersFromTeamOrderedByAverageType(team.id, BplayerAverageType.withoutCurrentState, resize, false).Select(rated => rated.bPlayer);
        Assert.Equal([squad[1], squad[3], squad[2], squad[0], squad[4]], Rated(resize: false));
        Assert.Equal([squad[1], squad[3], squad[2]], Rated(resize: true));
        Assert.Null(GetBestPlayerFromTeamByAverageType(99, BplayerAverageType.attack, false));
    }

    [Fact]
    public void A_player_without_his_row_rates_0_and_is_logged()
    {
        var player = world.Player(null);
        DAO_Delete.Bplayer_data(player.Data);
        Assert.True(player.HasData);
        player.SetData(null);
        Assert.Equal((0, 0, false), (GetBplayerAverageWithoutCurrentState(player), GetBplayerAverageLineupByPosition(player, 0), player.HasData));
        Assert.Equal(["[BD] bPlayer  PLAYER 1 id 1 with NO Data!", "[Generation] bPlayer  PLAYER 1 id 1 with NO Data!"],
            world.Lines.Where(line => line.Contains("NO Data")));
    }
}
