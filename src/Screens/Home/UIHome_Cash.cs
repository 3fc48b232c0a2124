namespace Benchside.Screens;

/// <summary>The club's cash at the end of each of the last weeks, and today's at the end.</summary>
public sealed class UIHome_Cash : VarnoBehaviour, IFIllData_Void
{
    private const int Weeks = 13, Million = 1_000_000;

    [GetDependency] private readonly Manager_Finances manager_Finances = null!;
    [GetDependency] private readonly Configuration_General configuration = null!;

    public required Chart Chart { get; init; }

    public void FillData()
    {
        int week = DAO_Save_game.GetTodaysWeek();
        float[] cash = new float[Math.Min(Weeks, week + 1)];
        // Only today's is known; what came and went leads back from there.
        long left = DAO_Team_finances.GetMyTeamMoney();
        for (int i = cash.Length - 1; i >= 0; i--, week--)
        {
            cash[i] = left;
            left -= manager_Finances.GetTotalBalanceWeekOffset(week).balance;
        }
        // Quiet weeks lie between lines that a single decimal would not tell apart.
        int decimals = cash.Max() - cash.Min() < Million / 2 ? 2 : 1;
        Chart.Format = money => LocaleManager.formatMoneyShort((long)money, decimals);
        Chart.Range = (cash.Min(), Math.Max(cash.Max(), cash.Min() + 1));
        Chart.Series = [new(cash, cash[^1] < cash[0] ? configuration.Colors.Color_bad : configuration.Colors.Color_good)];
        // A line needs two ends.
        Chart.Object.Visible = cash.Length > 1;
    }
}
