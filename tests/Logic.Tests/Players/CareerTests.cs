namespace Benchside.Logic.Tests;

public sealed class CareerTests : IDisposable
{
    private readonly TinyGame game = new("2026-06-30");

    public void Dispose() => game.Dispose();

    private static Manager_Bplayer Players => TinyGame.Get<Manager_Bplayer>();

    /// <summary>Five shares of each shape, in the order of the groups.</summary>
    [Theory]
    [InlineData(90, "0 50 51 75 76 90 91 97 98 99")]
    [InlineData(79.9f, "0 40 41 70 71 85 86 95 96 99")]
    [InlineData(40, "0 10 11 30 31 70 71 90 91 99")]
    [InlineData(20, "0 10 11 25 26 45 46 80 81 99")]
    [InlineData(5, "0 5 6 15 16 30 31 60 61 99")]
    public void Tired_players_hurt_themselves_worse(float shape, string borders) =>
        Assert.Equal([1, 1, 2, 2, 3, 3, 4, 4, 5, 5], borders.Split(' ').Select(chance => Manager_Bplayer.GetInjuryGroup(shape, int.Parse(chance))));

    [Fact]
    public void An_injury_lasts_its_weeks_and_a_long_one_costs_talent()
    {
        var (mine, other) = (game.World.Team(), game.World.Team());
        game.World.MyTeam = mine;
        for (short group = 1; group <= 5; group++)
            game.World.Add(DB.INJURY, new() { name = "knee", weeks = 12, group = group });
        CBplayer player = game.World.Player(mine), rival = game.World.Player(other);
        foreach (var hurt in new[] { player, rival })
        {
            hurt.Data.progression = 50;
            Players.Bplayer_MakeInjury(hurt);
            Assert.Equal((false, 45f), (DAO_Bplayer.CanBeAligned(hurt), hurt.Data.progression));
        }
        for (short slot = 1; slot <= 3; slot++)
            game.World.Add(DB.Team_lineup_position, new() { id_team = other.id, num_position = slot, aligned = true, minutes = 30 });
        game.World.Today = "2026-09-21";
        game.Run(Players.CheckInjuries_End());
        Assert.NotEqual(0, player.State.id_injury);
        game.World.Today = "2026-09-22";
        game.Run(Players.CheckInjuries_End());
        Assert.Equal((0, 0), (player.State.id_injury, rival.State.id_injury));
        // The rival's coach has to plan anew, which brings the player back.
        Assert.Equal([0, 0, 30], DAO_Team_lineup_position.GetLineupFromTeam(other.id).Select(row => row.minutes));
        Assert.Equal(
        [
            N_HAPPEN_EVENT.Player_Injured,
            N_HAPPEN_EVENT.MyTeam_BplayerInjuried,
            N_HAPPEN_EVENT.Player_Injured,
            N_HAPPEN_EVENT.MyTeam_BplayerInjury_End,
        ],
            game.Happenings.Select(happen => happen.happenEvent));
    }

    [Theory]
    [InlineData("7 14", 7, 14, 5)]
    [InlineData("14", 7, 14, 7)]
    [InlineData("7", 7, 14, 14)]
    [InlineData("5 6 7 9 14", 7, 14, 8)]
    [InlineData("14", 7, 14, 7, 7)]
    [InlineData("7", 7, 14, 14, 7)]
    public void A_new_player_gets_the_number_he_likes_best(string worn, short favourite, short ofYouth, short expected, short atFormerClub = -1)
    {
        var club = game.World.Team();
        foreach (string number in worn.Split(' '))
            game.World.Player(club).Data.dorsal = short.Parse(number);
        var player = game.World.Player(club);
        (player.Data.dorsal, player.dorsal_favorite, player.dorsal_junior) = (atFormerClub, favourite, ofYouth);
        Players.JerseyNumber_AssignAuto(player);
        Assert.Equal(expected, player.Data.dorsal);
    }

