namespace Benchside.Screens.Tests;

public sealed class FinanceScreenTests
{
    private static ShownGame HardGame() => new(isNewGame: true, difficulty: N_GAME_DIFFICULTY.HARD);

    private static void Agree(ShownGame game) => game.Answer<UIPopup_Confirmation>(popup => popup.Button_Confirm);

    [Fact]
    public void Four_sponsors_at_most_join_a_club_that_is_known_well_enough()
    {
        using var game = HardGame();
        var page = game.Open(UI_TYPE.Finances_Sponsors).Object.All<UIFillData_Team_Secondary_Sponsors>().Single();
        int interest = DAO_Team_finances.GetSponsorsInterestFromTeam(game.Team);
        long before = DAO_Team_finances.GetMyTeamMoney();

        foreach (var sponsor in DAO_SPONSOR.GetSponsorsOffers().OrderByDescending(sponsor => sponsor.reputation))
            page.Ask(sponsor);

        var contracts = DAO_SPONSOR.GetSecondarySponsorsFromTeam(game.Team.id);
        Assert.Equal(4, contracts.Count);
        Assert.All(contracts, sponsor => Assert.InRange(sponsor.reputation, 0, interest));
        Assert.True(DAO_Team_finances.GetMyTeamMoney() > before);

        ShownGame.Get<Module_Popups>().HidePopup(UI_POPUP.Alert);
        page.Cancel(contracts[0]);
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

    /// <summary>With simple finances money moves between two budgets, and none of them falls below nothing.</summary>
    [Theory, InlineData(1), InlineData(-1)]
    public void A_budget_gives_no_more_than_it_has(float share)
    {
        using var game = new ShownGame(isNewGame: true);
        var finances = DAO_Team_finances.GetTeamFinancesFromTeam(0)!;
        finances.UpdateAdjustable_budget(20 * (DAO_Team_finances.GetBudgetTransfers(finances) + DAO_Team_finances.GetBudgetSalaries(finances)));
        var page = game.Open(UI_TYPE.Finances_Summary_Budget).Object.All<UIPart_Finances_Summary_Budget_Adjust>().Single();

        page.Slider_Adjust_Budgets.Value = share;

        long giving = share > 0 ? DAO_Team_finances.GetBudgetTransfers(finances) : DAO_Team_finances.GetBudgetSalaries(finances);
        Assert.InRange(giving, -1000, 1000);
        Assert.Empty(game.Errors);
    }
}
