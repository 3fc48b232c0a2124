namespace Benchside.Database;

public static class DAO_Finances_bank_loan
{
    public static DaoList<CFinances_bank_loan> Fill() => DB.Finances_bank_loan.Fill();

    public static Rows<CFinances_bank_loan> GetFinances_Bank_LoansFromTeam(long id_team) => DB.Finances_bank_loan.WithId_team(id_team);

    /// <summary>Whether an instalment is due today: the first on the day after the loan, then one a week.</summary>
    public static bool IsPaymentRequired(CFinances_bank_loan loan) => throw new NotImplementedException();

    public static long GetCapitalNextPayment(CFinances_bank_loan loan) => throw new NotImplementedException();

    /// <summary>The equal weekly payment that repays a loan with its interest.</summary>
    /// <param name="yearlyInterestRate">Percent.</param>
    public static long PMT(double yearlyInterestRate, int totalNumberOfWeeks, double loanAmount) => throw new NotImplementedException();
}
