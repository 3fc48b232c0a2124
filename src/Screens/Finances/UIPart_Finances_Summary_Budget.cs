namespace Benchside.Screens;

/// <summary>
/// Simple finances: a budget for transfers and one for salaries. The player moves money between them, and once a season
/// he may ask the board for more of each.
/// </summary>
public sealed class UIPart_Finances_Summary_Budget_Adjust : VarnoBehaviour, IFIllData_Void
{
    [GetDependency] private readonly Configuration_General configuration = null!;
    [GetDependency] private readonly Manager_Finances manager_Finances = null!;

    private CTeam_finances team_finances = null!;

    public required Text Text_Budget_Transfer { get; init; }

    public required Text Text_Budget_Salaries { get; init; }

    /// <summary>How much of the season's budget is left.</summary>
    public required Slider Slider_Budget_Transfers { get; init; }

    /// <inheritdoc cref="Slider_Budget_Transfers"/>
    public required Slider Slider_Budget_Salaries { get; init; }

    /// <summary>From all to transfers (-1) to all to salaries (1).</summary>
    public required Slider Slider_Adjust_Budgets { get; init; }

    public required Button Button_More_Transfers { get; init; }

    public required Button Button_More_Salaries { get; init; }

    protected override void OnCreated()
    {
        base.OnCreated();
        Slider_Adjust_Budgets.Changed += Adjust;
        Button_More_Transfers.Clicked += manager_Finances.AskMoreTransfersBudget;
        Button_More_Salaries.Clicked += manager_Finances.AskMoreSalariesBudget;
    }

    public void FillData()
    {
        team_finances = DAO_Team_finances.GetTeamFinancesFromTeam(0)!;
        Slider_Adjust_Budgets.SetQuietly(team_finances.percentage_salaries);
        Allow(Button_More_Transfers, team_finances.extra_budget_transfers == 0);
        Allow(Button_More_Salaries, team_finances.extra_budget_salaries == 0);
        Show();
    }

    private static void Allow(Button more, bool mayAsk)
    {
        more.IsInteractable = mayAsk;
        more.Explain(mayAsk ? "" : LocaleManager.getLiteral("_ui_finances_ask_board_done"));
    }

    private void Show()
    {
        ShowLeft(Text_Budget_Transfer, Slider_Budget_Transfers, DAO_Team_finances.GetBudgetTransfers(team_finances),
            DAO_Team_finances.GetSpendableTransfers(team_finances), 1);
        ShowLeft(Text_Budget_Salaries, Slider_Budget_Salaries, DAO_Team_finances.GetBudgetSalaries(team_finances),
            DAO_Team_finances.GetTotalBudgetSalaries(team_finances), configuration.UserConfig.SalariesYear);
    }

    private void ShowLeft(Text text, Slider bar, long left, long budget, int parts)
    {
        text.Value = LocaleManager.formatMoney(left / parts);
        text.Colour = left < 0 ? configuration.Colors.Color_bad : (Colour?)null;
        float share = Math.Clamp(left / (float)Math.Max(1, budget), 0, 1);
        bar.SetQuietly(share);
        // A small screen tells at a glance how it stands.
        if (Theme.IsHandheld)
            bar.Colour = share switch
            {
                < 0.33f => configuration.Colors.Color_bad,
                < 0.66f => configuration.Colors.Color_regular,
                _ => configuration.Colors.Color_good,
            };
    }

    /// <summary>No budget gives more than it has left.</summary>
    private void Adjust(float share)
    {
        float adjustable = team_finances.adjustable_budget, before = team_finances.percentage_salaries;
        if (adjustable <= 0)
        {
            Slider_Adjust_Budgets.SetQuietly(before);
            return;
        }
        float least = before - Math.Max(0, DAO_Team_finances.GetBudgetSalaries(team_finances)) / adjustable;
        float most = before + Math.Max(0, DAO_Team_finances.GetBudgetTransfers(team_finances)) / adjustable;
        share = Math.Clamp(share, least, most);
        bool isForSalaries = share > before;
        long Giving() => isForSalaries ? DAO_Team_finances.GetBudgetTransfers(team_finances) : DAO_Team_finances.GetBudgetSalaries(team_finances);
        long floor = Math.Min(0, Giving());
        Move(share);
        // A share of millions is not exact to the dollar.
        for (int dollars = 1; Giving() < floor; dollars++)
            Move(share + (isForSalaries ? -dollars : dollars) / adjustable);
        Show();
    }

