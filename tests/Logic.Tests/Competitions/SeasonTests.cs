namespace Benchside.Logic.Tests;

public sealed class SeasonTests
{
    [Theory]
    [InlineData(1)]
    [InlineData(2, "united_states", "spain", "serbia", "lithuania", "poland")]
    public void Seasons_follow_one_another_without_a_fault(long seed, params string[] absent)
    {
        using var test = new TestGame();
        var runner = new SeasonRunner(test.Stage, seed + long.Parse(Environment.GetEnvironmentVariable("SEED") ?? "0"), absent);
        for (int season = 0; season < int.Parse(Environment.GetEnvironmentVariable("SEASONS") ?? "6"); season++)
            runner.PlaySeason();
        Assert.Empty(runner.Faults);
    }
}
