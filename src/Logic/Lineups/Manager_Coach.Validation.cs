namespace Benchside.Logic;

/// <content>Keeps line-ups in shape, and tells which rule of the next match they break.</content>
public sealed partial class Manager_Coach
{
    /// <summary>So many minutes less than he expects, and nobody can call it rotation.</summary>
    private const int NeglectedMinutes = 15;

    /// <summary>Of his ability, in per cent, that he must at least show at a position that isn't his.</summary>
    private const int LeastAptitude = 50;

    /// <summary>
    /// Repairs what needs no decision (players who left or came, gaps on the bench) and answers the first rule that the
    /// line-up breaks.
    /// </summary>
    public HOME_BLOCK_TYPE Lineup_ValidatePositions(long id_team)
    {
        var rows = DAO_Team_lineup_position.GetLineupFromTeam(id_team);
        if (rows.Count == 0)
        {
            Lineup_GenerateFirstTime(id_team);
            return HOME_BLOCK_TYPE.None;
        }
        var players = SeniorsOf(id_team);
        Tidy(id_team, rows, players);
        return BrokenRules(id_team, rows, players, ValidateJerseyNumbers).FirstOrDefault();
    }

    /// <summary>
    /// Every rule that the line-up would break in the next match as it stands. Nothing is repaired, so that it may be asked while
    /// the user changes it.
    /// </summary>
    public static List<HOME_BLOCK_TYPE> Lineup_GetWarnings(long id_team)
    {
        var players = SeniorsOf(id_team);
        var rows = DAO_Team_lineup_position.GetLineupFromTeam(id_team).FindAll(row => players.ContainsKey(row.id_bplayer));
        List<HOME_BLOCK_TYPE> warnings = [.. BrokenRules(id_team, rows, players, AreJerseyNumbersValid)];
        if (DAO_Match.GetNextMatchWithOffset(id_team, 0) is { } match && rows.TrueForAll(row => !row.aligned
            || DAO_Bplayer.CanBeAligned(players[row.id_bplayer]) || players[row.id_bplayer].State.date_injury <= match.date.Date))
            warnings.Remove(HOME_BLOCK_TYPE.InjuriedPlayer);
        if (DAO_TEAM.GetFreePlaces(id_team, false) < 0)
            warnings.Add(HOME_BLOCK_TYPE.TooManyPlayers);
        return warnings;
    }

    /// <summary>Who plays the whole match, as after many small repairs of the plan. Null for nobody.</summary>
    public static CBplayer? Lineup_FindRestless(long id_team)
    {
        int length = DAO_COMPETITION.GetMatch_QuarterMinutes(null) * DAO_COMPETITION.GetMatch_TotalQuarters(null);
        return DAO_Team_lineup_position.GetLineupFromTeam(id_team).Find(row => row.aligned && row.id_bplayer > 0 && row.minutes >= length) is { } restless
            ? DAO_Bplayer.GetBplayer(restless.id_bplayer) : null;
    }

    /// <summary>Who starts where he hardly knows how to play, as a point guard at centre. Null for nobody.</summary>
    public static CBplayer? Lineup_FindMisplaced(long id_team) =>
        DAO_Team_lineup_position.GetLineupFromTeam(id_team).Where(row => row.num_position <= Starters)
            .Select(row => (Player: DAO_Bplayer.GetBplayer(row.id_bplayer), Position: (N_BPLAYER_POSITION)row.num_position))
            .FirstOrDefault(starter =>
                starter.Player is not null && DAO_Bplayer.GetAverageMultiplierByPosition(starter.Player, starter.Position) < LeastAptitude).Player;

    /// <summary>Who is dressed, but misses most of the minutes that he expects, as after a change of places. Null for nobody.</summary>
    public static (CBplayer Player, int Wanted, int Planned)? Lineup_FindNeglected(long id_team)
    {
        var wishes = DAO_Bplayer_contract.GetSuggestedMinutesForMyTeam(id_team, false);
        return DAO_Team_lineup_position.GetMeetingFromTeam(id_team)
            .Select(row => (Player: DAO_Bplayer.GetBplayer(row.id_bplayer), Wanted: wishes.GetValueOrDefault(row.id_bplayer), Planned: (int)row.minutes))
            .Where(man => man.Player is not null && man.Wanted - man.Planned >= NeglectedMinutes && !DAO_Bplayer_state.IsBplayerShapeLow(man.Player.State))
            .OrderByDescending(man => man.Wanted - man.Planned).Select(man => ((CBplayer, int, int)?)(man.Player!, man.Wanted, man.Planned)).FirstOrDefault();
    }

