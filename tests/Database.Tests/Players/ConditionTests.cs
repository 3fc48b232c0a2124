using static Benchside.Database.DAO_Bplayer_state;

namespace Benchside.Database.Tests;

public sealed class ConditionTests : IDisposable
{
    private readonly TinyWorld world = new("2025-10-01");

    public ConditionTests()
    {
        world.Balance(N_BALANCE_KEY.Bplayer_Shape_Low, 60);
        world.Balance(N_BALANCE_KEY.Bplayer_Morale_Low_New_Threshold, 35);
    }

    public void Dispose() => world.Dispose();

    [Theory]
    [InlineData(1, "2025-10-02", 99, true, true)]
    [InlineData(1, "2025-10-01 06:00", 99, true, true)]
    [InlineData(1, "2025-10-01", 99, false, false)]
    [InlineData(0, "2025-10-02", 60, false, false)]
    [InlineData(-1, "2025-10-02", 59.9f, false, true)]
    public void An_injury_lasts_until_its_date(long injury, string until, float shape, bool isInjured, bool isLow)
    {
        var team = world.Team();
        var (player, junior) = (world.Player(team), world.Player(team, junior: true));
        foreach (var state in new[] { player.State, junior.State })
            (state.id_injury, state.date_injury, state.physical_state) = (injury, DateTime.Parse(until), shape);
        Assert.Equal((isInjured, isLow), (IsBplayer_injured(player), IsBplayerShapeLow(player.State)));
        Assert.Equal(injury != 0 ? [player.State, junior.State] : [], GetInjuriedBplayers_All());
        Assert.Equal([KeyValuePair.Create(player.id, isLow)], IsBplayerShapeLow_ByTeam([new(player, 1), new(player, 2)]));

        DAO_Insert.Bplayer_injury_treatment(new() { id_bplayer = junior.id });
        DAO_Insert.Bplayer_injury_treatment(new() { id_bplayer = junior.id });
        int count = isInjured ? 1 : 0;
        Assert.Equal((count, count), (NumInjuriedbplayers_FromTeam(team.id), DAO_Bplayer_injury_treatment.NumBplayersInTreatment_FromTeam(team.id)));
    }

    /// <summary>What training gives and a match takes; the last two for computer clubs.</summary>
    [Theory]
    [InlineData(99.5f, 2, 1, 1.990f, 1, 2.026f)]
    [InlineData(0, 2, 2, 1, 5.211f, -6.421f)]
    [InlineData(100, -10, 1, -10, 1, -20.526f)]
    [InlineData(61, -10, 1, -6.861f, 1, -2)]
    [InlineData(99, -1, 1, -0.990f, 1, -2)]
    public void Shape_changes_along_its_curves(float shape, float delta, float gain, float loss, float gainOfOthers, float lossOfOthers)
    {
        var state = new CBplayer_state { physical_state = shape };
        Assert.Equal(gain, GetPhysicalState_Increment(state, delta), 0.001f);
        Assert.Equal(loss, GetPhysicalState_Decrement(state, delta), 0.001f);
        Assert.Equal(gainOfOthers, GetPhysicalState_Increment_IA(state, delta), 0.001f);
        Assert.Equal(Math.Min(-2, lossOfOthers), GetPhysicalState_Decrement_IA(state, delta), 0.001f);
    }

    [Fact]
    public void Requests_count_whatever_the_mood()
    {
        var state = new CBplayer_state { mood = 35, trust_coach = 35, trust_teammates = 35 };
        Assert.Equal((false, false, false), (IsPlayerMoralLow(state), IsPlayerMoodLow(state), IsThereAnyActiveMeetingRequest(state)));
        (state.trust_teammates, state.is_trust_coach_requested, state.is_trust_coach_meeting_requested) = (34, true, true);
        Assert.Equal((true, true, true), (IsPlayerMoralLow(state), IsPlayerMoodLow(state), IsThereAnyActiveMeetingRequest(state)));
    }
}
