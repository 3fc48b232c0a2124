namespace Benchside.Database;

/// <summary>
/// The ledger of the user's club for the current season. Income is positive, expense negative; a time range includes
/// its start and not its end.
/// </summary>
public static class DAO_Team_finances_transaction
{
    public static DaoList<CTeam_finances_transaction> Fill() => DB.Team_finances_transaction.Fill();

    public static List<CTeam_finances_transaction> GetFinancesTransactionsFromTeamTime(DateTime init_date, DateTime end_date) => throw new NotImplementedException();

    public static List<CTeam_finances_transaction> GetFinancesTransactionsFromTeamTimeAndType(DateTime init_date, DateTime end_date, N_FINANCES_TRANSACTION_TYPE transactionType) => throw new NotImplementedException();

    public static List<CTeam_finances_transaction> GetFinancesTransactionsFromTeamTimeTypeAndSubtype(
        DateTime init_date, DateTime end_date, N_FINANCES_TRANSACTION_TYPE transactionType, short subtype) => throw new NotImplementedException();

    public static List<CTeam_finances_transaction> GetFinancesTransactionsFromTeamAndType(N_FINANCES_TRANSACTION_TYPE type) => throw new NotImplementedException();

    public static List<CTeam_finances_transaction> GetFinancesTransactionsFromTeamTypeAndSubtype(N_FINANCES_TRANSACTION_TYPE type, short detailed_type) => throw new NotImplementedException();

    public static long GetTotalIncomesTimeRange(DateTime init, DateTime end) => throw new NotImplementedException();

    public static long GetTotalExpensesTimeRange(DateTime init, DateTime end) => throw new NotImplementedException();

    public static long GetTotalBalanceTimeRange(DateTime init, DateTime end) => throw new NotImplementedException();

    public static long GetTotalIncomes() => throw new NotImplementedException();

    public static long GetTotalExpenses() => throw new NotImplementedException();
}
