using static Benchside.Database.N_FINANCES_TRANSACTION_TYPE;

namespace Benchside.Logic;

/// <content>
/// Every kind of income and expense by its name. The sign of an expense doesn't matter; false means that the club can't
/// pay, and that nothing has changed.
/// </content>
public sealed partial class Manager_Finances
{
    private const short GoalBonus = 2;

    public void AddIncomeTicketOfficeNational(long money) => AddTransaction(money, TicketOffice, 1);

    public void AddIncomeTicketOfficeContinental(long money) => AddTransaction(money, TicketOffice, 2);

    public void AddIncomeTicketOfficeClubMembers(long money) => AddTransaction(money, TicketOffice, 3);

    public void AddIncomeTVNational(long money) => AddTransaction(money, Television, 1);

    public void AddIncomeTVContinental(long money) => AddTransaction(money, Television, 2);

    public void AddIncomeMainSponsor(long money) => AddTransaction(money, Sponsor, 1);

    public void AddIncomeBonusNextGoalSponsor(long money) => AddTransaction(money, Sponsor, GoalBonus);

    public void AddIncomeSecondarySponsor(long money) => AddTransaction(money, Sponsor, 3);

    public void AddIncomeTVRights(long money) => AddTransaction(money, TelevisionRights, 0);

    public void AddIncomeCompetitionBonus(long money) => AddTransaction(money, CompetitionBonus, 0);

    public void AddIncomeLoansGranted(long money) => AddTransaction(money, LoansGranted, 0);

    public void AddIncomeTicketsMuseum(long money) => AddTransaction(money, TicketMuseum, 0);

    /// <param name="salary">What the player earned a year, which the club saves.</param>
    public void AddIncomePlayerSale(long money, long salary)
    {
        if (DAO_Team_finances.IsSimple)
            AddTransactionEasyFinances(Math.Abs(money), Math.Abs(salary));
        AddTransaction(Math.Abs(money), PlayerSale, 0);
    }

    /// <summary>Another club pays the player for a time.</summary>
    public void AddIncomePlayerLoan(long salary)
    {
        if (DAO_Team_finances.IsSimple)
            AddTransactionEasyFinances(0, salary);
    }

    public void AddExpensePlayerSalary(long money) => AddExpense(money, PlayerSalary);

    /// <summary>What a season at school costs for one player.</summary>
    private const int Scholarship = 30_000;

    public void AddExpenseScholarship() => AddExpensePlayerSalary(Scholarship);

    public void AddExpenseEmployeeSalary(long money) => AddExpense(money, EmployeeSalary);

    public void AddExpensePlayerBonus(long money) => AddExpense(money, PlayerBonus);

    public void AddExpenseFine(long money) => AddExpense(money, Fines);

    public void AddExpenseBankLoan(long money) => AddExpense(money, BankLoan);

    public void AddExpensePreseason(long money) => AddExpense(money, VariousExpense, 2);

    public bool AddExpenseCancellationContractPlayer(long money) => DAO_Team_finances.IsSimple || AddExpense(money, CancellationContract, 1);

    public bool AddExpenseCancellationContractEmployee(long money) => AddExpense(money, CancellationContract, 2);

    public bool AddExpenseCancellationContractSponsor(long money) => AddExpense(money, CancellationContract, 3);

    public bool AddExpenseArenaStands(long money) => AddExpense(money, N_FINANCES_TRANSACTION_TYPE.Arena, 1);

    public bool AddExpenseArenaParking(long money) => AddExpense(money, N_FINANCES_TRANSACTION_TYPE.Arena, 2);

    public bool AddExpenseArenaEquipment(long money) => AddExpense(money, N_FINANCES_TRANSACTION_TYPE.Arena, 3);

    public bool AddExpenseArenaMuseum(long money) => AddExpenseArenaEquipment(money);

    /// <param name="salary">What he will earn a year. Colleges pay neither.</param>
    public bool AddExpenseSignPlayer(long money, long salary)
    {
        if (DAO_TEAM.GetMyTeam() is { } team && DAO_TEAM.IsNCAATeam(team.id))
            return true;
        if (!CanAddExpenseSignPlayer(money, salary))
            return false;
        if (DAO_Team_finances.IsSimple)
            AddTransactionEasyFinances(-Math.Abs(money), -Math.Abs(salary));
        return AddExpense(money, SignPlayer);
    }

    /// <inheritdoc cref="AddExpenseSignPlayer"/>
    public bool CanAddExpenseSignPlayer(long money, long salary) =>
        (!DAO_Team_finances.IsSimple || (HasBudgetTransfers(money) && HasBudgetSalaries(salary))) && CanAddTransaction(-Math.Abs(money), SignPlayer, 0);

    /// <param name="salary">What the player earns a year, which the club pays for a time.</param>
    public bool AddExpenseLoanPlayer(long salary)
    {
        if (!DAO_Team_finances.IsSimple)
            return true;
        if (!HasBudgetSalaries(salary))
            return false;
        AddTransactionEasyFinances(0, -Math.Abs(salary));
        return true;
    }

    public bool AddExpenseScoutingTravel(long money)
    {
        if (!DAO_Team_finances.IsSimple)
            return AddExpense(money, VariousExpense, 1);
        if (!HasBudgetTransfers(money))
            return false;
        AddTransactionEasyFinances(-Math.Abs(money), 0);
        return true;
    }

    /// <summary>A player or an employee will earn more or less than before.</summary>
    public bool UpdateBudgetSalaries(long oldSalary, long newSalary)
    {
        if (!DAO_Team_finances.IsSimple)
            return true;
        if (DAO_Team_finances.GetBudgetSalaries(Mine) + oldSalary - newSalary < 0)
            return false;
        AddTransactionEasyFinances(0, oldSalary - newSalary);
        return true;
    }

    /// <summary>The takings of a home match, but for friendly ones, and what a visit to the museum adds.</summary>
    public void PayTicketsSoldMatch(long id_competition, long money)
    {
        switch (DAO_COMPETITION.GetCompetition(id_competition)?.Type)
        {
            case N_COMPETITION_TYPE.League or N_COMPETITION_TYPE.Cup or N_COMPETITION_TYPE.SuperCup:
                AddIncomeTicketOfficeNational(money);
                break;
            case N_COMPETITION_TYPE.ContinentalPrimary or N_COMPETITION_TYPE.ContinentalSecondary or N_COMPETITION_TYPE.ContinentalThird:
                AddIncomeTicketOfficeContinental(money);
                break;
        }
        AddIncomeTicketsMuseum(Whole(money * (double)DAO_Arena_data_equipment.GetMuseumTicketsPercentage()));
    }

    public void PayArenaStandsTicketsSeasonPass()
    {
        if (DAO_TEAM.GetMyTeam() is { } team && DAO_TEAM.GetTeamArena(team) is { } arena)
            AddIncomeTicketOfficeClubMembers(DAO_Arena_data_ticket.GetTotalMoneyTicketsSeasonPass(arena.id));
    }

    private bool AddExpense(long money, N_FINANCES_TRANSACTION_TYPE type, short detailed_type = 0) => AddTransaction(-Math.Abs(money), type, detailed_type);

    private static bool HasBudgetTransfers(long money) => DAO_Team_finances.GetBudgetTransfers(Mine) >= Math.Abs(money);

    private static bool HasBudgetSalaries(long salary) => DAO_Team_finances.GetBudgetSalaries(Mine) >= Math.Abs(salary);
}
