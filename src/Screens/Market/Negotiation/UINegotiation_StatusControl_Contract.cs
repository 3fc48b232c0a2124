namespace Benchside.Screens;

/// <summary>A clause or bonus on both sides of the table.</summary>
/// <param name="Amount">What a bonus pays; null for a clause.</param>
public sealed record ContractLine(OfferTerm Term, Toggle My, Toggle Other, Text? Amount);

/// <summary>
/// The contract that the user offers a player, and beside it what the player wants. All that the user changes stands in the
/// copy of the offer at once.
/// </summary>
public abstract class UINegotiation_StatusControl_Contract : UINegotiation_StatusControl_Base, IFrame
{
    [GetDependency] protected readonly Configuration_General configuration = null!;

    private long LastExpectedOffer = -1;
    private int wantedYears;
    private N_BPLAYER_ROLE wantedRole;
    private bool isBlocked;

    protected MarketOfferHelper marketOfferHelper { get; private set; } = null!;

    protected CTEAM myTeam { get; private set; } = null!;

    protected CBplayer bplayer { get; private set; } = null!;

    protected bool isPlayerJunior { get; private set; }

    /// <summary>Simple finances, and juniors, know no clauses and bonuses.</summary>
    protected bool BonusAndClauses_Interactable { get; private set; }

    protected bool IsRenewSameTeam { get; private set; }

    protected long MyTeamRemainingBudget_Salary { get; private set; }

    public required IReadOnlyList<Text> Text_SalaryTitles { get; init; }

    public required Text Text_Other_Salary { get; init; }

    public required Text Text_Other_Years { get; init; }

    public required NegotiationRole Other_Role { get; init; }

    /// <summary>Shown when the last offer has moved the player.</summary>
    public required Blinking Notification_Offer_Changed { get; init; }

    public required UIPart_NumberSelector Selector_My_Salary { get; init; }

    public required UIPart_NumberSelector Selector_My_Years { get; init; }

    public required NegotiationRole My_Role { get; init; }

    public required IReadOnlyList<ContractLine> Lines { get; init; }

    /// <summary>What the user should know before he offers.</summary>
    public Text? Text_Note { get; init; }

    /// <summary>Salaries are shown for a year or for a month, as the user likes it; the copy has those of a year.</summary>
    protected long Shown(long salary) => salary / configuration.UserConfig.SalariesYear;

    /// <summary>The highest salary that the rules of the league allow, whatever money there is.</summary>
    protected virtual long MostByRules => long.MaxValue;

    protected virtual (long Least, long Most) SalaryBounds() => (Shown(OfferBounds.LeastSalary(myTeam.id)), Shown(MyTeamRemainingBudget_Salary));

    /// <summary>Everything that the player may wish for, even what has no line here.</summary>
    protected virtual IEnumerable<OfferTerm> Wishes => Lines.Select(line => line.Term);

    protected virtual int LeastYears => 1;

    protected int MostYears => OfferBounds.MostYears(bplayer, N_MARKET_OFFER_TYPE.Transfer);

    private N_BPLAYER_ROLE PossibleRole => DAO_Bplayer_contract.GetPossibleRoleTransfer(bplayer, myTeam.id);

    protected override void OnCreated()
    {
        base.OnCreated();
        foreach (var line in Lines)
            line.My.Changed += isOn => line.Term.Write(marketOfferHelper, isOn);
    }

    public override void SetUp(MarketOfferHelper_Base _marketOfferHelper)
    {
        base.SetUp(_marketOfferHelper);
        marketOfferHelper = (MarketOfferHelper)_marketOfferHelper;
        bplayer = DAO_Bplayer.GetBplayer(marketOfferHelper.id_bplayer)!;
        myTeam = DAO_TEAM.GetMyTeam()!;
        isPlayerJunior = bplayer.Data.IsAnyJunior && !DAO_Bplayer.IsJuniorEndingAge(bplayer);
        IsRenewSameTeam = marketOfferHelper.id_team_request == myTeam.id && marketOfferHelper.id_team_origin == myTeam.id;
        MyTeamRemainingBudget_Salary = MyMoney.ForSalaries + (IsRenewSameTeam ? bplayer.Contract?.salary ?? 0 : 0);
        BonusAndClauses_Interactable = !isPlayerJunior && !DAO_Team_finances.IsSimple;
        (LastExpectedOffer, isBlocked) = (-1, false);
        InitMyTeam();
        InitOtherTeam();
        RefreshOtherOffer();
    }

