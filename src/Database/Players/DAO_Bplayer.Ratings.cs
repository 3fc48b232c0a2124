namespace Benchside.Database;

/// <summary>How good a player is. Ratings run from 0 to 100 and are never stored.</summary>
public static partial class DAO_Bplayer
{
    /// <summary>A player with one of his ratings; lists of these go from the best down.</summary>
    public sealed record CBplayerAverage(CBplayer bPlayer, float average);

    /// <summary>How many players count where a squad is cut to its best.</summary>
    public static int NUM_PLAYERS_AVERAGES => (int)DAO_BALANCE.GetValue(N_BALANCE_KEY.TeamAverage_MaxPlayers);

    /// <summary>The rating in full shape and good mood, by which clubs and contracts value a player.</summary>
    public static float GetBplayerAverageWithoutCurrentState(CBplayer? bPlayer, N_BPLAYER_POSITION position = N_BPLAYER_POSITION.None) => throw new NotImplementedException();

    /// <summary>The same from the row alone, which does not know the natural position.</summary>
    public static float GetBplayerAverageWithoutCurrentState(CBplayer_data? bplayerData, N_BPLAYER_POSITION position) => throw new NotImplementedException();

    public static float GetBplayerAverage_Generic(CBplayer_data? data) => throw new NotImplementedException();

    public static float GetBplayerAverageWithCurrentState(CBplayer? bPlayer) => throw new NotImplementedException();

    /// <summary>What a low physical state or morale adds to a rating: 0 or less.</summary>
    public static float GetBplayerPenaltyCurrentState(float value) => throw new NotImplementedException();

    public static float GetBPlayerPhysicalState(CBplayer? bPlayer) => throw new NotImplementedException();

    public static float GetBplayerMorale(CBplayer? bPlayer) => throw new NotImplementedException();

    public static float GetBplayerAveragePhysical(CBplayer? bPlayer) => throw new NotImplementedException();

    public static float GetBplayerAverageMental(CBplayer? bPlayer) => throw new NotImplementedException();

    public static float GetBplayerAverageAttackByPosition(CBplayer? bPlayer, N_BPLAYER_POSITION position) => throw new NotImplementedException();

    public static float GetBplayerAverageDefenseByPosition(CBplayer? bPlayer, N_BPLAYER_POSITION position) => throw new NotImplementedException();

    /// <summary>The rating with a bonus for youth, by which computer clubs buy and sell.</summary>
    public static float GetAveragePoweredByAge(CBplayer? bPlayer) => throw new NotImplementedException();

    /// <summary>Draws a random part at every call.</summary>
    public static float GetBplayerAverageMockDraft(CBplayer? bPlayer) => throw new NotImplementedException();

    /// <summary>The present rating times the aptitude for the position: a hundred times the scale of the others.</summary>
    public static float GetBplayerAverageLineupByPosition(CBplayer? bPlayer, N_BPLAYER_POSITION position) => throw new NotImplementedException();

    /// <summary>The aptitude for a position in per cent; 0 for none.</summary>
    public static short GetAverageMultiplierByPosition(CBplayer? bplayer, N_BPLAYER_POSITION position) => throw new NotImplementedException();

    public static short GetBplayerPositionValue(CBplayer? bPlayer, N_BPLAYER_POSITION position) => GetAverageMultiplierByPosition(bPlayer, position);

    /// <summary>The squad, best first; equals stay in row order.</summary>
    /// <param name="resize">Keeps only the <see cref="NUM_PLAYERS_AVERAGES"/> best.</param>
    public static CBplayerAverage[] GetPlayersFromTeamOrderedByAverageType(long id_Team, BplayerAverageType averageType, bool resize, bool junior) => throw new NotImplementedException();

    public static CBplayer? GetBestPlayerFromTeamByAverageType(long id_Team, BplayerAverageType averageType, bool junior) => throw new NotImplementedException();

    /// <summary>Whether the attribute is one of the six that matter most at his natural position.</summary>
    public static bool IsParamBplayerPosition(CBplayer? bPlayer, BplayerParamType param) => throw new NotImplementedException();

    /// <summary>The group to which an attribute belongs.</summary>
    public static BplayerAverageType GetAverageTypeFromParameter(BplayerParamType parameter) => throw new NotImplementedException();
}
