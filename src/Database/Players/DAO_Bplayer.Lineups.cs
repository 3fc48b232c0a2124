using System.Diagnostics.CodeAnalysis;

namespace Benchside.Database;

/// <summary>
/// Five starters, five behind them, and the bench. Rated lists are taken in their order; a five has one entry for each
/// position, from point guard to center, and an entry is null only when the players have run out.
/// </summary>
public static partial class DAO_Bplayer
{
    /// <param name="first">The natural position.</param>
    /// <param name="second">The one just above it in aptitude, or just below when it is the best.</param>
    public static void GetPlayerBestPositions(CBplayer bPlayer, out (N_BPLAYER_POSITION position, short aptitude) first,
        out (N_BPLAYER_POSITION position, short aptitude) second) => throw new NotImplementedException();

    /// <summary>All five, best first. The natural one counts ten times.</summary>
    public static N_BPLAYER_POSITION[] GetPlayerPositionsOrderedByQuality(long id_bplayer) => throw new NotImplementedException();

    /// <summary>False while he is injured.</summary>
    public static bool CanBeAligned(CBplayer? bplayer) => throw new NotImplementedException();

    public static CBplayerAverage? GetBestBplayerPositionFromArray(CBplayerAverage[] bPlayersAverage, N_BPLAYER_POSITION position, bool checkCanBeAligned) => throw new NotImplementedException();

    /// <param name="checkCanBeAligned">Leaves injured players out as long as healthy ones fit.</param>
    public static CBplayerAverage?[] GetStartersBplayersFromArray(CBplayerAverage[] bPlayersAverage, bool checkCanBeAligned) => throw new NotImplementedException();

    public static CBplayerAverage?[] GetStartersBplayersFromTeam_ByBplayerList(CBplayerAverage[] bPlayersAverage, bool checkCanBeAligned) =>
        GetStartersBplayersFromArray(bPlayersAverage, checkCanBeAligned);

    /// <summary>Fills empty places with healthy players whose second position it is, then with who is left.</summary>
    public static void CheckStarters(CBplayerAverage[] bPlayersAverage, CBplayerAverage?[] startersBplayers) => throw new NotImplementedException();

    /// <summary>Fills empty places with who is left, injured or not.</summary>
    public static void FillEmptyPositions(CBplayerAverage[] bPlayersAverage, CBplayerAverage?[] startersBplayers) => throw new NotImplementedException();

    public static CBplayerAverage[] RemoveBplayersFromArray(CBplayerAverage[] allBplayers, CBplayerAverage?[] bPlayersToRemove) => throw new NotImplementedException();

    /// <summary>The five chosen from those who don't start.</summary>
    public static CBplayerAverage?[] GetSecondStartersBplayersFromTeam_ByBplayerList(CBplayerAverage[] bPlayersAverage) => throw new NotImplementedException();

    public static CBplayerAverage?[] GetStartersBplayersFromTeam_ByAverageType(long id_Team, BplayerAverageType averageType, bool junior, bool resize) => throw new NotImplementedException();

    public static CBplayerAverage?[] GetSecondStartersBplayersFromTeam_ByAverageType(long id_Team, BplayerAverageType averageType, bool junior, bool resize) => throw new NotImplementedException();

    public static CBplayerAverage[] GetBenchBplayersFromTeamByAverageType(long id_Team, BplayerAverageType averageType, bool junior) => throw new NotImplementedException();

    /// <summary>The players named for the match, by their place in the line-up.</summary>
    public static List<CBplayer> GetLineupMeetingForMatch(long id_team) => throw new NotImplementedException();

    public static CBplayer? GetBplayerFromLineUpByPos(long id_team, N_BPLAYER_POSITION position) => throw new NotImplementedException();

    public static List<CBplayer> GetPlayersFromTeamByPosition(long id_team, N_BPLAYER_POSITION position, bool isJunior) => throw new NotImplementedException();

    /// <summary>
    /// For each position, at index 0 to 4, the player of the lowest rating powered by age, that rating and the number of
    /// players. A position without players has null, the largest float and 0.
    /// </summary>
    public static void GetWorstPlayersForEachPositionFromTeam(long id_team, [NotNull] ref CBplayer?[]? worstPlayerByPosition,
        [NotNull] ref float[]? worstAverageByPosition, [NotNull] ref int[]? countPlayersByPosition, bool isJunior) => throw new NotImplementedException();
}