    protected virtual void InitMyTeam()
    {
        string time = configuration.UserConfig.SalariesYear == 1 ? "_ui_creategame_manager_age" : "_ui_creategame_manager_month";
        foreach (var title in Text_SalaryTitles)
            title.Value = $"{LocaleManager.getLiteral("_ui_employees_salary")} ({LocaleManager.Unit(time)})";
        var (least, most) = SalaryBounds();
        Prepare(Selector_My_Salary, Shown(marketOfferHelper.salary), least, most, OnSalaryChanged);
        Selector_My_Salary.UpdateSuffix(LocaleManager.MoneySymbol);
        Prepare(Selector_My_Years, marketOfferHelper.years, LeastYears, MostYears, value => marketOfferHelper.years = (int)value);
        My_Role.SetUp(marketOfferHelper.n_bplayer_role, isPlayerJunior, role => marketOfferHelper.n_bplayer_role = role);
        foreach (var line in Lines)
        {
            line.My.SetQuietly(BonusAndClauses_Interactable && line.Term.IsIn(marketOfferHelper));
            line.My.IsInteractable = BonusAndClauses_Interactable;
        }
    }

    /// <summary>What the user sees is what he offers, also where a bound has moved it.</summary>
    protected static void Prepare(UIPart_NumberSelector selector, long value, long least, long most, Action<long> changed)
    {
        selector.Enabled = true;
        selector.UpdateShowValueWhenDisabled(true);
        selector.SetUp(value, changed, least, 0);
        selector.UpdateMax(most);
        if (selector.GetValue() != value)
            changed(selector.GetValue());
    }

    protected virtual void InitOtherTeam()
    {
        (wantedYears, wantedRole) = (DAO_Bplayer_contract.GetPossibleYearsTransfer(bplayer), PossibleRole);
        Text_Other_Years.Value = LocaleManager.formatNumber(wantedYears);
        Other_Role.Show(wantedRole, isPlayerJunior);
        foreach (var line in Lines)
            ShowOther(line, IsWanted(line.Term, line.Term.Amount is null ? marketOfferHelper.n_bplayer_role : wantedRole));
        ShowNote();
    }

    /// <summary>The salary budget of an NBA club reaches to the cap, but for some dollars: moving money would gain no more than these.</summary>
    private const long Rounding = 100;

    /// <summary>Up to where an offer can be accepted, and what leads beyond.</summary>
    protected void ShowNote()
    {
        bool isHeldByRules = MostByRules - MyTeamRemainingBudget_Salary < Rounding;
        string limit = LocaleManager.getLiteral("_ui_lbl_salary_limit", "figure",
            LocaleManager.formatMoney(Shown(Math.Min(MostByRules, MyTeamRemainingBudget_Salary))));
        limit += isHeldByRules
            ? marketOfferHelper.n_nba_exception_type == N_NBA_EXCEPTION_TYPE.None ? $" {LocaleManager.getLiteral("_ui_lbl_salary_limit_cap")}" : ""
            : DAO_Team_finances.IsSimple ? $" {LocaleManager.getLiteral("_ui_lbl_salary_limit_moves")}"
            : $"\n{LocaleManager.getLiteral("_ui_finances_remaining_salaries")}: {LocaleManager.formatMoney(DAO_Team_finances.GetRemainingSalaries())}";
        Text_Note?.Value = BonusAndClauses_Interactable ? limit : $"{limit}\n{LocaleManager.getLiteral("_ui_lbl_no_terms")}";
    }

    /// <summary>Whatever the user changes, he sees at once which wishes it fulfils.</summary>
    public void OnFrame()
    {
        if (marketOfferHelper is not null)
            Compare();
    }

    protected virtual void Compare()
    {
        Text_Other_Salary.ShowMet(!isBlocked && marketOfferHelper.salary >= LastExpectedOffer);
        Text_Other_Years.ShowMet(!isBlocked && marketOfferHelper.years == wantedYears);
        Other_Role.Text_Role.ShowMet(!isBlocked && !isPlayerJunior && marketOfferHelper.n_bplayer_role <= wantedRole);
        foreach (var line in Lines)
            line.Other.Label!.ShowMet(!isBlocked && BonusAndClauses_Interactable && line.Other.Value && line.My.Value);
    }

    /// <summary>First refusal is a favour that nobody asks for.</summary>
    private bool IsWanted(OfferTerm term, N_BPLAYER_ROLE role) => term != OfferTerm.FirstRefusal && term.IsWanted(bplayer, myTeam, role);

    /// <summary>The player's side is there to be read: in its usual colours, but deaf; grey where nothing can be agreed.</summary>
    private void ShowOther(ContractLine line, bool isOn)
    {
        line.Other.SetQuietly(BonusAndClauses_Interactable && isOn);
        line.Other.Enabled = !BonusAndClauses_Interactable;
        line.Other.IsInteractable = BonusAndClauses_Interactable;
    }

    protected virtual void RefreshOtherOffer()
    {
        long demand = marketOfferHelper.ManualNegotiation_ExpectedOffer;
        Text_Other_Salary.Value = LocaleManager.formatMoney(Shown(demand));
        if (LastExpectedOffer > 0 && LastExpectedOffer != demand)
            Notification_Offer_Changed.Show();
        else
            Notification_Offer_Changed.Object.Active = false;
        LastExpectedOffer = demand;
        ShowAmounts();
    }

