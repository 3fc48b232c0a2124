namespace Benchside.Logic.Tests;

/// <summary>The draft in the shipped world, on the day that it is held.</summary>
public sealed class DraftTests : IDisposable
{
    private readonly TinyGame game = new("2026-06-28");

    public DraftTests()
    {
        BuiltWorld.Load();
        DB.Save_game.Insert(new() { id_team = Clubs[0].id, current_date = new(2026, 6, 28) });
        DAO_Bplayer_contract.GenerateMissingContracts();
        TinyGame.Get<Manager_Finances>().GenerateTeamFinances();
        game.Run(Draft.Init());
        EventManager.AddListener<GameEvent_UI_QueuePendingInfo>(queued => screens.Add(queued.uiType));
    }

    private readonly List<UI_TYPE> screens = [];

    public void Dispose() => game.Dispose();

    private static Manager_NBA Draft => TinyGame.Get<Manager_NBA>();

    private static List<CTEAM> Clubs => DAO_TEAM.GetTeamsFromCompetition(1, false);

    private static List<CBplayer_data_nba> Drafted => DAO_Bplayer_data_nba.GetPlayersFromDraftYear(2026).FindAll(row => row.draft_round > 0);

    [Fact]
    public void Every_club_drafts_two_rookies()
    {
        game.Run(Draft.AutomaticDraftFake());
        Assert.Equal(Enumerable.Range(1, 60), Drafted.Select(row => (int)row.draft_position).Order());
        Assert.Equal(60, Drafted.Select(row => row.id_bplayer).Distinct().Count());
        Assert.Equal(Clubs.Select(club => (club.id, 2)).Order(), Drafted.CountBy(row => row.id_team_destiny).Select(club => (club.Key, club.Value)).Order());
        var player = DAO_Bplayer.GetBplayer(Drafted.Find(row => row.draft_position == 1)!.id_bplayer)!;
        Assert.Equal((8_375_100, new DateTime(2028, 6, 30)), (player.Contract!.salary, player.Contract.end_date));
        // Others make room for the rookies.
        Assert.All(Clubs, club => Assert.InRange(DAO_TEAM.GetTeamNumPlayers(club.id, false), 10, 15));
        Assert.All(Drafted, row => Assert.Equal(row.id_team_destiny, DAO_Bplayer.GetBplayer(row.id_bplayer)!.Data.id_team));
        var ratings = Drafted.OrderBy(row => row.draft_position)
            .Select(row => DAO_Bplayer.GetBplayerAverageWithoutCurrentState(DAO_Bplayer.GetBplayer(row.id_bplayer))).ToList();
        Assert.Equal(ratings.OrderDescending(), ratings);
    }

    /// <summary>Opinions change, but the names stay until the season is over.</summary>
    [Fact]
    public void The_mock_draft_is_put_in_a_new_order_each_month()
    {
        var before = Draft.GetPlayersFromMockDraft().ToList();
        game.Run(Draft.OnNewMonth());
        var after = Draft.GetPlayersFromMockDraft().ToList();
        Assert.NotEqual(before, after);
        Assert.Equal(before.ToHashSet(), after.ToHashSet());
    }

    /// <summary>Where colleges play, they bring the stars.</summary>
    [Theory, InlineData(true), InlineData(false)]
    public void Some_newcomers_are_stars_where_no_college_plays(bool hasColleges)
    {
        DAO_COMPETITION.GetNCAA()!.Data.UpdateIs_playable(hasColleges);
        var players = TinyGame.Get<Manager_Bplayer>();
        int stars = Enumerable.Range(0, 300).Count(_ => DAO_Bplayer.GetBplayerAverageWithoutCurrentState(players.GenerateBplayer_Draft(77, 1, 80, false)) > 83);
        Assert.InRange(stars, hasColleges ? 0 : 5, hasColleges ? 0 : 30);
    }

