using System.Collections;
using System.Diagnostics.CodeAnalysis;

namespace Benchside.Shell;

/// <summary>
/// The screens of a scene: builds its frame, opens one screen at a time, knows the way back, and shows the information
/// screens that wait for a break of the day loop. A screen is created when it is first asked for and then kept.
/// </summary>
public sealed partial class Module_UI : VarnoBehaviour, IKeyListener
{
    /// <summary>Seconds after which an opening counts as stuck and a new one may take its place.</summary>
    private const double StuckSeconds = 6;

    [GetDependency] private readonly Configuration_General configuration_General = null!;
    [GetDependency] private readonly Manager_SceneLoader sceneLoader = null!;

    private readonly Dictionary<UI_TYPE, (Template<UIScreen_Base>? Template, UIScreen_Base Screen)> uiInstances = [];
    private readonly SceneObject uiContainer = new("Screens") { Flow = Flow.Stack };

    private UIScene_Base? currentUIScene;
    private UIScreen_Base? currentScreen;
    private double _showScreenProcess_StartTime;
    private int openings;

    /// <summary>A screen is being opened; others are refused meanwhile.</summary>
    public bool OnShowScreenProcess { get; private set; }

    /// <summary>A frame stands beside its pages, not above them: where a part of a page has the keyboard, it would never hear of Escape.</summary>
    bool IKeyListener.OnKey(KeyPress press) => press.Key == Key.Escape && GetCurrentScene() is IKeyListener frame && frame.OnKey(press);

    public UIScreen_Base? GetCurrentScreen() => currentScreen.Exists() ? currentScreen : null;

    public UIScene_Base? GetCurrentScene() => currentUIScene.Exists() ? currentUIScene : null;

    public bool IsScreenOpen(UI_TYPE uiType) => GetCurrentScreen()?.UIType == uiType;

    protected override void OnCreated()
    {
        base.OnCreated();
        Object.Flow = Flow.Stack;
        Object.Add(uiContainer);
    }

    public override IEnumerator Init()
    {
        yield return base.Init();
        EventManager.AddListener<GameEvent_UI_QueuePendingInfo>(OnQueuePendingInfo);
        EventManager.AddListener<GameEvent_UI_ShowPendingInfo>(OnShowPendingInfo);
        EventManager.AddListener<GameEvent_ShowUI>(OnRequest_ShowNewScreen);
        EventManager.AddListener<GameEvent_HideUI>(e => StartRoutine(HideScreen(e.uiType)));
        EventManager.AddListener<GameEvent_ShowUIScene>(e => ShowUIScene(e.PostAction));
        EventManager.AddListener<GameEvent_RefreshScreen>(_ => StartRoutine(RefreshScreenRoutine()));
        EventManager.AddListener<GameEvent_RefreshScene>(_ => GetCurrentScene()?.Open());
    }

    /// <summary>Builds the scene's frame, which opens the first screen.</summary>
    public void ShowUIScene(Action? PostAction)
    {
        var scene = sceneLoader.GetCurrentSceneType();
        if (configuration_General.UI.UIHomeDefinitions.GetValueOrDefault(scene).Make() is not { } made)
        {
            ULog.Error(this, ULogFilter.UI, "HOME NOT FOUND: " + scene);
            PostAction?.Invoke();
            LoadingScreen.HideLoading();
            return;
        }
        currentUIScene = made;
        uiContainer.Padding = made.ScreenMargins;
        Object.Insert(0, made.Object);
        DependencyManager.RegisterWorldObject(made);
        made.Open();
        made.EnableCanvas();
        made.ShowInitialScreen(PostAction);
    }

    /// <summary>Opens a screen without a trace in the back history.</summary>
    public void ShowScreen(GameEvent_ShowUI showevent) => StartRoutine(cShowScreen(showevent));

    private IEnumerator cShowScreen(GameEvent_ShowUI e)
    {
        if (WhyNot(e) is { } reason)
        {
            ULog.Log(this, ULogFilter.UI, reason);
            e.PostAction?.Invoke();
            yield break;
        }
        AnalyticsTracker.TrackEvent(AnalyticsCategoty.Screens, "Show Screen", e.uiType.ToString(), 1);
        if (OnShowScreenProcess)
        {
            ULog.Log(this, ULogFilter.UI,
                $"SHOW MUST GO ON OPPENING: [{e.uiType}] another screen is in oppening proccess... but it's been lasting too much time");
            GetCurrentScreen()?.Object.Destroy();
        }
        OnShowScreenProcess = true;
        _showScreenProcess_StartTime = Clock.RealTime;
        int opening = ++openings;
        bool isFound = true;
        try
        {
            var template = GetScreenTemplate(e);
            if (uiInstances.TryGetValue(e.uiType, out var kept) && kept.Screen.Exists() && kept.Template == template)
            {
                var screen = kept.Screen;
                screen.Internal_Init(e);
                yield return HideCurrentScreen(screen);
                // One that was stuck goes no further when another has taken its place.
                if (opening == openings)
                {
                    Present(screen);
                    screen.EnableCanvas();
                }
            }
            else if (template is not null)
            {
                yield return HideCurrentScreen(null);
                if (opening == openings && (isFound = Create(template, e, out var screen)))
                {
                    Present(screen!);
                    yield return null;
                    screen!.EnableCanvas();
                }
            }
            else
            {
                isFound = false;
            }
        }
        finally
        {
            if (opening == openings)
                OnShowScreenProcess = false;
        }
        if (isFound)
            e.PostAction?.Invoke();
        else
            ULog.Error(this, ULogFilter.UI, "SCREEN NOT FOUND: " + e.uiType);
    }

