namespace Benchside.Database;

/// <summary>A place in a leader list.</summary>
/// <param name="bPlayer">Null when the player is gone.</param>
/// <param name="stat">A total or an average per match, as the list says.</param>
public sealed record CBplayerStat(CBplayer? bPlayer, float stat, int matches);
