namespace Benchside.Screens;

/// <summary>The starter who has done most for his club in today's competition, with his averages.</summary>
public sealed class UIFillData_Team_Prematch_Best_Player : VarnoBehaviour, IFIllData_TEAM
{
    bool IFIllData_<CTEAM>.AutoFill => autoFillData;

    public bool autoFillData { get; init; } = true;

    /// <summary>Says that the averages are those of last season.</summary>
    public required Text Text_Season { get; init; }

    public required Text Text_Average_Points { get; init; }

    /// <summary>Guards show their assists, all others their rebounds.</summary>
    public required Component Transform_Title_Average_Rebounds { get; init; }

    public required Component Transform_Title_Average_Assists { get; init; }

    public required Text Text_Average_Assists_Rebounds { get; init; }

    public required Text Text_Average_Val { get; init; }

    public void FillData(CTEAM? team)
    {
        var (player, sums) = Best(team);
        bool isGuard = player is { Position: N_BPLAYER_POSITION.PointGuard or N_BPLAYER_POSITION.ShootingGuard };
        Transform_Title_Average_Assists.Object.Active = isGuard;
        Transform_Title_Average_Rebounds.Object.Active = !isGuard;
        var past = player is null || sums.Count > 0 ? null : DAO_Bplayer_stats_history.GetStatHistory_ByBplayer(player.id).MaxBy(season => season.season);
        Text_Season.Value = past is null ? "" : DAO_Save_game.GetSeasonStringFormat(past.season);
        Text_Average_Points.Value = Average(sums, row => row.points);
        Text_Average_Assists_Rebounds.Value = Average(sums, row => isGuard ? row.assists : DAO_Stats_match_bplayer.GetBplayerTotalRebounds(row));
        Text_Average_Val.Value = Average(sums, row => DAO_Stats_match_bplayer.GetPerformanceIndexRatingBplayerFromMatch(row));
        if (past is not null)
            (Text_Average_Points.Value, Text_Average_Assists_Rebounds.Value, Text_Average_Val.Value) = (Numbers.Tenths(past.points),
                Numbers.Tenths(isGuard ? past.assists : past.rebounds), Numbers.Tenths(past.rating));
        this.AutoFill(player);
    }

    /// <summary>Before the first match of the competition, and in friendlies, the best rated one with last season's figures.</summary>
    private static (CBplayer? Player, List<CStats_match_bplayer> Rows) Best(CTEAM? team)
    {
        if (team is null || DAO_Match.GetMyTeamMatchToday() is not { } match || SIMULATOR_LINKER.GetMatch() is not { } partido)
            return (null, []);
        var side = partido.nEquipoLocal.lID == team.id ? partido.nEquipoLocal : partido.nEquipoVisitante;
        var five = SIMULATOR_LINKER.GetQuintetoTeam(side).jugadores.OfType<clsJugador>().Select(player => player.lID).ToList();
        bool counts = DAO_COMPETITION.GetCompetition(match.id_competition) is not { IsFriendly: true };
        var played = DAO_Stats_match_bplayer.GetStatsMatchBplayersFromCompetition(match.id_competition, false)
            .Where(row => counts && five.Contains(row.id_bplayer)).GroupBy(row => row.id_bplayer).OrderBy(rows => five.IndexOf(rows.Key))
            .MaxBy(rows => rows.Sum(row => DAO_Stats_match_bplayer.GetPerformanceIndexRatingBplayerFromMatch(row)));
        return played is not null
            ? (DAO_Bplayer.GetBplayer(played.Key), [.. played])
            : (five.Select(DAO_Bplayer.GetBplayer).OfType<CBplayer>().MaxBy(DAO_Bplayer.GetBplayerAverageWithCurrentState), []);
    }

    private static string Average(List<CStats_match_bplayer> rows, Func<CStats_match_bplayer, int> value) =>
        rows.Count == 0 ? "-" : LocaleManager.formatNumber((float)rows.Sum(value) / rows.Count, 1, LocaleManager.RoundNumberType.floor);
}
