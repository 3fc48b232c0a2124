namespace Benchside.Screens;

/// <summary>A player in a table: whatever binders lie in the row are its columns.</summary>
public sealed class UIPart_Bplayer_List_Row : VarnoBehaviour
{
    [GetDependency] private readonly Configuration_General configuration = null!;

    private IFIllData_Bplayer[]? binders;
    private IFIllData_TEAM[]? teamBinders;
    private UIPart_Bplayer_PhaseStats[] statistics = [];
    private ListedBplayer? player;
    private Action<ListedBplayer>? OnPlayerSelected;

    public Button? ActionButton { get; init; }

    public Text? Text_bPlayerSalary { get; init; }

    protected override void OnCreated()
    {
        base.OnCreated();
        ActionButton?.Clicked += () => OnPlayerSelected?.Invoke(player!);
    }

    public void Setup(ListedBplayer shown, Action<ListedBplayer>? onSelected)
    {
        (player, OnPlayerSelected) = (shown, onSelected);
        if (binders is null)
        {
            binders = [.. Object.All<IFIllData_Bplayer>()];
            teamBinders = [.. Object.All<IFIllData_TEAM>().Where(binder =>
                !binders.Any(other => other is UIFillData_Bplayer_Team or UIFillData_Bplayer_NBA_Info))];
            statistics = [.. Object.All<UIPart_Bplayer_PhaseStats>()];
        }
        Text_bPlayerSalary?.Value = Salary(shown);
        foreach (var binder in binders)
            binder.FillData(shown.Player);
        foreach (var binder in teamBinders!)
            binder.FillData(shown.Team);
        if (statistics.Length == 0)
            return;
        // Beside the number of matches last season's averages would look like this season's.
        var last = Array.Exists(statistics, line => line.Matches_Text is not null) ? null : shown.LastSeason;
        foreach (var line in statistics)
            line.SetUp(shown.Player, shown.Stats, last);
    }

    public void Mark(bool isSelected, bool isInDanger)
    {
        var row = Object.Get<Panel>()!;
        row.IsOn = isSelected;
        if (isSelected)
            row.Fill = null;
        row.Edge = isInDanger ? "bad" : null;
    }

    private string Salary(ListedBplayer shown)
    {
        var bplayer = shown.Player;
        // Who has no club tells what he would like to earn.
        if (shown.Team is null)
            return shown.Salary is { } asked ? LocaleManager.formatMoney(asked / configuration.UserConfig.SalariesYear) : "-";
        if (DAO_TEAM.IsNCAATeam(shown.Team.id))
            return "-";
        // Only the NBA publishes what its players earn.
        return DAO_TEAM.IsNBATeam(shown.Team.id) || DAO_Bplayer.CanUserSeeBplayerData(bplayer)
            ? DAO_Bplayer_contract.GetBplayerSalary(bplayer, configuration.UserConfig.SalariesYear) : "?";
    }
}
