namespace Benchside.Database;

public static class DAO_Finances_bank_loan
{
    public static DaoList<CFinances_bank_loan> Fill() => DB.Finances_bank_loan.Fill();

    public static Rows<CFinances_bank_loan> GetFinances_Bank_LoansFromTeam(long id_team) => DB.Finances_bank_loan.WithId_team(id_team);

    /// <summary>Whether an instalment is due today: the first on the day after the loan, then one a week.</summary>
    public static bool IsPaymentRequired(CFinances_bank_loan loan) =>
        Math.Floor((loan.end_date - DAO_Save_game.GetCurrentDate()).TotalDays / 7) < loan.weeks_remaining;

    public static long GetCapitalNextPayment(CFinances_bank_loan loan) =>
        loan.weeks_remaining < 2 ? loan.capital_remaining : loan.capital_remaining / loan.weeks_remaining;

    /// <summary>The equal weekly payment that repays a loan with its interest.</summary>
    /// <param name="yearlyInterestRate">Percent.</param>
    public static long PMT(double yearlyInterestRate, int totalNumberOfWeeks, double loanAmount)
    {
        double rate = yearlyInterestRate / 100 / 52;
        return Convert.ToInt64(rate == 0 ? loanAmount / totalNumberOfWeeks : (rate + rate / (Math.Pow(1 + rate, totalNumberOfWeeks) - 1)) * loanAmount);
    }
}
