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

    /// <summary>Makes up the box scores of a club. The first of the line-up share the points out among themselves; who doesn't play has an empty row.</summary>
    /// <param name="saveMVP">Whether the best of them is the best of the match.</param>
    public Dictionary<long, CStats_match_bplayer> CreateMatchStatsForTeam(CTEAM? team, bool junior, CStats_match statsMatch, int teamPoints, bool saveMVP)
    {
        if (team is null)
            return [];
        var minutes = DAO_Team_lineup_position.GetMeetingFromTeam(team.id).Where(slot => slot.id_bplayer != 0).DistinctBy(slot => slot.id_bplayer)
            .ToDictionary(slot => slot.id_bplayer, slot => slot.minutes);
        var rows = DAO_Bplayer.GetPlayersFromTeam(team.id, false).ToDictionary(player => player.id, player => new CStats_match_bplayer
        {
            id_bplayer = player.id,
            id_match = statsMatch.id_match,
            id_team = team.id,
            junior = junior,
            minutes_played = minutes.GetValueOrDefault(player.id),
        });
        var playing = rows.Values.Where(row => row.minutes_played > 0).ToList();
        playing.ForEach(MakeUpDeeds);
        // Few players may have to shoot more than once for all the points.
        for (int i = 0; teamPoints > 0 && playing.Count > 0; i++)
            teamPoints -= Shoot(playing[i % playing.Count], teamPoints);
        foreach (var row in rows.Values)
        {
            row.performance_index_rating = DAO_Stats_match_bplayer.GetPerformanceIndexRatingBplayerFromMatch(row);
            DAO_Insert.Stats_match_bplayer(row);
            AddStatsPhaseBplayerMatchForTeam(team.id, junior, row);
        }
        if (saveMVP)
            NameBest(statsMatch, rows.Values);
        return rows;
    }

    private void MakeUpDeeds(CStats_match_bplayer row)
    {
        row.rebounds_defensive = About(3);
        row.rebounds_offensive = About(3);
        row.assists = About(4);
        row.steals = About(2);
        row.turnovers = About(2);
        row.blocks_in_favor = About(2);
        row.blocks_against = About(2);
        row.fouls_commited_defensive = About(2);
        row.fouls_commited_ofensive = (short)Random.Next(0f, 2);
        row.fouls_received = About(2);
    }

    /// <returns>The points that he made, never more than his club still lacks.</returns>
    private int Shoot(CStats_match_bplayer row, int missingPoints)
    {
        short threes = About(3), twos = About(6), freeThrows = About(2);
        short threesMade = Hits(threes, missingPoints / 3);
        short twosMade = Hits(twos, (missingPoints - 3 * threesMade) / 2);
        short freeThrowsMade = Hits(freeThrows, missingPoints - 3 * threesMade - 2 * twosMade);
        row.three_point_field_goals_attempted += threes;
        row.three_point_field_goals_made += threesMade;
        row.two_point_field_goals_attempted += twos;
        row.two_point_field_goals_made += twosMade;
        row.free_throws_attempted += freeThrows;
        row.free_throws_made += freeThrowsMade;
        int points = 3 * threesMade + 2 * twosMade + freeThrowsMade;
        row.points += (short)points;
        return points;
    }

    /// <summary>Half more or half less, without its fraction.</summary>
    private short About(int value) => (short)(Random.Next(0.5f, 1.5f) * value);

    private short Hits(short attempts, int most) => (short)Math.Min(Random.Next(0.5f, 1) * attempts, most);

    /// <summary>The most efficient of them, the first of equals.</summary>
    private static void NameBest(CStats_match statsMatch, IEnumerable<CStats_match_bplayer> rows)
    {
        if (rows.MaxBy(row => row.performance_index_rating) is { } best)
            statsMatch.UpdateMvp(best.id_bplayer);
    }
}
