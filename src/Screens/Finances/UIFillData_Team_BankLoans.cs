namespace Benchside.Screens;

/// <summary>Asks the bank for money, which comes back with interest in equal weekly parts.</summary>
public sealed class UIFillData_Team_BankLoans_Form : VarnoBehaviour, IFIllData_TEAM
{
    private const short UsualWeeks = 50, MostWeeks = 100;

    [GetDependency] private readonly Manager_Finances manager_Finances = null!;
    [GetDependency] private readonly Module_Popups module_Popups = null!;

    private CTEAM team = null!;
    private float interest;
    private long capital, weekPayment;
    private short weeks;

    public required UIPart_NumberSelector Selector_Capital { get; init; }

    public required UIPart_NumberSelector Selector_Weeks { get; init; }

    public required Text Text_Interest { get; init; }

    public required Text Text_Week_Payment { get; init; }

    /// <summary>All that comes back to the bank.</summary>
    public required Text Text_Owed { get; init; }

    /// <summary>Whether the rate is that of a financial manager.</summary>
    public required Text Text_Manager { get; init; }

    public required Button Button_AddBankLoan { get; init; }

    /// <summary>The bank lends no more.</summary>
    public required Component Panel_Limit { get; init; }

    protected override void OnCreated()
    {
        base.OnCreated();
        Button_AddBankLoan.Clicked += Request;
    }

    public void FillData(CTEAM? newTeam)
    {
        if (newTeam is null)
            return;
        team = newTeam;
        bool isAtLimit = DAO_Finances_bank_loan.GetFinances_Bank_LoansFromTeam(team.id).Count >= DAO_BALANCE.GetValue(N_BALANCE_KEY.Finances_Bank_Loan_Limit);
        Panel_Limit.Object.Active = isAtLimit;
        Button_AddBankLoan.IsInteractable = !isAtLimit;
        var manager = DAO_Employee_financial_manager.GetFinancialManagerFromTeam(team.id);
        interest = DAO_Employee_financial_manager.GetInterestRateFromFinancialManager(manager);
        Text_Interest.Value = $"{interest:0.#}%";
        Text_Manager.Value = LocaleManager.getLiteral(
            manager is null ? "_ui_finances_bank_loans_no_financial_manager_interest" : "_ui_finances_bank_loans_financial_manager_interest",
            "interest", $"{interest:0.#}");
        var (least, most) = (DAO_Team_finances.GetMoneyFromPercentage(1), DAO_Team_finances.GetMoneyFromPercentage(20));
        (capital, weeks) = ((least + most) / 2, UsualWeeks);
        Selector_Capital.SetUp(capital, value => Update(value, weeks), least, most);
        Selector_Capital.UpdateSuffix(LocaleManager.MoneySymbol);
        Selector_Weeks.SetUp(weeks, value => Update(capital, (short)value), 1, MostWeeks);
        Update(capital, weeks);
    }

    private string WeeksLiteral => LocaleManager.Plural("_ui_common_week", "_ui_common_weeks", weeks);

    private void Update(long newCapital, short newWeeks)
    {
        (capital, weeks) = (newCapital, newWeeks);
        Selector_Weeks.UpdateSuffix(WeeksLiteral);
        weekPayment = DAO_Finances_bank_loan.PMT(interest, weeks, capital);
        Text_Week_Payment.Value = LocaleManager.formatMoney(weekPayment);
        Text_Owed.Value = LocaleManager.formatMoney(weekPayment * weeks);
    }

    private void Request() => module_Popups.ShowPopup_Confirmation(
        LocaleManager.getLiteral("_ui_finances_bank_loans_popup_confirmation", "money", LocaleManager.formatMoney(capital), "money_remaining",
            LocaleManager.formatMoney(weekPayment * weeks),
            "money_week", LocaleManager.formatMoney(weekPayment), "weeks", $"{weeks}", "weeks_literal", WeeksLiteral),
        isSure =>
        {
            if (!isSure)
                return;
            manager_Finances.AddBankLoan(team.id, capital, weeks);
            EventManager.TriggerEvent(new GameEvent_RefreshUI());
        });
}

/// <summary>What the club owes.</summary>
public sealed class UIFillData_Team_BankLoans_List : VarnoBehaviour, IFIllData_TEAM
{
    public required ScrollList<CFinances_bank_loan, UIPart_BankLoans_Row> Rows { get; init; }

    public required Text Text_Capital { get; init; }

    public required Text Text_CapitalRemaining { get; init; }

    public void FillData(CTEAM? team)
    {
        CFinances_bank_loan[] loans = team is null ? [] : [.. DAO_Finances_bank_loan.GetFinances_Bank_LoansFromTeam(team.id)];
        Rows.Items = loans;
        Text_Capital.Value = loans.Length == 0 ? "-" : LocaleManager.formatMoney(loans.Sum(loan => loan.capital));
        Text_CapitalRemaining.Value = loans.Length == 0 ? "-" : LocaleManager.formatMoney(loans.Sum(loan => loan.capital_remaining));
    }
}

public sealed class UIPart_BankLoans_Row : VarnoBehaviour
{
    [GetDependency] private readonly Manager_Finances manager_Finances = null!;
    [GetDependency] private readonly Module_Popups module_Popups = null!;

    private CFinances_bank_loan? bank_loan;

    public required Text Text_Date { get; init; }

    public required Text Text_Capital { get; init; }

    public required Text Text_CapitalRemaining { get; init; }

    public required Text Text_WeeksRemaining { get; init; }

    public required Text Text_Interest { get; init; }

    public required Text Text_WeekPayment { get; init; }

    public required Button Button_RepayLoan { get; init; }

    protected override void OnCreated()
    {
        base.OnCreated();
        Button_RepayLoan.Clicked += Repay;
    }

    public void Setup(CFinances_bank_loan loan)
    {
        bank_loan = loan;
        Text_Date.Value = LocaleManager.formatDate(loan.init_date, "default", true);
        Text_Capital.Value = LocaleManager.formatMoney(loan.capital);
        Text_CapitalRemaining.Value = LocaleManager.formatMoney(loan.capital_remaining);
        Text_WeeksRemaining.Value = $"{loan.weeks_remaining}/{(loan.end_date - loan.init_date).Days / 7}";
        Text_Interest.Value = $"{loan.interest}%";
        Text_WeekPayment.Value = LocaleManager.formatMoney(DAO_Finances_bank_loan.GetCapitalNextPayment(loan));
    }

    private void Repay() => module_Popups.ShowPopup_Confirmation(
        LocaleManager.getLiteral("_ui_finances_bank_loans_popup_repay", "capital_remaining", LocaleManager.formatMoney(bank_loan!.capital_remaining)),
        isSure =>
        {
            if (!isSure)
                return;
            manager_Finances.PayRemainingLoan(bank_loan);
            EventManager.TriggerEvent(new GameEvent_RefreshUI());
        });
}
