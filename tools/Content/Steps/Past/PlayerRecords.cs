using static Benchside.Database.BplayerStatType;

namespace Benchside.Content;

/// <summary>The best evenings in the careers of today's players. Those are made up from their seasons, and from the records of their clubs.</summary>
internal sealed class PlayerRecords(World world)
{
    /// <summary>How far the best of a season's matches lies above the usual, in deviations.</summary>
    private const float BestEvening = 2.6f;

    private readonly Dictionary<long, PastLeague> _leagues = [];
    private readonly Dictionary<(long Team, short Stat), CTeam_achievement_historical_stat> _ofClubs =
        world.Data.Team_achievement_historical_stat.Fill().ToDictionary(record => (record.id_team, record.n_bplayer_stat_type));

    /// <summary>Whom a club meets in its league, and when.</summary>
    private sealed record PastLeague(List<CTEAM> Rivals, CCompetition_phase? Regular);

    public void Add(BplayerStatType[] stats)
    {
        var records = new Dictionary<(long Player, short Stat), CStats_historic_bplayer>();
        foreach (var career in world.Data.Bplayer_stats_history.Fill().GroupBy(season => season.id_bplayer))
            foreach (var stat in stats)
                if (Remember(career.MaxBy(season => Usual(season, stat))!, stat) is { } record)
                    records[(career.Key, (short)stat)] = World.Add(world.Data.Stats_historic_bplayer, record);
        // Whoever holds the record of his club did it in one of his own matches.
        foreach (var best in _ofClubs.Values)
            if (records.TryGetValue((best.id_bplayer, best.n_bplayer_stat_type), out var own) && own.record_value < best.value_stat)
                Place(own, best.value_stat, new DateTime(int.Parse(best.season![..4]) + 1, 6, 30), best.id_team);
    }

    /// <summary>The best evening of his best season, against a club of that league; null when he did nothing of the kind.</summary>
    private CStats_historic_bplayer? Remember(CBplayer_stats_history season, BplayerStatType stat)
    {
        float usual = Usual(season, stat);
        if (usual <= 0)
            return null;
        // Points come in twos and threes, so they spread more than rebounds.
        float spread = stat is Score or Performance_Index_Rating ? 2.6f : 1.2f;
        float best = MathF.Ceiling(usual + BestEvening * World.Random("evening " + stat, season.id_bplayer).Next(0.85f, 1.15f) * MathF.Sqrt(usual * spread));
        // His club kept the record of somebody else.
        if (_ofClubs.GetValueOrDefault((season.id_team, (short)stat)) is { value_stat: > 1 and var most })
            best = Math.Min(best, most - 1);
        var record = new CStats_historic_bplayer { id_bplayer = season.id_bplayer, bplayer_stat = (short)stat, is_all_time_record = true };
        Place(record, (short)best, season.season, season.id_team);
        return record.record_value > 0 ? record : null;
    }

    /// <summary>In a round of that regular season, one a week. All that happened on one day happened in one match.</summary>
    private void Place(CStats_historic_bplayer record, short value, DateTime seasonEnd, long id_team)
    {
        if (LeagueOf(id_team) is not { Rivals: { Count: > 0 } rivals, Regular: { } regular })
            return;
        int round = World.Random("evening of " + record.bplayer_stat, record.id_bplayer).Next((regular.end_date.Date - regular.initial_date.Date).Days / 7 + 1);
        record.record_value = value;
        record.record_date = regular.initial_date.Date.AddDays(7 * round).AddYears(seasonEnd.Year - regular.end_date.Year);
        record.id_team_rival = rivals[round % rivals.Count].id;
    }

    private PastLeague LeagueOf(long id_team)
    {
        if (!_leagues.TryGetValue(id_team, out var found))
            _leagues[id_team] = found = DAO_TEAM.GetLeague(id_team) is not { } league ? new([], null)
                : new(DAO_TEAM.GetTeamsFromCompetition(league.id, false).FindAll(team => team.id != id_team && IsInConference(team, id_team)),
                    DAO_Competition_phase.GetRegularSeason(league.id));
        return found;
    }

    /// <summary>Colleges play their season within the conference; everybody else meets all.</summary>
    private static bool IsInConference(CTEAM rival, long id_team) =>
        DAO_Team_data_ncaa.GetTeam_dataNCAAFromIdTeam(id_team)?.id_ncaa_conference == rival.Data_ncaa?.id_ncaa_conference;

    /// <summary>What he averaged; of his shots only the points are known.</summary>
    private static float Usual(CBplayer_stats_history season, BplayerStatType stat) => stat switch
    {
        Performance_Index_Rating => season.rating,
        Score => season.points,
        Rebounds => season.rebounds,
        Assists => season.assists,
        Steals => season.steals,
        Blocks => season.blocks,
        Two_Points_Made => season.points * 0.24f,
        Three_Points_Made => season.points * 0.12f,
        _ => season.points * 0.16f,
    };
}
