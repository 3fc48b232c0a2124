namespace Benchside.Screens;

/// <summary>The frame around the player's arena: its name, its tabs, the cameras, and the ways out.</summary>
public sealed class UIScene_Arena : UIScene_Base
{
    [GetDependency] private readonly Manager_Scene_Arena manager_Scene_Arena = null!;

    private UIScreen_TabGroup? tabGroup;

    public required UIPart_TopNav t_TabsContainer { get; init; }

    public required Button Button_Back { get; init; }

    public required Text Text_Money { get; init; }

    protected override void OnInit()
    {
        Button_Back.Clicked += manager_Scene_Arena.GoToGameScene;
        EventManager.AddListener<GameEvent_UITabInfo>(OnTabInfoChangeEvent);
        EventManager.AddListener<GameEvent_Arena_ConstructionStart>(OnWorksBegin);
    }

    protected override void OnOpen()
    {
        var team = DAO_TEAM.GetMyTeam();
        this.AutoFill(team);
        this.AutoFill(team is null ? null : DAO_TEAM.GetTeamArena(team));
        this.AutoFill();
        ShowMoney();
    }

    protected override void OnClose(bool isBeingDestroyed)
    {
        if (!isBeingDestroyed)
            return;
        EventManager.RemoveListener<GameEvent_UITabInfo>(OnTabInfoChangeEvent);
        EventManager.RemoveListener<GameEvent_Arena_ConstructionStart>(OnWorksBegin);
    }

    public override void ShowInitialScreen(Action? Callback)
    {
        var screen = SceneRequest.ArenaScreen;
        SceneRequest.ArenaScreen = UI_TYPE.None;
        EventManager.TriggerEvent(new GameEvent_ShowUI(screen == UI_TYPE.None ? InitialScreen : screen, null, () =>
        {
            Callback?.Invoke();
            LoadingScreen.HideLoading();
        }));
    }

    protected override bool OnKey(KeyPress press)
    {
        if (press.Key != Key.Escape)
            return base.OnKey(press);
        manager_Scene_Arena.GoToGameScene();
        return true;
    }

    private void OnTabInfoChangeEvent(GameEvent_UITabInfo e)
    {
        if (e.TabGroup != tabGroup)
            t_TabsContainer.RegenerateTabs(e);
        else
            t_TabsContainer.CheckTabSelection(e);
        tabGroup = e.TabGroup;
    }

    private void OnWorksBegin(GameEvent_Arena_ConstructionStart e) => ShowMoney();

    private void ShowMoney() => Text_Money.Value = LocaleManager.formatMoney(DAO_Team_finances.GetMyTeamMoney());
}

/// <summary>From camera to camera, and into the museum.</summary>
public sealed class UIArena_ActionButtons : VarnoBehaviour
{
    [GetDependency] private readonly Manager_Scene_Arena manager_Scene_Arena = null!;
    [GetDependency] private readonly Module_Cameras module_Cameras = null!;

    public required Button Button_PreviousCamera { get; init; }

    public required Button Button_NextCamera { get; init; }

    public required Button Button_Museum { get; init; }

    protected override void OnCreated()
    {
        base.OnCreated();
        Button_PreviousCamera.Clicked += () => module_Cameras.MoveToNextCamera(-1);
        Button_NextCamera.Clicked += () => module_Cameras.MoveToNextCamera(1);
        // There is no museum on phones.
        Button_Museum.Object.Active = Loader.GetPlatformMode() == PLATFORM_MODE.PC;
        Button_Museum.Clicked += () =>
        {
            SceneRequest.MuseumTeam = DAO_TEAM.GetMyTeam();
            manager_Scene_Arena.GoToMuseumScene();
        };
    }
}
