namespace Benchside.Simulator;

/// <summary>The texts of the play-by-play, in the language of the game.</summary>
/// <param name="find">Answers a key that it doesn't know with the key itself.</param>
public sealed class CLocaleManager(Func<string, string?> find)
{
    /// <returns>False, and an empty text, for a key without one.</returns>
    public bool getLiteral(string key, out string wValue)
    {
        wValue = find(key) is { } text && text != key ? text : "";
        return wValue.Length > 0;
    }
}
