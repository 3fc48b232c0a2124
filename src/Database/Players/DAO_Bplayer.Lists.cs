namespace Benchside.Database;

/// <summary>Lists of players for screens and markets, each in row order.</summary>
public static partial class DAO_Bplayer
{
    public static List<CBplayer> GetBplayersFromCountry(long id_country, bool junior) => throw new NotImplementedException();

    /// <summary>Club after club.</summary>
    public static List<CBplayer> GetAllPlayersFromCompetition(long id_competition, bool isJunior) => throw new NotImplementedException();

    /// <summary>-1 finds the first player without a number.</summary>
    public static CBplayer? GetBplayer_FromJerseyNumber(CTEAM team, int dorsal, bool junior) => throw new NotImplementedException();

    /// <summary>Looks through full names, also the invented ones; case and accents don't count.</summary>
    public static List<CBplayer> FindBplayersByName(string search_text, int maxresults) => throw new NotImplementedException();

    public static CBplayer? GetBplayerByPhoto(string db_name) => throw new NotImplementedException();

    /// <summary>The user's seniors who won't talk before the season ends and have no more than these seasons left.</summary>
    public static List<CBplayer> GetPlayersWhereWontRenovate(int years) => throw new NotImplementedException();

    public static CBplayer? GetCaptainPlayerFromTeam(long id_Team, bool junior) => throw new NotImplementedException();

    public static CBplayer? GetMostExperiencedPlayerFromTeam(long id_Team, bool junior) => throw new NotImplementedException();

    public static CBplayer? GetYoungTalentPlayerFromTeam(long id_Team, bool junior) => throw new NotImplementedException();

    /// <summary>Null when nobody earns anything. Reads contracts, which makes missing ones.</summary>
    public static CBplayer? GetMostPaidPlayerFromTeam(long id_Team, bool junior) => throw new NotImplementedException();

    public static CBplayer? GetYoungestPlayerFromTeam(long id_Team, bool junior) => throw new NotImplementedException();

    /// <summary>The ratings behind a choice of the market filter; a negative index is no choice.</summary>
    public static (float min, float max) GetIntervalFromIndexInterval(int index_interval_average) => throw new NotImplementedException();

    public static List<CBplayer> GetFreeAgents() => throw new NotImplementedException();

    public static List<CBplayer> GetNCAAFreeAgents() => throw new NotImplementedException();

    public static List<CBplayer> GetTransferablePlayers() => throw new NotImplementedException();

    /// <summary>Every player of a college.</summary>
    public static List<CBplayer> GetNCAATransferablePlayers() => throw new NotImplementedException();

    public static List<CBplayer> GetLoanablePlayers() => throw new NotImplementedException();

    public static List<CBplayer> GetTransferablePlayersFromTeam(long id_team, bool includeLoanables) => throw new NotImplementedException();

    /// <summary>Players of NBA clubs in their first two seasons there.</summary>
    public static List<CBplayer> GetRookiesAndSophomores() => throw new NotImplementedException();

    public static List<CBplayer> GetNBAPlayers() => throw new NotImplementedException();

    /// <summary>Young players from outside the NBA and the colleges who may enter the draft.</summary>
    public static List<CBplayer> GetFIBADraftPlayers() => throw new NotImplementedException();

    /// <summary>Players from outside the NBA and the colleges whom NBA clubs may sign.</summary>
    public static List<CBplayer> GetFIBASignsNBAPlayers() => throw new NotImplementedException();
}
