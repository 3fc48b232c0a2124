using System.Collections;

namespace Benchside.Screens;

/// <summary>
/// What the user's club has and what it pays. With simple finances there is no cash: the amounts are the budgets for
/// transfers and for salaries.
/// </summary>
public sealed class UIPart_Finances_Summary : VarnoBehaviour, IFIllData_Void
{
    private const string Separator = " \\ ";

    [GetDependency] private readonly Configuration_General configuration = null!;
    [GetDependency] private readonly Module_Audio module_Audio = null!;

    public bool AutoFill { get; init; } = true;

    public Text? Text_Budget { get; init; }

    public Text? Text_Money { get; init; }

    /// <summary>Where it is there, each budget has a text of its own, and those for the season say "of".</summary>
    public Text? Text_Money_Salaries { get; init; }

    public Text? Text_Budget_Salaries { get; init; }

    public Text? Text_Salaries_Players { get; init; }

    public Text? Text_Salaries_Employees { get; init; }

    public Text? Text_Remaining_Salaries { get; init; }

    /// <summary>Says "Cash" before the cash.</summary>
    public bool insertCapitalLabel { get; init; }

    public void FillData()
    {
        if (DAO_Team_finances.GetTeamFinancesFromTeam(0) is not { } finances)
            return;
        FillHeader(finances);
        Text_Salaries_Employees?.Value = LocaleManager.formatMoney(DAO_Team_finances.GetEmployeesCurrentSalaries(true));
        Text_Salaries_Players?.Value = LocaleManager.formatMoney(DAO_Team_finances.GetPlayersCurrentSalaries());
    }

    protected override void OnEnabled()
    {
        EventManager.AddListener<GameEvent_Finances_MoneyChange>(OnMoneyChange);
        EventManager.AddListener<GameEvent_Slider_End>(OnSliderEnd);
    }

    protected override void OnDisabled()
    {
        EventManager.RemoveListener<GameEvent_Finances_MoneyChange>(OnMoneyChange);
        EventManager.RemoveListener<GameEvent_Slider_End>(OnSliderEnd);
    }

    private void FillHeader(CTeam_finances finances)
    {
        if (DAO_Team_finances.IsSimple && Text_Money_Salaries is not null)
        {
            ShowLeft(Text_Money, Text_Budget, DAO_Team_finances.GetBudgetTransfers(finances), DAO_Team_finances.GetSpendableTransfers(finances));
            int parts = configuration.UserConfig.SalariesYear;
            ShowLeft(Text_Money_Salaries, Text_Budget_Salaries, DAO_Team_finances.GetBudgetSalaries(finances) / parts,
                DAO_Team_finances.GetTotalBudgetSalaries(finances) / parts);
            return;
        }
        if (DAO_Team_finances.IsSimple)
        {
            Text_Budget?.Value = Budgets(DAO_Team_finances.GetTotalBudgetTransfers(finances), DAO_Team_finances.GetTotalBudgetSalaries(finances));
            Text_Money?.Value = Budgets(DAO_Team_finances.GetBudgetTransfers(finances), DAO_Team_finances.GetBudgetSalaries(finances));
            return;
        }
        Text_Budget?.Value = LocaleManager.formatMoney(finances.budget);
        Text_Money?.Value = (insertCapitalLabel ? LocaleManager.getLiteral("_ui_finances_capital") + ": " : "") + LocaleManager.formatMoney(finances.currency);
        Text_Money?.Colour = finances.currency < 0 ? configuration.Colors.Color_bad : (Colour?)null;
        Text_Remaining_Salaries?.Value =
            $"{LocaleManager.getLiteral("_ui_finances_remaining_salaries")}: {LocaleManager.formatMoney(DAO_Team_finances.GetRemainingSalaries())}";
    }

    private void ShowLeft(Text? left, Text? given, long money, long budget)
    {
        left?.Value = LocaleManager.formatMoney(money);
        left?.Colour = money < 0 ? configuration.Colors.Color_bad : (Colour?)null;
        given?.Value = LocaleManager.getLiteral("_ui_home_budget_of", "money", LocaleManager.formatMoney(budget));
    }

    private string Budgets(long transfers, long salaries) =>
        LocaleManager.formatMoney(transfers) + Separator + LocaleManager.formatMoney(salaries / configuration.UserConfig.SalariesYear);

    /// <summary>Only there can a slider move money between the budgets.</summary>
    private void OnSliderEnd(GameEvent_Slider_End e)
    {
        if (DAO_Team_finances.IsSimple)
            FillData();
    }

    private void OnMoneyChange(GameEvent_Finances_MoneyChange e)
    {
        if (e.deltaMoney > 0)
            module_Audio.Sound2D_Play(AudioType.SFX_Money);
        StartRoutine(Refresh());
    }

    /// <summary>Whoever changed the money may still be writing the other amounts.</summary>
    private IEnumerator Refresh()
    {
        yield return null;
        yield return null;
        if (DAO_Team_finances.GetTeamFinancesFromTeam(0) is { } finances)
            FillHeader(finances);
    }
}
