namespace Benchside.Database;

/// <summary>Lists of players for screens and markets, each in row order.</summary>
public static partial class DAO_Bplayer
{
    /// <summary>The only country of those who join a college as free agents.</summary>
    private const long CollegeCountry = 80;

    public static List<CBplayer> GetBplayersFromCountry(long id_country, bool junior) =>
        [.. DB.Bplayer.WithId_country(id_country).Where(player => player.Data?.junior == junior)];

    /// <summary>Club after club.</summary>
    public static List<CBplayer> GetAllPlayersFromCompetition(long id_competition, bool isJunior) =>
        [.. DAO_TEAM.GetTeamsFromCompetition(id_competition, false).SelectMany(team => GetPlayersFromTeam(team.id, isJunior))];

    /// <summary>-1 finds the first player without a number.</summary>
    public static CBplayer? GetBplayer_FromJerseyNumber(CTEAM team, int dorsal, bool junior) =>
        DAO_Bplayer_data.GetBplayer_dataFromTeam(team.id, junior).Find(row => row.dorsal == dorsal) is { } row ? GetBplayer(row.id_bplayer) : null;

    /// <summary>Looks through full names, also the invented ones; case and accents don't count.</summary>
    public static List<CBplayer> FindBplayersByName(string search_text, int maxresults)
    {
        string wanted = Plain(search_text);
        return [.. Fill()
            .Where(player => Plain($"{player.name} {player.surname}").Contains(wanted, StringComparison.Ordinal)
                || Plain($"{player.name} {player.surname_invented}").Contains(wanted, StringComparison.Ordinal))
            .Take(Math.Max(maxresults, 1))];

        static string Plain(string text) => DAO_Global.RemoveDiacritics(text.ToLower());
    }

    public static CBplayer? GetBplayerByPhoto(string db_name) => Fill().FirstOrDefault(player => player.photo == db_name);

    /// <summary>The user's seniors who won't talk before the season ends and have no more than these seasons left.</summary>
    public static List<CBplayer> GetPlayersWhereWontRenovate(int years) => DAO_TEAM.GetMyTeam() is not { } team ? [] :
        [.. GetPlayersFromTeam(team.id, false, player => player.Contract is not null
            && player.State is { wait_end_of_season_negotiation: true } && DAO_Bplayer_contract.GetBplayerYears(player) <= years)];

    /// <summary>The one whom the club has named, as long as he is there, or else its most experienced player.</summary>
    public static CBplayer? GetCaptainPlayerFromTeam(long id_Team, bool junior)
    {
        var named = junior || DAO_TEAM.GetTeam(id_Team) is not { } team ? null : GetBplayer(team.Data.id_bplayer_captain);
        return named?.Data?.id_team == id_Team ? named : GetMostExperiencedPlayerFromTeam(id_Team, junior);
    }

    public static CBplayer? GetMostExperiencedPlayerFromTeam(long id_Team, bool junior) => Highest(GetPlayersFromTeam(id_Team, junior),
        player => player.Data.leadership + player.Data.experience + GetBplayerAverageWithoutCurrentState(player));

    /// <summary>Who may still grow most among the players of up to 20; without any, up to 24; else of all.</summary>
    public static CBplayer? GetYoungTalentPlayerFromTeam(long id_Team, bool junior)
    {
        var squad = PlayersOf(DB.Bplayer_data.WithId_team(id_Team).Where(row => row.junior == junior || row.temporal_ascension)).ToList();
        int youngest = squad.Count == 0 ? 0 : squad.Min(GetBplayerAgeNumeric);
        int limit = youngest <= 20 ? 20 : youngest <= 24 ? 24 : int.MaxValue;
        return squad.Where(player => GetBplayerAgeNumeric(player) <= limit).MaxBy(player => player.Data.progression);
    }

    /// <summary>Null when nobody earns anything. Reads contracts, which makes missing ones.</summary>
    public static CBplayer? GetMostPaidPlayerFromTeam(long id_Team, bool junior) =>
        Highest(GetPlayersFromTeam(id_Team, junior), player => player.Contract?.salary ?? 0);

    public static CBplayer? GetYoungestPlayerFromTeam(long id_Team, bool junior) =>
        GetPlayersFromTeam(id_Team, junior).MaxBy(player => player.date_birth);

