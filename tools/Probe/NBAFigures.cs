namespace Benchside.Probe;

/// <summary>What becomes of drafts, stars, wages and payrolls of the NBA, a line for each season.</summary>
internal sealed class NBAFigures
{
    private const int BestAgents = 8;

    private readonly List<(CBplayer player, long ask, float rating)> _agents = [];

    private static int AgeOf(CBplayer player) => DAO_Bplayer.GetBplayerAgeNumeric(player);

    private static float RatingOf(CBplayer player) => DAO_Bplayer.GetBplayerAverageWithoutCurrentState(player);

    private static double Cap => DAO_BALANCE.GetValue(N_BALANCE_KEY.NBA_Salary_Cap);

    private static bool Plays(CBplayer_data_nba row) => DAO_Bplayer.GetBplayer(row.id_bplayer) is { Data: { } data } && DAO_TEAM.IsNBATeam(data.id_team);

    private static List<CTEAM> Clubs => DAO_TEAM.GetTeamsFromCompetition(DAO_COMPETITION.GetNBA()!.id, false);

    public void Look(DateTime today)
    {
        if (today is { Month: 7, Day: 2 } or { Month: 10, Day: 10 } or { Month: 1, Day: 10 })
            PrintDrafts(today);
        if (today is { Month: 7, Day: 2 })
        {
            PrintPicks();
            AskAgents();
        }
        if (IsBuyer && today.Month == 7 && today.Day is >= 2 and <= 8)
            Buy(today);
        if (today is { Month: 1, Day: 10 })
        {
            PrintAgents();
            PrintStars();
            PrintPayrolls();
        }
    }

    /// <summary>Signs the best free agents for what they ask while the cap and the squad's size allow it: each answer takes four days.</summary>
    public bool IsBuyer { get; init; }

    private readonly List<CBplayer> _wanted = [];
    private string _before = "";

    private void Buy(DateTime today)
    {
        var mine = DAO_TEAM.GetMyTeam()!;
        var market = HeadlessGame.Get<Manager_Market>();
        CMarket_offer Offer(CBplayer player)
        {
            var offer = new CMarket_offer { id_bplayer = player.id, id_team_request = mine.id, market_offer_type = N_MARKET_OFFER_TYPE.Transfer, market_offer_state = N_MARKET_OFFER_STATE.Accepted,
                n_bplayer_role = (short)DAO_Bplayer_contract.GetPossibleRoleTransfer(player, mine.id), years = 2, date_response = today };
            offer.salary = market.MarketOffer_GetBplayerDesiredSalaryBase(offer);
            offer.clause = 2 * offer.salary;
            return offer;
        }
        if (today.Day == 2)
        {
            _wanted.Clear();
            _before = $"{DAO_TEAM.GetTeamAverageWithoutCurrentState(mine.id, false):0.0} (payroll {DAO_TEAM.GetTeamTotalSalaries(mine.id, false) / 1e6:0}, squad {DAO_TEAM.GetTeamNumPlayers(mine.id, false)})";
            double room = Cap - DAO_TEAM.GetTeamTotalSalaries(mine.id, false);
            foreach (var player in DAO_Bplayer.GetPlayersFromTeam(0, false).OrderByDescending(RatingOf).Take(40))
                if (_wanted.Count < 5 && Offer(player) is var offer && market.MarketOffer_GetBplayerIdealPoints(offer) <= 100 && offer.salary <= room)
                {
                    room -= offer.salary;
                    _wanted.Add(player);
                }
        }
        if (today.Day != 6)
            return;
        int got = 0;
        foreach (var player in _wanted.Where(player => player.Data.id_team == 0))
        {
            while (DAO_TEAM.GetTeamNumPlayers(mine.id, false) >= 15)
                market.Bplayer_RemoveFromTeam(DAO_Bplayer.GetPlayersFromTeam(mine.id, false).OrderBy(DAO_Bplayer.GetAveragePoweredByAge).First());
            var offer = Offer(player);
            DAO_Insert.Market_offer(offer);
            got += market.Transfer_FinishAcceptedOffer(offer) ? 1 : 0;
        }
        Console.WriteLine($"  NBA buyer: wanted {string.Join(" ", _wanted.Select(player => $"{RatingOf(player):0}"))}, got {got}; rating {_before} > {DAO_TEAM.GetTeamAverageWithoutCurrentState(mine.id, false):0.0} (payroll {DAO_TEAM.GetTeamTotalSalaries(mine.id, false) / 1e6:0}); league's median {Clubs.Select(team => DAO_TEAM.GetTeamAverageWithoutCurrentState(team.id, false)).Order().ElementAt(15):0.0}");
    }

