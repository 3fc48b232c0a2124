namespace Benchside.Logic.Tests;

/// <summary>What computer clubs do before a season.</summary>
public sealed class SummerMarketTests : IDisposable
{
    private readonly TinyGame game = new("2026-07-01");
    private readonly CCOUNTRY home;
    private readonly CCompetition_phase league;

    public SummerMarketTests()
    {
        foreach (var (key, value) in new[]
        {
            (N_BALANCE_KEY.Team_MinMeetPlayers, 8), (N_BALANCE_KEY.Team_MaxMeetPlayers, 12), (N_BALANCE_KEY.Team_MaxPlayers, 15),
            (N_BALANCE_KEY.Bplayer_RetiredAge, 34), (N_BALANCE_KEY.Bplayer_Morale_Initial, 70),
        })
            game.World.Balance(key, value);
        home = game.World.Country("spain");
        var competition = game.World.Competition(country: home, reputation: 70);
        competition.num_nationals = 2;
        competition.num_extras = 2;
        league = game.World.Phase(competition);
    }

    public void Dispose() => game.Dispose();

    private static Manager_Market_IA Market => TinyGame.Get<Manager_Market_IA>();

    /// <param name="squad">How many players at each position.</param>
    /// <param name="phase">Null for the league of the others.</param>
    private CTEAM Club(string squad, CCompetition_phase? phase = null, float rating = 70)
    {
        var team = game.World.Team(70, home);
        game.World.Enter(phase ?? league, team);
        for (int position = 1; position <= squad.Length; position++)
            for (int i = 0; i < squad[position - 1] - '0'; i++)
                Player(team, position, rating);
        return team;
    }

    private CBplayer Player(CTEAM? team, int position, float rating, string born = "1998-01-01")
    {
        var player = game.World.Player(team, born: born, position: (N_BPLAYER_POSITION)position, rating: rating);
        player.id_country = home.id;
        return player;
    }

    private static int[] SquadOf(CTEAM team) =>
        [.. Enumerable.Range(1, 5).Select(position => DAO_Bplayer.GetPlayersFromTeam(team.id, false).Count(player => player.n_bplayer_position == position))];

    [Theory]
    [InlineData("22222", N_BPLAYER_POSITION.None)]
    [InlineData("12220", N_BPLAYER_POSITION.Center)]
    [InlineData("21231", N_BPLAYER_POSITION.ShootingGuard)]
    public void A_club_looks_for_the_position_where_it_is_thinnest(string squad, N_BPLAYER_POSITION expected) =>
        Assert.Equal(expected, new AutoTransfers_Pack(Club(squad)).desiredPosition);

    /// <summary>He is the weakest by far, and still has the two seasons of his first contract, or in the second round the night of his draft.</summary>
    [Theory, InlineData(1, 1, true), InlineData(1, -1, true), InlineData(1, -2, false), InlineData(2, 1, true), InlineData(2, 0, false)]
    public void A_full_squad_keeps_its_rookies(short round, int sinceSeason, bool stays)
    {
        var team = Club("33333", game.World.Phase(game.World.Competition(id: 1)));
        var rookie = Player(team, 5, 50, "2007-01-01");
        var row = new CBplayer_data_nba { id_bplayer = rookie.id, draft_round = round, draft_year = (short)(DAO_Save_game.GetCurrentSeason() + sinceSeason) };
        game.World.Add(DB.Bplayer_data_nba, row);
        rookie.SetDataNBA(row);
        TinyGame.Get<Manager_Market>().AutomaticRemovePlayersFromTeam(team);
        Assert.Equal((15, stays), (DAO_TEAM.GetTeamNumPlayers(team.id, false), rookie.Data.id_team == team.id));
        Market.AutoTransfers_IA_RepairTeams_V2([new AutoTransfers_Pack(team)], []);
        Assert.Equal(stays, rookie.Data.id_team == team.id);
    }

    [Fact]
    public void Players_come_from_countries_without_a_league_and_clubs_take_as_many_as_they_may()
    {
        var (far, small) = (game.World.Country("argentina", N_CONTINENT.SouthAmerica), game.World.Country("andorra"));
        (far.prestige, far.population_ratio, small.prestige, small.population_ratio, home.prestige, home.population_ratio) = (78, 11, 40, 1, 84, 13);
        var club = Club("22222");
        Market.AutoTransfers_IA_PlayersFromAbroad();
        var agents = DAO_Bplayer.GetFreeAgents();
        Assert.Equal([far.id], agents.Select(player => player.id_country).Distinct());
        bool[] mayHireAnother = [.. agents.Take(2).Select(agent =>
        {
            agent.Data.UpdateId_team(club.id);
            return new AutoTransfers_Pack(club).canHireForeign;
        })];
        Assert.Equal([true, false], mayHireAnother);
    }