    [Fact]
    public void A_great_players_number_is_kept_for_him()
    {
        game.World.Balance(N_BALANCE_KEY.RetiredBplayer_MinRetirePoints, 400);
        game.World.Balance(N_BALANCE_KEY.RetiredBplayer_MaxPoints, 800);
        game.World.Balance(N_BALANCE_KEY.RetiredBplayer_MaxRetiredBplayers, 1);
        game.World.Balance(N_BALANCE_KEY.RetiredBplayer_PointsPer_SeasonInTeam, 50);
        CTEAM mine = game.World.Team(), other = game.World.Team();
        game.World.MyTeam = mine;
        var (former, second, wearer) = (game.World.Player(null), game.World.Player(null), game.World.Player(mine));
        wearer.Data.dorsal = 9;
        foreach (var (player, seasons) in new[] { (former, 8), (second, 20) })
            game.World.Add(DB.Retired_jersey_number_points,
                new() { id_team = mine.id, id_bplayer = player.id, seasons = seasons, last_dorsal = player == former ? 9 : 4 });
        Assert.False(Players.RetireNumber_RetireBplayerNumber(mine.id, former.id, true));
        DAO_Retired_jersey_number_points.GetPointsFromTeamAndBplayer(mine.id, former.id)!.seasons = 9;
        game.World.Add(DB.Bplayer_stats_history, new() { id_team = mine.id, id_bplayer = former.id, season = new(2024, 6, 30) });
        Assert.True(Players.RetireNumber_RetireBplayerNumber(mine.id, former.id, true));
        Assert.Equal((-1, 9), (wearer.Data.dorsal, Assert.Single(DAO_Retired_jersey_number.GetRetiredbplayers_FromTeam(mine.id, true)).dorsal_retired));
        Assert.False(Players.RetireNumber_RetireBplayerNumber(mine.id, second.id, true));
        Assert.Equal((former.id, "2015-2024"),
            Assert.Single(DAO_Team_historical_bplayer.GetTeamHistorical(mine.id)) is var remembered ? (remembered.id_bplayer, remembered.years) : default);

        // A computer club needs no manager for it.
        var heir = game.World.Player(other);
        (second.Data.dorsal, heir.Data.dorsal) = (4, 4);
        game.World.Add(DB.Retired_jersey_number_points, new() { id_team = other.id, id_bplayer = second.id, seasons = 16 });
        Players.RetireBplayer_ByAge(second);
        Assert.Equal((-1, 4), (heir.Data.dorsal, Assert.Single(DAO_Retired_jersey_number.GetRetiredbplayers_FromTeam(other.id, false)).dorsal_retired));
        Assert.Equal(DAO_Retired_bplayer.GetRetired_ByIdBplayerOriginal(second.id)!.id,
            Assert.Single(DAO_Team_historical_bplayer.GetTeamHistorical(other.id)).id_retired_bplayer);
    }

    [Fact]
    public void Nothing_of_a_retired_player_is_left_but_his_memory()
    {
        var club = game.World.Team();
        var player = game.World.Player(club, born: "1980-01-01");
        var tables = DB.CurrentDB!.Dynamic.Where(table => table.Columns.Any(column => column.Name == "id_bplayer")
            && (table.GetTableName().StartsWith("bplayer_", StringComparison.Ordinal) || table.GetTableName() is "stats_historic_bplayer" or "training_record"
                or "employee_general_manager_portfolio_player" or "scouting_bplayer_record" or "team_lineup_position")).ToList();
        foreach (var table in tables.Where(table => table.Count == 0))
            table.InsertFromId(1, [.. table.Columns.Select(column =>
                column.Name switch { "id" => "1", "id_bplayer" => $"{player.id}", "id_team" => $"{club.id}", _ => column.Zero })]);
        Players.RetireBplayer_ByAge(player);
        Assert.Empty(DAO_Bplayer.Fill());
        Assert.Equal(["bplayer_achievement", "bplayer_stats_history", "bplayer_transfer"],
            tables.Where(table => table.GetIds().Any(id => table.GetValueFromId(id, "id_bplayer") == $"{player.id}"))
                .Select(table => table.GetTableName()).Order());
        Assert.Equal("PLAYER 1", Assert.Single(DB.Retired_bplayer.Fill()).surname);
        // Of his seasons not even that, unless a club may still honour him.
        game.World.Add(DB.Retired_jersey_number, new() { id_bplayer = 77 });
        game.World.Add(DB.Bplayer_stats_history, new() { id_bplayer = 77 });
        game.Run(Players.OnSeasonEnd());
        Assert.Equal(77, Assert.Single(DB.Bplayer_stats_history.Fill()).id_bplayer);
    }

    [Theory]
    [InlineData("1991-06-30", 34, "retired")]
    [InlineData("1993-06-30", 34, "33")]
    [InlineData("2010-06-30", 34, "33")]
    public void A_season_makes_players_older_and_wiser(string born, int retiredAge, string experience)
    {
        game.World.Balance(N_BALANCE_KEY.Bplayer_RetiredAge, retiredAge);
        game.World.Balance(N_BALANCE_KEY.Bplayer_StatIncrease_Experience, 3);
        var player = game.World.Player(game.World.Team(), born: born);
        player.Data.experience = 30;
        game.Run(Players.OnSeasonEnd());
        Assert.Equal(experience, DAO_Bplayer.GetBplayer(player.id) is null ? "retired" : player.Data.experience >= 33 && player.Data.experience < 36 ? "33"
            : $"{player.Data.experience}");
    }

    /// <summary>Two days before its end he is drafted, or let go, and a national team has called him since.</summary>
    [Theory, InlineData(true), InlineData(false)]
    public void Who_moves_after_the_last_match_keeps_his_season(bool hasClub)
    {
        CTEAM college = game.World.Team(), club = game.World.Team(), nation = game.World.Team();
        nation.is_national_team = true;
        var phase = game.World.Phase(game.World.Competition());
        var player = game.World.Player(hasClub ? club : null);
        var tournament = game.World.Phase(game.World.Competition(N_COMPETITION_TYPE.NationalTeams));
        foreach (var (team, where, points) in new[] { (college, phase, 35), (nation, tournament, 8) })
            game.World.Add(DB.Stats_phase_bplayer,
                new() { id_phase = where.id, id_bplayer = player.id, id_team = team.id, matches = 2, points = (short)points });
        Players.StatsHistory_SaveBplayerSeasonStats(player);
        var season = Assert.Single(DAO_Bplayer_stats_history.GetStatHistory_ByBplayer(player.id));
        Assert.Equal((college.id, 17.5f), (season.id_team, season.points));
    }

