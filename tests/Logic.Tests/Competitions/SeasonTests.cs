namespace Benchside.Logic.Tests;

public sealed class SeasonTests
{
    [Theory]
    [InlineData(1, 6)]
    [InlineData(2, 3, "united_states", "spain", "serbia", "lithuania", "poland")]
    public void Seasons_follow_one_another_without_a_fault(long seed, int seasons, params string[] absent)
    {
        using var test = new TestGame();
        var runner = new SeasonRunner(test.Stage, seed, absent);
        for (int season = 0; season < seasons; season++)
            runner.PlaySeason();
        Assert.Empty(runner.Faults);
    }
}
