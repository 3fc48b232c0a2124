namespace Benchside.Screens;

/// <summary>The contract of an NBA club: no release clause, but a salary that may rise, and the rule under which it fits the cap.</summary>
public sealed class UINegotiation_StatusControl_NBA_BplayerValues : UINegotiation_StatusControl_Contract
{
    private const long MostSalary = 50_000_000;

    [GetDependency] private readonly Module_Popups module_Popups = null!;
    [GetDependency] private readonly Manager_NBA manager_NBA = null!;

    public required Button Button_My_SalaryType { get; init; }

    public required Button Button_My_Exception { get; init; }

    public required Text Text_Other_SalaryType { get; init; }

    /// <summary>An agreed contract also holds the clauses that the page of an NBA club doesn't show.</summary>
    protected override IEnumerable<OfferTerm> Wishes => [.. base.Wishes, OfferTerm.FreedomRelegation, OfferTerm.FreedomNBA, OfferTerm.Diets];

    protected override long MostByRules => MostUnder(marketOfferHelper.n_nba_exception_type);

    private long MostUnder(N_NBA_EXCEPTION_TYPE exception)
    {
        long room = Math.Max(0, Manager_NBA.GetSalaryRoom(myTeam.id, exception != N_NBA_EXCEPTION_TYPE.None));
        // Only what is added to the payroll has to fit.
        return Math.Min(room + (IsRenewSameTeam ? bplayer.Contract?.salary ?? 0 : 0), NBAException.Of(exception).Limit ?? MostSalary);
    }

    protected override (long Least, long Most) SalaryBounds() => (base.SalaryBounds().Least, Shown(Math.Min(MostSalary, MyTeamRemainingBudget_Salary)));

    protected override void OnCreated()
    {
        base.OnCreated();
        Button_My_SalaryType.Clicked += () => module_Popups.ShowPopup_NBA_SalaryType(isVariable =>
        {
            marketOfferHelper.is_salary_variable = isVariable;
            ShowRules();
        }, marketOfferHelper.is_salary_variable);
        Button_My_Exception.Clicked += () => module_Popups.ShowPopup_ExceptionsSelect(Offered(), OnExceptionChanged, marketOfferHelper.n_nba_exception_type);
    }

    protected override void InitMyTeam()
    {
        base.InitMyTeam();
        Prepare(Selector_My_Years, marketOfferHelper.years, LeastYears, MostYears, OnYearsChanged);
        Button_My_SalaryType.IsInteractable = Button_My_Exception.IsInteractable = true;
        // Where the cap leaves no room for the offer, the talks begin under the exception that allows the most.
        OnExceptionChanged(marketOfferHelper.salary <= MostByRules ? marketOfferHelper.n_nba_exception_type : Offered().MaxBy(MostUnder));
    }

    private List<N_NBA_EXCEPTION_TYPE> Available() => Available(marketOfferHelper.years);

    private List<N_NBA_EXCEPTION_TYPE> Available(int years) => manager_NBA.GetAvailableExceptionsNBA(myTeam.id, Added, years, IsRenewSameTeam);

    /// <summary>Also those for which the contract would become shorter.</summary>
    private List<N_NBA_EXCEPTION_TYPE> Offered() =>
        Available(Math.Min(marketOfferHelper.years, NBAException.Of(N_NBA_EXCEPTION_TYPE.Bird_Rights).Years ?? MostYears));

    /// <summary>By how much the payroll grows: that is what the rules of the cap look at.</summary>
    private long Added => marketOfferHelper.salary - (IsRenewSameTeam ? bplayer.Contract?.salary ?? 0 : 0);

    protected override void OnSalaryChanged(long value)
    {
        base.OnSalaryChanged(value);
        CheckException();
    }

    private void OnYearsChanged(long value)
    {
        marketOfferHelper.years = (int)value;
        CheckException();
    }

    /// <summary>One that no longer covers these terms is dropped.</summary>
    private void CheckException()
    {
        if (marketOfferHelper.n_nba_exception_type != N_NBA_EXCEPTION_TYPE.None && !Available().Contains(marketOfferHelper.n_nba_exception_type))
            OnExceptionChanged(N_NBA_EXCEPTION_TYPE.None);
    }

    private void OnExceptionChanged(N_NBA_EXCEPTION_TYPE exception)
    {
        marketOfferHelper.n_nba_exception_type = exception;
        ShowRules();
        var rule = NBAException.Of(exception);
        Selector_My_Salary.UpdateMax(Math.Min(SalaryBounds().Most, rule.Limit is { } limit ? Shown(limit) : long.MaxValue));
        Selector_My_Years.UpdateMax(Math.Min(MostYears, rule.Years ?? MostYears));
        // What the user sees is what he offers.
        marketOfferHelper.salary = Selector_My_Salary.GetValue() * configuration.UserConfig.SalariesYear;
        marketOfferHelper.years = (int)Selector_My_Years.GetValue();
        ShowNote();
    }

    private void ShowRules()
    {
        string type = LocaleManager.getLiteral("_ui_transfers_negotiation_NBA_salary_type_" + (marketOfferHelper.is_salary_variable ? "variable" : "fixed"));
        Button_My_SalaryType.Label!.Value = Text_Other_SalaryType.Value = type;
        Button_My_Exception.Label!.Value = LocaleManager.getLiteral($"_ui_bplayer_exception_{marketOfferHelper.n_nba_exception_type}");
    }

    protected override void BlockUI()
    {
        base.BlockUI();
        Button_My_SalaryType.IsInteractable = Button_My_Exception.IsInteractable = false;
    }
}
