using static Benchside.Database.DAO_Team_finances;

namespace Benchside.Database.Tests;

public sealed class FinanceTests : IDisposable
{
    private readonly TinyWorld world = new("2025-10-01");
    private readonly CTEAM team;
    private readonly CTeam_finances finances;

    public FinanceTests()
    {
        world.Balance(N_BALANCE_KEY.Finances_Budget_Salaries, 0.75f);
        world.MyTeam = team = world.Team(60);
        finances = world.Add(DB.Team_finances, new() { id_team = team.id, budget = 1_000_010, currency = 500 });
    }

    public void Dispose() => world.Dispose();

    private CBplayer Paid(long salary)
    {
        var player = world.Player(team);
        player.SetContract(world.Add(DB.Bplayer_contract, new() { id_bplayer = player.id, salary = salary }));
        return player;
    }

    /// <summary>By hand: three quarters of the budget, and a fifth of 50,000 moved over.</summary>
    [Fact]
    public void The_slider_moves_money_from_transfers_to_salaries()
    {
        Paid(400_000);
        world.Employee(team, N_EMPLOYEE_TYPE.Coach, salary: 52_000);
        world.Employee(team, N_EMPLOYEE_TYPE.MainCoach, salary: 90_000);
        (finances.percentage_salaries, finances.adjustable_budget, finances.budget_transfers) = (0.2f, 50_000, 300_000);
        (finances.extra_budget_salaries, finances.extra_budget_transfers) = (1_000, 2_000);
        Assert.Equal(750_008 + 10_000 + 1_000, GetTotalBudgetSalaries(finances));
        Assert.Equal(GetTotalBudgetSalaries(finances) - 452_000, GetBudgetSalaries(finances));
        Assert.Equal(250_002 + 2_000 - 10_000, GetTotalBudgetTransfers(finances));
        Assert.Equal(290_000, GetBudgetTransfers(finances));
        Assert.Equal((50_000, 10), (GetMoneyFromPercentage(5), GetPercentageFromMoney(100_001)));
    }

    /// <summary>Money from last season and from sales can be spent as well: nobody has more left than he had.</summary>
    [Fact]
    public void What_was_paid_for_players_and_trips_counts_as_transfer_budget()
    {
        finances.budget_transfers = 300_000;
        foreach (var (type, money) in ((N_FINANCES_TRANSACTION_TYPE, long)[])[(N_FINANCES_TRANSACTION_TYPE.SignPlayer, -70_000),
            (N_FINANCES_TRANSACTION_TYPE.PlayerSale, 20_000)])
            world.Add(DB.Team_finances_transaction, new() { n_transaction_type = (short)type, money = money });
        // The first trip was last season's.
        foreach (int day in (int[])[5, 10])
            world.Add(DB.Scouting_target, new() { duration_weeks = 1, end_date = new(2025, 7, day), money_cost = 5_000 });
        Assert.Equal(375_000, GetSpendableTransfers(finances));
    }

    /// <param name="isSimple">Then the transfer budget pays, not the cash.</param>
    [Theory, InlineData(-500, false, true), InlineData(501, false, false), InlineData(501, true, true), InlineData(701, true, false)]
    public void What_is_there_can_be_spent(long money, bool isSimple, bool isEnough)
    {
        finances.budget_transfers = 700;
        world.Add(DB.Creategame_setup, new() { n_creategame_setup_key = "Finances_Level_1", value = isSimple });
        Assert.Equal(isEnough, CheckEnoughMoney(money));
    }

    /// <summary>The season ends on Tuesday, 30 June 2026.</summary>
    [Theory]
    [InlineData("2026-06-30", 0)]
    [InlineData("2026-06-29", 0)]
    [InlineData("2026-06-28", 1)]
    [InlineData("2026-06-22", 1)]
    [InlineData("2026-06-21", 2)]
    [InlineData("2025-07-01", 52)]
    public void Mondays_are_pay_days(string today, int payDays)
    {
        Paid(52_000);
        world.Today = today;
        Assert.Equal(1000 * payDays, GetRemainingSalaries());
    }

    [Fact]
    public void The_first_of_the_best_paid_is_found()
    {
        Paid(0);
        Assert.Null(GetHighestSalary());
        CBplayer[] players = [Paid(10), Paid(30), Paid(30)];
        Assert.Equal(players[1], GetHighestSalary());
        world.Balance(N_BALANCE_KEY.BplayerContract_Bonus_Percentage_Cup, 5);
        Assert.Equal([2, 0, 50], new long[] { -1, 0, 1000 }.Select(salary => GetBplayerContractBonus_WinCup(players[1], salary)));
    }

