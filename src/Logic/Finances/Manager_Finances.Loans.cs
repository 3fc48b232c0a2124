using System.Collections;

namespace Benchside.Logic;

/// <content>Bank loans, paid back week by week. With simple finances only their rows change.</content>
public sealed partial class Manager_Finances
{
    public void AddBankLoan(long id_team, long capital, short weeks)
    {
        float rate = DAO_Employee_financial_manager.GetInterestRateFromFinancialManager(DAO_Employee_financial_manager.GetFinancialManagerFromTeam(id_team));
        var today = DAO_Save_game.GetCurrentDate().Date;
        DAO_Insert.Finances_bank_loan(new()
        {
            id_team = id_team,
            capital = capital,
            interest = (short)rate,
            init_date = today,
            end_date = today.AddDays(7 * weeks),
            capital_remaining = DAO_Finances_bank_loan.PMT(rate, weeks, capital) * weeks,
            weeks_remaining = weeks,
        });
        AddIncomeLoansGranted(capital);
    }

    public IEnumerator CheckLoanPayments()
    {
        CheckLoanPayments(0);
        yield break;
    }

    /// <param name="id_team">0 for the player's club.</param>
    public void CheckLoanPayments(long id_team)
    {
        long club = id_team != 0 ? id_team : DAO_TEAM.GetMyTeam()?.id ?? 0;
        foreach (var loan in DAO_Finances_bank_loan.GetFinances_Bank_LoansFromTeam(club))
        {
            if (!DAO_Finances_bank_loan.IsPaymentRequired(loan))
                continue;
            long payment = DAO_Finances_bank_loan.GetCapitalNextPayment(loan);
            AddExpenseBankLoan(payment);
            loan.UpdateCapital_remaining(loan.capital_remaining - payment);
            loan.UpdateWeeks_remaining((short)(loan.weeks_remaining - 1));
            if (loan.weeks_remaining < 1)
                DAO_Delete.Finances_bank_loan(loan);
        }
    }

    /// <summary>Debts stay with the club that the player leaves, and that settles them without him.</summary>
    public void ForgetLoans()
    {
        foreach (var loan in DAO_Finances_bank_loan.Fill().ToList())
            DAO_Delete.Finances_bank_loan(loan);
    }

    /// <summary>All at once, with the interest of the whole time.</summary>
    public void PayRemainingLoan(CFinances_bank_loan loan)
    {
        AddExpenseBankLoan(loan.capital_remaining);
        DAO_Delete.Finances_bank_loan(loan);
    }
}
