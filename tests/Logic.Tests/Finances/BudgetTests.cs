namespace Benchside.Logic.Tests;

public class BudgetTests
{
    [Theory]
    [InlineData(1_000_000, 2_000_000, 1_400_000)]
    [InlineData(1_800_000, 2_000_000, 2_000_000)]
    [InlineData(3_000_000, 2_000_000, 2_600_000)]
    [InlineData(0, 2_000_000, 2_000_000)]
    public void Budgets_move_towards_the_ideal(long budget, long ideal, long next) => Assert.Equal(next, Manager_Finances.NextBudget(budget, ideal));

    [Theory]
    [InlineData(50, 1_000_000)]
    [InlineData(78, 8_540_000)]
    [InlineData(84, 35_900_000)]
    public void Great_clubs_spend_much_more(int reputation, long about) => Assert.Equal(about, Manager_Finances.IdealBudget(reputation, 50), about / 50);

    [Theory]
    [InlineData(N_GAME_DIFFICULTY.MEDIUM, false, 1.0)]
    [InlineData(N_GAME_DIFFICULTY.HARD, false, 0.8)]
    [InlineData(N_GAME_DIFFICULTY.EASY, true, 1.44)]
    public void A_squad_that_costs_more_than_its_name_is_paid_for_some_seasons(N_GAME_DIFFICULTY difficulty, bool isEasy, double share)
    {
        using var club = new TinyClub(league: 114, isEasy: isEasy);
        club.World.Save.n_game_difficulty = (short)difficulty;
        club.World.Balance(N_BALANCE_KEY.Finances_Percentage_Budget_Margin, 0.2f);
        club.World.Employee(club.Team, N_EMPLOYEE_TYPE.NCAA_Assistant, salary: 1_000_000);
        List<long> budgets = [];
        for (int season = 0; season < 14; season++)
            budgets.Add(TinyClub.Money.RenewTeamFinances()!.budget);
        Assert.Equal([1_860_000, 1_767_000, 1_678_650], budgets[..3].Select(budget => (long)Math.Round(budget / share)));
        Assert.Equal(((long)(1_000_000 * share), 0), (budgets[^1], club.Finances.last_ideal_budget));
        Assert.Equal(budgets.OrderDescending(), budgets);
    }

    [Fact]
    public void Simple_finances_move_to_the_salaries_what_they_cost_more_than_their_budget()
    {
        using var club = new TinyClub(isEasy: true);
        club.World.Balance(N_BALANCE_KEY.Finances_Budget_Salaries, 0.8f);
        club.World.Balance(N_BALANCE_KEY.Finances_Budget_Adjustable, 0.5f);
        club.World.Employee(club.Team, N_EMPLOYEE_TYPE.Coach, salary: 1_000_000);
        TinyClub.Money.RenewTeamFinances();
        Assert.Equal((1_200_000, 240_000, 1_000_000), (club.Finances.budget, club.Finances.budget_transfers, club.Finances.currency));
        Assert.Equal((0, 200_000), (DAO_Team_finances.GetBudgetSalaries(club.Finances), DAO_Team_finances.GetBudgetTransfers(club.Finances)));

        club.Game.Run(TinyClub.Money.ReadjustBudgetsBeforeEndSeason());
        Assert.Equal((200_000, 0f), (club.Finances.budget_transfers, club.Finances.percentage_salaries));
    }

    [Fact]
    public void The_bonus_of_simple_finances_does_not_grow_on_itself()
    {
        using var club = new TinyClub(isEasy: true, reputation: 84);
        List<long> budgets = [TinyClub.Money.RenewTeamFinances()!.budget];
        club.Team.Data.UpdateReputation(80);
        for (int season = 0; season < 9; season++)
            budgets.Add(TinyClub.Money.RenewTeamFinances()!.budget);
        Assert.Equal(budgets.OrderDescending(), budgets);
        Assert.Equal(1.2 * Manager_Finances.IdealBudget(80, 50), budgets[^1], 1.0);
    }

    [Fact]
    public void Nothing_to_divide_leaves_a_budget_that_is_a_number()
    {
        using var club = new TinyClub(isEasy: true, reputation: 0);
        club.League.reputation = 0;
        TinyClub.Money.RenewTeamFinances();
        Assert.Equal((0, 0f), (club.Finances.adjustable_budget, club.Finances.percentage_salaries));
    }

    [Theory]
    [InlineData(40, 0)]
    [InlineData(55, 35_000)]
    [InlineData(85, 75_000)]
    public void The_board_gives_to_whom_it_trusts(short relation, long granted)
    {
        using var club = new TinyClub(isEasy: true);
        foreach (var (key, value) in new[] { (N_BALANCE_KEY.Finances_Threshold_Deny_Money, 40), (N_BALANCE_KEY.Finances_Threshold_Accept_Money, 70),
            (N_BALANCE_KEY.Finances_Percentage_Money_Low, 2), (N_BALANCE_KEY.Finances_Percentage_Money_Mid, 5),
            (N_BALANCE_KEY.Finances_Percentage_Money_High, 10) })
            club.World.Balance(key, value);
        club.World.Add(DB.Team_relation, new() { id_team = club.Team.id, relation_board = relation });
        club.Finances.budget = 1_000_000;
        TinyClub.Money.AskMoreTransfersBudget();
        Assert.Equal((granted, granted), (club.Finances.extra_budget_transfers, club.Finances.budget_transfers));
    }
}
