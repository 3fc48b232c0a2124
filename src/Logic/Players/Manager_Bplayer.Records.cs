using System.Collections;
using static Benchside.Database.BplayerStatType;

namespace Benchside.Logic;

/// <content>The best that a player did in one match, and a line for each of his seasons.</content>
public sealed partial class Manager_Bplayer
{
    /// <summary>What players and clubs keep records of.</summary>
    internal static readonly BplayerStatType[] RecordStats =
        [Performance_Index_Rating, Score, Rebounds, Assists, Steals, Blocks, Three_Points_Made, Two_Points_Made, Free_Throws_Made];

    /// <param name="records">All that he has.</param>
    public void HistoricRecords_CheckMatchStatsForBplayer(CStats_match_bplayer statsPlayer, Rows<CStats_historic_bplayer> records,
        short check_value, BplayerStatType stat)
    {
        var season = DAO_Stats_historic_bplayer.Find(records, stat, false) ?? AddRecord(statsPlayer.id_bplayer, stat, false);
        if (season.record_value >= check_value)
            return;
        var match = DAO_Match.GetMatch(statsPlayer.id_match);
        long rival = match is null ? 0 : match.id_team_a == statsPlayer.id_team ? match.id_team_b : match.id_team_a;
        Write(season);
        var allTime = DAO_Stats_historic_bplayer.Find(records, stat, true) ?? AddRecord(statsPlayer.id_bplayer, stat, true);
        if (allTime.record_value < check_value)
            Write(allTime);

        void Write(CStats_historic_bplayer record)
        {
            record.UpdateRecord_value(check_value);
            record.UpdateRecord_date(match?.date ?? DAO_Save_game.GetCurrentDate());
            record.UpdateId_team_rival(rival);
        }
    }

    private static CStats_historic_bplayer AddRecord(long id_bplayer, BplayerStatType stat, bool isAllTime)
    {
        var record = new CStats_historic_bplayer { id_bplayer = id_bplayer, bplayer_stat = (short)stat, is_all_time_record = isAllTime };
        DAO_Insert.Stats_historic_bplayer(record);
        return record;
    }

    /// <summary>Empty records for the players of all leagues that are played, beside those of a career that began before.</summary>
    public IEnumerator HistoricRecords_PreGenerate()
    {
        foreach (var competition in DAO_COMPETITION.GetAllPlayableCompetitions())
        {
            foreach (var team in DAO_TEAM.GetTeamsFromCompetition(competition.id, false))
                foreach (var player in SeniorsOf(team.id))
                    foreach (var stat in RecordStats)
                        foreach (bool isAllTime in (bool[])[false, true])
                            // A club meets here again with its cup and its continent; once is enough.
                            if (DAO_Stats_historic_bplayer.GetHistoric_ByBplayer(player.id, stat, isAllTime) is null)
                                AddRecord(player.id, stat, isAllTime);
            yield return null;
        }
    }

    /// <summary>A new season has no records yet.</summary>
    public IEnumerator HistoricRecords_CleanSeasonData()
    {
        var today = DAO_Save_game.GetCurrentDate();
        int count = 0;
        foreach (var record in DAO_Stats_historic_bplayer.GetAllHistoric_ByAllTime(false))
        {
            record.UpdateRecord_value(0);
            record.UpdateRecord_date(today);
            record.UpdateId_team_rival(0);
            if (++count % 1000 == 0)
                yield return null;
        }
    }

    /// <summary>The seasons of those who left the game: nobody asks for them but a club that may still retire their number.</summary>
    private static void StatsHistory_ForgetFormerPlayers()
    {
        var honoured = DAO_Retired_jersey_number.Fill().Select(shirt => shirt.id_bplayer).ToHashSet();
        DAO_Delete.Bplayer_stats_history(
            [.. DAO_Bplayer_stats_history.Fill().Where(season => DAO_Bplayer.GetBplayer(season.id_bplayer) is null && !honoured.Contains(season.id_bplayer))]);
    }

    /// <summary>
    /// Nothing for who did not play. Who was drafted days ago has studied until then, and who has just left the juniors has played there.
    /// </summary>
    public void StatsHistory_SaveBplayerSeasonStats(CBplayer player)
    {
        bool junior = player.Data.junior;
        if ((DAO_Stats_phase_bplayer.GetStatsOfLastTeam(player, junior) ?? DAO_Stats_phase_bplayer.GetStatsOfLastTeam(player, !junior)) is not { } stats)
            return;
        float matches = stats.matches;
        DAO_Insert.Bplayer_stats_history(new()
        {
            id_bplayer = player.id,
            id_team = stats.id_team,
            season = DAO_Save_game.GetCurrentDate(),
            age = DAO_Bplayer.GetBplayerAgeNumeric(player),
            average = DAO_Bplayer.GetBplayerAverageWithoutCurrentState(player),
            points = stats.points / matches,
            assists = stats.assists / matches,
            rebounds = (stats.rebounds_offensive + stats.rebounds_defensive) / matches,
            steals = stats.steals / matches,
            blocks = stats.blocks_in_favor / matches,
            rating = stats.performance_index_rating / matches,
        });
    }
}
