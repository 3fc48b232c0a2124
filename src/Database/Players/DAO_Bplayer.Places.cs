namespace Benchside.Database;

/// <summary>Whether a player counts as a foreigner.</summary>
public static partial class DAO_Bplayer
{
    /// <param name="competition">Null for the club's league.</param>
    public static N_BPLAYER_PLACE GetBplayerPlace(CBplayer? bplayer, CTEAM team, CCOMPETITION? competition = null) => throw new NotImplementedException();

    public static bool IsNationalPlace(CBplayer? bplayer, CTEAM team, CCOMPETITION? competition = null) =>
        GetBplayerPlace(bplayer, team, competition) is N_BPLAYER_PLACE.National or N_BPLAYER_PLACE.Formation;

    public static string GetBplayerPlaceLiteral(N_BPLAYER_PLACE place) => throw new NotImplementedException();
}