    private static IEnumerable<HOME_BLOCK_TYPE> BrokenRules(
        long id_team, List<CTeam_lineup_position> rows, Dictionary<long, CBplayer> players, Predicate<long> areNumbersValid)
    {
        if (rows.Exists(row => row.aligned && row.id_bplayer > 0 && !DAO_Bplayer.CanBeAligned(players[row.id_bplayer])))
            yield return HOME_BLOCK_TYPE.InjuriedPlayer;
        var count = Count(rows, players, PlacesIn(id_team));
        bool numbersAreValid = areNumbersValid(id_team);
        var competition = DAO_COMPETITION.GetNextMatchCompetition(id_team);
        if (count.Aligned < MinMeetPlayers)
            yield return HOME_BLOCK_TYPE.LowAlignedNumber;
        if (count.Aligned > MaxMeetPlayers)
            yield return HOME_BLOCK_TYPE.HighAlignedNumber;
        if (!numbersAreValid)
            yield return HOME_BLOCK_TYPE.JerseyNumbersIncidence;
        if (count.National < DAO_COMPETITION.GetCompetition_MinNationalBplayers(competition))
            yield return HOME_BLOCK_TYPE.LowNationalNumber;
        if (count.Foreign > DAO_COMPETITION.GetCompetition_MaxForeignBplayers(competition))
            yield return HOME_BLOCK_TYPE.HighForeignNumber;
        if (count.Minutes != DAO_COMPETITION.GetMatch_TotalMinutes(RulesOfMinutes(id_team, competition)))
            yield return HOME_BLOCK_TYPE.UnassignedMinutes;
    }

    /// <summary>Who is dressed, then the others, each without gaps.</summary>
    private static readonly Comparer<CTeam_lineup_position> BenchOrder = Comparer<CTeam_lineup_position>.Create((a, b) =>
        a.aligned != b.aligned ? b.aligned.CompareTo(a.aligned)
        : (a.id_bplayer == 0) != (b.id_bplayer == 0) ? (a.id_bplayer == 0).CompareTo(b.id_bplayer == 0)
        : a.num_position != b.num_position ? a.num_position.CompareTo(b.num_position)
        : a.id.CompareTo(b.id));

    /// <summary>Bench without gaps, only players of the club, each once, and everybody somewhere.</summary>
    private static void Tidy(long id_team, List<CTeam_lineup_position> rows, Dictionary<long, CBplayer> players)
    {
        int limit = MaxMeetPlayers;
        if (rows.Count > Starters)
            rows.Sort(Starters, rows.Count - Starters, BenchOrder);
        var seen = new HashSet<long>(players.Count);
        for (int i = 0; i < rows.Count; i++)
        {
            var row = rows[i];
            if (i >= Starters)
                row.UpdateNum_position((short)(i + 1));
            bool isDressed = row.num_position <= Math.Max(Starters, limit);
            row.UpdateAligned(isDressed);
            if (!isDressed)
                row.UpdateMinutes(0);
            if (row.id_bplayer != 0 && (!players.ContainsKey(row.id_bplayer) || !seen.Add(row.id_bplayer)))
                Empty(row);
        }
        while (rows.Count < Math.Max(players.Count, MaxPlayers + 3))
            rows.Add(AddRow(id_team, rows.Count + 1, rows.Count + 1 <= limit));
        if (seen.Count == players.Count)
            return;
        var free = new Queue<CTeam_lineup_position>(rows.Where(row => row.id_bplayer == 0).OrderBy(row => row.aligned));
        foreach (var player in players.Values)
            if (!seen.Contains(player.id) && free.TryDequeue(out var row))
                row.UpdateId_bplayer(player.id);
    }

    private static CTeam_lineup_position AddRow(long id_team, int slot, bool aligned)
    {
        var row = new CTeam_lineup_position { id_team = id_team, num_position = (short)slot, aligned = aligned };
        DAO_Insert.Team_lineup_position(row);
        return row;
    }

    /// <summary>What the dressed players add up to.</summary>
    public void Lineup_CheckRestrictions(
        long id_team, Dictionary<long, CBplayer> teamPlayers, out int minutesSum, out int totalAligned, out int foreignAligned, out int nationalAligned) =>
        (minutesSum, totalAligned, foreignAligned, nationalAligned) = Count(DAO_Team_lineup_position.GetLineupFromTeam(id_team), teamPlayers,
            PlacesIn(id_team)) switch
        {
            var count => (count.Minutes, count.Aligned, count.Foreign, count.National),
        };

    private static SquadCount Count(List<CTeam_lineup_position> rows, Dictionary<long, CBplayer> players, Func<CBplayer, N_BPLAYER_PLACE> placeOf)
    {
        var count = new SquadCount();
        foreach (var row in rows)
        {
            if (!row.aligned || row.id_bplayer == 0)
                continue;
            var place = placeOf(players[row.id_bplayer]);
            count.Minutes += Math.Max(0, row.minutes);
            count.Aligned++;
            count.National += IsNational(place) ? 1 : 0;
            count.Foreign += place == N_BPLAYER_PLACE.Foreign ? 1 : 0;
        }
        return count;
    }

