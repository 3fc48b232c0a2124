namespace Benchside.Screens;

/// <summary>Shows a squad in the layout of its club: colleges have classes, the NBA pays by seasons, all others by contracts.</summary>
public sealed class UIFillData_Team_Squad_Swapper : VarnoBehaviour, IFIllData_TEAM
{
    private readonly Dictionary<N_RULE_TYPE, Component> layouts = [];

    /// <summary>Builds one; each is built when the first such club is opened.</summary>
    public required Func<N_RULE_TYPE, Component> Layout { get; init; }

    public void FillData(CTEAM? team)
    {
        var rules = team is null ? N_RULE_TYPE.FIBA : DAO_TEAM.IsNCAATeam(team.id) ? N_RULE_TYPE.NCAA
            : DAO_TEAM.IsNBATeam(team.id) ? N_RULE_TYPE.NBA : N_RULE_TYPE.FIBA;
        if (!layouts.TryGetValue(rules, out var shown))
        {
            layouts[rules] = shown = Layout(rules);
            Object.Add(shown.Object);
            shown.AutoFill(team);
        }
        foreach (var layout in layouts.Values)
            layout.Object.Active = layout == shown;
    }
}
