/*
 * Answers questions about the ledger by scanning its rows anew on each call. Within narrows them
 * to a time range; the list queries copy what it yields into new lists, while the totals add it up
 * directly. Income and Expense split each amount by its sign, so the two totals of a range add up
 * to its balance.
 */
namespace Benchside.Database;

/// <summary>
/// The ledger of the user's club for the current season. Income is positive, expense negative; a time range includes
/// its start and not its end.
/// </summary>
public static class DAO_Team_finances_transaction
{
    public static DaoList<CTeam_finances_transaction> Fill() => DB.Team_finances_transaction.Fill();

    public static List<CTeam_finances_transaction> GetFinancesTransactionsFromTeamTime(DateTime init_date, DateTime end_date) =>
        [.. Within(init_date, end_date)];

    public static List<CTeam_finances_transaction> GetFinancesTransactionsFromTeamTimeAndType(DateTime init_date, DateTime end_date,
        N_FINANCES_TRANSACTION_TYPE transactionType) =>
        [.. Within(init_date, end_date).Where(row => row.n_transaction_type == (short)transactionType)];

    public static List<CTeam_finances_transaction> GetFinancesTransactionsFromTeamTimeTypeAndSubtype(
        DateTime init_date, DateTime end_date, N_FINANCES_TRANSACTION_TYPE transactionType, int subtype) =>
        [.. Within(init_date, end_date).Where(row => row.n_transaction_type == (short)transactionType && row.detailed_type == subtype)];

    public static List<CTeam_finances_transaction> GetFinancesTransactionsFromTeamAndType(N_FINANCES_TRANSACTION_TYPE type) =>
        [.. Fill().Where(row => row.n_transaction_type == (short)type)];

    /// <summary>
    /// Passing 0 finds the rows without a kind, not those of every kind.
    /// </summary>
    public static List<CTeam_finances_transaction> GetFinancesTransactionsFromTeamTypeAndSubtype(N_FINANCES_TRANSACTION_TYPE type, int detailed_type) =>
        [.. Fill().Where(row => row.n_transaction_type == (short)type && row.detailed_type == detailed_type)];

    public static long GetTotalIncomesTimeRange(DateTime init, DateTime end) => Within(init, end).Sum(Income);

    /// <summary>
    /// Zero or negative: rows of 500, -200 and -50 give -250 here, 500 as incomes and 250 as
    /// balance.
    /// </summary>
    public static long GetTotalExpensesTimeRange(DateTime init, DateTime end) => Within(init, end).Sum(Expense);

    public static long GetTotalBalanceTimeRange(DateTime init, DateTime end) => Within(init, end).Sum(row => row.money);

    public static long GetTotalIncomes() => Fill().Sum(Income);

    public static long GetTotalExpenses() => Fill().Sum(Expense);

    /// <summary>
    /// Filters the live list only while it is being read, so the ledger must not change during that
    /// time. A row dated exactly where two ranges meet counts once, in the later one; an end that
    /// is not after the start yields nothing.
    /// </summary>
    private static IEnumerable<CTeam_finances_transaction> Within(DateTime start, DateTime end) => Fill().Where(row => row.date >= start && row.date < end);

    private static long Income(CTeam_finances_transaction row) => Math.Max(0, row.money);

    private static long Expense(CTeam_finances_transaction row) => Math.Min(0, row.money);
}
