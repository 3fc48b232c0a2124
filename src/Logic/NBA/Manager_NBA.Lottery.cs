using System.Collections;

namespace Benchside.Logic;

/// <content>Who picks when: the clubs that missed the play-offs draw lots, the others follow, the best last.</content>
public sealed partial class Manager_NBA
{
    public const int PicksPerRound = 30;
    private const int LotteryPicks = 14;

    /// <summary>The club of each pick, both rounds; empty until it is needed.</summary>
    private long[] draftPicks = [];

    private bool skipLotteryFast, hasDrawnLots;

    public void SkipLotteryFast() => skipLotteryFast = true;

    public void GenerateDraftPickOrder()
    {
        var (lottery, playOff) = GetClubsByStanding();
        draftPicks = ApplyTrades(OrderPicks(lottery, playOff, GetLots()));
    }

    /// <summary>The lots lie in the season's results: drawn anew after a load, they fall the same way.</summary>
    private static RandomSource GetLots()
    {
        ulong seed = (ulong)DAO_Save_game.GetCurrentSeason();
        foreach (var row in GetStandings(N_COMPETITION_PHASE_GLOBAL.RegularSeason))
            seed = seed * 1_000_003 + (ulong)(row.id_team * 100 + row.wins);
        return new(seed);
    }

    public IReadOnlyList<long> GetDraftPickOrder()
    {
        if (draftPicks.Length == 0)
            GenerateDraftPickOrder();
        return draftPicks;
    }

    /// <summary>Who holds a lot, the worst club first; where a pick was traded, the club that holds it now.</summary>
    public List<long> GetTeamsInLottery()
    {
        var trades = GetTrades(1);
        return GetClubsByStanding().lottery.ConvertAll(club => trades.GetValueOrDefault(club, club));
    }

    /// <param name="lottery">Clubs that draw, the worst first: each has as many lots as its place gives.</param>
    /// <param name="playOff">The others, the worst first.</param>
    public static long[] OrderPicks(IReadOnlyList<long> lottery, IReadOnlyList<long> playOff, RandomSource random)
    {
        var order = new List<long>();
        var waiting = lottery.Select((club, place) => (club, lots: DAO_BALANCE.NBA.draft_lottery_numbers.ElementAtOrDefault(place))).ToList();
        while (waiting.Count > 0)
        {
            int total = waiting.Sum(row => row.lots), at = 0;
            if (total == 0)
                at = random.Next(waiting.Count);
            else
                for (int lot = random.Next(total); lot >= waiting[at].lots; at++)
                    lot -= waiting[at].lots;
            order.Add(waiting[at].club);
            waiting.RemoveAt(at);
        }
        order.AddRange(playOff);
        var round = order.Concat(Enumerable.Repeat(0L, PicksPerRound)).Take(PicksPerRound).ToArray();
        return [.. round, .. round];
    }

    /// <summary>All trades are looked up in the order before any of them, so that two clubs can swap.</summary>
    private static long[] ApplyTrades(long[] picks)
    {
        Dictionary<long, long>[] trades = [GetTrades(1), GetTrades(2)];
        return [.. picks.Select((club, pick) => trades[pick / PicksPerRound].GetValueOrDefault(club, club))];
    }

    /// <summary>This year's holder by the club that the pick came from.</summary>
    private static Dictionary<long, long> GetTrades(short round) => DAO_Nba_draft_pick_trade.GetPickTradesFromYear(DAO_Save_game.GetCurrentDate().Year)
        .Where(trade => trade.round == round)
        .DistinctBy(trade => trade.id_team_origin)
        .ToDictionary(trade => trade.id_team_origin, trade => trade.id_team_destiny);

    private static List<CCompetition_phase_team> GetStandings(N_COMPETITION_PHASE_GLOBAL part) =>
        DAO_COMPETITION.GetNBA() is { } nba && DAO_Competition_phase.GetCompetitionPhaseByCompetitionPhaseGlobal(nba.id, part) is { } phase
            ? DAO_Competition_phase_team.GetTeamsPhaseFromCompetitionPhase(phase.id, false)
            : [];

    /// <summary>By their place in the conference, the worst first.</summary>
    private static (List<long> lottery, List<long> playOff) GetClubsByStanding()
    {
        var qualified = GetStandings(N_COMPETITION_PHASE_GLOBAL.PlayOff).Select(row => row.id_team).ToHashSet();
        var clubs = GetStandings(N_COMPETITION_PHASE_GLOBAL.RegularSeason)
            .OrderByDescending(row => row.ranking).ThenByDescending(row => row.num_team)
            .ToLookup(row => qualified.Contains(row.id_team), row => row.id_team);
        return ([.. clubs[false]], [.. clubs[true]]);
    }

    /// <summary>Reveals the picks that no lot decides, the last one first.</summary>
    public IEnumerator ShowNonLotteryTeams()
    {
        var picks = GetDraftPickOrder();
        for (int i = PicksPerRound - 1; i >= LotteryPicks; i--)
        {
            EventManager.TriggerEvent(new GameEvent_UI_DraftLottery(picks[i], i + 1));
            yield return Wait.Seconds(0.1f);
        }
    }

    public IEnumerator ShowLotteryTeams()
    {
        var picks = GetDraftPickOrder();
        for (int i = LotteryPicks - 1; i >= 0; i--)
        {
            EventManager.TriggerEvent(new GameEvent_UI_DraftLottery(picks[i], i + 1));
            if (!skipLotteryFast)
                module_Audio?.Sound2D_Play(AudioType.SFX_Lottery_Result);
            for (int step = 0; i > 0 && step < 20 && !skipLotteryFast; step++)
                yield return Wait.Seconds(0.1f);
        }
        if (skipLotteryFast)
            module_Audio?.Sound2D_Play(AudioType.SFX_Lottery_Result);
        hasDrawnLots = true;
    }
}
