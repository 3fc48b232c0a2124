/*
 * Checks that a log line carries its filter and, where a sender is given, its class in brackets,
 * while the Dependency filter and the undefined filter 99 write nothing.
 */
namespace Benchside.Foundation.Tests;

public sealed class ULogTests
{
    [Fact]
    public void Lines_carry_filter_and_class_and_the_registry_is_silent()
    {
        using var game = new TestGame();
        ULog.Log("a");
        ULog.Log(ULogFilter.Market, "b");
        ULog.Error(this, ULogFilter.Game, "c");
        ULog.Log(ULogFilter.Dependency, "d");
        ULog.Log((ULogFilter)99, "e");
        Assert.Equal(["[None] a", "[Market] b", "[Game] [ULogTests] c"], game.Lines);
        // An empty class name still gets its brackets.
        Assert.Equal("[UI] [] f", ULog.GenerateText("", ULogFilter.UI, "f"));
    }
}
