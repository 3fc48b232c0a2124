using System.Collections;

namespace Benchside.Screens;

/// <summary>
/// Between the flight through the hall and the first period: whom to watch, then how both clubs have done so far, once there
/// is something to tell. Each stays for a few seconds; a press goes on to the match.
/// </summary>
public sealed class UIMatch_Stats : UIScreen_Base, IPointerPress, IKeyListener
{
    private const float FadeSeconds = 1 / 6f, ShownSeconds = 5;

    [GetDependency] private readonly Manager_Scene_Match managerSceneMatch = null!;
    [GetDependency] private readonly Module_Audio module_Audio = null!;
    [GetDependency] private readonly Module_UI moduleUI = null!;

    private Routine? animation;

    public required Component FadeGroup_Players { get; init; }

    public required Component FadeGroup_Teams { get; init; }

    protected override void OnInit() { }

    protected override void OnOpen()
    {
        (FadeGroup_Players.Object.Opacity, FadeGroup_Teams.Object.Opacity) = (0, 0);
        (moduleUI.GetCurrentScene() as UIScene_Match)?.ShowArena(managerSceneMatch.ShowsArena);
        EventManager.AddListener<GameEvent_Skip_Intro_Prematch>(OnSkip);
        this.Fill(DAO_Match.GetMyTeamMatchToday(), false);
        animation = StartRoutine(Animate());
    }

    protected override void OnClose(bool isBeingDestroyed)
    {
        EventManager.RemoveListener<GameEvent_Skip_Intro_Prematch>(OnSkip);
        animation?.Stop();
        if (!isBeingDestroyed)
            (moduleUI.GetCurrentScene() as UIScene_Match)?.ShowArena(false);
    }

    void IPointerPress.OnPointerDown(Pointer pointer) => Skip();

    bool IKeyListener.OnKey(KeyPress press)
    {
        if (press.Key is not (Key.Enter or Key.Space or Key.Escape))
            return false;
        if (!press.IsRepeat)
            Skip();
        return true;
    }

    private static void Skip() => EventManager.TriggerEvent(new GameEvent_Skip_Intro_Prematch());

    private void OnSkip(GameEvent_Skip_Intro_Prematch e)
    {
        animation?.Stop();
        GoOn();
    }

    private void GoOn()
    {
        EventManager.RemoveListener<GameEvent_Skip_Intro_Prematch>(OnSkip);
        (FadeGroup_Players.Object.Opacity, FadeGroup_Teams.Object.Opacity) = (0, 0);
        managerSceneMatch.GoToSimulatorOverviewScreen();
    }

    private IEnumerator Animate()
    {
        yield return Show(FadeGroup_Players);
        if (DAO_Match.GetMyTeamMatchToday() is { } match
            && (UIFillData_Team_Stats.HasPlayed(match.id_team_a) || UIFillData_Team_Stats.HasPlayed(match.id_team_b)))
            yield return Show(FadeGroup_Teams);
        module_Audio.Sound2D_Play(AudioType.SFX_Simulator_PreStats_Out);
        GoOn();
    }

    private IEnumerator Show(Component group)
    {
        module_Audio.Sound2D_Play(AudioType.SFX_Simulator_PreStats_In);
        yield return Fade(group, 0, 1);
        yield return Wait.RealSeconds(ShownSeconds);
        yield return Fade(group, 1, 0);
    }

    private static IEnumerator Fade(Component group, float from, float to)
    {
        for (float seconds = 0; seconds < FadeSeconds; seconds += Clock.RealDelta)
        {
            group.Object.Opacity = float.Lerp(from, to, UIPreMatch_SkipIntro.CubicEasing(seconds / FadeSeconds));
            yield return null;
        }
        group.Object.Opacity = to;
    }
}
