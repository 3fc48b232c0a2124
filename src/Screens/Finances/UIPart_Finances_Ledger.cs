namespace Benchside.Screens;

/// <summary>Chooses the week that the page shows, or the whole season.</summary>
public sealed class UIPart_Finances_NavBar_Weeks : VarnoBehaviour, IFIllData_Void
{
    private int week, actualWeek;
    private bool isSeasonMode;

    public required Text Text_Week { get; init; }

    public required Button Button_Previous_Week { get; init; }

    public required Button Button_Next_Week { get; init; }

    /// <summary>Names the other of the two views.</summary>
    public required Button Button_SeasonMode { get; init; }

    protected override void OnCreated()
    {
        base.OnCreated();
        Button_Previous_Week.Clicked += () => Show(week - 1, false);
        Button_Next_Week.Clicked += () => Show(week + 1, false);
        Button_SeasonMode.Clicked += () => Show(week, !isSeasonMode);
    }

    public void FillData()
    {
        actualWeek = DAO_Save_game.GetTodaysWeek();
        Show(actualWeek, false);
    }

    private void Show(int newWeek, bool wholeSeason)
    {
        (week, isSeasonMode) = (newWeek, wholeSeason);
        Button_Previous_Week.Object.Visible = Button_Next_Week.Object.Visible = !isSeasonMode;
        Button_Previous_Week.IsInteractable = week > 0;
        Button_Next_Week.IsInteractable = week < actualWeek;
        Button_SeasonMode.Label!.Value = LocaleManager.getLiteral(isSeasonMode ? "_ui_finances_view_week_mode" : "_ui_finances_view_season_mode");
        Text_Week.Value = isSeasonMode
            ? $"{LocaleManager.getLiteral("_ui_championships_season")}  {DAO_Save_game.GetCurrentSeasonStringFormat()}"
            : LocaleManager.getLiteral("_ui_finances_week", "week", $"{week + 1}");
        EventManager.TriggerEvent(new GameEvent_Week_Changed(week));
        EventManager.TriggerEvent(new GameEvent_SeasonMode_Changed(isSeasonMode));
    }
}

/// <summary>What follows the choice of the week.</summary>
public abstract class UIPart_Finances_Weekly : VarnoBehaviour
{
    protected int Week { get; private set; }

    protected bool IsSeasonMode { get; private set; }

    protected override void OnEnabled()
    {
        EventManager.AddListener<GameEvent_Week_Changed>(OnWeekChanged);
        EventManager.AddListener<GameEvent_SeasonMode_Changed>(OnSeasonModeChanged);
    }

    protected override void OnDisabled()
    {
        EventManager.RemoveListener<GameEvent_Week_Changed>(OnWeekChanged);
        EventManager.RemoveListener<GameEvent_SeasonMode_Changed>(OnSeasonModeChanged);
    }

    private void OnWeekChanged(GameEvent_Week_Changed e) => Week = e.week;

    /// <summary>Told after the week.</summary>
    private void OnSeasonModeChanged(GameEvent_SeasonMode_Changed e)
    {
        IsSeasonMode = e.isSeasonMode;
        Show();
    }

    protected abstract void Show();
}

/// <param name="Detail">Null for all of its type.</param>
public sealed record FinanceLine(string Name, N_FINANCES_TRANSACTION_TYPE Type, short? Detail = null);

/// <summary>Income or expenses, line by line, and their sum.</summary>
public sealed class UIPart_Finances_Transactions : UIPart_Finances_Weekly
{
    [GetDependency] private readonly Manager_Finances manager_Finances = null!;

    public required bool IsIncome { get; init; }

    public required IReadOnlyList<(FinanceLine Line, Text Text)> Rows { get; init; }

    /// <summary>Has what no line stands for too.</summary>
    public required Text Text_TOTAL { get; init; }