    private static void PrintDrafts(DateTime today)
    {
        int latest = today.Month < 7 ? today.Year - 1 : today.Year;
        string Line(int round) => string.Join(" ", Enumerable.Range(0, 6).Select(back => DAO_Bplayer_data_nba.GetPlayersFromDraftYearAndRound(latest - back, round)).Where(rows => rows.Count > 0).Select(rows => $"{rows.Count(Plays)}/{rows.Count}"));
        Console.WriteLine($"  NBA {today:yyyy-MM-dd} still in the league, newest draft first: first round {Line(1)}, second {Line(2)}");
    }

    private static void PrintPicks()
    {
        int latest = DAO_Save_game.GetCurrentSeason();
        foreach (int back in (int[])[0, 3, 5])
        {
            var rows = DAO_Bplayer_data_nba.Fill().Where(row => row.draft_year == latest - back && row.draft_round > 0).OrderBy(row => row.draft_position).ToList();
            if (rows.Count > 20)
                Console.WriteLine($"  NBA draft {latest - back}: " + string.Join(" ", rows.Where(row => row.draft_position is 1 or 2 or 3 or 4 or 5 or 6 or 8 or 10 or 12 or 15 or 20 or 25 or 30 or 45 or 60).Select(row => DAO_Bplayer.GetBplayer(row.id_bplayer) is { } player ? $"{row.draft_position}:{RatingOf(player):0}/{AgeOf(player)}t{player.Data.progression:0}" : $"{row.draft_position}:gone"))
                    + $"; at 84 or more {rows.Count(row => DAO_Bplayer.GetBplayer(row.id_bplayer) is { } player && RatingOf(player) >= 84)}, 90 or more {rows.Count(row => DAO_Bplayer.GetBplayer(row.id_bplayer) is { } player && RatingOf(player) >= 90)}");
        }
    }

    /// <summary>Where the best hundred come from.</summary>
    private static void PrintOrigins(List<CBplayer> best)
    {
        string Part(string name, Predicate<CBplayer> isSo) => $"{name} {best.Count(player => isSo(player))} (age {best.FindAll(isSo).Select(AgeOf).DefaultIfEmpty().Average():0})";
        Console.WriteLine("  NBA origins of the best 100: " + string.Join(", ", Part("drafted until 2025", player => player.Data_NBA is { draft_round: > 0, draft_year: <= 2025 }), Part("top 5 picks", player => player.Data_NBA is { draft_round: > 0, draft_year: > 2025, draft_position: <= 5 }),
            Part("6 to 14", player => player.Data_NBA is { draft_round: > 0, draft_year: > 2025, draft_position: > 5 and <= 14 }), Part("15 to 30", player => player.Data_NBA is { draft_round: > 0, draft_year: > 2025, draft_position: > 14 and <= 30 }),
            Part("31 to 60", player => player.Data_NBA is { draft_round: > 0, draft_year: > 2025, draft_position: > 30 }), Part("undrafted", player => player.Data_NBA is null or { draft_round: 0 })));
    }

    private void AskAgents()
    {
        _agents.Clear();
        var market = HeadlessGame.Get<Manager_Market>();
        foreach (var player in DAO_Bplayer.GetPlayersFromTeam(0, false).OrderByDescending(RatingOf).Take(BestAgents))
        {
            var offer = new CMarket_offer { id_bplayer = player.id, id_team_request = DAO_TEAM.GetMyTeam()!.id, market_offer_type = N_MARKET_OFFER_TYPE.Transfer, n_bplayer_role = (short)DAO_Bplayer_contract.GetPossibleRoleTransfer(player, DAO_TEAM.GetMyTeam()!.id), years = 2 };
            _agents.Add((player, market.MarketOffer_GetBplayerDesiredSalaryBase(offer), RatingOf(player)));
        }
        Console.WriteLine($"  NBA best free agents on 2 July: " + string.Join(", ", _agents.Select(agent => $"{agent.rating:0}/{AgeOf(agent.player)} asks {agent.ask / 1e6:0.0}")) + $"; free at 84 or more: {DAO_Bplayer.GetPlayersFromTeam(0, false).Count(player => RatingOf(player) >= 84)}");
    }

