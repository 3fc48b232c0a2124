using static Benchside.Database.DAO_Bplayer;

namespace Benchside.Database.Tests;

public sealed class PlayerListTests : IDisposable
{
    private readonly TinyWorld world = new("2025-10-01");
    private readonly CTEAM club, user, college, nba;

    public PlayerListTests()
    {
        CTEAM Club(long league)
        {
            var team = world.Team();
            world.Enter(world.Phase(world.Competition(id: league)), team);
            return team;
        }
        (club, user, college, nba) = (Club(2), Club(3), Club(114), Club(1));
        world.MyTeam = user;
        for (int i = 0; i < 5; i++)
            world.Balance(N_BALANCE_KEY.Market_Transfers_Filter_Average_0 + i, 65 + 5 * i);
    }

    public void Dispose() => world.Dispose();

    /// <summary>The lists that name a player of the year, rating and club.</summary>
    [Theory]
    [InlineData("2005-12-31", 80, "club", false, "draft")]
    [InlineData("2005-12-31", 80, "club", true, "")]
    [InlineData("2005-12-31", 75, "club", false, "")]
    [InlineData("2004-12-31", 90, "club", false, "sign")]
    [InlineData("1996-01-01", 90, "club", false, "")]
    [InlineData("1997-01-01", 85, "club", true, "sign")]
    [InlineData("2005-12-31", 80, "user", false, "")]
    [InlineData("2005-12-31", 80, "college", false, "college")]
    [InlineData("2005-12-31", 80, "nba", false, "nba")]
    [InlineData("2005-12-31", 80, "nba", true, "nba rookie")]
    [InlineData("2005-12-31", 80, "", false, "free recruit")]
    [InlineData("2004-12-31", 80, "", false, "free")]
    public void Pools_take_the_right_players(string born, float rating, string team, bool wasDrafted, string lists)
    {
        DB.Creategame_setup.Insert(new() { n_creategame_setup_key = nameof(N_CREATEGAME_SETUP_KEY.NBA_Steals_Players) });
        var player = world.Player(team switch { "club" => club, "user" => user, "college" => college, "nba" => nba, _ => null },
            born: born, position: N_BPLAYER_POSITION.Center, rating: rating);
        player.id_country = 80;
        if (wasDrafted)
            DAO_Insert.Bplayer_data_nba(new() { id_bplayer = player.id, draft_year = 2025, nba_years = 1 });
        string Lists() => string.Join(" ", new (string name, List<CBplayer> players)[]
        {
            ("draft", GetFIBADraftPlayers()),
            ("sign", GetFIBASignsNBAPlayers()),
            ("college", GetNCAATransferablePlayers()),
            ("nba", GetNBAPlayers()),
            ("rookie", GetRookiesAndSophomores()),
            ("free", GetFreeAgents()),
            ("recruit", GetNCAAFreeAgents()),
        }.Where(list => list.players.Contains(player)).Select(list => list.name));
        Assert.Equal(lists, Lists());
        DB.Creategame_setup.Fill()[0].value = true;
        Assert.Equal(team == "user" ? "draft" : lists, Lists());
    }

    /// <summary>Juniors play elsewhere.</summary>
    [Fact]
    public void Namesakes_in_one_team_are_told_apart()
    {
        var team = world.Team();
        CBplayer Named(string name, string nickname, bool junior = false)
        {
            var player = world.Player(team, junior);
            (player.name, player.nickname) = (name, nickname);
            return player;
        }
        CBplayer[] players = [Named("Ana", "COLE"), Named("Élodie", "COLE"), Named("Ray", "HALE"), Named("Jim", "HALE", junior: true)];
        Assert.Equal(["A. COLE", "É. COLE", "HALE", "HALE"], players.Select(GetPlayerNameInTeam));
    }

    [Fact]
    public void The_market_lists_who_is_offered()
    {
        CBplayer Offered(CTEAM team, bool loan = false)
        {
            var player = world.Player(team);
            (player.State.transferable, player.State.loanable) = (!loan, loan);
            return player;
        }
        var (listed, lent, loanable, student) = (Offered(club), Offered(club), Offered(club, loan: true), Offered(college));
        DAO_Insert.Bplayer_loan(new() { id_bplayer = lent.id });
        Assert.Equal([listed, lent], GetTransferablePlayers());
        Assert.Equal([loanable], GetLoanablePlayers());
        Assert.Equal([listed], GetTransferablePlayersFromTeam(club.id, false));
        Assert.Equal([listed, loanable], GetTransferablePlayersFromTeam(club.id, true));
        world.MyTeam = college;
        Assert.Equal([listed, lent, student], GetTransferablePlayers());
    }

    [Theory, InlineData(-1, 0, 100), InlineData(0, 0, 64), InlineData(1, 65, 69), InlineData(4, 80, 84), InlineData(7, 85, 99)]
    public void The_filter_cuts_ratings_into_bands(int index, float min, float max) => Assert.Equal((min, max), GetIntervalFromIndexInterval(index));

