using static Benchside.Database.N_FINANCES_TRANSACTION_TYPE;

namespace Benchside.Screens.Tests;

public sealed class FinanceScreenTests
{
    private static ShownGame HardGame(string today = "2025-10-01") => new(today: today, isNewGame: true, difficulty: N_GAME_DIFFICULTY.HARD);

    private static void Agree(ShownGame game) => game.Answer<UIPopup_Confirmation>(popup => popup.Button_Confirm);

    [Fact]
    public void Four_sponsors_at_most_join_a_club_that_is_known_well_enough()
    {
        using var game = HardGame();
        var page = game.Open(UI_TYPE.Finances_Sponsors).Object.All<UIFillData_Team_Secondary_Sponsors>().Single();
        int interest = DAO_Team_finances.GetSponsorsInterestFromTeam(game.Team);
        long before = DAO_Team_finances.GetMyTeamMoney();

        foreach (var offer in page.Offers_List.Items.ToArray())
            page.Ask(offer);

        var contracts = DAO_SPONSOR.GetSecondarySponsorsFromTeam(game.Team.id);
        Assert.Equal(4, contracts.Count);
        Assert.All(contracts, sponsor => Assert.InRange(sponsor.reputation, 0, interest));
        Assert.True(DAO_Team_finances.GetMyTeamMoney() > before);

        ShownGame.Get<Module_Popups>().HidePopup(UI_POPUP.Information);
        page.Cancel(page.Sponsor_List.Items[0]);
        Agree(game);
        Assert.Equal(3, page.Sponsor_List.Items.Count);
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void One_channel_shows_the_games_and_pays_at_once()
    {
        using var game = HardGame();
        var page = game.Open(UI_TYPE.Finances_Television).Object.All<UIFillData_Team_TV>().Single();
        var offers = page.TV_List.Items.ToArray();
        long before = DAO_Team_finances.GetMyTeamMoney();

        page.Sign(offers[0]);
        page.Sign(offers[1]);

        Assert.Equal(before + offers[0].basic_investment, DAO_Team_finances.GetMyTeamMoney());
        Assert.Same(offers[0], DAO_Finances_television_offer.GetTelevisionOfferFromTeam(game.Team.id));
        Assert.True(page.mainTv.Object.Active);
        Assert.Empty(game.Errors);
    }

    /// <summary>France fills its cup from last season's tables, and television pays only for places that are won on the way.</summary>
    [Theory, InlineData(2, true), InlineData(20, false)]
    public void Channels_offer_money_only_for_a_cup_that_can_bring_it(long league, bool isPaid)
    {
        using var game = new ShownGame(league, isNewGame: true, difficulty: N_GAME_DIFFICULTY.HARD);
        var page = game.Open(UI_TYPE.Finances_Television).Object.All<UIFillData_Team_TV>().Single();
        page.Sign(page.TV_List.Items[0]);
        Assert.Equal(isPaid, page.mainTv.Text_Cup.Value != "-");
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void The_bank_lends_up_to_its_limit_and_takes_everything_back()
    {
        using var game = HardGame();
        var page = game.Open(UI_TYPE.Finances_BankLoans).Object;
        var (form, list) = (page.All<UIFillData_Team_BankLoans_Form>().Single(), page.All<UIFillData_Team_BankLoans_List>().Single());
        int limit = (int)DAO_BALANCE.GetValue(N_BALANCE_KEY.Finances_Bank_Loan_Limit);
        for (int i = 0; i < limit; i++)
        {
            game.Canvas.Click(form.Button_AddBankLoan.Object);
            Agree(game);
        }
        Assert.Equal(limit, list.Rows.Items.Count);
        Assert.False(form.Button_AddBankLoan.IsInteractable);

        game.Canvas.Click(page.All<UIPart_BankLoans_Row>()[0].Button_RepayLoan.Object);
        Agree(game);
        Assert.Equal(limit - 1, list.Rows.Items.Count);
        Assert.True(form.Button_AddBankLoan.IsInteractable);
        Assert.Empty(game.Errors);
    }

    [Theory, InlineData(UI_TYPE.Finances_Summary), InlineData(UI_TYPE.Finances_Incomes), InlineData(UI_TYPE.Finances_Expenses)]
    public void The_lines_of_the_books_add_up_to_their_total(UI_TYPE screen)
    {
        using var game = HardGame();
        var manager = ShownGame.Get<Manager_Finances>();
        DAO_Delete.Team_finances_transaction_ALL_DATA();
        long before = DAO_Team_finances.GetMyTeamMoney();
        (N_FINANCES_TRANSACTION_TYPE Type, short First, short Last)[] income =
        [
            (TicketOffice, 1, 3), (Television, 1, 2), (TelevisionRights, 0, 0), (Sponsor, 1, 3), (PlayerSale, 0, 0), (LoansGranted, 0, 0),
            (TicketMuseum, 0, 0),
        ];
        (N_FINANCES_TRANSACTION_TYPE Type, short First, short Last)[] expenses =
            [(PlayerSalary, 0, 0), (EmployeeSalary, 0, 0), (SignPlayer, 0, 0), (CancellationContract, 1, 3), (PlayerBonus, 0, 0),
                (N_FINANCES_TRANSACTION_TYPE.Arena, 1, 3), (Fines, 0, 0), (BankLoan, 0, 0), (VariousExpense, 0, 2)];
        foreach (var (sign, kinds) in new[] { (1, income), (-1, expenses) })
            foreach (var (type, first, last) in kinds)
                for (short detail = first; detail <= last; detail++)
                    Assert.True(manager.AddTransaction(sign * 1000, type, detail));

        var page = game.Open(screen).Object;
        foreach (var list in page.All<UIPart_Finances_Transactions>())
            Assert.Equal(Money(list.Text_TOTAL), list.Rows.Sum(row => Money(row.Text)));
        Assert.EndsWith($"{LocaleManager.formatMoney(before)} → {LocaleManager.formatMoney(DAO_Team_finances.GetMyTeamMoney())}",
            page.All<UIPart_Finances_Cash>().Single().Text_Cash.Value);
        Assert.Empty(game.Errors);

        static long Money(Text text) => long.Parse(string.Concat(text.Value!.Where(letter => char.IsDigit(letter) || letter == '-')));
    }

    [Fact]
    public void The_last_pay_day_of_a_long_season_has_its_bar()
    {
        using var game = new ShownGame(today: "2031-06-30");
        DB.Team_finances.Insert(new() { id_team = game.Team.id });
        var chart = game.Open(UI_TYPE.Finances_Incomes).Object.All<UIPart_Finances_Summary_Graphic>().Single().Chart;
        Assert.InRange(chart.Selected, 53, chart.Series[0].Values.Count - 1);
        Assert.Empty(game.Errors);
    }

    /// <summary>With simple finances money moves between two budgets, and none of them falls below nothing.</summary>
    [Theory, InlineData(1), InlineData(-1)]
    public void A_budget_gives_no_more_than_it_has(float share)
    {
        using var game = new ShownGame(isNewGame: true);
        var finances = DAO_Team_finances.GetTeamFinancesFromTeam(0)!;
        long left = DAO_Team_finances.GetBudgetTransfers(finances) + DAO_Team_finances.GetBudgetSalaries(finances);
        var page = game.Open(UI_TYPE.Finances_Summary_Budget).Object.All<UIPart_Finances_Summary_Budget_Adjust>().Single();

        for (int times = 2; times <= 20; times++)
        {
            finances.UpdatePercentage_salaries(0);
            finances.UpdateAdjustable_budget(times * left);
            page.FillData();
            page.Slider_Adjust_Budgets.Value = share;
            Assert.InRange(share > 0 ? DAO_Team_finances.GetBudgetTransfers(finances) : DAO_Team_finances.GetBudgetSalaries(finances), 0, 10);
        }
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void The_board_that_has_given_more_says_so_on_its_button()
    {
        using var game = new ShownGame(isNewGame: true);
        DAO_Team_finances.GetTeamFinancesFromTeam(0)!.UpdateExtra_budget_salaries(1);
        var page = game.Open(UI_TYPE.Finances_Summary_Budget).Object.All<UIPart_Finances_Summary_Budget_Adjust>().Single();
        var asked = page.Button_More_Salaries;
        game.Canvas.PointerMove(asked.Object.CanvasBox.MidX, asked.Object.CanvasBox.MidY);
        game.Settle();
        Assert.Equal((true, false), (page.Button_More_Transfers.IsInteractable, asked.IsInteractable));
        Assert.Equal(LocaleManager.getLiteral("_ui_finances_ask_board_done"), game.Canvas.Object.All<UITooltip>(hiddenToo: false).Single().Text_tooltip.Value);
    }

    [Fact]
    public void Money_moved_between_the_budgets_shows_at_once_wherever_they_stand()
    {
        using var game = new ShownGame(isNewGame: true);
        var finances = DAO_Team_finances.GetTeamFinancesFromTeam(0)!;
        var page = game.Open(UI_TYPE.Finances_Summary_Budget).Object;
        var slider = page.All<UIPart_Finances_Summary_Budget_Adjust>().Single().Slider_Adjust_Budgets;
        long before = DAO_Team_finances.GetBudgetTransfers(finances);

        var box = slider.Object.CanvasBox;
        game.Canvas.PointerMove(box.MidX + box.Width / 100, box.MidY);
        game.Canvas.PointerDown();
        game.Canvas.PointerUp();

        long transfers = DAO_Team_finances.GetBudgetTransfers(finances);
        Assert.NotEqual(before, transfers);
        Assert.Equal(LocaleManager.formatMoney(transfers), game.Canvas.Object.All<UIPart_FrameSummary>().Single().Text_Money.Value);
        Assert.StartsWith(LocaleManager.formatMoney(DAO_Team_finances.GetTotalBudgetSalaries(finances)),
            page.All<UIPart_Finances_Summary_Budget_Transactions>().Single().Text_Total_Salaries.Value);
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void Season_passes_sell_once_and_tickets_keep_their_price()
    {
        using var game = HardGame("2025-08-01");
        var page = game.Open(UI_TYPE.Arena_Tickets).Object;
        var (passes, ticket) = (page.All<UIPart_Arena_Tickets_SeasonPass>().Single(), page.All<UIFillData_Match_Ticket>()[0]);
        ticket.Part_NumberSelector.SetValue_WithNotify(ticket.Part_NumberSelector.GetValue() + 1);
        long price = ticket.Part_NumberSelector.GetValue();

        int Sold() => DAO_Arena_data_ticket.GetTotalTicketsSeasonPass(DAO_TEAM.GetTeamArena(game.Team)!.id);
        Assert.Equal(0, Sold());
        game.Canvas.Click(passes.Button_Set_Tickets_Season.Object);
        game.Settle();

        Assert.True(Sold() > 0);
        Assert.False(passes.Button_Set_Tickets_Season.IsInteractable);
        Assert.All(passes.Prices.Values, selector => Assert.False(selector.Enabled));
        Assert.Equal(price, ticket.Part_NumberSelector.GetValue());
        Assert.Empty(game.Errors);
    }

    /// <summary>Whoever plays in the second continental cup must not promise money for the first, which he could never owe.</summary>
    [Fact]
    public void A_promise_counts_for_the_cup_in_which_the_club_plays()
    {
        using var game = new ShownGame(today: "2025-07-10");
        var cup = DB.COMPETITION.Fill().First(competition => competition.Type == N_COMPETITION_TYPE.ContinentalSecondary);
        long club = DAO_TEAM.GetTeamsFromCompetition(cup.id, false)[0].id;
        DAO_Save_game.GetCurrentSavegame()!.UpdateId_team(club);
        DB.Team_finances.Insert(new() { id_team = club, budget = 10_000_000 });
        var page = game.Open(UI_TYPE.Finances_PlayersBonus).Object;

        var card = page.All<UIFillData_Team_Player_Bonus>().Single(bonus => bonus.Kinds.Contains(N_FINANCES_PLAYER_BONUS_TYPE.ContinentalSecondary));
        card.Goal.Slider_Percentage.Value = 5;
        Assert.Equal(LocaleManager.formatMoney(500_000), card.Goal.Text_Money.Value);
        game.Canvas.Click(card.Button_AssignBonus.Object);
        game.Settle();

        Assert.Equal(5, DAO_Finances_player_bonus.GetFinancesPlayerBonusFromCompetition(cup.id).Single(bonus => bonus.is_actual_goal).percentage);
        Assert.False(card.Button_AssignBonus.IsInteractable);
        Assert.Empty(game.Errors);
    }
}