    /// <summary>Why a request is refused; null when it may go on.</summary>
    private string? WhyNot(GameEvent_ShowUI e)
    {
        if (e.uiType == UI_TYPE.None)
            return "Trying to load None Screen";
        e.data ??= new UIData();
        if (IsScreenOpen(e.uiType) && currentScreen!.GetScreenData<UIData>() is var shown && shown.GetType() == e.data.GetType() && shown.IsSame(e.data))
            return "Trying to load an already open screen: " + e.uiType;
        return OnShowScreenProcess && Clock.RealTime - _showScreenProcess_StartTime < StuckSeconds
            ? $"CANCELED OPPENING: [{e.uiType}] another screen is in oppening proccess..."
            : null;
    }

    /// <summary>It has its request before it is prepared.</summary>
    private bool Create(Template<UIScreen_Base> template, GameEvent_ShowUI e, [NotNullWhen(true)] out UIScreen_Base? screen)
    {
        screen = template.Make();
        if (screen is null)
            return false;
        if (uiInstances.TryGetValue(e.uiType, out var other) && other.Screen.Exists())
            other.Screen.Object.Destroy();
        uiInstances[e.uiType] = (template, screen);
        screen.Internal_Init(e);
        uiContainer.Add(screen.Object);
        DependencyManager.RegisterWorldObject(screen);
        return true;
    }

    /// <summary>A screen that fails while it is filled is shown as far as it came: the player can go on from it.</summary>
    private void Present(UIScreen_Base screen)
    {
        currentScreen = screen;
        try
        {
            screen.PreOpen();
            FindScreenTabGroup(screen);
            screen.Open();
        }
        catch (Exception problem)
        {
            Log.Error($"{screen.GetType().Name} can't be filled: {problem}");
        }
    }

    /// <summary>Talks with a club are about a trade only between NBA clubs; with all others they are about a fee.</summary>
    private Template<UIScreen_Base>? GetScreenTemplate(GameEvent_ShowUI e) => e.uiType == UI_TYPE.Negotiation_Team && e.data is not UIData_NBA_Trade
        ? configuration_General.UI.UIDefinitions.GetValueOrDefault(e.uiType) : GetScreenTemplate(e.uiType);

    /// <summary>The template of the league in which the player's club plays, or else the general one.</summary>
    public Template<UIScreen_Base>? GetScreenTemplate(UI_TYPE uiType)
    {
        var ui = configuration_General.UI;
        var variants = DAO_TEAM.GetMyTeam() switch
        {
            { } team when DAO_TEAM.IsNBATeam(team.id) => ui.UIDefinitionsNBA,
            { } team when DAO_TEAM.IsNCAATeam(team.id) => ui.UIDefinitionsNCAA,
            _ => null,
        };
        return variants?.GetValueOrDefault(uiType) ?? ui.UIDefinitions.GetValueOrDefault(uiType);
    }

    /// <summary>It stays the current one until its successor takes its place.</summary>
    private IEnumerator HideCurrentScreen(UIScreen_Base? nextScreen)
    {
        if (GetCurrentScreen() is not { } current)
            yield break;
        current.Close();
        if (current.HasAutoAnimation || nextScreen is { HasAutoAnimation: true })
            yield return Wait.RealSeconds(configuration_General.UI.Screen_OpenWaitTime);
    }

    public IEnumerator HideScreen(UI_TYPE uiType)
    {
        if (!uiInstances.TryGetValue(uiType, out var kept))
        {
            ULog.Error(this, ULogFilter.UI, "SCREEN NOT FOUND: " + uiType);
            yield break;
        }
        if (!kept.Screen.Exists())
            yield break;
        currentScreen = null;
        kept.Screen.Close();
        yield return Wait.RealSeconds(configuration_General.UI.Screen_OpenWaitTime);
    }

    private IEnumerator RefreshScreenRoutine()
    {
        if (GetCurrentScreen() is not { } current)
            yield break;
        var again = new GameEvent_ShowUI(current.UIType, current.GetScreenData<UIData>());
        yield return HideScreen(current.UIType);
        ShowScreen(again);
    }

    /// <summary>The first group that holds the screen, in the list that its flags choose, or else in the general one.</summary>
    public void FindScreenTabGroup(UIScreen_Base screen)
    {
        var ui = configuration_General.UI;
        bool isForced = screen.ForceTabGroup_MyTeam || screen.ForceTabGroup_NBA || screen.ForceTabGroup_NCAA;
        var groups = screen switch
        {
            { ForceTabGroup_MyTeam: true, ForceTabGroup_NCAA: true } => ui.UITabGroups_MyTeamNCAA,
            { ForceTabGroup_MyTeam: true } => ui.UITabGroups_MyTeam,
            { ForceTabGroup_NBA: true } => ui.UITabGroups_NBA,
            { ForceTabGroup_NCAA: true } => ui.UITabGroups_NCAA,
            _ => ui.UITabGroups,
        };
        if (groups.Find(group => group.GroupScreens.Contains(screen.UIType)) is { } found)
        {
            screen.TabGroup = found;
        }
        else if (isForced)
        {
            screen.ForceTabGroup_MyTeam = screen.ForceTabGroup_NBA = screen.ForceTabGroup_NCAA = false;
            FindScreenTabGroup(screen);
        }
    }
}
