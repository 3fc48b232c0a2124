namespace Benchside.Screens;

/// <summary>The last lines of the commentary, the newest on top. A period that is skipped shows its last lines when it is over.</summary>
public class UIPart_Simulator_Overview_Comments_Panel : VarnoBehaviour
{
    [GetDependency] private readonly Manager_Match manager_Match = null!;
    [GetDependency] private readonly Module_UI moduleUI = null!;

    /// <summary>From the newest to the oldest that has room.</summary>
    public required IReadOnlyList<UIPart_Simulator_Comment_Info> Rows { get; init; }

    /// <summary>Shown before the first period.</summary>
    public required Component Empty { get; init; }

    /// <summary>Where the coach finds out, before it begins, how much he can decide.</summary>
    public Button? Button_Settings { get; init; }

    protected override void OnCreated()
    {
        base.OnCreated();
        Button_Settings?.Clicked += () => (moduleUI.GetCurrentScene() as UIScene_Match)?.Button_Setup.Click();
    }

    protected override void OnEnabled()
    {
        EventManager.AddListener<GameEvent_Match_InfoRowComment>(OnNewComment);
        EventManager.AddListener<GameEvent_Match_QuarterStart>(OnQuarterStart);
        EventManager.AddListener<GameEvent_Match_QuarterEnd>(OnQuarterEnd);
        EventManager.AddListener<GameEvent_Simulator_SpecialSituation>(OnSpecialSituation);
        FillRowsComments();
    }

    protected override void OnDisabled()
    {
        EventManager.RemoveListener<GameEvent_Match_InfoRowComment>(OnNewComment);
        EventManager.RemoveListener<GameEvent_Match_QuarterStart>(OnQuarterStart);
        EventManager.RemoveListener<GameEvent_Match_QuarterEnd>(OnQuarterEnd);
        EventManager.RemoveListener<GameEvent_Simulator_SpecialSituation>(OnSpecialSituation);
    }

    private void OnNewComment(GameEvent_Match_InfoRowComment e)
    {
        if (!manager_Match.forceQuarterEnd)
            FillRowsComments();
    }

    private void OnQuarterStart(GameEvent_Match_QuarterStart e) => Show([]);

    private void OnQuarterEnd(GameEvent_Match_QuarterEnd e) => FillRowsComments();

    private void OnSpecialSituation(GameEvent_Simulator_SpecialSituation e) => FillRowsComments();

    /// <summary>Between two periods these are the last lines of the one before.</summary>
    public void FillRowsComments() => Show(LastComments());

    protected virtual IReadOnlyList<infoRowComment> LastComments() => (moduleUI.GetCurrentScene() as UIScene_Match)?.LastComments() ?? [];

    private void Show(IReadOnlyList<infoRowComment> comments)
    {
        Empty.Object.Active = comments.Count == 0 && !manager_Match.isPlayingLiveMatch;
        for (int i = 0; i < Rows.Count; i++)
        {
            Rows[i].Object.Visible = i < comments.Count;
            if (i < comments.Count)
                Rows[i].Setup(comments[^(i + 1)].comment, comments[^(i + 1)].currentResult);
        }
    }
}
