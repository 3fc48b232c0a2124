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
        out (N_BPLAYER_POSITION position, short aptitude) second)
    {
        (first, second) = (default, default);
        var byAptitude = PositionsByName
            .Select(position => (position, aptitude: GetBplayerPositionValue(bPlayer, position)))
            .OrderByDescending(entry => entry.aptitude);
        foreach (var entry in byAptitude)
        {
            if (entry.position == bPlayer.Position)
                first = entry;
            else
                second = entry;
            if (first != default && second != default)
                return;
        }
    }

    /// <summary>All five, best first. The natural one counts ten times.</summary>
    public static N_BPLAYER_POSITION[] GetPlayerPositionsOrderedByQuality(long id_bplayer)
    {
        var player = GetBplayer(id_bplayer);
        N_BPLAYER_POSITION[] positions = [.. CourtPositions];
        // The number of the position, below 8, decides between equals.
        Array.Sort(Array.ConvertAll(positions,
            position => (int)position - 8 * GetBplayerPositionValue(player, position) * (position == player?.Position ? 10 : 1)),
            positions);
        return positions;
    }

    /// <summary>False while he is injured.</summary>
    public static bool CanBeAligned(CBplayer? bplayer) => !DAO_Bplayer_state.IsBplayer_injured(bplayer);

    public static CBplayerAverage? GetBestBplayerPositionFromArray(
        CBplayerAverage[] bPlayersAverage, N_BPLAYER_POSITION position, bool checkCanBeAligned) =>
        Array.Find(bPlayersAverage, rated => rated.bPlayer.Position == position && (!checkCanBeAligned || CanBeAligned(rated.bPlayer)));

    /// <param name="checkCanBeAligned">Passes injured players over as long as others fit.</param>
    public static CBplayerAverage?[] GetStartersBplayersFromArray(CBplayerAverage[] bPlayersAverage, bool checkCanBeAligned)
    {
        CBplayerAverage?[] starters =
            [.. CourtPositions.Select(position => GetBestBplayerPositionFromArray(bPlayersAverage, position, checkCanBeAligned))];
        CheckStarters(bPlayersAverage, starters);
        return starters;
    }

    public static CBplayerAverage?[] GetStartersBplayersFromTeam_ByBplayerList(CBplayerAverage[] bPlayersAverage, bool checkCanBeAligned) =>
        GetStartersBplayersFromArray(bPlayersAverage, checkCanBeAligned);

    /// <summary>Fills empty places with healthy players who are second best there, then with who is left.</summary>
    public static void CheckStarters(CBplayerAverage[] bPlayersAverage, CBplayerAverage?[] startersBplayers)
    {
        FillEmpty(bPlayersAverage, startersBplayers, (player, position) =>
        {
            if (!CanBeAligned(player))
                return false;
            GetPlayerBestPositions(player, out var first, out var second);
            return first.position == position || second.position == position;
        });
        FillEmptyPositions(bPlayersAverage, startersBplayers);
    }

    /// <summary>Fills empty places with who is left, injured or not.</summary>
    public static void FillEmptyPositions(CBplayerAverage[] bPlayersAverage, CBplayerAverage?[] startersBplayers) =>
        FillEmpty(bPlayersAverage, startersBplayers, (_, _) => true);

    /// <summary>Takes out one entry for each player to remove.</summary>
    public static CBplayerAverage[] RemoveBplayersFromArray(CBplayerAverage[] allBplayers, CBplayerAverage?[] bPlayersToRemove)
    {
        var left = allBplayers.ToList();
        foreach (var gone in bPlayersToRemove)
            if (gone is not null && left.FindIndex(rated => rated.bPlayer.id == gone.bPlayer.id) is >= 0 and var at)
                left.RemoveAt(at);
        return [.. left];
    }

    /// <summary>The five chosen from those who don't start.</summary>
    public static CBplayerAverage?[] GetSecondStartersBplayersFromTeam_ByBplayerList(CBplayerAverage[] bPlayersAverage) =>
        GetStartersBplayersFromArray(RemoveBplayersFromArray(bPlayersAverage, GetStartersBplayersFromArray(bPlayersAverage, true)), true);

    public static CBplayerAverage?[] GetStartersBplayersFromTeam_ByAverageType(
        long id_Team, BplayerAverageType averageType, bool junior, bool resize) =>
        GetStartersBplayersFromArray(GetPlayersFromTeamOrderedByAverageType(id_Team, averageType, resize, junior), true);

    public static CBplayerAverage?[] GetSecondStartersBplayersFromTeam_ByAverageType(
        long id_Team, BplayerAverageType averageType, bool junior, bool resize) =>
        GetSecondStartersBplayersFromTeam_ByBplayerList(GetPlayersFromTeamOrderedByAverageType(id_Team, averageType, resize, junior));

    public static CBplayerAverage[] GetBenchBplayersFromTeamByAverageType(long id_Team, BplayerAverageType averageType, bool junior)
    {
        var squad = GetPlayersFromTeamOrderedByAverageType(id_Team, averageType, true, junior);
        return RemoveBplayersFromArray(squad, GetStartersBplayersFromArray(squad, true));
    }

    /// <summary>The players named for the match, by their place in the line-up.</summary>
    public static List<CBplayer> GetLineupMeetingForMatch(long id_team) =>
        [.. MeetingOf(id_team).Select(row => GetBplayer(row.id_bplayer)).OfType<CBplayer>()];

    public static CBplayer? GetBplayerFromLineUpByPos(long id_team, N_BPLAYER_POSITION position) =>
        MeetingOf(id_team).FirstOrDefault(row => row.num_position == (short)position) is { } row ? GetBplayer(row.id_bplayer) : null;

    public static List<CBplayer> GetPlayersFromTeamByPosition(long id_team, N_BPLAYER_POSITION position, bool isJunior) =>
        [.. GetPlayersFromTeam(id_team, isJunior, player => player.Position == position)];

    /// <summary>
    /// For each position, at index 0 to 4, the player of the lowest rating powered by age, that rating and the number of
    /// players. A position without players has null, the largest float and 0.
    /// </summary>
    public static void GetWorstPlayersForEachPositionFromTeam(long id_team, [NotNull] ref CBplayer?[]? worstPlayerByPosition,
        [NotNull] ref float[]? worstAverageByPosition, [NotNull] ref int[]? countPlayersByPosition, bool isJunior)
    {
        Array.Clear(worstPlayerByPosition ??= new CBplayer[5]);
        Array.Fill(worstAverageByPosition ??= new float[5], float.MaxValue);
        Array.Clear(countPlayersByPosition ??= new int[5]);
        foreach (var player in GetPlayersFromTeam(id_team, isJunior))
        {
            int at = player.n_bplayer_position - 1;
            if (at is < 0 or > 4)
                continue;
            countPlayersByPosition[at]++;
            float average = GetAveragePoweredByAge(player);
            if (average < worstAverageByPosition[at])
                (worstAverageByPosition[at], worstPlayerByPosition[at]) = (average, player);
        }
    }

    private static readonly N_BPLAYER_POSITION[] CourtPositions =
        [.. Enum.GetValues<N_BPLAYER_POSITION>().Where(position => position != N_BPLAYER_POSITION.None)];

    /// <summary>Breaks ties between aptitudes.</summary>
    private static readonly N_BPLAYER_POSITION[] PositionsByName = [.. CourtPositions.OrderBy(position => position.ToString())];

    private static void FillEmpty(CBplayerAverage[] players, CBplayerAverage?[] starters, Func<CBplayer, N_BPLAYER_POSITION, bool> fits)
    {
        if (!starters.Contains(null))
            return;
        var left = RemoveBplayersFromArray(players, starters).ToList();
        for (int i = 0; i < starters.Length; i++)
            if (starters[i] is null && left.FindIndex(rated => fits(rated.bPlayer, CourtPositions[i])) is >= 0 and var at)
            {
                starters[i] = left[at];
                left.RemoveAt(at);
            }
    }

    private static IEnumerable<CTeam_lineup_position> MeetingOf(long id_team) =>
        DAO_Team_lineup_position.GetMeetingFromTeam(id_team).Where(row => row.aligned && row.id_bplayer > 0);
}
