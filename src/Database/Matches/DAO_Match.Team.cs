namespace Benchside.Database;

/// <summary>The fixtures of one club, at home and away.</summary>
public static partial class DAO_Match
{
    /// <summary>By date, the earliest first.</summary>
    public static List<CMatch> GetAllMatchesFromTeam(long id_team)
    {
        var matches = OfTeam(id_team);
        matches.Sort((a, b) => a.date != b.date ? a.date.CompareTo(b.date) : a.Order.CompareTo(b.Order));
        return matches;
    }

    /// <summary>The club's next match, one at this very moment included, or the one that many places after it; null outside its season.</summary>
    /// <param name="offset">-1 for its last match.</param>
    public static CMatch? GetNextMatchWithOffset(long id_team, int offset)
    {
        var now = DAO_Save_game.GetCurrentDate();
        // Every line-up asks for the match that it is for.
        if (offset == 0)
            return Earlier(NextOf(DB.Match.WithId_team_a(id_team), now), NextOf(DB.Match.WithId_team_b(id_team), now));
        var matches = GetAllMatchesFromTeam(id_team);
        int next = matches.FindIndex(match => match.date >= now);
        return matches.ElementAtOrDefault((next < 0 ? matches.Count : next) + offset);
    }

    public static CMatch? GetFirstMatchFromSeasonFromTeam(long id_team) => OfTeam(id_team).MinBy(match => match.date);

    /// <summary>Cups sell no tickets: nobody plays them at home.</summary>
    public static CMatch? GetNextMatchLocalWithTicketsFromTeam(long id_team)
    {
        var now = DAO_Save_game.GetCurrentDate();
        return DB.Match.WithId_team_a(id_team).Where(match => match.date >= now && SellsTickets(match)).MinBy(match => match.date);
    }

    /// <inheritdoc cref="GetNextMatchLocalWithTicketsFromTeam"/>
    public static CMatch? GetLastMatchLocalWithTicketsFromTeam(long id_team)
    {
        var now = DAO_Save_game.GetCurrentDate();
        return DB.Match.WithId_team_a(id_team).Where(match => match.date < now && SellsTickets(match)).MaxBy(match => match.date);
    }

    public static CMatch? GetNextMatchLocalFromTeamAndCompetition(long id_team, long id_competition)
    {
        var now = DAO_Save_game.GetCurrentDate();
        return DB.Match.WithId_team_a(id_team).Where(match => match.date >= now && match.id_competition == id_competition).MinBy(match => match.date);
    }

    /// <summary>In table order.</summary>
    public static List<CMatch> GetAllMatchesMonthFromTeam(long id_team, int month)
    {
        var matches = OfTeam(id_team);
        matches.RemoveAll(match => match.date.Month != month);
        return matches;
    }

    public static bool IsThereMatchesMonthRegularSeasonFromTeam(long id_team, int month) =>
        GetAllMatchesMonthFromTeam(id_team, month).Exists(match => IsRegularSeason(DAO_Competition_phase.GetCompetition_phase(match.id_phase)));

    /// <summary>A second regular season doesn't count.</summary>
    public static short GetNumMatchesPlayedRegularSeasonFromTeam(long id_team) =>
        (short)DAO_Competition_phase_team.GetCompetitionsPhasesTeam(id_team, false)
            .Where(row => DAO_Competition_phase.GetCompetition_phase(row.id_phase)?.Global == N_COMPETITION_PHASE_GLOBAL.RegularSeason)
            .Sum(row => row.played);

    /// <summary>Whether the club had a home match of the competition yesterday or on one of the days before.</summary>
    /// <param name="days">How many days to look back; today is not among them.</param>
    public static bool IsThereTeamCompetitionLocalMatchesLastDays(long id_team, long id_competition, int days)
    {
        var today = DAO_Save_game.GetCurrentDate().Date;
        for (int i = 1; i <= days; i++)
            if (GetTeamMatchFromDate(id_team, today.AddDays(-i)) is { } match && match.id_competition == id_competition && match.id_team_a == id_team)
                return true;
        return false;
    }

    /// <summary>The club's match on that day; null also when its opponent is missing, which is logged.</summary>
    public static CMatch? GetTeamMatchFromDate(long id_team, DateTime date)
    {
        foreach (var match in DB.Match.WithDate(date))
        {
            if (!IsOfTeam(match, id_team))
                continue;
            if (HasBothTeams(match))
                return match;
            ULog.Log(ULogFilter.Game, "GetTeamMatchFromDate :: No Other Team match!");
            return null;
        }
        return null;
    }

    public static CMatch? GetMyTeamMatchToday() =>
        DAO_TEAM.GetMyTeam() is { } team ? GetTeamMatchFromDate(team.id, DAO_Save_game.GetCurrentDate()) : null;

    /// <summary>The user's club; null when it doesn't play that match.</summary>
    public static long? GetMySide(CMatch match) =>
        DAO_TEAM.GetMyTeam() is { } team && IsOfTeam(match, team.id) ? team.id : null;

    /// <summary>Null, and not an empty list, for a club that is no college, which is logged.</summary>
    public static List<CMatch>? GetAllNonConferenceMatchesFromTeam(long id_team)
    {
        if (DAO_TEAM.IsNCAATeam(id_team))
            return OfTeam(id_team).FindAll(match => TypeOf(match) == N_COMPETITION_TYPE.NonConferenceNCAA);
        ULog.Log(ULogFilter.Game, $"GetAllNonConferenceMatchesFromTeam:: No NCAA id_team {id_team}");
        return null;
    }

    private static CMatch? NextOf(Rows<CMatch> matches, DateTime now)
    {
        CMatch? next = null;
        foreach (var match in matches)
            if (match.date >= now && (next is null || match.date < next.date))
                next = match;
        return next;
    }

    /// <summary>On the same day the one that stands first in the table.</summary>
    private static CMatch? Earlier(CMatch? a, CMatch? b) =>
        a is null || (b is not null && (b.date, b.Order).CompareTo((a.date, a.Order)) < 0) ? b : a;

    /// <summary>Home and away together, in table order.</summary>
    private static List<CMatch> OfTeam(long id_team)
    {
        Rows<CMatch> home = DB.Match.WithId_team_a(id_team), away = DB.Match.WithId_team_b(id_team);
        var matches = new List<CMatch>(home.Count + away.Count);
        int h = 0, a = 0;
        while (h < home.Count || a < away.Count)
        {
            bool isHomeNext = a == away.Count || (h < home.Count && home[h].Order < away[a].Order);
            var match = isHomeNext ? home[h++] : away[a++];
            if (isHomeNext || match.id_team_a != id_team)
                matches.Add(match);
        }
        return matches;
    }

    private static N_COMPETITION_TYPE? TypeOf(CMatch match) => DAO_COMPETITION.GetCompetition(match.id_competition)?.Type;

    private static bool SellsTickets(CMatch match) => TypeOf(match) is N_COMPETITION_TYPE.League or N_COMPETITION_TYPE.Friendly
        or N_COMPETITION_TYPE.Training or N_COMPETITION_TYPE.NonConferenceNCAA or N_COMPETITION_TYPE.ContinentalPrimary
        or N_COMPETITION_TYPE.ContinentalSecondary or N_COMPETITION_TYPE.ContinentalThird;
}
