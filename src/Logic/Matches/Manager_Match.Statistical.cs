namespace Benchside.Logic;

// Results without the simulator: a score from the strength of both clubs, and box scores that look like a match.
public sealed partial class Manager_Match
{
    /// <summary>Decides a match from the strength of the clubs, without playing it. A missing club loses 0-50.</summary>
    /// <param name="junior">Changes nothing: the result counts for the seniors.</param>
    public void PlayMatch_Dummy(CMatch? match, bool junior)
    {
        if (match is null)
            return;
        var (resultA, resultB) = (DAO_TEAM.GetTeam(match.id_team_a), DAO_TEAM.GetTeam(match.id_team_b)) switch
        {
            (null, null) => ((short)0, (short)0),
            (null, _) => ((short)0, (short)50),
            (_, null) => ((short)50, (short)0),
            _ => GetScore(match),
        };
        OnMatchEnded_Dummy(match, resultA, resultB, false);
        manager_Training.OnMatchEnded_PhysicalCondition_IA(match);
    }

    private (short, short) GetScore(CMatch match)
    {
        try
        {
            return RandomNormalizedScore(DAO_TEAM.GetTeamAverageWithCurrentState(match.id_team_a, false),
                DAO_TEAM.GetTeamAverageWithCurrentState(match.id_team_b, false));
        }
        catch (Exception e)
        {
            ULog.Log(ULogFilter.Match,
                $"MATCH DUMMY WITH WRONG TEAMS (GetPlayersFromTeam) team1: {match.id_team_a} teamb: {match.id_team_b} Exception Stack: {e.StackTrace}");
            return RandomNormalizedScore(60, 60);
        }
    }

    /// <summary>A score without a tie. Ten points of rating more win 68 of 100 matches instead of 50.</summary>
    public (short, short) RandomNormalizedScore(float averageA, float averageB)
    {
        double roll = (Random.NextDouble() + Random.NextDouble()) / 2;
        short loser = (short)Random.Next(55, 98), winner = (short)(loser + Random.Next(1, 20));
        return roll < (averageA - averageB) / 100 + 0.5 ? (winner, loser) : (loser, winner);
    }

    /// <summary>Writes a result down and lets both clubs feel it.</summary>
    public void OnMatchEnded_Dummy(CMatch match, short resultA, short resultB, bool junior)
    {
        var (stats, boxScores) = SetMatchResult_Dummy(match, junior, resultA, resultB);
        bool isRival = DAO_RIVALRY.IsTeamRival(match.id_team_a, match.id_team_b);
        manager_Bplayer.UpdatePlayerStateAfterMatch(match.id_team_a, resultA > resultB, junior, isRival, match.id_competition);
        manager_Bplayer.UpdatePlayerStateAfterMatch(match.id_team_b, resultB > resultA, junior, isRival, match.id_competition);
        if (!junior)
        {
            foreach (long id_team in (long[])[match.id_team_a, match.id_team_b])
                manager_Bplayer.AddTrustCoachAfterMatch(id_team, boxScores);
            foreach (long id_team in (long[])[match.id_team_a, match.id_team_b])
                manager_Bplayer.UpdateInjuriesAfterMatch(id_team, boxScores);
        }
        TellOfMatch(match, stats, isRival);
    }

    /// <summary>Writes a result down, with made-up box scores for the seniors of two present clubs.</summary>
    public (CStats_match statsMatch, Dictionary<long, CStats_match_bplayer> statMatchBplayer) SetMatchResult_Dummy(CMatch match, bool junior,
        short resultA, short resultB)
    {
        var stats = WriteResult(match, junior, resultA, resultB);
        UpdateStandings(match, junior, resultA, resultB);
        if (junior || resultA <= 0 || resultB <= 0)
            return (stats, []);

        var home = CreateMatchStatsForTeam(DAO_TEAM.GetTeam(match.id_team_a), junior, stats, resultA, false);
        var away = CreateMatchStatsForTeam(DAO_TEAM.GetTeam(match.id_team_b), junior, stats, resultB, false);
        NameBest(stats, (resultA > resultB ? home : away).Values);
        foreach (var (id_bplayer, row) in away)
            home.TryAdd(id_bplayer, row);
        return (stats, home);
    }

    /// <summary>Makes up the box scores of a club: the first of the squad share the points out among themselves.</summary>
    /// <param name="saveMVP">Whether the best of them is the best of the match.</param>
    public Dictionary<long, CStats_match_bplayer> CreateMatchStatsForTeam(CTEAM? team, bool junior, CStats_match statsMatch, int teamPoints, bool saveMVP)
    {
        var rows = new Dictionary<long, CStats_match_bplayer>();
        if (team is null)
            return rows;
        var minutes = DAO_Team_lineup_position.GetMeetingFromTeam(team.id).Where(slot => slot.id_bplayer != 0).DistinctBy(slot => slot.id_bplayer)
            .ToDictionary(slot => slot.id_bplayer, slot => slot.minutes);
        foreach (var player in DAO_Bplayer.GetPlayersFromTeam(team.id, false))
        {
            var row = new CStats_match_bplayer
            {
                id_bplayer = player.id,
                id_match = statsMatch.id_match,
                id_team = team.id,
                junior = junior,
                minutes_played = minutes.GetValueOrDefault(player.id),
                rebounds_defensive = About(3),
                rebounds_offensive = About(3),
                assists = About(4),
                steals = About(2),
                turnovers = About(2),
                blocks_in_favor = About(2),
                blocks_against = About(2),
                fouls_commited_defensive = About(2),
                fouls_commited_ofensive = (short)Random.Next(0f, 2),
                fouls_received = About(2),
            };
            if (teamPoints > 0)
                teamPoints -= Shoot(row);
            row.performance_index_rating = DAO_Stats_match_bplayer.GetPerformanceIndexRatingBplayerFromMatch(row);
            DAO_Insert.Stats_match_bplayer(row);
            AddStatsPhaseBplayerMatchForTeam(team.id, junior, row);
            rows[player.id] = row;
        }
        if (saveMVP)
            NameBest(statsMatch, rows.Values);
        return rows;
    }

    /// <returns>The points that he made.</returns>
    private short Shoot(CStats_match_bplayer row)
    {
        row.free_throws_attempted = About(2);
        row.two_point_field_goals_attempted = About(6);
        row.three_point_field_goals_attempted = About(3);
        row.free_throws_made = Hits(row.free_throws_attempted);
        row.two_point_field_goals_made = Hits(row.two_point_field_goals_attempted);
        row.three_point_field_goals_made = Hits(row.three_point_field_goals_attempted);
        return row.points = (short)(3 * row.three_point_field_goals_made + 2 * row.two_point_field_goals_made + row.free_throws_made);
    }

    /// <summary>Half more or half less, without its fraction.</summary>
    private short About(int value) => (short)(Random.Next(0.5f, 1.5f) * value);

    private short Hits(short attempts) => (short)(Random.Next(0.5f, 1) * attempts);

    /// <summary>The most efficient of them, the first of equals.</summary>
    private static void NameBest(CStats_match statsMatch, IEnumerable<CStats_match_bplayer> rows)
    {
        if (rows.MaxBy(row => row.performance_index_rating) is { } best)
            statsMatch.UpdateMvp(best.id_bplayer);
    }
}