    private void ShowAmounts()
    {
        foreach (var line in Lines)
            line.Amount?.Value = !BonusAndClauses_Interactable ? "" : LocaleManager.formatMoney(line.Term.Amount!(bplayer, marketOfferHelper.salary));
    }

    protected virtual void OnSalaryChanged(long value)
    {
        marketOfferHelper.salary = value * configuration.UserConfig.SalariesYear;
        ShowAmounts();
    }

    public override void OnNewOffer()
    {
        if (!isBlocked)
            RefreshOtherOffer();
    }

    /// <summary>The user takes over what the player wants, as far as he can pay it.</summary>
    public override void OnOfferEqualed()
    {
        var role = PossibleRole;
        marketOfferHelper.n_bplayer_role = role;
        marketOfferHelper.clause = marketOfferHelper.ManualNegotiation_GetBplayerClause();
        Selector_My_Salary.SetValue_WithNotify(Shown(marketOfferHelper.ManualNegotiation_ExpectedOffer));
        Selector_My_Years.SetValue_WithNotify(DAO_Bplayer_contract.GetPossibleYearsTransfer(bplayer));
        My_Role.Show(role, isPlayerJunior);
        if (!BonusAndClauses_Interactable)
            return;
        foreach (var term in Wishes)
            term.Write(marketOfferHelper, IsWanted(term, role));
        foreach (var line in Lines)
            line.My.SetQuietly(line.Term.IsIn(marketOfferHelper));
    }

    /// <summary>The player's side then shows what was agreed.</summary>
    public override void OnOfferAccepted()
    {
        BlockUI();
        Notification_Offer_Changed.Object.Active = false;
        Text_Other_Salary.Value = LocaleManager.formatMoney(Shown(marketOfferHelper.salary));
        Text_Other_Years.Value = LocaleManager.formatNumber(Math.Max(1,
            Math.Min(marketOfferHelper.years, DAO_Bplayer.GetSeasonsLeftBeforeRetirement(bplayer))));
        Other_Role.Show(marketOfferHelper.n_bplayer_role, isPlayerJunior);
        foreach (var line in Lines)
            if (line.Term != OfferTerm.FirstRefusal)
                ShowOther(line, line.Term.IsIn(marketOfferHelper));
    }

    public override void OnTimeEnded() => BlockUI();

    public override void OnOfferSubstractSeconds(float secondsToSubstract) { }

    public override void OnOfferCancelled() => BlockUI();

    protected virtual void BlockUI()
    {
        isBlocked = true;
        Selector_My_Salary.Freeze();
        Selector_My_Years.Freeze();
        My_Role.Block();
        foreach (var line in Lines)
            line.My.IsInteractable = false;
    }
}

/// <summary>The contract of a club outside the NBA, with its release clause.</summary>
public sealed class UINegotiation_StatusControl_BplayerValues : UINegotiation_StatusControl_Contract
{
    /// <summary>He minds a clause that nobody would ever pay.</summary>
    private const float HighClause = 1.75f;

    private long wantedClause;

    public required UIPart_NumberSelector Selector_My_Clause { get; init; }

    public required Text Text_Other_Clause { get; init; }

    protected override int LeastYears => IsRenewSameTeam ? 2 : 1;

    protected override void InitMyTeam()
    {
        Prepare(Selector_My_Clause, marketOfferHelper.clause, OfferBounds.LeastClause(marketOfferHelper.salary), OfferBounds.MostClause,
            value => marketOfferHelper.clause = value);
        Selector_My_Clause.UpdateSuffix(LocaleManager.MoneySymbol);
        base.InitMyTeam();
    }

    protected override void RefreshOtherOffer()
    {
        base.RefreshOtherOffer();
        wantedClause = marketOfferHelper.ManualNegotiation_GetBplayerClause();
        Text_Other_Clause.Value = LocaleManager.formatMoney(wantedClause);
    }

    protected override void Compare()
    {
        base.Compare();
        Text_Other_Clause.ShowMet(Selector_My_Clause.Enabled && marketOfferHelper.clause < wantedClause * HighClause);
    }

    /// <summary>A clause is worth at least two salaries.</summary>
    protected override void OnSalaryChanged(long value)
    {
        base.OnSalaryChanged(value);
        Selector_My_Clause.UpdateMin(OfferBounds.LeastClause(marketOfferHelper.salary));
        marketOfferHelper.clause = Selector_My_Clause.GetValue();
    }

    public override void OnOfferEqualed()
    {
        base.OnOfferEqualed();
        Selector_My_Clause.SetValue_WithNotify(marketOfferHelper.ManualNegotiation_GetBplayerClause());
    }

    public override void OnOfferAccepted()
    {
        base.OnOfferAccepted();
        Text_Other_Clause.Value = LocaleManager.formatMoney(marketOfferHelper.clause);
    }

    protected override void BlockUI()
    {
        base.BlockUI();
        Selector_My_Clause.Freeze();
    }
}
