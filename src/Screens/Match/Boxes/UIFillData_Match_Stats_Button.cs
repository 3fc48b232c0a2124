namespace Benchside.Screens;

/// <summary>A button that leads to the box score; it is only there for a match that was played.</summary>
public sealed class UIFillData_Match_Stats_Button : VarnoBehaviour, IFIllData_Match
{
    private CMatch? match;
    private bool junior;

    bool IFIllData_Match.AutoFill => autoFill;

    public bool autoFill { get; init; } = true;

    public required Button Button_MoreStatistics { get; init; }

    protected override void OnCreated()
    {
        base.OnCreated();
        Button_MoreStatistics.Clicked += OpenResultsStatsScreen;
    }

    /// <summary>A forfeited match has no box score.</summary>
    public void FillData(CMatch? newMatch, bool isJunior)
    {
        (match, junior) = (newMatch, isJunior);
        Button_MoreStatistics.Object.Active = match is not null && DAO_Stats_match.GetStatsFromMatch(match.id, false) is { result_a: > 0, result_b: > 0 };
    }

    public void OpenResultsStatsScreen() =>
        EventManager.TriggerEvent(new GameEvent_ShowUI(UI_TYPE.StatsMatch, new UIData_Match { match = match, junior = junior }));
}
