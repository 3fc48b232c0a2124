using SkiaSharp;

namespace Benchside.Screens;

/// <summary>How far the squad's salaries are from the cap and from the apron, and what is left of the money.</summary>
public sealed class UIPart_Finances_NBA_Summary : VarnoBehaviour, IFIllData_Void
{
    [GetDependency] private readonly Module_Popups module_Popups = null!;

    public required PayrollScale Scale { get; init; }

    /// <summary>Explains how a club may go over the cap.</summary>
    public required Button Button_Exceptions { get; init; }

    public required Text Text_Salaries_Players { get; init; }

    public required Text Text_Salary_Cap { get; init; }

    public required Text Text_Salary_Gap { get; init; }

    public required Text Text_Salary_Apron { get; init; }

    public required Text Text_Apron_Gap { get; init; }

    public required Text Text_Salaries_Employees { get; init; }

    /// <summary>With simple finances what may still be promised as salaries.</summary>
    public required Text Text_Money { get; init; }

    protected override void OnCreated()
    {
        base.OnCreated();
        Button_Exceptions.Clicked += module_Popups.ShowPopup_ExceptionsInformation;
    }

    public void FillData()
    {
        long players = DAO_Team_finances.GetPlayersCurrentSalaries(), cap = (long)MathF.Round(DAO_BALANCE.GetValue(N_BALANCE_KEY.NBA_Salary_Cap)),
            apron = (long)MathF.Round(DAO_BALANCE.GetValue(N_BALANCE_KEY.NBA_Apron));
        Scale.Show(players, cap, apron);
        Text_Salaries_Players.Value = LocaleManager.formatMoney(players);
        Text_Salary_Cap.Value = LocaleManager.formatMoney(cap);
        Text_Salary_Apron.Value = LocaleManager.formatMoney(apron);
        ShowGap(Text_Salary_Gap, cap - players);
        ShowGap(Text_Apron_Gap, apron - players);
        Text_Salaries_Employees.Value = LocaleManager.formatMoney(DAO_Team_finances.GetEmployeesCurrentSalaries(true));
        Text_Money.Value = LocaleManager.formatMoney(DAO_Team_finances.IsSimple && DAO_Team_finances.GetTeamFinancesFromTeam(0) is { } finances
            ? DAO_Team_finances.GetBudgetSalaries(finances) : DAO_Team_finances.GetMyTeamMoney());
    }

    private static void ShowGap(Text text, long gap) =>
        (text.Value, text.Colour) = (LocaleManager.getLiteral(gap < 0 ? "_ui_finances_NBA_over" : "_ui_finances_NBA_below", "money",
            LocaleManager.formatMoney(Math.Abs(gap))),
            gap < 0 ? "bad" : "good");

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

    private void OnMoneyChange(GameEvent_Finances_MoneyChange e) => FillData();

    private void OnSliderEnd(GameEvent_Slider_End e) => FillData();
}

/// <summary>The payroll as a bar, with marks for the cap and the apron.</summary>
public sealed class PayrollScale : Widget
{
    private const float BarHeight = 34, MarkReach = 12, Headroom = 1.12f;

    private (long payroll, long cap, long apron) amounts;

    protected override bool HasSize => true;

    protected override SKSize OnMeasure(float width) => new(0, BarHeight + 2 * MarkReach);

    public void Show(long payroll, long cap, long apron) => SetLook(ref amounts, (payroll, cap, apron));

    protected override void OnPaint(Painter g, SKRect box)
    {
        var (payroll, cap, apron) = amounts;
        if (apron <= 0)
            return;
        float most = Math.Max(payroll, apron) * Headroom;
        float At(long money) => box.Left + box.Width * money / most;
        var bar = SKRect.Create(box.Left, box.MidY - BarHeight / 2, box.Width, BarHeight);
        g.Fill(bar, "raised", 8);
        g.Fill(bar with { Right = At(payroll) }, payroll < cap ? "good" : payroll < apron ? "fair" : "bad", 8);
        foreach (var (money, colour) in new[] { (cap, "text"), (apron, "bad") })
            g.Line(At(money), bar.Top - MarkReach, At(money), bar.Bottom + MarkReach, colour, 3);
    }
}
