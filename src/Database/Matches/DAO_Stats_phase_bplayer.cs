namespace Benchside.Database;

/// <summary>What each player has done in a phase of this season, for each club apart.</summary>
public static partial class DAO_Stats_phase_bplayer
{
    public static DaoList<CStats_phase_bplayer> Fill() => DB.Stats_phase_bplayer.Fill();

    /// <summary>One row for each club that he played for in the phase.</summary>
    public static List<CStats_phase_bplayer> GetStatsPhaseBplayerByPhase(long id_Bplayer, long id_Phase, bool junior) =>
        Of(id_Bplayer, row => row.id_phase == id_Phase && row.junior == junior);

    public static CStats_phase_bplayer? GetStatsPhaseBplayerByPhaseAndTeam(long id_Bplayer, long id_Phase, long id_team, bool junior)
    {
        foreach (var row in DB.Stats_phase_bplayer.WithId_bplayer(id_Bplayer))
            if (row.id_phase == id_Phase && row.id_team == id_team && row.junior == junior)
                return row;
        return null;
    }

    /// <summary>The total of a statistic; those without one of their own here answer the efficiency. 0 for null.</summary>
    public static float GetStatFromStatType(CStats_phase_bplayer? stats, BplayerStatType statType) => stats is null ? 0 : statType switch
    {
        BplayerStatType.Score => stats.points,
        BplayerStatType.Rebounds => stats.rebounds_defensive + stats.rebounds_offensive,
        BplayerStatType.Assists => stats.assists,
        BplayerStatType.Steals => stats.steals,
        BplayerStatType.Blocks => stats.blocks_in_favor,
        _ => stats.performance_index_rating,
    };

    /// <summary>The ranking of a phase, the best first.</summary>
    /// <param name="normalizeByMatchesPlayed">By the average per match, not the total.</param>
    public static List<CStats_phase_bplayer> GetGlobalStatsFromCompetitionPhaseOrderedByStatType(CCompetition_phase competitionPhase, BplayerStatType statType,
        bool normalizeByMatchesPlayed, bool junior) =>
        [.. DB.Stats_phase_bplayer.WithId_phase(competitionPhase.id)
            .Where(row => row.junior == junior)
            .OrderByDescending(row => GetStatFromStatType(row, statType) / (normalizeByMatchesPlayed ? Math.Max(row.matches, (short)1) : 1))];

    /// <summary>The club's leader by average per match; before its first match, who should become it. Null for a club without players.</summary>
    public static CBplayerStat? GetGlobalBestBplayerFromTeamByStatType(long id_Team, BplayerStatType statType, bool junior) =>
        GetGlobalStatsFromTeamOrderedByStatType(id_Team, statType, junior).FirstOrDefault();

    /// <summary>
    /// The leader of a phase by totals, wherever he is now; what he did there for another club counts too. Null when nobody
    /// has played.
    /// </summary>
    /// <param name="isUnder23">Only players of up to 22 years.</param>
    public static CBplayerStat? GetBestPlayerStatFromCompetitionByStatType(long id_competition, long id_regularLeaguePhase, BplayerStatType statType,
        bool junior, bool isUnder23) =>
        Best(0, id_competition, id_regularLeaguePhase, statType, junior, isUnder23);

    /// <inheritdoc cref="GetBestPlayerStatFromCompetitionByStatType"/>
    /// <summary>The same among those who played for one club.</summary>
    public static CBplayerStat? GetBestPlayerStatFromCompetitionAndTeamByStatType(long id_competition, long id_team, long id_regularLeaguePhase,
        BplayerStatType statType, bool junior, bool isUnder23) =>
        id_team > 0 ? Best(id_team, id_competition, id_regularLeaguePhase, statType, junior, isUnder23) : null;

    /// <summary>For whom the player played in the phase: of several clubs his present one, or else the last. 0 for none.</summary>
    public static long GetTeamOfPhase(CBplayer player, long id_phase) =>
        Of(player.id, row => row.id_phase == id_phase && !row.junior) is { Count: > 0 } rows
            ? (rows.Find(row => row.id_team == player.Data.id_team) ?? rows[^1]).id_team : 0;

    /// <summary>
    /// The player's season with his present club in all competitions, as a row that is in no table; null when there is
    /// nothing to sum up. Friendlies don't count.
    /// </summary>
    public static CStats_phase_bplayer? GetGlobalPhaseStatsByBplayer(CBplayer? player, bool junior) =>
        player?.Data is { } data ? SumOfTeam(player.id, data.id_team, junior) : null;

