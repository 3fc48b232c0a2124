namespace Benchside.Database;

/// <summary>
/// The fixtures of competitions and phases, in table order. While a phase is being played, the questions about it
/// leave out the fixtures that lack a club: those of ties that are already decided. A month is that month of any year,
/// and fixtures of group 0 belong to every group of their phase.
/// </summary>
public static partial class DAO_Match
{
    public static DaoList<CMatch> Fill() => DB.Match.Fill();

    public static CMatch? GetMatch(long id_match) => DB.Match.GetId(id_match);

    public static List<CMatch> GetAllMatchesFromCompetition(long id_competition) => [.. DB.Match.WithId_competition(id_competition)];

    public static List<CMatch> GetAllMatchesFromCompetitionAndPhase(long id_competition, long id_phase) =>
        [.. DB.Match.WithId_phase(id_phase).Where(match => match.id_competition == id_competition)];

    public static CMatch? GetFirstMatchFromCompetition(long id_competition) => DB.Match.WithId_competition(id_competition).MinBy(match => match.date);

    public static CMatch? GetLastMatchFromCompetitionPhase(long id_competition, long id_phase) =>
        GetAllMatchesFromCompetitionAndPhase(id_competition, id_phase).MaxBy(match => match.date);

    public static List<CMatch> GetAllMatchesFromPhase(long id_phase) => OfPhase(id_phase, _ => true);

    public static List<CMatch> GetAllMatchesFromPhaseGroup(long id_phase, int group) => OfPhase(id_phase, match => IsOfGroup(match, group));

    public static List<CMatch> GetAllMatchesFromPhaseRound(long id_phase, int round) => OfPhase(id_phase, match => match.round == round);

    public static List<CMatch> GetAllMatchesFromPhaseGroupRound(long id_phase, int group, int round) =>
        OfPhase(id_phase, match => match.round == round && IsOfGroup(match, group));

    public static bool IsThereMatchesMonthFromPhase(int month, long id_phase) => GetAllMatchesMonthFromPhase(month, id_phase).Count > 0;

    public static List<CMatch> GetAllMatchesMonthFromPhase(int month, long id_phase) => OfPhase(id_phase, match => match.date.Month == month);

    public static List<CMatch> GetAllMatchesMonthFromPhaseAndGroup(int month, long id_phase, int group) =>
        OfPhase(id_phase, match => match.date.Month == month && IsOfGroup(match, group));

    public static List<CMatch> GetAllMatchesMonthFromPhaseAndTeam(int month, long id_phase, long id_team) =>
        OfPhase(id_phase, match => match.date.Month == month && IsOfTeam(match, id_team));

    /// <summary>From seven days ago on; the fixtures still to come are among them.</summary>
    public static List<CMatch> GetAllMatchesLastWeekFromPhase(long id_phase)
    {
        var from = DAO_Save_game.GetCurrentDate().AddDays(-7);
        return OfPhase(id_phase, match => match.date >= from);
    }

    /// <summary>The last fixture of the group that has a final result; null before the first.</summary>
    public static CMatch? GetLastMatchPlayedFromPhaseGroup(long id_phase, int group) =>
        GetAllMatchesFromPhaseGroup(id_phase, group).Where(DAO_Stats_match.HasEnded).MaxBy(match => match.date);

    /// <summary>
    /// What is played on a day: all fixtures of the competitions of this game that have at least one club. With only
    /// one, that club wins without playing.
    /// </summary>
    public static List<CMatch> GetAllMatchesFromDate(DateTime date) =>
        [.. DB.Match.WithDate(date).Where(match => (match.id_team_a != 0 || match.id_team_b != 0)
            && DAO_COMPETITION.GetCompetition(match.id_competition) is { Data.is_playable: true })];

    /// <summary>Whether any league plays its regular season in that month.</summary>
    public static bool IsThereMatchesMonthRegularSeason(int month) =>
        DAO_Competition_phase.Fill().Any(phase => IsRegularSeason(phase)
            && DB.Match.WithId_phase(phase.id).Any(match => match.date.Month == month && HasBothTeams(match)));

    /// <summary>The matches between two of the given clubs.</summary>
    public static List<CMatch> FilterMatchesFromTeams(IEnumerable<CMatch> allMatches, IReadOnlyCollection<long> id_teams) =>
        [.. allMatches.Where(match => id_teams.Contains(match.id_team_a) && id_teams.Contains(match.id_team_b))];

    /// <summary>A final, a match of a final four, or one between rivals; never a friendly.</summary>
    public static bool IsSpecialMatch(CMatch match) =>
        DAO_Competition_phase.GetCompetition_phase(match.id_phase) is { } phase
        && DAO_COMPETITION.GetCompetition(phase.id_competition) is { } competition && competition.Type != N_COMPETITION_TYPE.Friendly
        && (phase.Global is N_COMPETITION_PHASE_GLOBAL.FinalFour or N_COMPETITION_PHASE_GLOBAL.Final
            || DAO_RIVALRY.GetTeamsRivalry(match.id_team_a, match.id_team_b) != N_RIVALRY_TYPE.None);

    /// <summary>What another table holds of these matches, in the order of that table.</summary>
    internal static List<T> RowsOf<T>(List<CMatch> matches, Func<long, Rows<T>> find, Func<T, bool> test) where T : DaoRow
    {
        var found = new List<T>();
        foreach (var match in matches)
            foreach (var row in find(match.id))
                if (test(row))
                    found.Add(row);
        found.Sort((a, b) => a.Order.CompareTo(b.Order));
        return found;
    }

    private static List<CMatch> OfPhase(long id_phase, Func<CMatch, bool> test)
    {
        bool isActive = DAO_Competition_phase.GetCompetition_phase(id_phase) is { is_active: true };
        var found = new List<CMatch>();
        foreach (var match in DB.Match.WithId_phase(id_phase))
            if (test(match) && (!isActive || HasBothTeams(match)))
                found.Add(match);
        return found;
    }

    private static bool HasBothTeams(CMatch match) => match.id_team_a != 0 && match.id_team_b != 0;

    private static bool IsOfGroup(CMatch match, int group) => match.group == 0 || match.group == group;

    private static bool IsOfTeam(CMatch match, long id_team) => match.id_team_a == id_team || match.id_team_b == id_team;

    private static bool IsRegularSeason(CCompetition_phase? phase) =>
        phase?.Global is N_COMPETITION_PHASE_GLOBAL.RegularSeason or N_COMPETITION_PHASE_GLOBAL.RegularSeason2;
}
