namespace Benchside.Database;

/// <summary>Who plays for a club, and how old he is. A junior promoted for a time belongs to the seniors.</summary>
public static partial class DAO_Bplayer
{
    /// <summary>Whether he plays for the user's club.</summary>
    public static bool IsMyBplayer(CBplayer bPlayer) => DAO_TEAM.IsMyTeam(bPlayer.Data.id_team);

    /// <summary>The seniors or the juniors of a club, in row order. Club 0 has the free agents.</summary>
    public static CBplayer[] GetPlayersFromTeam(long id_Team, bool junior) => GetPlayersFromTeam(id_Team, junior, _ => true);

    public static CBplayer[] GetPlayersFromTeam(long id_Team, bool junior, Predicate<CBplayer> predicate)
    {
        var rows = DB.Bplayer_data.WithId_team(id_Team);
        var squad = new List<CBplayer>(rows.Count);
        foreach (var row in rows)
        {
            if (row.junior != junior || GetBplayer(row.id_bplayer) is not { } player || !predicate(player))
                continue;
            player.SetData(row);
            squad.Add(player);
        }
        return [.. squad];
    }

    public static int NumPlayersFromTeam(long id_Team, bool junior)
    {
        int count = 0;
        foreach (var row in DB.Bplayer_data.WithId_team(id_Team))
            if (row.junior == junior)
                count++;
        return count;
    }

    public static int GetNumPlayersFromTeams(IEnumerable<CTEAM> listTeams, bool junior) =>
        listTeams.Sum(team => NumPlayersFromTeam(team.id, junior));

    public static CBplayer[] GetPlayersFromTeam_JuniorAndSenior(long id_Team) => [.. PlayersOf(DB.Bplayer_data.WithId_team(id_Team))];

    public static CBplayer[] GetPlayersFromTeam_TemporalAscended(long id_Team) =>
        GetPlayersFromTeam(id_Team, false, player => player.Data.temporal_ascension);

    /// <summary>The juniors promoted for a time, then the junior squad.</summary>
    public static CBplayer[] GetPlayersFromTeam_JuniorsAndTemporalAscended(long id_Team) =>
        [.. GetPlayersFromTeam_TemporalAscended(id_Team), .. GetPlayersFromTeam(id_Team, true)];

    public static Dictionary<long, CBplayer> GetPlayersFromTeam_Dictionary(long id_Team, bool junior) =>
        GetPlayersFromTeam(id_Team, junior).DistinctBy(player => player.id).ToDictionary(player => player.id);

    /// <summary>Whole years.</summary>
    public static int GetBplayerAgeNumeric_OnDate(CBplayer bPlayer, DateTime reference_date) =>
        reference_date.Year - bPlayer.date_birth.Year - (reference_date.DayOfYear < bPlayer.date_birth.DayOfYear ? 1 : 0);

    /// <summary>Whole years today; before the game has a date, on the first day of the first season.</summary>
    public static int GetBplayerAgeNumeric(CBplayer bPlayer)
    {
        var today = DAO_Save_game.GetCurrentDate();
        return GetBplayerAgeNumeric_OnDate(bPlayer, today == default ? DAO_Save_game.GetfirstSeasonDate() : today);
    }

    /// <summary>By the year of birth alone, as colleges and the draft count: all of a class are of one age.</summary>
    public static int GetBplayerAgeOfSeason(CBplayer bPlayer) => DAO_Save_game.GetCurrentSeason() - bPlayer.date_birth.Year;

    public static string GetBplayerAge(CBplayer bPlayer) =>
        LocaleManager.formatNumber(GetBplayerAgeNumeric(bPlayer), 0, LocaleManager.RoundNumberType.floor);

    public static string GetBplayerBirthDate(CBplayer bPlayer) => LocaleManager.formatDateLong(bPlayer.date_birth, true);

    private static IEnumerable<CBplayer> PlayersOf(IEnumerable<CBplayer_data> rows) =>
        rows.Select(row => GetBplayer(row.id_bplayer)).OfType<CBplayer>();
}
