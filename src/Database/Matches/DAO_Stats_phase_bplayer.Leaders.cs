namespace Benchside.Database;

/// <summary>Who leads a phase, or a month of it. Who played too little is no leader.</summary>
public static partial class DAO_Stats_phase_bplayer
{
    /// <summary>From here on a leader must have played in half of his club's matches.</summary>
    private const int MatchesForLeaders = 5;

    /// <summary>The best averages per match, best first.</summary>
    public static List<CBplayerStat> GetLeadersFromPhase(CCompetition_phase phase, BplayerStatType statType, bool junior, int count)
    {
        var isRegular = GetRegularsOfPhase(phase, junior);
        return [.. GetGlobalStatsFromCompetitionPhaseOrderedByStatType(phase, statType, true, junior)
            .Where(row => row is { id_bplayer: > 0, matches: > 0 } && isRegular(row))
            .Take(count)
            .Select(row => new CBplayerStat(DAO_Bplayer.GetBplayer(row.id_bplayer), GetStatFromStatType(row, statType) / row.matches, row.matches))];
    }

    /// <summary>Answers who has played enough to lead a phase. In a knock-out that is everybody.</summary>
    private static Func<CStats_phase_bplayer, bool> GetRegularsOfPhase(CCompetition_phase phase, bool junior)
    {
        if (phase.Type is not (N_COMPETITION_PHASE_TYPE.League or N_COMPETITION_PHASE_TYPE.Groups))
            return _ => true;
        var played = DAO_Competition_phase_team.GetTeamsPhaseFromCompetitionPhase(phase.id, junior).ToLookup(row => row.id_team, row => (int)row.played);
        return row => played[row.id_team].FirstOrDefault() is var matches && (matches < MatchesForLeaders || 2 * row.matches >= matches);
    }

    /// <summary>The same for the seniors in a month. Steals and blocks are not counted by months: they rank by efficiency.</summary>
    /// <param name="group">Only colleges are compared by groups.</param>
    public static List<CBplayerStat> GetLeadersFromMonth(CCompetition_phase phase, int group, int month, BplayerStatType statType, int count)
    {
        var matches = DAO_COMPETITION.IsNCAA(phase.id_competition)
            ? DAO_Match.GetAllMatchesMonthFromPhaseAndGroup(month, phase.id, group)
            : DAO_Match.GetAllMatchesMonthFromPhase(month, phase.id);
        var stats = DAO_Match.RowsOf(matches, DB.Stats_match_bplayer.WithId_match, row => !row.junior);
        return [.. DAO_Stats_match_bplayer.GetLeadersByStatType(stats, statType).Take(count)];
    }

    /// <summary>
    /// The best of each position by all that they did, from point guard to centre; null where nobody has played. In a
    /// knock-out the round before counts too, and the best of the last match's player's club is always in.
    /// </summary>
    public static CStats_phase_bplayer?[] GetBestLineup(CCompetition_phase phase, int group)
    {
        const BplayerStatType rating = BplayerStatType.Performance_Index_Rating;
        bool isKnockout = phase.Type == N_COMPETITION_PHASE_TYPE.PlayOff;
        IEnumerable<CStats_phase_bplayer> rows = GetGlobalStatsFromCompetitionPhaseOrderedByStatType(phase, rating, false, false);
        if (isKnockout && DAO_Competition_phase.GetCompetition_phase(phase.id_phase_previous) is { } before)
            rows = rows.Concat(GetGlobalStatsFromCompetitionPhaseOrderedByStatType(before, rating, false, false))
                .OrderByDescending(row => GetStatFromStatType(row, rating)).ToList();

        var lineup = new CStats_phase_bplayer?[5];
        foreach (var row in rows)
            if (SlotOf(row.id_bplayer) is >= 0 and var slot && lineup[slot] is null)
            {
                lineup[slot] = row;
                if (Array.IndexOf(lineup, null) < 0)
                    break;
            }
        if (isKnockout && DAO_Match.GetLastMatchPlayedFromPhaseGroup(phase.id, group) is { } last
            && DAO_Stats_match.GetStatsFromMatch(last.id, false) is { mvp: > 0 and var mvp }
            && DAO_Bplayer.GetBplayer(mvp)?.Data.id_team is { } id_team
            && GetBestPlayerStatFromCompetitionAndTeamByStatType(phase.id_competition, id_team, phase.id, rating, false, false)?.bPlayer is { } hero
            && SlotOf(hero.id) is >= 0 and var his && lineup[his]?.id_bplayer != hero.id)
            lineup[his] = rows.FirstOrDefault(row => row.id_bplayer == hero.id);
        return lineup;

        static int SlotOf(long id_bplayer) =>
            DAO_Bplayer.GetBplayer(id_bplayer) is { n_bplayer_position: >= 1 and <= 5 } player ? player.n_bplayer_position - 1 : -1;
    }
}