    private static bool AreJerseyNumbersValid(long id_team)
    {
        var worn = new HashSet<short>();
        return DAO_Bplayer_data.GetBplayer_dataFromTeam(id_team, false).TrueForAll(player => player.dorsal >= 0 && worn.Add(player.dorsal));
    }

    /// <summary>Takes a shared number from the second who wears it.</summary>
    private static bool ValidateJerseyNumbers(long id_team)
    {
        var players = DAO_Bplayer_data.GetBplayer_dataFromTeam(id_team, false);
        var worn = new HashSet<short>(players.Count);
        bool isValid = true;
        foreach (var player in players)
        {
            if (player.dorsal >= 0 && worn.Add(player.dorsal))
                continue;
            player.UpdateDorsal(-1);
            isValid = false;
        }
        return isValid;
    }

    /// <summary>Whether an automatic repair can bring a squad together that may play the next match.</summary>
    public bool Lineup_CanSolve_HomeBlock(long id_team)
    {
        if (DAO_TEAM.GetTeam(id_team) is null || DAO_Match.GetNextMatchWithOffset(id_team, 0) is not { } match)
            return true;
        var competition = DAO_COMPETITION.GetCompetition(match.id_competition);
        var placeOf = PlacesIn(id_team);
        List<N_BPLAYER_PLACE> Healthy(bool junior) => [.. DAO_Bplayer.GetPlayersFromTeam(id_team, junior, DAO_Bplayer.CanBeAligned).Select(placeOf)];
        var seniors = Healthy(false);
        if (seniors.Count < MinMeetPlayers && (DAO_TEAM.IsNBATeam(id_team) || DAO_TEAM.IsNCAATeam(id_team)))
            return false;
        var juniors = Healthy(true);
        // Who belongs to no group counts against the foreigners: where nobody is counted, the limit is out of reach.
        int foreigners = seniors.Count(place => place is N_BPLAYER_PLACE.None or N_BPLAYER_PLACE.Foreign);
        int excess = foreigners - DAO_COMPETITION.GetCompetition_MaxForeignBplayers(competition);
        return seniors.Count + juniors.Count >= MinMeetPlayers
            && seniors.Count(IsNational) + juniors.Count(IsNational) >= DAO_COMPETITION.GetCompetition_MinNationalBplayers(competition)
            && (excess <= 0
                || seniors.Count - excess + juniors.Count(place => place is not (N_BPLAYER_PLACE.None or N_BPLAYER_PLACE.Foreign)) >= MinMeetPlayers);
    }

    /// <summary>Brings juniors up for the next match where the healthy seniors can't keep its rules.</summary>
    public bool Lineup_CheckIfWeNeedTemporalJuniors(long id_team)
    {
        if (DAO_TEAM.GetTeam(id_team) is not { } team)
            return false;
        var players = SeniorsOf(id_team);
        var placeOf = PlacesIn(id_team);
        var healthy = DAO_Team_lineup_position.GetLineupFromTeam(id_team).Where(row => players.ContainsKey(row.id_bplayer))
            .Select(row => players[row.id_bplayer]).Where(DAO_Bplayer.CanBeAligned).Select(placeOf).ToList();
        var competition = DAO_COMPETITION.GetNextMatchCompetition(id_team);
        bool isAnyPromoted = false;
        int nationals = DAO_COMPETITION.GetCompetition_MinNationalBplayers(competition) - healthy.Count(IsNational);
        if (nationals > 0)
            isAnyPromoted = manager_Juniors.AscendTemporal_BestJuniors(team, nationals, true).Count > 0;
        int excess = Math.Max(0, healthy.Count(place => place == N_BPLAYER_PLACE.Foreign) - DAO_COMPETITION.GetCompetition_MaxForeignBplayers(competition));
        int missing = MinMeetPlayers + excess - healthy.Count;
        if (missing > 0)
            isAnyPromoted |= manager_Juniors.AscendTemporal_BestJuniors(team, missing, false).Count > 0;
        return isAnyPromoted;
    }

    /// <summary>Makes sure that a club has a line-up that may play, and a plan for it.</summary>
    public void Quarters_Validate(long id_team)
    {
        if (Lineup_ValidatePositions(id_team) == HOME_BLOCK_TYPE.None && DAO_Team_quarter.TeamHasQuarters(id_team))
            return;
        Lineup_AutomaticTotal(id_team, null);
        Quarters_GenerateFromLineup(id_team, null);
    }
}