    private void Move(float share)
    {
        Slider_Adjust_Budgets.SetQuietly(share);
        team_finances.UpdatePercentage_salaries(Slider_Adjust_Budgets.Value);
    }
}

/// <summary>What the season's transfers and the salaries come to.</summary>
public sealed class UIPart_Finances_Summary_Budget_Transactions : VarnoBehaviour, IFIllData_Void
{
    [GetDependency] private readonly Manager_Finances manager_Finances = null!;
    [GetDependency] private readonly Configuration_General configuration = null!;

    public required Text Text_Transfer_Fees { get; init; }

    public required Text Text_Transfer_Incomes { get; init; }

    public required Text Text_Transfer_Balance { get; init; }

    public required Text Text_Historic_Player_Transfer { get; init; }

    /// <summary>The player of the club's record transfer.</summary>
    public required Component Transform_Historic_Player_Transfer { get; init; }

    public required Text Text_Total_Salaries { get; init; }

    public required Text Text_Actual_Salaries { get; init; }

    public required Text Text_Max_Current_Salary { get; init; }

    /// <summary>The player who earns most.</summary>
    public required Component Transform_Max_Current_Salary { get; init; }

    protected override void OnEnabled() => EventManager.AddListener<GameEvent_Slider_End>(OnSliderEnd);

    protected override void OnDisabled() => EventManager.RemoveListener<GameEvent_Slider_End>(OnSliderEnd);

    private void OnSliderEnd(GameEvent_Slider_End e) => FillData();

    public void FillData()
    {
        var finances = DAO_Team_finances.GetTeamFinancesFromTeam(0)!;
        long fees = manager_Finances.GetSumTransactionsOfTypeSeason(N_FINANCES_TRANSACTION_TYPE.SignPlayer),
            incomes = manager_Finances.GetSumTransactionsOfTypeSeason(N_FINANCES_TRANSACTION_TYPE.PlayerSale);
        Text_Transfer_Fees.Value = LocaleManager.formatMoney(fees);
        Text_Transfer_Incomes.Value = LocaleManager.formatMoney(incomes);
        Text_Transfer_Balance.Value = LocaleManager.formatMoney(fees + incomes);
        var (idRecord, record) = manager_Finances.GetHistoricTransferPlayer();
        Text_Historic_Player_Transfer.Value = record == 0 ? "-" : LocaleManager.formatMoney(record);
        ShowPlayer(Transform_Historic_Player_Transfer, DAO_Bplayer.GetBplayer(idRecord));
        Text_Total_Salaries.Value = Salary(DAO_Team_finances.GetTotalBudgetSalaries(finances));
        Text_Actual_Salaries.Value = Salary(DAO_Team_finances.GetTotalCurrentSalaries());
        var best = DAO_Team_finances.GetHighestSalary();
        Text_Max_Current_Salary.Value = best is null ? "-" : Salary(best.Contract!.salary);
        ShowPlayer(Transform_Max_Current_Salary, best);
    }

    private static void ShowPlayer(Component card, CBplayer? player)
    {
        card.Object.Active = player is not null;
        card.Fill(player);
    }

    private string Salary(long yearly)
    {
        int parts = configuration.UserConfig.SalariesYear;
        return $"{LocaleManager.formatMoney(yearly / parts)}  ·  {LocaleManager.getLiteral(parts == 1 ? "_ui_common_yearly" : "_ui_common_monthly")}";
    }
}