    [Theory, InlineData(1100, 99, 1000, "maximum"), InlineData(1001, 99, 995, "maximum"), InlineData(999, 60, 799, "very_high"),
        InlineData(799, 60, 699, "high"), InlineData(199, 10, 149, "very_low")]
    public void Sponsors_look_at_name_and_success(int performance, short reputation, int interest, string band)
    {
        finances.sponsors_interest = performance;
        team.Data.reputation = reputation;
        Assert.Equal((interest, "_ui_finances_secondary_sponsors_interest_" + band),
            (GetSponsorsInterestFromTeam(team), GetLiteralTeamPerformance(performance)));
    }

    [Fact]
    public void A_week_of_the_ledger_ends_before_the_next()
    {
        foreach (var (day, type, money) in new[] { (6, 1, 900L), (6, 9, -1000), (12, 15, -250), (13, 3246, 7) })
            DAO_Insert.Team_finances_transaction(
                new() { date = new(2025, 10, day), n_transaction_type = (short)type, money = money, detailed_type = (short)(money < 0 ? 1 : 0) });
        var (monday, next) = (new DateTime(2025, 10, 6), new DateTime(2025, 10, 13));
        Assert.Equal((900, -1250, -350), (DAO_Team_finances_transaction.GetTotalIncomesTimeRange(monday, next),
            DAO_Team_finances_transaction.GetTotalExpensesTimeRange(monday, next), DAO_Team_finances_transaction.GetTotalBalanceTimeRange(monday, next)));
        Assert.Equal((907, -1250), (DAO_Team_finances_transaction.GetTotalIncomes(), DAO_Team_finances_transaction.GetTotalExpenses()));
        Assert.Equal(7,
            Assert.Single(DAO_Team_finances_transaction.GetFinancesTransactionsFromTeamAndType(N_FINANCES_TRANSACTION_TYPE.TelevisionRights)).money);
        Assert.Empty(DAO_Team_finances_transaction.GetFinancesTransactionsFromTeamTimeTypeAndSubtype(monday, next, N_FINANCES_TRANSACTION_TYPE.Fines, 2));
        Assert.Single(DAO_Team_finances_transaction.GetFinancesTransactionsFromTeamTimeTypeAndSubtype(monday, next, N_FINANCES_TRANSACTION_TYPE.Fines, 1));
    }

    [Theory, InlineData(5, 50, 100_000, 2049), InlineData(3, 1, 250_000, 250_144), InlineData(0, 4, 1000, 250)]
    public void A_loan_is_paid_back_in_equal_parts(double rate, int weeks, double amount, long payment) =>
        Assert.Equal(payment, DAO_Finances_bank_loan.PMT(rate, weeks, amount));

    [Fact]
    public void Instalments_are_due_from_the_day_after_the_loan()
    {
        var loan = new CFinances_bank_loan { end_date = new(2025, 10, 15), capital_remaining = 1001, weeks_remaining = 2 };
        var paid = new List<(int day, long money)>();
        for (int day = 1; day <= 15 && loan.weeks_remaining > 0; day++)
        {
            world.Today = $"2025-10-{day}";
            if (!DAO_Finances_bank_loan.IsPaymentRequired(loan))
                continue;
            long money = DAO_Finances_bank_loan.GetCapitalNextPayment(loan);
            paid.Add((day, money));
            (loan.capital_remaining, loan.weeks_remaining) = (loan.capital_remaining - money, (short)(loan.weeks_remaining - 1));
        }
        Assert.Equal([(2, 500), (9, 501)], paid);
    }

    [Theory, InlineData(N_COMPETITION_TYPE.ContinentalThird, 6), InlineData(N_COMPETITION_TYPE.ContinentalSecondary, 4), InlineData(N_COMPETITION_TYPE.Cup, 2),
        InlineData(N_COMPETITION_TYPE.Friendly, 0)]
    public void Bonuses_belong_to_a_competition(N_COMPETITION_TYPE competition, short bonus)
    {
        for (short type = 1; type <= 6; type++)
            DAO_Insert.Finances_player_bonus(new() { n_finances_player_bonus_type = type, is_actual_goal = true });
        Assert.Equal(bonus == 0 ? [] : [bonus],
            DAO_Finances_player_bonus.GetFinancesPlayerBonusFromCompetition(world.Competition(competition).id).Select(row => row.n_finances_player_bonus_type));
        Assert.Null(DAO_Finances_player_bonus.GetFinancesPlayerBonusFromTypeAndGoal(N_FINANCES_PLAYER_BONUS_TYPE.NextMatch, false));
    }
}
