namespace Benchside.Logic.Tests;

public sealed class SeasonTests
{
    [Fact]
    public void Seasons_follow_one_another_without_a_fault()
    {
        using var test = new TestGame();
        var runner = new SeasonRunner(test.Stage, 1);
        for (int season = 0; season < 6; season++)
            runner.PlaySeason();
        Assert.Empty(runner.Faults);
    }
}