    [Fact]
    public void Clubs_fill_their_gaps_and_stay_within_their_size()
    {
        List<CTEAM> clubs = [Club("22220"), Club("11111"), Club("33333"), Club("33222"), Club("22222")];
        // One is full of foreigners.
        for (int i = 0; i < 8; i++)
            Player(clubs[^1], i % 5 + 1, 70).id_country = game.World.Country("brazil", N_CONTINENT.SouthAmerica).id;
        for (int i = 0; i < 25; i++)
            Player(null, i % 5 + 1, 66 + i % 9);
        DAO_Bplayer_contract.GenerateMissingContracts();
        TinyGame.Get<Manager_Market>().OnSeasonPostStart();
        foreach (var club in clubs)
        {
            Assert.All(SquadOf(club), count => Assert.InRange(count, 2, 5));
            Assert.InRange(SquadOf(club).Sum(), 10, 15);
            Assert.All(DAO_Bplayer.GetPlayersFromTeam(club.id, false), player => Assert.True(player.Contract!.end_date > new DateTime(2027, 6, 1)));
        }
    }

    [Fact]
    public void A_club_of_the_NBA_gives_somebody_back_for_whom_it_gets()
    {
        var nba = game.World.Phase(game.World.Competition(id: 1, country: home, reputation: 70));
        List<CTEAM> clubs = [Club("33333", nba), Club("42333", nba), Club("24242", nba), Club("33225", nba), Club("52233", nba)];
        for (int club = 0; club < 3; club++)
            Club("33333");
        for (int day = 0; day < 300; day++)
            Market.AutoTransfers_CheckDailyIATransfer();
        Assert.Contains(DB.Bplayer_transfer.Fill(), move => DAO_TEAM.IsNBATeam(move.id_team_destiny) && !DAO_TEAM.IsNBATeam(move.id_team_origin));
        Assert.All(clubs, club => Assert.InRange(SquadOf(club).Sum(), 5, 15));
    }

    [Fact]
    public void No_club_sells_another_one_whom_the_user_has_asked_for()
    {
        var mine = game.World.MyTeam = Club("22222");
        foreach (var club in (CTEAM[])[Club("33333"), Club("33333"), Club("33333")])
            foreach (var player in DAO_Bplayer.GetPlayersFromTeam(club.id, false))
                game.World.Add(DB.Market_offer, new() { id_bplayer = player.id, id_team_origin = club.id, id_team_request = mine.id });
        for (int day = 0; day < 300; day++)
            Market.AutoTransfers_CheckDailyIATransfer();
        Assert.Empty(DB.Bplayer_transfer.Fill());
    }

    /// <summary>Some cost millions on the last day of June.</summary>
    [Fact]
    public void Who_has_just_come_is_neither_sent_away_nor_sold()
    {
        var team = Club("33333", game.World.Phase(game.World.Competition(id: 1)));
        CBplayer[] squad = [.. DAO_Bplayer.GetPlayersFromTeam(team.id, false)], others = [squad[0], squad[3], squad[6]];
        foreach (var newcomer in squad.Except(others))
            game.World.Add(DB.Bplayer_transfer, new()
            {
                id_bplayer = newcomer.id,
                id_team_destiny = team.id,
                market_offer_type = N_MARKET_OFFER_TYPE.Transfer,
                date = new(2026, 6, 30),
            });
        Assert.Subset(others.ToHashSet(), new AutoTransfers_Pack(team).GetSellPlayers(new RandomSource(1)).ToHashSet());
        Market.AutoTransfers_IA_RepairTeams_V2([new AutoTransfers_Pack(team)], []);
        Assert.Equal(squad.Except(others), DAO_Bplayer.GetPlayersFromTeam(team.id, false));
    }

    private void AddNBA()
    {
        game.World.Balance(N_BALANCE_KEY.TeamAverage_MaxPlayers, 12);
        var america = game.World.Country("usa", N_CONTINENT.NorthAmerica);
        var competition = game.World.Competition(id: 1, country: america, reputation: 90);
        competition.Data.date = new(2026, 10, 20);
        var nba = game.World.Phase(competition);
        for (int i = 0; i < 2; i++)
        {
            var team = game.World.Team(90, america);
            game.World.Enter(nba, team);
            for (int player = 0; player < 12; player++)
                Player(team, player % 5 + 1, 86);
        }
    }

    /// <summary>Each summer half of them leave; the user signs for his club himself.</summary>
    [Theory, InlineData(0, false), InlineData(1, true)]
    public void A_star_abroad_joins_the_club_that_holds_his_rights_unless_it_is_the_users(int holder, bool leaves)
    {
        AddNBA();
        var clubs = DAO_TEAM.GetTeamsFromCompetition(1, false);
        game.World.MyTeam = clubs[0];
        var abroad = Club("22222");
        var star = Player(abroad, 3, 95, "2001-01-01");
        var rights = game.World.Add(DB.Bplayer_rights, new() { id_bplayer = star.id, id_team_nba = clubs[holder].id });
        for (int summer = 0; summer < 20; summer++)
            game.Run(TinyGame.Get<Manager_NBA>().NBASignFIBAPlayers());
        Assert.Equal(leaves ? (clubs[1].id, 0) : (abroad.id, clubs[0].id), (star.Data.id_team, rights.id_team_nba));
    }

