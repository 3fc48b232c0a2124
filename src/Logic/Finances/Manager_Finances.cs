using static Benchside.Database.N_FINANCES_TRANSACTION_TYPE;

namespace Benchside.Logic;

/// <summary>
/// The money of the player's club. The full finances keep cash and a ledger of the season; the simple ones two
/// budgets, for transfers and for salaries, and a ledger of signings and sales only.
/// </summary>
public sealed partial class Manager_Finances : Manager_Base
{
    [GetDependency] private readonly Manager_Happens manager_Happens = null!;
    [GetDependency] private readonly Manager_Team manager_Team = null!;
    [GetDependency] private readonly Manager_Bplayer manager_Bplayer = null!;
    [GetDependency] private readonly Manager_Global manager_Global = null!;
    [GetDependency] private readonly Module_Popups? module_Popups = null;

    /// <summary>The row of the player's club, which every game has from its start.</summary>
    private static CTeam_finances Mine => DAO_Team_finances.GetTeamFinancesFromTeam(0)!;

    /// <summary>The only way into the ledger.</summary>
    /// <param name="money">Negative for an expense.</param>
    /// <returns>False when the club can't pay; then nothing has changed.</returns>
    public bool AddTransaction(long money, N_FINANCES_TRANSACTION_TYPE transaction_type, short detailed_type)
    {
        if (!CanAddTransaction(money, transaction_type, detailed_type))
            return false;
        DAO_Insert.Team_finances_transaction(new()
        {
            n_transaction_type = (short)transaction_type,
            detailed_type = detailed_type,
            date = DAO_Save_game.GetCurrentDate(),
            money = money,
        });
        ExecuteTransaction(money);
        return true;
    }

    /// <summary>What the club must pay may lead it into debt; what it chooses to buy may not. Before a game has begun there is no money.</summary>
    public bool CanAddTransaction(long money, N_FINANCES_TRANSACTION_TYPE transaction_type, short detailed_type)
    {
        if (DAO_Team_finances.GetTeamFinancesFromTeam(0) is not { } finances)
            return false;
        if (DAO_Team_finances.IsSimple)
            return transaction_type is SignPlayer or PlayerSale;
        bool isChoice = transaction_type is SignPlayer or N_FINANCES_TRANSACTION_TYPE.Arena
            || (transaction_type, detailed_type) is (CancellationContract, 3) or (VariousExpense, 1);
        return money >= 0 || !isChoice || finances.currency + money >= 0;
    }

    public void ExecuteTransaction(long money)
    {
        var finances = Mine;
        finances.UpdateCurrency(finances.currency + money);
        EventManager.TriggerEvent(new GameEvent_Finances_MoneyChange(money));
    }

    /// <summary>An amount that is given in per cent of the club's season budget; nothing is paid.</summary>
    public long ExecuteTransactionInPercentage(long id_team, float percentage) =>
        Whole((DAO_Team_finances.GetTeamFinancesFromTeam(id_team)?.budget ?? 0) * (double)percentage) / 100;

    /// <summary>Moves the budgets of the simple finances. What is left for salaries follows from the contracts.</summary>
    public void AddTransactionEasyFinances(long money_transfers, long money_salaries)
    {
        if (DAO_Team_finances.GetTeamFinancesFromTeam(0) is not { } finances)
            return;
        finances.UpdateBudget_transfers(finances.budget_transfers + money_transfers);
        EventManager.TriggerEvent(new GameEvent_Finances_MoneyChange(money_transfers + money_salaries));
    }

    public List<CTeam_finances_transaction> GetTransactionsWeekOffset(int week_offset)
    {
        var (start, end) = DAO_Save_game.GetWeekRange(week_offset);
        return DAO_Team_finances_transaction.GetFinancesTransactionsFromTeamTime(start, end);
    }

    public List<CTeam_finances_transaction> GetTransactionsOfTypeWeekOffset(int week_offset, N_FINANCES_TRANSACTION_TYPE transaction_type)
    {
        var (start, end) = DAO_Save_game.GetWeekRange(week_offset);
        return DAO_Team_finances_transaction.GetFinancesTransactionsFromTeamTimeAndType(start, end, transaction_type);
    }

    public List<CTeam_finances_transaction> GetTransactionsOfTypeAndSubtypeWeekOffset(int week_offset,
        N_FINANCES_TRANSACTION_TYPE transaction_type, short subtype)
    {
        var (start, end) = DAO_Save_game.GetWeekRange(week_offset);
        return DAO_Team_finances_transaction.GetFinancesTransactionsFromTeamTimeTypeAndSubtype(start, end, transaction_type, subtype);
    }

    public long GetSumTransactionsOfTypeWeekOffset(int week_offset, N_FINANCES_TRANSACTION_TYPE transaction_type) =>
        GetTransactionsOfTypeWeekOffset(week_offset, transaction_type).Sum(row => row.money);

    public long GetSumTransactionsOfTypeAndSubtypeWeekOffset(int week_offset, N_FINANCES_TRANSACTION_TYPE transaction_type, short subtype) =>
        GetTransactionsOfTypeAndSubtypeWeekOffset(week_offset, transaction_type, subtype).Sum(row => row.money);

    public long GetSumTransactionsOfTypeSeason(N_FINANCES_TRANSACTION_TYPE type) =>
        DAO_Team_finances_transaction.GetFinancesTransactionsFromTeamAndType(type).Sum(row => row.money);

    public long GetSumTransactionsOfTypeAndSubtypeSeason(N_FINANCES_TRANSACTION_TYPE type, short detailed_type) =>
        DAO_Team_finances_transaction.GetFinancesTransactionsFromTeamTypeAndSubtype(type, detailed_type).Sum(row => row.money);

    public long GetTotalIncomesWeekOffset(int week_offset)
    {
        var (start, end) = DAO_Save_game.GetWeekRange(week_offset);
        return DAO_Team_finances_transaction.GetTotalIncomesTimeRange(start, end);
    }

    /// <summary>A negative number.</summary>
    public long GetTotalExpenseWeekOffset(int week_offset)
    {
        var (start, end) = DAO_Save_game.GetWeekRange(week_offset);
        return DAO_Team_finances_transaction.GetTotalExpensesTimeRange(start, end);
    }

    /// <returns>The balance, and the Monday after the week.</returns>
    public (long balance, DateTime end) GetTotalBalanceWeekOffset(int week_offset)
    {
        var (start, end) = DAO_Save_game.GetWeekRange(week_offset);
        return (DAO_Team_finances_transaction.GetTotalBalanceTimeRange(start, end), end);
    }

    /// <summary>A calculated amount as money: the nearest whole number, the even one of two.</summary>
    private static long Whole(double amount) => (long)Math.Round(amount);
}