    /// <summary>The ratings behind a choice of the market filter; a negative index is no choice.</summary>
    public static (float min, float max) GetIntervalFromIndexInterval(int index_interval_average)
    {
        if (index_interval_average < 0)
            return (0, 100);
        float[] limits =
        [
            0,
            DAO_BALANCE.GetValue(N_BALANCE_KEY.Market_Transfers_Filter_Average_0),
            DAO_BALANCE.GetValue(N_BALANCE_KEY.Market_Transfers_Filter_Average_1),
            DAO_BALANCE.GetValue(N_BALANCE_KEY.Market_Transfers_Filter_Average_2),
            DAO_BALANCE.GetValue(N_BALANCE_KEY.Market_Transfers_Filter_Average_3),
            DAO_BALANCE.GetValue(N_BALANCE_KEY.Market_Transfers_Filter_Average_4),
            100,
        ];
        int at = Math.Min(index_interval_average, 5);
        return (limits[at], limits[at + 1] - 1);
    }

    public static List<CBplayer> GetFreeAgents() => [.. PlayersOf(DB.Bplayer_data.WithId_team(0))];

    public static List<CBplayer> GetNCAAFreeAgents() =>
        [.. GetFreeAgents().Where(player => player.id_country == CollegeCountry && GetBplayerAgeOfSeason(player) is >= 18 and < 21)];

    /// <summary>A college sees the players of colleges too.</summary>
    public static List<CBplayer> GetTransferablePlayers()
    {
        bool isCollege = DAO_TEAM.GetMyTeam() is { } team && DAO_TEAM.IsNCAATeam(team.id);
        return [.. WithState(state => state.transferable).Where(player => isCollege || !DAO_TEAM.IsNCAATeam(ClubOf(player)))];
    }

    /// <summary>Every player of a college.</summary>
    public static List<CBplayer> GetNCAATransferablePlayers() =>
        [.. PlayersOf(DAO_Bplayer_data.Fill().Where(row => DAO_TEAM.IsNCAATeam(row.id_team)))];

    public static List<CBplayer> GetLoanablePlayers() => [.. WithState(state => state.loanable)];

    public static List<CBplayer> GetTransferablePlayersFromTeam(long id_team, bool includeLoanables) =>
        [.. GetPlayersFromTeam_JuniorAndSenior(id_team).Where(player => DAO_Bplayer_loan.GetBplayer_loanByBplayer(player.id) is null
            && player.State is { } state && (state.transferable || (includeLoanables && state.loanable)))];

    /// <summary>Players of NBA clubs in their first two seasons there.</summary>
    public static List<CBplayer> GetRookiesAndSophomores() => [.. GetNBAPlayers().Where(player => player.Data_NBA is { nba_years: <= 1 })];

    public static List<CBplayer> GetNBAPlayers() => [.. Fill().Where(player => DAO_TEAM.IsNBATeam(ClubOf(player)))];

    /// <summary>Young players from outside the NBA and the colleges who may enter the draft.</summary>
    public static List<CBplayer> GetFIBADraftPlayers() =>
        [.. NbaTargets(18, 20, 76).Where(player => player.Data_NBA is null or { draft_year: 0 })];

    /// <summary>Players from outside the NBA and the colleges whom NBA clubs may sign.</summary>
    public static List<CBplayer> GetFIBASignsNBAPlayers() => [.. NbaTargets(21, 28, 85)];

    /// <summary>The user's players are spared unless the game was made otherwise.</summary>
    private static IEnumerable<CBplayer> NbaTargets(int minAge, int maxAge, int minAverage)
    {
        long spared = DAO_creategame_setup.GetValue(N_CREATEGAME_SETUP_KEY.NBA_Steals_Players) ? 0 : DAO_TEAM.GetMyTeam()?.id ?? 0;
        return Fill().Where(player => GetBplayerAgeOfSeason(player) is var age && age >= minAge && age <= maxAge
            && GetBplayerAverageWithoutCurrentState(player) >= minAverage
            && ClubOf(player) is var club && club != spared && DAO_TEAM.GetTeam(club) is not null
            && !DAO_TEAM.IsNBATeam(club) && !DAO_TEAM.IsNCAATeam(club));
    }

    private static IEnumerable<CBplayer> WithState(Func<CBplayer_state, bool> condition) =>
        DAO_Bplayer_state.Fill().Where(condition).Select(state => GetBplayer(state.id_bplayer)).OfType<CBplayer>();

    private static long ClubOf(CBplayer player) => player.Data?.id_team ?? 0;

    /// <summary>The first of the highest; null when nobody is above 0.</summary>
    private static CBplayer? Highest(CBplayer[] players, Func<CBplayer, double> score) =>
        players.MaxBy(score) is { } best && score(best) > 0 ? best : null;
}
