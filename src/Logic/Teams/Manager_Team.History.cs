using System.Collections;

namespace Benchside.Logic;

/// <content>How each club did: season by season, month by month, and the best that its players reached in a match.</content>
public sealed partial class Manager_Team
{
    private const int RecordsPerFrame = 1000;

    /// <summary>Keeps how a club's season in a competition ended.</summary>
    /// <param name="standing">Made of text keys, to be read in any language.</param>
    public void InsertSeasonAward(long id_team, long id_competition, string standing) => DAO_Insert.Team_achievement_season_award(new()
    {
        id_team = id_team,
        id_competition = id_competition,
        season = DAO_Save_game.GetCurrentSeasonStringFormat(),
        games_played = DAO_Competition_phase_team.GetPlayedFromCompetitionAndTeam(id_competition, id_team),
        wins = DAO_Competition_phase_team.GetWinsFromCompetitionAndTeam(id_competition, id_team),
        loses = DAO_Competition_phase_team.GetLosesFromCompetitionAndTeam(id_competition, id_team),
        final_standing = standing,
    });

    /// <summary>The season ends here for the clubs that missed the play-off.</summary>
    public void InsertSeasonAwardsRegularLeague(long id_competition, IReadOnlyList<CCompetition_phase_team> phaseTeams)
    {
        int last = LastPlaceInPlayoff(id_competition);
        foreach (var row in phaseTeams)
            if (row.ranking > last)
                InsertSeasonAward(row.id_team, id_competition, RegularSeasonStanding(row));
    }

    /// <summary>The season ends here for the clubs that went out in the round.</summary>
    public void InsertSeasonAwardsPlayoff(CCompetition_phase phase, IReadOnlyList<CCompetition_phase_team> phaseTeams)
    {
        foreach (var row in phaseTeams)
            if (!DAO_Competition_phase.IsTeamQualifiedPhasePlayOff(phase, row))
                InsertSeasonAward(row.id_team, phase.id_competition, PlayoffStanding(phase));
    }

    /// <summary>The last rank of each group that goes on to the play-off; 0 in a league without one.</summary>
    internal static int LastPlaceInPlayoff(long id_competition)
    {
        int places = DAO_Competition_phase.GetFirstPhasePlayoffFromCompetition(id_competition)?.num_teams ?? 0;
        int groups = Math.Max(1, (int)(DAO_Competition_phase.GetCompetitionPhaseByCompetitionPhaseGlobal(id_competition, N_COMPETITION_PHASE_GLOBAL.RegularSeason)?.num_groups ?? 1));
        // The leader of a lower division goes up at once, so one more club reaches its play-off.
        return places > 0 && groups == 1 && DAO_COMPETITION.IsCompetitionLower(id_competition) ? places + 1 : places / groups;
    }

    internal static string RegularSeasonStanding(CCompetition_phase_team row) => $"_ui_championships_regular_season ({row.ranking})";

    /// <summary>Only the last two rounds before the final have a name.</summary>
    internal static string PlayoffStanding(CCompetition_phase phase)
    {
        string? round = phase.num_teams switch
        {
            4 => "_ui_championships_semifinalist",
            8 => "_ui_championships_quarterfinalist",
            _ => null,
        };
        return round is null ? "-" : $"_ui_common_teamgoal_playoff - {round}";
    }

    /// <summary>The club that lost least; of equals, who led first. Only a win brings a club to the lead.</summary>
    /// <param name="monthStats">Results of one month.</param>
    /// <param name="id_team">The best club of other results so far; 0 for none.</param>
    /// <returns>The best club with what it won; 0 without results.</returns>
    public (TeamMatchesWins best, long id_team) GetBestTeamOfMonth(IReadOnlyList<CStats_match> monthStats, long id_team)
    {
        var teams = new Dictionary<long, TeamMatchesWins>();
        foreach (var result in monthStats)
        {
            if (DAO_Match.GetMatch(result.id_match) is not { } match)
                continue;
            long winner = result.result_a > result.result_b ? match.id_team_a : match.id_team_b;
            if (id_team == 0)
                id_team = match.id_team_a;
            foreach (long id in (ReadOnlySpan<long>)[match.id_team_a, match.id_team_b])
            {
                var (matches, wins) = teams.GetValueOrDefault(id);
                teams[id] = new(matches + 1, id == winner ? wins + 1 : wins);
            }
            if (!teams.TryGetValue(id_team, out var best) || Losses(teams[winner]) < Losses(best))
                id_team = winner;
        }
        return (teams.GetValueOrDefault(id_team), id_team);
    }

    /// <summary>One good evening makes nobody the coach of a month.</summary>
    private const int FewestMatchesOfMonth = 3;

    /// <summary>The club of the month in a league or continental competition, whose coach is that of the month; none when it played too little.</summary>
    /// <param name="month">1 to 12.</param>
    /// <param name="group">Each conference of the colleges has a club of its own; elsewhere it doesn't matter.</param>
    public (TeamMatchesWins best, long id_team) GetBestTeamOfMonth(CCOMPETITION competition, int month, int group)
    {
        var club = GetBestTeamOfMonth(DAO_Stats_match.GetResultsOfMonth(competition, month, group), 0);
        return club.best.matches < FewestMatchesOfMonth ? default : club;
    }

    private static int Losses(TeamMatchesWins team) => team.matches - team.wins;

    /// <summary>A match figure of a player of the club: the best of the season, or even of all time?</summary>
    public void CheckAchievementHistoricalStats(CStats_match_bplayer statsPlayer, short value, BplayerStatType stat)
    {
        // Who beats the record of all time has beaten that of the season.
        if (!Beat(statsPlayer, value, stat, isAllTime: false))
            return;
        Beat(statsPlayer, value, stat, isAllTime: true);
    }

    private static bool Beat(CStats_match_bplayer statsPlayer, short value, BplayerStatType stat, bool isAllTime)
    {
        var record = DAO_Team_achievement_historical_stat.GetHistoric_ByTeam(statsPlayer.id_team, stat, isAllTime) ?? AddRecord(statsPlayer.id_team, stat, isAllTime);
        if (record.value_stat >= value)
            return false;
        record.UpdateSeason(DAO_Save_game.GetCurrentSeasonStringFormat());
        record.UpdateId_bplayer(statsPlayer.id_bplayer);
        record.UpdateId_retired_bplayer(0);
        record.UpdateValue_stat(value);
        return true;
    }

    private static CTeam_achievement_historical_stat AddRecord(long id_team, BplayerStatType stat, bool isAllTime)
    {
        var record = new CTeam_achievement_historical_stat { id_team = id_team, n_bplayer_stat_type = (short)stat, is_all_time_record = isAllTime };
        DAO_Insert.Team_achievement_historical_stat(record);
        return record;
    }

    /// <summary>Every club begins its first season with records to beat.</summary>
    public IEnumerator HistoricRecords_PreGenerate()
    {
        foreach (var team in DAO_Team_data.Fill())
            foreach (var stat in Manager_Bplayer.RecordStats)
                AddRecord(team.id_team, stat, false);
        yield return null;
    }

    /// <summary>Empties the records of the season; those of all time stay.</summary>
    public IEnumerator HistoricRecords_CleanSeasonData()
    {
        string season = DAO_Save_game.GetCurrentSeasonStringFormat();
        int count = 0;
        foreach (var record in DAO_Team_achievement_historical_stat.GetAllHistoric_ByAllTime(false))
        {
            record.UpdateSeason(season);
            record.UpdateId_bplayer(0);
            record.UpdateValue_stat(0);
            if (++count % RecordsPerFrame == 0)
                yield return null;
        }
    }
}
