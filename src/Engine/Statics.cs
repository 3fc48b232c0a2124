namespace Benchside.Engine;

/// <summary>
/// Much of the game is static by design. Whoever keeps state that way says here how to forget it, so that a test
/// begins as a fresh program does.
/// </summary>
public static class Statics
{
    private static readonly List<Action> Resets = [];
    private static readonly Lock Gate = new();

    /// <summary>Called once by each class, from its static constructor.</summary>
    public static void OnReset(Action reset)
    {
        lock (Gate)
            Resets.Add(reset);
    }

    public static void Reset()
    {
        Action[] resets;
        lock (Gate)
            resets = [.. Resets];
        foreach (var reset in resets)
            reset();
    }
}
