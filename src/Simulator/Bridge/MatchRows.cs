namespace Benchside.Simulator;

/// <summary>What a match that was played has left in the game's tables.</summary>
/// <param name="Players">Box scores of both sides by player.</param>
public sealed record MatchRows(CStats_match Match, Dictionary<long, CStats_match_bplayer> Players);