    /// <summary>Neither during a season nor when squads are built for the next.</summary>
    [Fact]
    public void No_club_of_the_NBA_signs_anybody_to_whom_another_has_the_rights()
    {
        AddNBA();
        var clubs = DAO_TEAM.GetTeamsFromCompetition(1, false);
        game.World.MyTeam = clubs[0];
        List<CBplayer> held = [.. Enumerable.Range(0, 10).Select(i => Player(null, i % 5 + 1, 88))];
        for (int club = 0; club < 3; club++)
            held.AddRange(DAO_Bplayer.GetPlayersFromTeam(Club("33333").id, false));
        foreach (var player in held)
            game.World.Add(DB.Bplayer_rights, new() { id_bplayer = player.id, id_team_nba = clubs[0].id });
        DAO_Bplayer_contract.GenerateMissingContracts();
        for (int day = 0; day < 300; day++)
            Market.AutoTransfers_CheckDailyIATransfer();
        TinyGame.Get<Manager_Market>().OnSeasonPostStart();
        Assert.DoesNotContain(held, player => DAO_TEAM.IsNBATeam(player.Data.id_team));
    }

    /// <summary>Their coaches made their plans on the first of July. Boys whom colleges court are not for them, nor is who has agreed with the user.</summary>
    [Fact]
    public void Whoever_signs_in_the_NBA_in_July_plays_there()
    {
        AddNBA();
        var clubs = DAO_TEAM.GetTeamsFromCompetition(1, false);
        game.World.MyTeam = clubs[0];
        clubs.ForEach(club => TinyGame.Get<Manager_Coach>().Lineup_GenerateFirstTime(club.id));
        CBplayer[] stars = [Player(null, 3, 93), Player(null, 5, 92)];
        var boy = Player(null, 4, 90, "2008-10-01");
        boy.SetDataNCAA(game.World.Add(DB.Bplayer_data_ncaa, new() { id_bplayer = boy.id }));
        var agreed = Player(null, 4, 93);
        game.World.Add(DB.Market_offer,
            new() { id_bplayer = agreed.id, id_team_request = clubs[0].id, market_offer_state = N_MARKET_OFFER_STATE.PendingMailConfirmation });
        for (int day = 10; day < 31; day++)
        {
            game.World.Today = $"2026-07-{day}";
            game.Run(Market.AutoTransfers_IA_Senior_Daily());
        }
        Assert.All(stars, star => Assert.Equal((true, (short)star.Position),
            DAO_Team_lineup_position.GetLineupFromBplayer(star) is { } row ? (row.aligned, row.num_position) : default));
        Assert.Equal((0, 0), (boy.Data.id_team, agreed.Data.id_team));
    }

    [Fact]
    public void A_free_agent_has_nothing_left_of_his_club()
    {
        var club = Club("22222");
        var player = DAO_Bplayer.GetPlayersFromTeam(club.id, false)[0];
        DAO_Bplayer_contract.GenerateMissingContracts();
        var contract = player.Contract;
        game.World.Add(DB.Market_offer, new() { id_bplayer = player.id, id_team_origin = club.id });
        game.World.Add(DB.Bplayer_stats_history, new() { id_bplayer = player.id, id_team = club.id, season = new(2024, 6, 30), average = 61 });
        TinyGame.Get<Manager_Market>().Bplayer_LeaveFromTeam_EndContract(player);
        Assert.NotNull(contract);
        Assert.Null(player.Contract);
        Assert.Equal((0, 0, 0), (DB.Bplayer_contract.WithId_bplayer(player.id).Count, DB.Market_offer.Count, player.Data.id_team));
        var joined = Assert.Single(DAO_Bplayer_transfer.GetBplayer_transfersByBplayer(player.id));
        Assert.Equal((0, club.id, new DateTime(2023, 7, 1), (short)25, 61f),
            (joined.id_team_origin, joined.id_team_destiny, joined.date, joined.bplayer_age, joined.bplayer_average));
    }

    [Fact]
    public void Of_equal_free_agents_the_most_promising_stay()
    {
        CBplayer[] equals = [.. Enumerable.Range(1, 5).Select(_ => Player(null, 1, 60))], others = [Player(null, 1, 70), Player(null, 1, 70)];
        for (int i = 0; i < 5; i++)
        {
            equals[i].Data.progression = 10 * i;
            equals[i].id_country = i;
        }
        equals[4].photo = "known";
        Market.AutaTransfers_IA_CleanFreeAgents();
        Assert.Equal([equals[2], equals[3], equals[4], .. others], DAO_Bplayer.GetPlayersFromTeam(0, false));
    }
}
