namespace Benchside.Database;

public static partial class DAO_Match
{
    public static CMatch? GetMatch(long id_match) => throw new NotImplementedException();

    public static DaoList<CMatch> Fill() => throw new NotImplementedException();

    public static List<CMatch> GetAllMatchesFromCompetition(long id_competition) => throw new NotImplementedException();

    public static List<CMatch> GetAllMatchesFromCompetitionAndPhase(long id_competition, long id_phase) => throw new NotImplementedException();

    public static CMatch? GetFirstMatchFromCompetition(long id_competition) => throw new NotImplementedException();

    public static CMatch? GetLastMatchFromCompetitionPhase(long id_competition, long id_phase) => throw new NotImplementedException();

    public static List<CMatch> GetAllMatchesMonthFromCompetition(long id_comp, int month, int group) => throw new NotImplementedException();

    public static bool IsThereMatchesMonthFromPhase(int month, long id_phase) => throw new NotImplementedException();

    public static List<CMatch> GetAllMatchesMonthFromPhase(int month, long id_phase) => throw new NotImplementedException();

    public static List<CMatch> GetAllMatchesLastWeekFromPhase(long id_phase) => throw new NotImplementedException();

    public static List<CMatch> GetAllMatchesMonthFromPhaseAndGroup(int month, long id_phase, int group) => throw new NotImplementedException();

    public static List<CMatch> GetAllMatchesMonthFromPhaseAndTeam(int month, long id_phase, long id_team) => throw new NotImplementedException();

    public static List<CMatch> GetAllMatchesFromPhase(long id_phase) => throw new NotImplementedException();

    public static List<CMatch> GetAllMatchesFromPhaseGroup(long id_phase, int group) => throw new NotImplementedException();

    public static List<CMatch> GetAllMatchesFromPhaseRound(long id_phase, int round) => throw new NotImplementedException();

    public static List<CMatch> GetAllMatchesFromPhaseGroupRound(long id_phase, int group, int round) => throw new NotImplementedException();

    public static CMatch? GetLastMatchPlayedFromPhaseGroup(long id_phase, int group) => throw new NotImplementedException();

    public static List<CMatch> GetAllMatchesFromDate(DateTime date) => throw new NotImplementedException();

    public static bool IsThereMatchesMonthRegularSeason(int month) => throw new NotImplementedException();

    public static List<CMatch> FilterMatchesFromTeams(IEnumerable<CMatch> allMatches, IReadOnlyCollection<long> id_teams) => throw new NotImplementedException();

    public static bool IsSpecialMatch(CMatch match) => throw new NotImplementedException();
}
