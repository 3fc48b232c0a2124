namespace Benchside.Database;

/// <summary>The results: of each match one for the seniors and, where they play too, one for the juniors.</summary>
public static partial class DAO_Stats_match
{
    public static DaoList<CStats_match> Fill() => DB.Stats_match.Fill();

    /// <summary>Null before the match. The user's match has its row before it begins: ask whether it has ended.</summary>
    public static CStats_match? GetStatsFromMatch(long id_match, bool junior)
    {
        foreach (var row in DB.Stats_match.WithId_match(id_match))
            if (row.junior == junior)
                return row;
        return null;
    }

    /// <summary>Ends the link to a result of the juniors, whose match has the id of the seniors'.</summary>
    public const string JuniorLink = "junior";

    /// <summary>The home side's points as a link that opens a screen for the match.</summary>
    public static string GetResultA_WithLink(CStats_match statsMatch, string uiType) =>
        FormatWithLink(statsMatch, LocaleManager.formatNumber(statsMatch.result_a), uiType);

    /// <summary>The visitors' points as a link that opens a screen for the match.</summary>
    public static string GetResultB_WithLink(CStats_match statsMatch, string uiType) =>
        FormatWithLink(statsMatch, LocaleManager.formatNumber(statsMatch.result_b), uiType);

    /// <summary>Any text as a link that opens a screen for this result.</summary>
    public static string FormatWithLink(CStats_match statsMatch, string text, string uiType) => statsMatch.junior
        ? LocaleManager.FormatTextWithLink(uiType, text, $"{statsMatch.id_match}", JuniorLink)
        : LocaleManager.FormatTextWithLink(uiType, text, statsMatch.id_match);

    public static string FormatResult_WithLink(long idMatch, int result, string uiType) =>
        LocaleManager.FormatTextWithLink(uiType, LocaleManager.formatNumber(result), idMatch);

    /// <summary>How often the player was the best of a match of his present club.</summary>
    /// <param name="stats">The results to look at; null for the whole season.</param>
    public static int GetNumMVPsFromBplayer(CBplayer bplayer, bool junior, IReadOnlyCollection<CStats_match>? stats = null)
    {
        if (bplayer.Data is not { id_team: > 0 and var id_team })
            return 0;
        return (stats ?? DAO_Match.GetAllMatchesFromTeam(id_team).SelectMany(match => DB.Stats_match.WithId_match(match.id)))
            .Count(row => row.mvp == bplayer.id && row.junior == junior
                && DAO_Match.GetMatch(row.id_match) is { } match && (match.id_team_a == id_team || match.id_team_b == id_team));
    }

    /// <summary>Matches that are still to end are among them, as in the two below.</summary>
    public static List<CStats_match> GetStatsMatchFromPhase(long id_phase, bool junior) =>
        Of(DAO_Match.GetAllMatchesFromPhase(id_phase), junior);

    public static List<CStats_match> GetStatsMatchMonthFromPhase(int month, long id_phase, bool junior) =>
        Of(DAO_Match.GetAllMatchesMonthFromPhase(month, id_phase), junior);

    public static List<CStats_match> GetStatsMatchMonthFromPhaseAndGroup(int month, long id_phase, bool junior, int group) =>
        Of(DAO_Match.GetAllMatchesMonthFromPhaseAndGroup(month, id_phase, group), junior);

    /// <summary>What ended in a month of the regular seasons of a competition.</summary>
    /// <param name="group">That of a conference of the colleges, or 0 for all. Other competitions count as a whole.</param>
    public static List<CStats_match> GetResultsOfMonth(CCOMPETITION competition, int month, int group)
    {
        var results = new List<CStats_match>();
        foreach (var global in (N_COMPETITION_PHASE_GLOBAL[])[N_COMPETITION_PHASE_GLOBAL.RegularSeason, N_COMPETITION_PHASE_GLOBAL.RegularSeason2])
            if (DAO_Competition_phase.GetCompetitionPhaseByCompetitionPhaseGlobal(competition.id, global) is { } phase)
                results.AddRange(group > 0 && DAO_COMPETITION.IsNCAA(competition.id) ? GetStatsMatchMonthFromPhaseAndGroup(month, phase.id, false, group)
                    : GetStatsMatchMonthFromPhase(month, phase.id, false));
        results.RemoveAll(result => result.ended != 1);
        return results;
    }

    /// <summary>Whether the seniors' result is final.</summary>
    internal static bool HasEnded(CMatch match) => GetStatsFromMatch(match.id, false) is { ended: 1 };

    private static List<CStats_match> Of(List<CMatch> matches, bool junior) =>
        DAO_Match.RowsOf(matches, DB.Stats_match.WithId_match, row => row.junior == junior);
}