    [Fact]
    public void The_user_picks_himself_and_a_draft_that_was_left_goes_on_where_it_stopped()
    {
        game.Run(Draft.ShowDraftScreens());
        var order = Draft.GetDraftPickOrder().ToList();
        int mine = order.IndexOf(Clubs[0].id) + 1;
        Assert.Equal(UI_TYPE.Draft_Lottery, Draft.GetWaitingScreen());
        Hold(1);
        Assert.Equal((mine, mine - 1), (Draft.PickOfUser, Drafted.Count));
        var chosen = Draft.GetPlayersFromDraft()[7];
        Draft.DraftPlayerToTeam(Clubs[0].id, chosen, 1, mine);
        Pass(60);
        Assert.Equal((Clubs[0].id, 0, 30), (chosen.Data.id_team, Draft.PickOfUser, Drafted.Count));
        Hold(2);
        var (before, prospects) = (Drafted.ConvertAll(row => (row.draft_position, row.id_bplayer)), Draft.GetPlayersFromDraft().ToHashSet());
        Assert.Equal((30 + mine, UI_TYPE.Draft), (Draft.PickOfUser, Draft.GetWaitingScreen()));

        Load();
        Assert.Equal([UI_TYPE.Draft_Lottery, UI_TYPE.Draft], screens);
        Assert.Equal(order, Draft.GetDraftPickOrder());
        Assert.Equal(prospects, Draft.GetPlayersFromDraft().ToHashSet());
        Hold(2);
        Assert.Equal(30 + mine, Draft.PickOfUser);
        Draft.DraftByAssistant();
        Pass(60);
        Assert.Equal((60, UI_TYPE.None), (Drafted.Count, Draft.GetWaitingScreen()));
        Assert.Subset(Drafted.Select(row => (row.draft_position, row.id_bplayer)).ToHashSet(), before.ToHashSet());
        // Nobody leaves his club by itself, so he is told.
        Assert.True(DAO_TEAM.GetTeamNumPlayers(Clubs[0].id, false) > DAO_BALANCE.GetValue(N_BALANCE_KEY.Team_MaxPlayers));
        Assert.Single(game.Happenings, happen => happen.happenEvent == N_HAPPEN_EVENT.MyTeam_Draft_TooManyPlayers);
    }

    /// <summary>However dear his clause is, and nothing where his contract lets him go.</summary>
    [Theory, InlineData(false), InlineData(true)]
    public void The_history_tells_what_was_paid_for_a_rookie(bool isFree)
    {
        var player = Draft.GetPlayersFromDraft().First(player => player.Data.id_team > 0 && !DAO_TEAM.IsNCAATeam(player.Data.id_team));
        player.Contract!.clause = 900_000_000;
        if (DAO_Bplayer_contract_extras.GetContractExtras_FromBplayer(player.id) is { } signed)
            DAO_Delete.Bplayer_contract_extras(signed);
        DB.Bplayer_contract_extras.Insert(new() { id_bplayer = player.id, cl_freedom_nba_offer = isFree });
        long paid = isFree ? 0 : 900_000_000;
        Draft.DraftPlayerToTeam(Clubs[1].id, player, 1, 1);
        Assert.Equal(paid, DAO_Bplayer_transfer.GetBplayer_transfer_BplayerArrivedAtTeam(player.id, Clubs[1].id)!.price);
    }

    /// <summary>Up to the user's pick.</summary>
    private void Hold(int round)
    {
        game.World.Stage.StartRoutine(Draft.StartDraftRound(round));
        Draft.SkipDraftFast();
        Pass(60);
    }

    /// <summary>Frames that are longer than any pause.</summary>
    private void Pass(int frames)
    {
        for (int frame = 0; frame < frames; frame++)
            game.World.Stage.Frame(3);
    }

    /// <summary>What the program knows of the draft is gone with the game that it ran for.</summary>
    private static void Load()
    {
        var loaded = DB.CurrentDB;
        foreach (var database in new[] { new BasketData(), loaded })
        {
            DB.SetCurrentDB(database);
            EventManager.TriggerEvent(new GameEvent_OnSceneLoaded());
        }
    }

    [Fact]
    public void Two_clubs_can_swap_their_picks()
    {
        var order = Draft.GetDraftPickOrder().ToList();
        foreach (var (from, to) in new[] { (3, 5), (5, 3), (7, 8), (8, 9) })
            DB.Nba_draft_pick_trade.Insert(new() { id_team_origin = order[from], id_team_destiny = order[to], year = 2026, round = 1 });
        Draft.GenerateDraftPickOrder();
        var traded = Draft.GetDraftPickOrder();
        Assert.Equal([order[5], order[3], order[8], order[9]], new[] { 3, 5, 7, 8 }.Select(pick => traded[pick]));
        Assert.Equal(order[30..], traded.Skip(30));
    }

    [Fact]
    public void The_worst_clubs_hold_the_most_lots()
    {
        var random = new RandomSource(1);
        long[] lottery = [.. Enumerable.Range(1, 14)], playOff = [.. Enumerable.Range(15, 16)];
        var drawn = Enumerable.Range(0, 2000).Select(_ => Manager_NBA.OrderPicks(lottery, playOff, random)).ToList();
        Assert.InRange(drawn.Count(picks => picks[0] == 1), 220, 340);
        Assert.InRange(drawn.Count(picks => picks[0] == 14), 1, 30);
        Assert.All(drawn, picks => Assert.Equal([.. lottery, .. playOff], picks[..14].Order().Concat(picks[14..30])));
    }
}
