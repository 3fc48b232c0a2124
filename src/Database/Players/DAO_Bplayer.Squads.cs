namespace Benchside.Database;

/// <summary>Who plays for a club, and how old he is. A junior promoted for a time belongs to the seniors.</summary>
public static partial class DAO_Bplayer
{
    /// <summary>The seniors or the juniors of a club, in row order. Club 0 has the free agents.</summary>
    public static CBplayer[] GetPlayersFromTeam(long id_Team, bool junior) => throw new NotImplementedException();

    public static CBplayer[] GetPlayersFromTeam(long id_Team, bool junior, Predicate<CBplayer> predicate) => throw new NotImplementedException();

    public static int NumPlayersFromTeam(long id_Team, bool junior) => throw new NotImplementedException();

    public static int GetNumPlayersFromTeams(IEnumerable<CTEAM> listTeams, bool junior) => throw new NotImplementedException();

    public static CBplayer[] GetPlayersFromTeam_JuniorAndSenior(long id_Team) => throw new NotImplementedException();

    public static CBplayer[] GetPlayersFromTeam_TemporalAscended(long id_Team) => throw new NotImplementedException();

    /// <summary>The juniors promoted for a time, then the junior squad.</summary>
    public static CBplayer[] GetPlayersFromTeam_JuniorsAndTemporalAscended(long id_Team) => throw new NotImplementedException();

    public static Dictionary<long, CBplayer> GetPlayersFromTeam_Dictionary(long id_Team, bool junior) => throw new NotImplementedException();

    /// <summary>Whole years.</summary>
    public static int GetBplayerAgeNumeric_OnDate(CBplayer bPlayer, DateTime reference_date) => throw new NotImplementedException();

    /// <summary>Whole years today; before the game has a date, on the first day of the first season.</summary>
    public static int GetBplayerAgeNumeric(CBplayer bPlayer) => throw new NotImplementedException();

    public static string GetBplayerAge(CBplayer bPlayer) => throw new NotImplementedException();

    public static string GetBplayerBirthDate(CBplayer bPlayer) => throw new NotImplementedException();
}
