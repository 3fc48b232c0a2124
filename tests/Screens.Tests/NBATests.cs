using System.Collections;

namespace Benchside.Screens.Tests;

/// <summary>The player leads an NBA club.</summary>
public sealed class NBATests
{
    private static T Screen<T>() where T : UIScreen_Base => Assert.IsType<T>(ShownGame.Get<Module_UI>().GetCurrentScreen());

    private static void ClickContinue(ShownGame game, int frames = 60) => Click(game, game.Canvas.Object.All<UIScene_Game>().Single().Button_Continue, frames);

    private static void Click(ShownGame game, Button button, int frames = 60)
    {
        game.Canvas.Click(button.Object);
        game.Settle(frames);
    }

    private static void Run(ShownGame game, IEnumerator steps)
    {
        ShownGame.Get<Module_Update>().StartRoutine(steps);
        game.Settle();
    }

    private static int DraftedBy(CTEAM team) =>
        DAO_Bplayer_data_nba.GetPlayersFromDraftYear(2026).Count(row => row.draft_round > 0 && row.id_team_destiny == team.id);

    [Fact]
    public void The_player_drafts_and_neither_days_nor_a_load_lead_past_it()
    {
        using var game = new ShownGame(1, "2026-06-27", isNewGame: true);
        foreach (var mail in DAO_Mail.Fill())
            (mail.read, mail.answered) = (true, true);
        ClickContinue(game, 120);
        var lottery = Screen<UIDraft_Lottery>();
        Click(game, lottery.Button_BeginLottery);
        Click(game, lottery.Button_Skip);
        Click(game, lottery.Button_Continue);

        var draft = Screen<UIDraft>();
        Click(game, draft.Button_Begin);
        Click(game, draft.Button_Skip);
        game.Open(UI_TYPE.Game_Home);
        ClickContinue(game);
        draft = Screen<UIDraft>();
        Assert.False(draft.Button_Skip.IsInteractable);
        var chosen = draft.Players.Table.GetOrderedPlayers()[3];
        Assert.False(draft.Players.Button_Confirm.IsInteractable);
        game.Canvas.Click(draft.Players.Table.Rows.Rows[3].Object);
        Click(game, draft.Players.Button_Confirm);
        Assert.Equal(game.Team.id, chosen.Data.id_team);

        game.Settle(600);
        // No club's name is cut beside the player whom it has chosen.
        draft.draft_info.Player.Fill(DAO_Bplayer.GetNBAPlayers().MaxBy(player => player.surname!.Length));
        foreach (var club in DAO_TEAM.GetTeamsFromCompetition(1, false))
        {
            draft.draft_info.Club.Fill(club);
            game.Canvas.Arrange();
            Assert.All(draft.draft_info.Club.Object.All<Text>(), name => Assert.False(name.IsTruncated, name.Value));
        }
        Click(game, draft.Button_Begin);
        Assert.True(draft.Button_Skip.IsInteractable);
        Run(game, ShownGame.Get<Manager_Global>().SaveGameData());
        Run(game, Manager_Data.GetInstance().LoadLastSaveInfo());
        Scenes.Load(nameof(SCENE_TYPE.Scene_Game));
        game.Settle(120);
        draft = Screen<UIDraft>();
        Click(game, draft.Button_Begin);
        Click(game, draft.Button_Skip);
        Click(game, draft.Players.Button_Assistant, 120);
        Assert.Equal(2, DraftedBy(DAO_TEAM.GetMyTeam()!));
        Click(game, draft.Button_Continue);
        Screen<UIHome>();
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void A_trade_is_put_together_by_clicks()
    {
        using var game = new ShownGame(1, "2025-11-03", isNewGame: true);
        var other = DAO_TEAM.GetTeamsFromCompetition(1, false)[3];
        var page = game.Open(UI_TYPE.Team_Information, new UIData_TEAM { team = other });
        Click(game, page.Object.All<UIFillData_Team_Trade>()[0].Button_Trade);
        Screen<UINegotiation_NBA_Trade>();

        // The page of a player in between leads back to the talks.
        page = game.Open(UI_TYPE.Bplayer, new UIData_Bplayer { bplayer = DAO_Bplayer.GetPlayersFromTeam(other.id, false)[0] });
        Click(game, page.Object.All<UIPart_Hire>()[0].Button_Hire);
        var trade = Screen<UINegotiation_NBA_Trade>();
        Assert.Equal($"{DAO_TEAM.GetTeamName(game.Team)} must receive at least one player.", trade.Text_OfferReception.Value);
        Add(game, trade, trade.TeamBox_Other, N_TRADE_ITEM_TYPE.Bplayer, 0);
        Assert.False(trade.Button_MakeOffer.IsInteractable);
        // Behind the talks lies the button that lets the days go by.
        game.Canvas.KeyDown(Key.Enter);
        game.Settle(10);
        Assert.Same(trade, Screen<UINegotiation_NBA_Trade>());
        Add(game, trade, trade.TeamBox_Request, N_TRADE_ITEM_TYPE.Bplayer, 0);
        Add(game, trade, trade.TeamBox_Request, N_TRADE_ITEM_TYPE.Bplayer, 4);
        Add(game, trade, trade.TeamBox_Request, N_TRADE_ITEM_TYPE.Draft, 6);
        Click(game, trade.Button_MakeOffer, 100);
        Click(game, trade.Button_FormalizeOffer);
        Screen<UIHome>();
        Assert.Equal((short)N_MARKET_OFFER_STATE.Accepted, DAO_Market_offer_trade.Fill().Single().n_market_offer_state);
        Assert.Equal(4, DB.Market_offer_trade_item.Count);

        // Until it is carried out every page tells of it.
        string agreed = LocaleManager.getLiteral("_ui_transfers_offer_trade_open");
        var offers = game.Open(UI_TYPE.Transfers_OfferStatus).Object.All<UITransfers_Offer_Status_List>()[0];
        Assert.Contains(agreed, offers.Text_Trade.Value);
        Assert.Equal((true, false), (offers.Text_Trade.Object.Active, offers.Text_No_Offers.Object.Active));
        page = game.Open(UI_TYPE.Team_Information, new UIData_TEAM { team = other });
        Assert.False(page.Object.All<UIFillData_Team_Trade>()[0].Button_Trade.IsInteractable);
        long given = DB.Market_offer_trade_item.Fill().First(item => item.id_team == game.Team.id && item.trade_item_type == N_TRADE_ITEM_TYPE.Bplayer).item;
        var squad = DAO_Bplayer.GetPlayersFromTeam(game.Team.id, false);
        foreach (var player in new[] { DAO_Bplayer.GetBplayer(given)!, squad.First(player => !Hiring.IsInAgreedTrade(player)) })
        {
            page = game.Open(UI_TYPE.Bplayer, new UIData_Bplayer { bplayer = player });
            Click(game, page.Object.All<UIBplayer_ActionButtons_Own>()[0].Button_Fire);
            var question = ShownGame.Get<Module_Popups>().Object.All<UIPopup_Confirmation>()[0];
            string warning = LocaleManager.getLiteral("_ui_bplayer_fire_trade");
            Assert.Equal(player.id == given, question.Text_Message.Value!.Contains(warning, StringComparison.Ordinal));
            Click(game, question.Button_Cancel);
        }

        // With a club abroad the same page is about a fee.
        var abroad = DAO_Bplayer.GetPlayersFromTeam(DAO_TEAM.GetTeamsFromCompetition(2, false)[0].id, false)[0];
        DB.Market_offer.Insert(new()
        {
            id_bplayer = abroad.id, id_team_request = game.Team.id, id_team_origin = abroad.Data.id_team, team_offer = 1_000_000, salary = 1_000_000, years = 2,
            market_offer_type = N_MARKET_OFFER_TYPE.Transfer, market_offer_state = N_MARKET_OFFER_STATE.TeamNegotiationSent,
            bplayer_role = N_BPLAYER_ROLE.Starter,
        });
        Assert.IsType<UINegotiation>(game.Open(UI_TYPE.Negotiation_Team, new UIData_Bplayer { bplayer = abroad }));
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void After_the_deadline_the_page_of_a_club_offers_no_trade()
    {
        using var game = new ShownGame(1, "2026-06-20", isNewGame: true);
        var other = DAO_TEAM.GetTeamsFromCompetition(1, false)[3];
        var page = game.Open(UI_TYPE.Team_Information, new UIData_TEAM { team = other });
        Assert.False(page.Object.All<UIFillData_Team_Trade>()[0].Button_Trade.IsInteractable);
    }

    /// <summary>The salary budget ends a dollar below the cap: to move money there would be of no use.</summary>
    [Fact]
    public void Talks_name_the_cap_where_the_budget_reaches_to_it()
    {
        using var game = new ShownGame(1, "2025-11-03", isNewGame: true, difficulty: N_GAME_DIFFICULTY.EASY);
        foreach (var mate in DAO_Bplayer.GetPlayersFromTeam(game.Team.id, false))
            mate.Contract!.UpdateSalary(5_000_000);
        var player = DAO_Bplayer.GetPlayersFromTeam(game.Team.id, false)[0];
        var finances = DAO_Team_finances.GetTeamFinancesFromTeam(0)!;
        foreach (var (below, isCap) in new[] { (1, true), (1_000_000, false) })
        {
            finances.UpdateExtra_budget_salaries(finances.extra_budget_salaries + Manager_NBA.GetSalaryRoom(game.Team.id, false) - below
                - DAO_Team_finances.GetBudgetSalaries(finances));
            var page = game.Open(UI_TYPE.Negotiation_Bplayer, new UIData_Bplayer { bplayer = player });
            string note = page.Object.All<UINegotiation_StatusControl_NBA_BplayerValues>()[0].Text_Note!.Value!;
            Assert.Equal(isCap, note.Contains(LocaleManager.getLiteral("_ui_lbl_salary_limit_cap"), StringComparison.Ordinal));
            Assert.Equal(!isCap, note.Contains(LocaleManager.getLiteral("_ui_lbl_salary_limit_moves"), StringComparison.Ordinal));
            game.Open(UI_TYPE.Game_Home);
        }
    }

    /// <summary>The cap leaves no room for anybody: without an exception the talks would be about nothing.</summary>
    [Fact]
    public void Talks_with_a_newcomer_begin_under_the_exception_that_makes_them_possible()
    {
        using var game = new ShownGame(1, "2025-11-03", isNewGame: true, difficulty: N_GAME_DIFFICULTY.HARD);
        Assert.True(Manager_NBA.GetSalaryRoom(game.Team.id, false) < 0);
        var player = DAO_Bplayer.GetPlayersFromTeam(DAO_TEAM.GetTeamsFromCompetition(2, false)[0].id, false)[0];
        ShownGame.Get<Manager_Market>().Bplayer_RemoveFromTeam(player);
        DB.Market_offer.Insert(new()
        {
            id_bplayer = player.id, id_team_request = game.Team.id, salary = 1_000_000, years = 2, bplayer_role = N_BPLAYER_ROLE.Bench,
            market_offer_type = N_MARKET_OFFER_TYPE.Transfer, market_offer_state = N_MARKET_OFFER_STATE.BplayerNegotiationSent,
        });
        var page = game.Open(UI_TYPE.Negotiation_Bplayer, new UIData_Bplayer { bplayer = player });
        var values = page.Object.All<UINegotiation_StatusControl_NBA_BplayerValues>()[0];
        Assert.Equal(LocaleManager.getLiteral("_ui_bplayer_exception_Mid_Level"), values.Button_My_Exception.Label!.Value);
        Assert.DoesNotContain($"{LocaleManager.formatMoney(0)}.", values.Text_Note!.Value);
        Assert.Equal(1_000_000, values.Selector_My_Salary.GetValue());
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void An_exception_bounds_what_the_player_can_be_offered()
    {
        using var game = new ShownGame(1, "2025-11-03", isNewGame: true, difficulty: N_GAME_DIFFICULTY.HARD);
        var player = DAO_Bplayer.GetPlayersFromTeam(game.Team.id, false).MaxBy(player => DAO_Bplayer.GetBplayerAverageWithoutCurrentState(player))!;
        var page = game.Open(UI_TYPE.Negotiation_Bplayer, new UIData_Bplayer { bplayer = player });
        var values = page.Object.All<UINegotiation_StatusControl_NBA_BplayerValues>()[0];
        values.Selector_My_Salary.SetValue_WithNotify(2_000_000);
        Click(game, values.Button_My_Exception);
        var popup = ShownGame.Get<Module_Popups>().Object.All<UIPopup_Exceptions>()[0];
        game.Canvas.Click(popup.Boxes[N_NBA_EXCEPTION_TYPE.Minimum_Salary].Object);
        Click(game, popup.Button_Select!);
        long limit = (long)DAO_BALANCE.GetValue(N_BALANCE_KEY.NBA_Minimum_Salary_Max_Salary);
        values.Selector_My_Salary.SetValue_WithNotify(limit + 500_000);
        values.Selector_My_Years.SetValue_WithNotify(5);
        Assert.Equal((limit, 4), (values.Selector_My_Salary.GetValue(), values.Selector_My_Years.GetValue()));
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void Talks_name_the_salary_up_to_which_the_cap_lets_an_offer_be_accepted()
    {
        using var game = new ShownGame(1, "2025-11-03", isNewGame: true, difficulty: N_GAME_DIFFICULTY.EASY);
        var player = DAO_Bplayer.GetPlayersFromTeam(game.Team.id, false).MaxBy(player => DAO_Bplayer.GetBplayerAverageWithoutCurrentState(player))!;
        var page = game.Open(UI_TYPE.Negotiation_Bplayer, new UIData_Bplayer { bplayer = player });
        var values = page.Object.All<UINegotiation_StatusControl_NBA_BplayerValues>()[0];
        var (buttons, mood) = (page.Object.All<UINegotiation_StatusControl_ActionButtons>()[0], page.Object.All<UINegotiation_StatusControl_Status>()[0]);
        // The club is over the cap: he can keep his salary, no more.
        long most = player.Contract!.salary;
        Assert.True(Manager_NBA.GetSalaryRoom(game.Team.id, false) < 0);
        Assert.Contains(LocaleManager.formatMoney(most), values.Text_Note!.Value);
        string refusal = LocaleManager.getLiteral("_ui_transfers_negotiation_NBA_salary_out_of_limits");
        foreach (var (salary, isRefused) in new[] { (2 * most, true), (500_000, false) })
        {
            values.Selector_My_Salary.SetValue_WithNotify(salary);
            Click(game, buttons.Button_MakeOffer);
            Assert.Equal(isRefused, mood.Text_OfferReception.Value == refusal);
        }
        Assert.Empty(game.Errors);
    }

    /// <param name="row">In the list that the picker shows.</param>
    private static void Add(ShownGame game, UINegotiation_NBA_Trade trade, UINegotiation_NBA_TeamBox box, N_TRADE_ITEM_TYPE type, int row)
    {
        Click(game, box.Button_AddItem, 10);
        if (type == N_TRADE_ITEM_TYPE.Draft)
        {
            game.Canvas.Click(trade.Popup_Items.Toggles[type].Object);
            game.Settle(10);
            game.Canvas.Arrange();
            game.Canvas.Click(trade.Popup_Items.ListDraft.Rows[row].Object);
        }
        else
        {
            game.ClickName(trade.Popup_Items.bPlayers_List, row);
        }
        game.Settle(10);
        Click(game, trade.Popup_Items.Button_Accept, 10);
    }
}
