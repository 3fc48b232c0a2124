namespace Benchside.Game;

internal static class Program
{
    private static void Main() => ULog.Log(ULogFilter.General, $"Benchside: {new BasketData().Dynamic.Count} tables of game state");
}
