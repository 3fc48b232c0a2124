using System.Collections;

namespace Benchside.Logic;

// What a match that was played leaves behind beside the standings: totals, records, moods, streaks and news.
public sealed partial class Manager_Match
{
    private static readonly (BplayerStatType Type, Func<CStats_match_bplayer, short> Value)[] RecordStats =
    [
        (BplayerStatType.Performance_Index_Rating, row => row.performance_index_rating),
        (BplayerStatType.Score, row => row.points),
        (BplayerStatType.Rebounds, row => (short)DAO_Stats_match_bplayer.GetBplayerTotalRebounds(row)),
        (BplayerStatType.Assists, row => row.assists),
        (BplayerStatType.Steals, row => row.steals),
        (BplayerStatType.Blocks, row => row.blocks_in_favor),
        (BplayerStatType.Three_Points_Made, row => row.three_point_field_goals_made),
        (BplayerStatType.Two_Points_Made, row => row.two_point_field_goals_made),
        (BplayerStatType.Free_Throws_Made, row => row.free_throws_made),
    ];

    /// <summary>All that follows a match which the simulator has played and saved.</summary>
    public void OnMatchEnded(CMatch match, MatchRows rows)
    {
        var (stats, boxScores) = rows;
        bool junior = stats.junior;
        SetMatchResult(match, junior, stats.result_a, stats.result_b, stats, boxScores);
        bool isRival = DAO_RIVALRY.IsTeamRival(match.id_team_a, match.id_team_b);
        if (DAO_Match.GetMySide(match) is { } mine)
        {
            bool hasWon = mine == match.id_team_a ? stats.result_a > stats.result_b : stats.result_b > stats.result_a;
            manager_Bplayer.UpdatePlayerStateAfterMatch(mine, hasWon, junior, isRival, match.id_competition);
            if (!junior)
            {
                manager_Bplayer.AddTrustCoachAfterMatch(mine, boxScores);
                manager_Bplayer.UpdateInjuriesAfterMatch(mine, boxScores);
            }
        }
        if (!junior)
            foreach (long id_team in (ReadOnlySpan<long>)[match.id_team_a, match.id_team_b])
                if (!DAO_TEAM.IsMyTeam(id_team))
                    manager_Bplayer.UpdateInjuriesAfterMatch_IA(id_team);
        TellOfMatch(match, stats, isRival);
    }

    /// <summary>Streaks of both clubs, and what the world hears of the seniors.</summary>
    private void TellOfMatch(CMatch match, CStats_match stats, bool isRival)
    {
        CheckTeamStreak(match, match.id_team_a, stats.junior);
        CheckTeamStreak(match, match.id_team_b, stats.junior);
        if (stats.junior)
            return;
        if (DAO_Social_follower.IsFollowingTeam(match.id_team_a) || DAO_Social_follower.IsFollowingTeam(match.id_team_b))
            manager_Happens.TriggerHappen(isRival ? N_HAPPEN_EVENT.FollowedTeam_Match_Results_Rival : N_HAPPEN_EVENT.FollowedTeam_Match_Results,
                id_other_team: match.id_team_a, id_match: match.id, id_other_team2: match.id_team_b);
        if (DAO_Bplayer.GetBplayer(stats.mvp) is { Data.id_team: var club } best)
            manager_Happens.TriggerHappen(N_HAPPEN_EVENT.Player_MVP_Match, id_bplayer: best.id, id_other_team: club,
                id_other_team2: club == match.id_team_a ? match.id_team_b : match.id_team_a);
        if (DAO_COMPETITION.IsNCAA(match.id_competition) || TypeOf(match) == N_COMPETITION_TYPE.NonConferenceNCAA)
            manager_NCAA.UpdateSeasonReputationMatch(match, stats.result_a, stats.result_b);
    }