    protected override void Show()
    {
        foreach (var (line, text) in Rows)
        {
            long sum = Sum(line);
            text.Value = LocaleManager.formatMoney(sum);
            text.Colour = sum == 0 ? "muted" : (Colour?)null;
        }
        Text_TOTAL.Value = LocaleManager.formatMoney((IsIncome, IsSeasonMode) switch
        {
            (true, true) => DAO_Team_finances_transaction.GetTotalIncomes(),
            (true, false) => manager_Finances.GetTotalIncomesWeekOffset(Week),
            (false, true) => DAO_Team_finances_transaction.GetTotalExpenses(),
            (false, false) => manager_Finances.GetTotalExpenseWeekOffset(Week),
        });
    }

    private long Sum(FinanceLine line) => (line.Detail, IsSeasonMode) switch
    {
        (null, true) => manager_Finances.GetSumTransactionsOfTypeSeason(line.Type),
        (null, false) => manager_Finances.GetSumTransactionsOfTypeWeekOffset(Week, line.Type),
        ({ } detail, true) => manager_Finances.GetSumTransactionsOfTypeAndSubtypeSeason(line.Type, detail),
        ({ } detail, false) => manager_Finances.GetSumTransactionsOfTypeAndSubtypeWeekOffset(Week, line.Type, detail),
    };
}

/// <summary>The cash before and after the time that the page shows. Between them lie the sums of the lists.</summary>
public sealed class UIPart_Finances_Cash : UIPart_Finances_Weekly
{
    public required Text Text_Cash { get; init; }

    protected override void Show()
    {
        var (start, end) = IsSeasonMode ? (DateTime.MinValue, DateTime.MaxValue) : DAO_Save_game.GetWeekRange(Week);
        long after = DAO_Team_finances.GetMyTeamMoney() - DAO_Team_finances_transaction.GetTotalBalanceTimeRange(end, DateTime.MaxValue);
        long before = after - DAO_Team_finances_transaction.GetTotalBalanceTimeRange(start, end);
        Text_Cash.Value = $"{LocaleManager.getLiteral("_ui_finances_capital")}: {LocaleManager.formatMoney(before)} → {LocaleManager.formatMoney(after)}";
    }
}

/// <summary>What each week of the season has brought or cost. A great week does not make the others vanish: heights are the roots of the amounts.</summary>
public sealed class UIPart_Finances_Summary_Graphic : UIPart_Finances_Weekly, IFIllData_Void
{
    private const int Weeks = 53, Steps = 10;
    private const float Headroom = 1.1f;

    [GetDependency] private readonly Manager_Finances manager_Finances = null!;
    [GetDependency] private readonly Configuration_General configuration = null!;

    public required Chart Chart { get; init; }

    public void FillData()
    {
        // A season that begins on a Monday ends on the first day of one more.
        (long balance, DateTime end)[] weeks = [.. Enumerable.Range(0, Math.Max(Weeks, DAO_Save_game.GetTodaysWeek() + 1))
            .Select(manager_Finances.GetTotalBalanceWeekOffset)];
        long[] balances = [.. weeks.Select(week => week.balance)];
        float top = Math.Max(1, Height((long)(Headroom * balances.Max(Math.Abs))));
        Chart.Format = height => Math.Abs(height) <= 1 ? LocaleManager.formatMoney(0L) : LocaleManager.formatMoneyShort(height * Math.Abs(height), 1);
        // Each month stands under the first week that ends in it.
        Chart.Labels = [.. weeks.Select(week => week.end.Day <= 7 ? LocaleManager.formatMonthYear(week.end, true) : "")];
        Chart.Range = (-top, top);
        Chart.Steps = Steps;
        Chart.Series =
        [
            new([.. balances.Select(balance => balance > 0 ? Height(balance) : float.NaN)], configuration.Colors.Color_good),
            new([.. balances.Select(balance => balance < 0 ? Height(balance) : float.NaN)], configuration.Colors.Color_bad),
        ];
    }

    private static float Height(long balance) => MathF.CopySign(MathF.Sqrt(Math.Abs(balance)), balance);

    protected override void Show() => Chart.Selected = IsSeasonMode ? -1 : Week;
}