    [Fact]
    public void Who_comes_up_after_the_last_match_keeps_his_season_with_the_juniors()
    {
        var player = game.World.Player(game.World.Team());
        game.World.Add(DB.Stats_phase_bplayer, new()
        {
            id_phase = game.World.Phase(game.World.Competition()).id,
            id_bplayer = player.id,
            id_team = player.Data.id_team,
            junior = true,
            matches = 2,
            points = 18,
        });
        Players.StatsHistory_SaveBplayerSeasonStats(player);
        Assert.Equal(9, Assert.Single(DAO_Bplayer_stats_history.GetStatHistory_ByBplayer(player.id)).points);
    }

    [Theory, InlineData(false, true), InlineData(true, false)]
    public void No_contract_of_the_user_runs_out_unless_he_renews_them_himself(bool isManual, bool stays)
    {
        game.World.Balance(N_BALANCE_KEY.Bplayer_RetiredAge, 40);
        game.World.Add(DB.Creategame_setup, new() { n_creategame_setup_key = nameof(N_CREATEGAME_SETUP_KEY.Renew_Manual), value = isManual });
        var mine = game.World.MyTeam = game.World.Team();
        game.World.Enter(game.World.Phase(game.World.Competition(id: 1)), mine);
        var player = game.World.Player(mine, born: "1992-01-01");
        var contract = new CBplayer_contract
        {
            id_bplayer = player.id,
            end_date = new(2026, 6, 30),
            salary = 1_000_000,
            bplayer_role = N_BPLAYER_ROLE.LastResort,
        };
        game.World.Add(DB.Bplayer_contract, contract);
        player.SetContract(contract);
        game.Run(Players.OnSeasonEnd());
        Assert.Equal(stays, player.Data.id_team == mine.id);
    }

    /// <summary>Both contracts are of this June. The rookie has not played yet.</summary>
    [Theory, InlineData(true, 2), InlineData(false, 1)]
    public void Who_renews_before_the_season_ends_has_played_it(bool hasRenewed, short years)
    {
        game.World.Balance(N_BALANCE_KEY.Bplayer_RetiredAge, 40);
        var club = game.World.Team();
        game.World.Enter(game.World.Phase(game.World.Competition(id: 1)), club);
        var player = game.World.Player(club);
        var (row, today) = (new CBplayer_data_nba { id_bplayer = player.id, nba_years = 1 }, DAO_Save_game.GetCurrentDate());
        var contract = new CBplayer_contract { id_bplayer = player.id, init_date = today.AddDays(-2), end_date = today.AddYears(3) };
        game.World.Add(DB.Bplayer_data_nba, row);
        game.World.Add(DB.Bplayer_contract, contract);
        game.World.Add(DB.Bplayer_transfer, new()
        {
            id_bplayer = player.id,
            id_team_origin = hasRenewed ? club.id : game.World.Team().id,
            id_team_destiny = club.id,
            n_market_offer_type = (short)N_MARKET_OFFER_TYPE.Transfer,
        });
        game.Run(Players.OnSeasonEnd());
        Assert.Equal(years, row.nba_years);
    }

    [Fact]
    public void The_best_match_of_a_student_may_be_one_within_his_conference()
    {
        var (college, rival) = (game.World.Team(), game.World.Team());
        var phase = game.World.Phase(game.World.Competition(id: 114));
        var player = game.World.Player(college);
        foreach (var (points, assists) in new[] { ((short)12, (short)7), ((short)20, (short)2) })
            game.World.Add(DB.Stats_match_bplayer, new()
            {
                id_bplayer = player.id,
                id_match = game.World.Match(phase, college, rival).id,
                id_team = college.id,
                minutes_played = 30,
                points = points,
                assists = assists,
            });
        game.World.Add(DB.Stats_historic_bplayer, new() { id_bplayer = player.id, bplayer_stat = (short)BplayerStatType.Assists, record_value = 3 });
        game.World.Add(DB.Stats_historic_bplayer,
            new() { id_bplayer = player.id, bplayer_stat = (short)BplayerStatType.Score, record_value = 30, is_all_time_record = true });
        TinyGame.Get<Manager_Match>().CheckOwnRecords(DB.Stats_match_bplayer.Fill());
        Assert.Equal((7, 7, 20, 30), (Best(BplayerStatType.Assists, false), Best(BplayerStatType.Assists, true), Best(BplayerStatType.Score, false),
            Best(BplayerStatType.Score, true)));

        short Best(BplayerStatType stat, bool isAllTime) => DAO_Stats_historic_bplayer.GetHistoric_ByBplayer(player.id, stat, isAllTime)!.record_value;
    }
}
