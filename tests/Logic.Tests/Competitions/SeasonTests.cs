namespace Benchside.Logic.Tests;

public sealed class SeasonTests
{
    [Theory]
    [InlineData(1, 6, 2)]
    [InlineData(2, 3, 21, "united_states", "spain", "serbia", "lithuania", "poland")]
    public void Seasons_follow_one_another_without_a_fault(long seed, int seasons, long id_league, params string[] absent)
    {
        using var test = new TestGame();
        var runner = new SeasonRunner(test.Stage, seed, id_league, absent);
        for (int season = 0; season < seasons; season++)
            runner.PlaySeason();
        Assert.Empty(runner.Faults);
    }
}
