namespace Benchside.Screens;

/// <summary>All head coaches by their reputation, the manager among them.</summary>
public sealed class UIPart_MainCoaches_Ranking_Panel : VarnoBehaviour
{
    private const int Neighbours = 3;

    [GetDependency] private readonly Manager_Employees manager_Employees = null!;
    [GetDependency] private readonly Manager_User managerUser = null!;

    private int mine;

    public required ScrollList<Place, UIPart_MainCoaches_Ranking_Row> rowsContainer { get; init; }

    /// <summary>There while the list shows others.</summary>
    public required UIPart_MainCoaches_Ranking_Row MainCoaches_Ranking_User_Fixed_Row { get; init; }

    /// <param name="Coach">Null for the manager himself.</param>
    public sealed record Place(int Position, CEmployee? Coach, int Reputation);

    public void Setup()
    {
        int reputation = managerUser.GetCurrentUserReputation();
        var coaches = manager_Employees.GetMainCoachesHistoricalRanking().Select(row => (Coach: DAO_Employee.GetEmployee(row.id_employee), row.reputation))
            .Where(row => row.Coach is not null).Select(row => (row.Coach, (int)row.reputation)).ToList();
        var ranking = Rank(coaches, reputation);
        mine = ranking.FindIndex(place => place.Coach is null);
        rowsContainer.Items = ranking;
        rowsContainer.Reveal(Math.Min(ranking.Count - 1, mine + Neighbours));
        rowsContainer.Reveal(Math.Max(0, mine - Neighbours));
        MainCoaches_Ranking_User_Fixed_Row.Setup(ranking[mine]);
        ShowFixedRow();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        rowsContainer.View.Moved += _ => ShowFixedRow();
    }

    private void ShowFixedRow() => MainCoaches_Ranking_User_Fixed_Row.Object.Visible = !rowsContainer.Rows.ContainsKey(mine);

    /// <summary>Of equals the manager comes first.</summary>
    /// <param name="coaches">The best first.</param>
    public static List<Place> Rank(IReadOnlyList<(CEmployee? Coach, int Reputation)> coaches, int reputation)
    {
        int better = coaches.TakeWhile(row => row.Reputation > reputation).Count();
        return [.. coaches.Take(better).Append((null, reputation)).Concat(coaches.Skip(better))
            .Select((row, index) => new Place(index + 1, row.Item1, row.Item2))];
    }
}

public sealed class UIPart_MainCoaches_Ranking_Row : VarnoBehaviour
{
    public required Text Text_rankingPosition { get; init; }

    public required UIFillData_Team_Manager Coach { get; init; }

    public required Component Team { get; init; }

    public required Text Text_Reputation { get; init; }

    public void Setup(UIPart_MainCoaches_Ranking_Panel.Place place)
    {
        Text_rankingPosition.Value = LocaleManager.formatNumber(place.Position);
        Text_Reputation.Value = LocaleManager.formatNumber(place.Reputation);
        if (place.Coach is null)
            Coach.SetManagerInfo();
        else
            Coach.SetInfoEmployee(place.Coach);
        Team.Fill(place.Coach is null ? DAO_TEAM.GetMyTeam() : DAO_TEAM.GetTeam(place.Coach.id_team));
        Object.Get<Panel>()!.IsOn = place.Coach is null;
    }
}
