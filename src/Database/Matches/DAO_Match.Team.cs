namespace Benchside.Database;

public static partial class DAO_Match
{
    public static List<CMatch> GetAllMatchesFromTeam(long id_team) => throw new NotImplementedException();

    public static CMatch? GetNextMatchWithOffset(long id_team, int offset) => throw new NotImplementedException();

    public static CMatch? GetFirstMatchFromSeasonFromTeam(long id_team) => throw new NotImplementedException();

    public static CMatch? GetNextMatchLocalWithTicketsFromTeam(long id_team) => throw new NotImplementedException();

    public static CMatch? GetLastMatchLocalWithTicketsFromTeam(long id_team) => throw new NotImplementedException();

    public static CMatch? GetNextMatchLocalFromTeamAndCompetition(long id_team, long id_competition) => throw new NotImplementedException();

    public static List<CMatch> GetAllMatchesMonthFromTeam(long id_team, int month) => throw new NotImplementedException();

    public static bool IsThereMatchesMonthRegularSeasonFromTeam(long id_team, int month) => throw new NotImplementedException();

    public static short GetNumMatchesPlayedRegularSeasonFromTeam(long id_team) => throw new NotImplementedException();

    public static bool IsThereTeamCompetitionLocalMatchesLastDays(long id_team, long id_competition, int days) => throw new NotImplementedException();

    public static CMatch? GetTeamMatchFromDate(long id_team, DateTime date) => throw new NotImplementedException();

    public static CMatch? GetMyTeamMatchToday() => throw new NotImplementedException();

    public static List<CMatch>? GetAllNonConferenceMatchesFromTeam(long id_team) => throw new NotImplementedException();
}