    /// <summary>Counts a result in standings, totals and records. Nothing counts in a friendly.</summary>
    /// <param name="statsMatch">The match's own row; null where it wasn't played.</param>
    /// <param name="statMatchBplayer">By player; null where it wasn't played.</param>
    public void SetMatchResult(CMatch match, bool junior, short resultA, short resultB, CStats_match? statsMatch,
        Dictionary<long, CStats_match_bplayer>? statMatchBplayer)
    {
        if (IsFriendly(match))
            return;
        statsMatch ??= WriteResult(match, junior, resultA, resultB);
        statsMatch.UpdateJunior(junior);
        UpdateStandings(match, junior, resultA, resultB);
        if (statMatchBplayer is null)
            return;

        foreach (var row in statMatchBplayer.Values)
        {
            row.UpdateJunior(junior);
            AddStatsPhaseBplayerMatchForTeam(row.id_team, junior, row);
        }
        long winner = resultA > resultB ? match.id_team_a : match.id_team_b;
        NameBest(statsMatch, statMatchBplayer.Values.Where(row => row.id_team == winner));
        if (junior || DAO_COMPETITION.GetCompetition(match.id_competition) is not { } competition)
            return;
        // The 1800 matches in the conferences set no records for all.
        if (DAO_COMPETITION.IsNCAA(competition.id) && IsRegularSeason(match))
        {
            CheckOwnRecords(statMatchBplayer.Values);
            return;
        }
        foreach (long id_team in (long[])[match.id_team_a, match.id_team_b])
            CheckHistoricRecords_AllTeam(competition, statMatchBplayer.Values.Where(row => row.id_team == id_team));
    }

    /// <summary>Into the row that the match may have since its tickets were sold.</summary>
    private static CStats_match WriteResult(CMatch match, bool junior, short resultA, short resultB)
    {
        var row = DAO_Stats_match.GetStatsFromMatch(match.id, junior);
        if (row is null)
            DAO_Insert.Stats_match(row = new() { id_match = match.id, junior = junior });
        row.UpdateResult_a(resultA);
        row.UpdateResult_b(resultB);
        row.UpdateEnded(1);
        return row;
    }

    /// <summary>Holds every player's figures against his own records, and the best of them also against those of club and competition.</summary>
    /// <param name="stats">One club's box scores of a match.</param>
    public void CheckHistoricRecords_AllTeam(CCOMPETITION competition, IEnumerable<CStats_match_bplayer> stats)
    {
        // Of equals the first has the club's record, and the last that of the competition.
        var best = new (short Value, CStats_match_bplayer First, CStats_match_bplayer Last)?[RecordStats.Length];
        foreach (var row in stats)
        {
            var records = DAO_Stats_historic_bplayer.GetHistoric_ByBplayer_All(row.id_bplayer);
            // Nobody breaks one from the bench, but who is new gets his.
            bool counts = row.minutes_played > 0 || records.Count == 0;
            for (int i = 0; i < RecordStats.Length; i++)
            {
                short value = RecordStats[i].Value(row);
                if (counts)
                    manager_Bplayer.HistoricRecords_CheckMatchStatsForBplayer(row, records, value, RecordStats[i].Type);
                if (best[i] is not { } leader || value > leader.Value)
                    best[i] = (value, row, row);
                else if (value == leader.Value)
                    best[i] = leader with { Last = row };
            }
        }
        for (int i = 0; i < RecordStats.Length; i++)
            if (best[i] is var (value, first, last))
            {
                manager_Competition.CheckAchievementHistoricalStat(competition.id, last, value, RecordStats[i].Type);
                manager_Team.CheckAchievementHistoricalStats(first, value, RecordStats[i].Type);
            }
    }

    /// <summary>Holds the figures of those who have records against these; nobody gets his first.</summary>
    public void CheckOwnRecords(IEnumerable<CStats_match_bplayer> stats)
    {
        foreach (var row in stats.Where(row => row.minutes_played > 0))
            if (DAO_Stats_historic_bplayer.GetHistoric_ByBplayer_All(row.id_bplayer) is { Count: > 0 } records)
                foreach (var (type, valueOf) in RecordStats)
                    manager_Bplayer.HistoricRecords_CheckMatchStatsForBplayer(row, records, valueOf(row), type);
    }

    /// <summary>Announces the records of the competition that the user's players have set today.</summary>
    public IEnumerator CheckCompetitionAchievementHistoricalStatsMyTeam()
    {
        if (DAO_TEAM.GetMyTeam() is not { } team
            || DAO_Match.GetAllMatchesFromDate(DAO_Save_game.GetCurrentDate()).Find(match => DAO_Match.GetMySide(match) is not null) is not { } match
            || TypeOf(match) is not (N_COMPETITION_TYPE.League or N_COMPETITION_TYPE.ContinentalPrimary or N_COMPETITION_TYPE.ContinentalSecondary
                    or N_COMPETITION_TYPE.ContinentalThird))
            yield break;
        foreach (var row in DAO_Stats_match_bplayer.GetStatsMatchBplayerFromMatchAndTeam(team.id, match.id, false))
            foreach (var (type, valueOf) in RecordStats)
                manager_Competition.CheckAchievementHistoricalStatMyTeam(match.id_competition, row, valueOf(row), type);
    }