    [Theory, InlineData("jose nu", 50, 2), InlineData("JOSÉ", 1, 1), InlineData("masked", 0, 1), InlineData("nobody", 50, 0)]
    public void Names_are_found_without_accents_and_behind_invented_ones(string text, int most, int found)
    {
        for (int i = 0; i < 2; i++)
            (world.Player(null).name, DB.Bplayer.Fill()[i].surname, DB.Bplayer.Fill()[i].surname_invented) = ("José", "NÚÑEZ", "Masked");
        Assert.Equal(found, FindBplayersByName(text, most).Count);
        var player = DB.Bplayer.Fill()[0];
        Assert.Equal("José NÚÑEZ", GetPlayerFullName(player));
        (player.invented_data, player.surname_invented) = (true, "<b>");
        Assert.Equal("José <b>", RichText.Plain(GetPlayerFullNameLink(player, "Player")).Replace("\u200B", ""));
    }

    [Theory, InlineData(198.9f, "1.98 m"), InlineData(209, "2.09 m"), InlineData(200, "2.00 m")]
    public void Heights_are_shown_in_metres(float height, string text)
    {
        world.Texts("_ui_common_metres\t[number] m");
        Assert.Equal(text, GetBplayerHeight(new() { height = height }));
    }

    [Fact]
    public void A_squad_has_its_notable_players()
    {
        CBplayer Player(string born, float experience, float talent, long salary)
        {
            var player = world.Player(club, born: born);
            (player.Data.experience, player.Data.progression) = (experience, talent);
            DAO_Insert.Bplayer_contract(new() { id_bplayer = player.id, salary = salary });
            return player;
        }
        CBplayer?[] Notable() =>
        [
            GetCaptainPlayerFromTeam(club.id, false),
            GetYoungTalentPlayerFromTeam(club.id, false),
            GetMostPaidPlayerFromTeam(club.id, false),
            GetYoungestPlayerFromTeam(club.id, false),
        ];
        Assert.Equal([null, null, null, null], Notable());
        var veteran = Player("1990-01-01", 90, 99, 0);
        Assert.Equal([veteran, veteran, null, veteran], Notable());
        var middle = Player("2002-01-01", 90, 50, 30_000_001);
        var rich = Player("2003-01-01", 10, 40, 30_000_002);
        Assert.Equal([veteran, middle, rich, rich], Notable());
        var young = Player("2006-01-01", 10, 10, 0);
        club.Data.id_bplayer_captain = middle.id;
        Assert.Equal([middle, young, rich, young], Notable());
    }

    [Fact]
    public void Talks_that_wait_and_rights_that_are_held_are_listed()
    {
        CBplayer[] players = [.. new[] { 2026, 2027, 2026 }.Select(end =>
        {
            var player = world.Player(user);
            player.State.wait_end_of_season_negotiation = true;
            DAO_Insert.Bplayer_contract(new() { id_bplayer = player.id, end_date = new(end, 6, 30) });
            DAO_Insert.Bplayer_rights(new() { id_bplayer = player.id, id_team_nba = nba.id });
            return player;
        })];
        players[2].State.wait_end_of_season_negotiation = false;
        Assert.Equal([players[0]], GetPlayersWhereWontRenovate(1));
        Assert.Equal([players[0], players[1]], GetPlayersWhereWontRenovate(2));
        DAO_Delete.Bplayer(players[1]);
        Assert.Equal([players[0], players[2]], DAO_Bplayer_rights.GetBplayersWithNbaRightsFromTeam(nba.id));
    }

    /// <summary>What the user sees of a player: his data, his interest, his rating and his future.</summary>
    [Theory]
    [InlineData("user", false, "", "data")]
    [InlineData("club", false, "", "")]
    [InlineData("club", false, "listed", "data")]
    [InlineData("club", true, "listed", "")]
    [InlineData("club", false, "lent", "data")]
    [InlineData("", false, "scouted", "data")]
    [InlineData("club", false, "scouted", "")]
    [InlineData("club", false, "reported", "data")]
    [InlineData("club", true, "Visit", "interest")]
    [InlineData("club", true, "Highlights", "average")]
    [InlineData("user", true, "Scholarship", "data projection")]
    [InlineData("", false, "Scholarship", "")]
    public void The_user_sees_what_he_has_found_out(string team, bool junior, string how, string seen)
    {
        var player = world.Player(team switch { "club" => club, "user" => user, _ => null }, junior);
        player.State.transferable = how == "listed";
        if (how == "lent")
            DAO_Insert.Bplayer_loan(new() { id_bplayer = player.id, id_team_origin = user.id });
        else if (how == "scouted")
            DAO_Insert.Scouting_bplayer_record(new() { id_bplayer = player.id, is_active_search = true, is_discovered = true });
        else if (how == "reported")
            DAO_Insert.Employee_general_manager_portfolio_player(new() { id_bplayer = player.id, end_scouting = new(2025, 10, 1) });
        else if (Enum.TryParse<N_JUNIOR_RECRUIT_ACTIONS>(how, out var action))
        {
            world.Add(DB.JUNIOR_RECRUITING_ACTIONS, new CJUNIOR_RECRUITING_ACTIONS { n_junior_recruit_actions = (short)action, time_days = 1 });
            DAO_Insert.Team_junior_recruiting(new() { id_bplayer = player.id, n_junior_recruit_actions = (short)action, date_last_action = new(2025, 9, 30) });
        }
        Assert.Equal(seen, string.Join(" ", new (string name, bool sees)[]
        {
            ("data", CanUserSeeBplayerData(player)),
            ("interest", CanUserSeePlayerInterest(player)),
            ("average", CanUserSeePlayerAverage(player)),
            ("projection", CanUserSeePlayerProjection(player)),
        }.Where(part => part.sees).Select(part => part.name)));
    }
}