    /// <summary>The same with the last club for which he played. It is another one when he has just moved, or was let go.</summary>
    public static CStats_phase_bplayer? GetStatsOfLastTeam(CBplayer player, bool junior)
    {
        if (GetGlobalPhaseStatsByBplayer(player, junior) is { matches: > 0 } present)
            return present;
        var played = Of(player.id, row => row.junior == junior && row.matches > 0 && DAO_TEAM.GetTeam(row.id_team) is { } team
            && !DAO_TEAM.IsNationalTeam(team) && Counts(DAO_COMPETITION.GetCompetitionFromCompetitionPhase(row.id_phase), team));
        return played is [.., var last] ? SumOfTeam(player.id, last.id_team, junior) : null;
    }

    private static CStats_phase_bplayer? SumOfTeam(long id_bplayer, long id_team, bool junior)
    {
        CStats_phase_bplayer? sum = null;
        foreach (var row in OfTeam(id_bplayer, id_team, junior))
            (sum ??= new() { id_team = id_team, id_bplayer = id_bplayer }).Add(row);
        return sum;
    }

    private static CBplayerStat[] GetGlobalStatsFromTeamOrderedByStatType(long id_Team, BplayerStatType statType, bool junior)
    {
        var leaders = DAO_Bplayer.GetPlayersFromTeam(id_Team, junior).Select(player =>
        {
            var total = Total(player, OfTeam(player.id, id_Team, junior), statType);
            return total with { stat = total.stat / Math.Max(total.matches, 1) };
        }).ToList();
        bool hasPlayed = leaders.Exists(leader => leader.matches > 0);
        return [.. leaders.OrderByDescending(leader => hasPlayed ? leader.stat : TalentFor(leader.bPlayer!.Data, statType))];
    }

    /// <param name="id_team">0 for all clubs.</param>
    private static CBplayerStat? Best(long id_team, long id_competition, long id_phase, BplayerStatType statType, bool junior, bool isUnder23)
    {
        var competition = DAO_COMPETITION.GetCompetition(id_competition);
        return DB.Stats_phase_bplayer.WithId_phase(id_phase)
            .Where(row => row.junior == junior && (id_team == 0 || row.id_team == id_team) && Counts(competition, DAO_TEAM.GetTeam(row.id_team)))
            .GroupBy(row => row.id_bplayer)
            .Select(rows => DAO_Bplayer.GetBplayer(rows.Key) is { } player ? Total(player, [.. rows], statType) : null)
            .Where(leader => leader is { matches: > 0 } && (!isUnder23 || DAO_Bplayer.GetBplayerAgeNumeric(leader.bPlayer!) < 23))
            .MaxBy(leader => leader!.stat);
    }

    private static CBplayerStat Total(CBplayer player, List<CStats_phase_bplayer> rows, BplayerStatType statType) =>
        new(player, rows.Sum(row => GetStatFromStatType(row, statType)), rows.Sum(row => row.matches));

    /// <summary>His rows for the club, without those that never count for it.</summary>
    private static List<CStats_phase_bplayer> OfTeam(long id_bplayer, long id_team, bool junior)
    {
        var team = DAO_TEAM.GetTeam(id_team);
        return Of(id_bplayer, row => row.id_team == id_team && row.junior == junior
            && Counts(DAO_COMPETITION.GetCompetitionFromCompetitionPhase(row.id_phase), team));
    }

    private static List<CStats_phase_bplayer> Of(long id_bplayer, Func<CStats_phase_bplayer, bool> test) =>
        [.. DB.Stats_phase_bplayer.WithId_bplayer(id_bplayer).Where(test)];

    /// <summary>No friendlies; national teams count where they play among themselves, and clubs everywhere else.</summary>
    private static bool Counts(CCOMPETITION? competition, CTEAM? team) => competition is null
        || (competition.Type != N_COMPETITION_TYPE.Friendly && (competition.Type == N_COMPETITION_TYPE.NationalTeams) == DAO_TEAM.IsNationalTeam(team));

    private static float TalentFor(CBplayer_data data, BplayerStatType statType) => statType switch
    {
        BplayerStatType.Rebounds => data.rebound,
        BplayerStatType.Assists => data.pass,
        BplayerStatType.Performance_Index_Rating => data.leadership,
        BplayerStatType.Steals => data.steal,
        BplayerStatType.Blocks => data.block,
        _ => data.throw2,
    };
}