    /// <summary>Sponsors look at every match of the user's club; the world at each fifth win or loss in a row, and at each tenth among professionals.</summary>
    public void CheckTeamStreak(CMatch match_ended, long id_team, bool junior)
    {
        if (DAO_COMPETITION.GetCompetition(match_ended.id_competition) is { Counts: false }
            || DAO_Competition_phase_team.GetTeamPhase(match_ended.id_phase, id_team, false) is not { win_streak: var streak })
            return;
        if (DAO_TEAM.IsMyTeam(id_team))
        {
            if (streak < 1)
                manager_Finances.AddSponsorsInterestLoseStreak(id_team, -streak);
            else
                manager_Finances.AddSponsorsInterestWinStreak(id_team, streak);
            UnlockIf(streak == 10, Achievements.KEY_WINNER_STREAK);
            UnlockIf(streak == -10, Achievements.KEY_LOSER_STREAK);
        }
        if (junior || streak == 0 || streak % (DAO_TEAM.IsNBATeam(id_team) ? 10 : 5) != 0)
            return;
        string length = LocaleManager.formatNumber(Math.Abs(streak));
        if (DAO_Bplayer.GetPlayersFromTeam(id_team, false) is { Length: > 0 } players)
            manager_Happens.TriggerHappen(streak > 0 ? N_HAPPEN_EVENT.FollowedPlayer_Good_Streak : N_HAPPEN_EVENT.FollowedPlayer_Bad_Streak,
                id_bplayer: Random.Pick(players).id, id_other_team: id_team, id_competition: match_ended.id_competition, extraData1: length);
        if (streak > 0)
            manager_Happens.TriggerHappen(N_HAPPEN_EVENT.Team_WinStreak, id_other_team: id_team,
                id_competition: match_ended.id_competition, extraData1: length);
    }

    /// <summary>What the user has reached with the match that he saw.</summary>
    public void CheckAchievementsMatch(CMatch match, MatchRows rows)
    {
        if (DAO_Match.GetMySide(match) is not { } mine)
            return;
        var (stats, boxScores) = rows;
        int lead = mine == match.id_team_a ? stats.result_a - stats.result_b : stats.result_b - stats.result_a;
        if (TypeOf(match) is N_COMPETITION_TYPE.League or N_COMPETITION_TYPE.Cup or N_COMPETITION_TYPE.SuperCup
            or N_COMPETITION_TYPE.ContinentalPrimary or N_COMPETITION_TYPE.ContinentalSecondary or N_COMPETITION_TYPE.ContinentalThird)
            Achievements.IncrementStats([lead > 0 ? Achievements.Stats.stat_wins : Achievements.Stats.stat_loses, Achievements.Stats.stat_matches], 1);
        UnlockIf(lead <= -40, Achievements.KEY_LOST_BY_40);
        UnlockIf(lead >= 40, Achievements.KEY_WIN_BY_40);
        foreach (var row in boxScores.Values.Where(row => row.id_team == mine))
        {
            UnlockIf(DAO_Stats_match_bplayer.GetPerformanceIndexRatingBplayerFromMatch(row) >= 50, Achievements.KEY_STAR_IS_BORN);
            UnlockIf(DAO_Stats_match_bplayer.IsTripleDouble(row), Achievements.KEY_TRIPLE_DOUBLE);
            UnlockIf(row.three_point_field_goals_made >= 10, Achievements.KEY_ON_FIRE);
        }
        if (DAO_ARENA.GetArenaMatch(match) is ({ Data.stands_capacity: var seats }, { } host) && host.id == mine)
        {
            UnlockIf(stats.attendance == seats, Achievements.KEY_FULL_ARENA);
            UnlockIf(stats.attendance * 10 < seats, Achievements.KEY_EMPTY_ARENA);
        }
    }

    private static void UnlockIf(bool isReached, string achievement)
    {
        if (isReached)
            Achievements.UnlockAchievement(achievement);
    }

    private static N_COMPETITION_TYPE? TypeOf(CMatch match) => DAO_COMPETITION.GetCompetition(match.id_competition)?.Type;

    private static bool IsFriendly(CMatch match) => DAO_COMPETITION.GetCompetition(match.id_competition) is { IsFriendly: true };

    private static bool IsRegularSeason(CMatch match) =>
        DAO_Competition_phase.GetCompetition_phase(match.id_phase)?.Global == N_COMPETITION_PHASE_GLOBAL.RegularSeason;
}