    private void PrintAgents() =>
        Console.WriteLine("  NBA what they got: " + string.Join(", ", _agents.Where(agent => agent.player.Data is not null).Select(agent => agent.player.Contract is { } contract && agent.player.Data.id_team > 0 ? $"{agent.ask / 1e6:0.0}>{contract.salary / 1e6:0.0}{(DAO_TEAM.IsNBATeam(agent.player.Data.id_team) ? "" : " abroad")}" : "free")));

    private static void PrintStars()
    {
        var players = Clubs.SelectMany(team => DAO_Bplayer.GetPlayersFromTeam(team.id, false)).OrderByDescending(RatingOf).ToList();
        int year = DAO_Save_game.GetCurrentSeason();
        PrintOrigins([.. players.Take(100)]);
        int New(int of) => players.Take(of).Count(player => player.Data_NBA is { draft_round: > 0 } row && row.draft_year > year - 5);
        Console.WriteLine($"  NBA of the best 100 {New(100)} from the last five drafts (of 25: {New(25)}); of the best 25 {players.Take(25).Count(player => AgeOf(player) < 26)} under 26 and {players.Take(25).Count(player => AgeOf(player) > 33)} over 33; "
            + $"under 26 of the best 100: {players.Take(100).Count(player => AgeOf(player) < 26)}; ratings 1/10/25/100/200/360 {string.Join("/", new[] { 0, 9, 24, 99, 199, 359 }.Select(at => $"{RatingOf(players[Math.Min(at, players.Count - 1)]):0}"))}; players {players.Count}; free at 80 or more {DAO_Bplayer.GetPlayersFromTeam(0, false).Count(player => RatingOf(player) >= 80)}");
    }

    private static void PrintPayrolls()
    {
        var pay = Clubs.Select(team => 100 * DAO_TEAM.GetTeamTotalSalaries(team.id, false) / Cap).Order().ToList();
        var wages = Clubs.SelectMany(team => DAO_Bplayer.GetPlayersFromTeam(team.id, false)).Select(player => player.Contract?.salary ?? 0).Order().ToList();
        Console.WriteLine($"  NBA payrolls in % of the cap: mean {pay.Average():0}, {pay[0]:0} to {pay[^1]:0}; over the cap {pay.Count(part => part > 100)}, over the apron {pay.Count(part => part > 127)}; wages {wages[0] / 1e6:0.00} to {wages[^1] / 1e6:0.0}, under 1 M {wages.Count(wage => wage < 1_000_000)}; "
            + $"ratings of clubs {Clubs.Min(team => DAO_TEAM.GetTeamAverageWithoutCurrentState(team.id, false)):0.0} to {Clubs.Max(team => DAO_TEAM.GetTeamAverageWithoutCurrentState(team.id, false)):0.0}");
    }

    public static void PrintSeason()
    {
        var table = DAO_Competition_phase_team.GetTeamsClassificationRegular(DAO_COMPETITION.GetNBA()!) ?? [];
        var phase = DAO_Competition_phase.GetFirstPhaseFromCompetition(DAO_COMPETITION.GetNBA()!.id)!;
        int Wins(long id_team) => table.Find(row => row.id_team == id_team)?.wins ?? 0;
        Console.WriteLine($"  NBA MVP: by totals alone from a club with {Wins(DAO_Stats_phase_bplayer.GetGlobalStatsFromCompetitionPhaseOrderedByStatType(phase, BplayerStatType.Performance_Index_Rating, false, false)[0].id_team)} wins, chosen from one with "
            + $"{Wins(DAO_Stats_phase_bplayer.GetBestPlayerStatFromCompetitionByStatType(phase.id_competition, phase.id, BplayerStatType.Performance_Index_Rating, false, false)?.bPlayer?.Data.id_team ?? 0)}; best five {string.Join(" ", DAO_Stats_phase_bplayer.GetBestLineup(phase, 1).Select(row => Wins(row?.id_team ?? 0)))}");
        var relation = DB.Team_relation.WithId_team(DAO_TEAM.GetMyTeam()!.id).First;
        Console.WriteLine($"  NBA wins {table.Min(row => row.wins)} to {table.Max(row => row.wins)}: {string.Join(" ", table.Select(row => row.wins).OrderDescending())}; my club {table.Find(row => row.id_team == DAO_TEAM.GetMyTeam()!.id)?.wins} wins, board {relation?.relation_board}, fans {relation?.relation_fans}");
    }
}
