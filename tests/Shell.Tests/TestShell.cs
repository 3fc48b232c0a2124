using System.Collections;
using static Benchside.Engine.Build;

namespace Benchside.Shell.Tests;

/// <summary>A program of two scenes, each with a frame and a few screens and popups that tell what happens to them.</summary>
internal sealed class TestShell
{
    private readonly TestGame game;
    private readonly Manager_SceneLoader sceneLoader = new();

    public TestShell(TestGame game, PLATFORM_MODE mode = PLATFORM_MODE.PC, float openSeconds = 0.25f)
    {
        this.game = game;
        AppInfo.DataFolder = game.Folder;
        Loader.SetPlatformMode(mode);
        DB.SetCurrentDB(new BasketData());
        Canvas = game.Stage.Root.Add(new SceneObject("Canvas")).Add(new Canvas());
        foreach (var scene in new[] { SCENE_TYPE.Scene_MainMenu, SCENE_TYPE.Scene_Game })
            Scenes.Add(scene.ToString(), BuildScene);
        Scenes.Add(Manager_SceneLoader.SCENE_DESCARGA, () => new SceneObject().Add(new SceneDescarga()).Object);
        Configuration = new(mode)
        {
            UI = new()
            {
                Screen_OpenWaitTime = openSeconds,
                UIHomeDefinitions =
                {
                    { SCENE_TYPE.Scene_MainMenu, () => new TestFrame(Heard) { InitialScreen = UI_TYPE.MainMenu }.On(new SceneObject()) },
                    { SCENE_TYPE.Scene_Game, () => new TestFrame(Heard) { InitialScreen = UI_TYPE.Game_Home }.On(new SceneObject()) },
                },
            },
        };
        foreach (var type in new[]
        {
            UI_TYPE.MainMenu, UI_TYPE.Game_Home, UI_TYPE.Schedule, UI_TYPE.Lineup, UI_TYPE.Mails, UI_TYPE.News, UI_TYPE.Info_Month_End,
        })
            Configuration.UI.UIDefinitions.Add(type, () => new TestScreen(Heard).On(ShellTemplates.Screen()));
        foreach (var type in new[] { UI_POPUP.Alert, UI_POPUP.Confirmation })
            Configuration.UI.PopupDefinitions.Add(type, () =>
            {
                var close = Button("close");
                return new TestPopup(Heard) { Button_Close = close }.On(ShellTemplates.Popup(400, close));
            });
    }

    public Canvas Canvas { get; }

    public Configuration_General Configuration { get; }

    /// <summary>What services, screens and popups did since the last look.</summary>
    public List<string> Heard { get; } = [];

    /// <summary>Any further services of the scenes, built anew for each.</summary>
    public Func<IDependency[]> Services { get; init; } = () => [];

    public Module_UI UI => DependencyManager.Get<Module_UI>()!;

    public Module_Popups Popups => DependencyManager.Get<Module_Popups>()!;

    public void Start()
    {
        Scenes.Begin(Canvas.Object, nameof(SCENE_TYPE.Scene_MainMenu));
        Settle();
    }

    /// <summary>Long enough for any opening, closing or change of scene.</summary>
    public void Settle() => game.Step(60, 0.05);

    public string Hear()
    {
        string heard = string.Join(", ", Heard);
        Heard.Clear();
        return heard;
    }

    private SceneObject BuildScene()
    {
        var scene = new SceneObject { Flow = Flow.Stack };
        T Module<T>(T module) where T : Component => scene.Add(new SceneObject(typeof(T).Name)).Add(module);
        scene.Add(new EventManager());
        var update = Module(new Module_Update());
        var ui = Module(new Module_UI());
        var popups = Module(new Module_Popups());
        scene.Add(new Loader
        {
            Configuration = _ => Configuration,
            DependencyInitList_Base = [update, popups, ui, sceneLoader, .. Services()],
            DependencyInitList_Scene = [new TestSceneManager(Heard)],
        });
        return scene;
    }

    private sealed class TestSceneManager(List<string> heard) : Manager_Scene_Base
    {
        [GetDependency] private readonly Manager_SceneLoader sceneLoader = null!;

        public override void OnRegisterDependency() => heard.Add("manager registered");

        public override IEnumerator Init()
        {
            heard.Add(sceneLoader is null ? "manager starts alone" : "manager starts");
            return base.Init();
        }

        protected override void OnSceneLoaded(GameEvent_OnSceneLoaded loadEvent)
        {
            heard.Add("loaded " + sceneLoader.GetCurrentSceneType());
            EventManager.TriggerEvent(new GameEvent_ShowUIScene());
        }
    }
}

internal sealed class TestFrame(List<string> heard) : UIScene_Base
{
    protected override void OnInit() => heard.Add("frame built");

    protected override void OnOpen() { }

    protected override void OnClose(bool isBeingDestroyed) => heard.Add("frame gone");
}

internal sealed class TestScreen(List<string> heard) : UIScreen_Base
{
    protected override void OnInit() { }

    protected override void OnOpen() => heard.Add("+" + UIType);

    protected override void OnClose(bool isBeingDestroyed)
    {
        if (!isBeingDestroyed)
            heard.Add("-" + UIType);
    }
}

internal sealed class TestPopup(List<string> heard) : UIPopup_Base
{
    protected override void OnInit() { }

    protected override void OnOpen() => heard.Add($"+{PopupType} {(popupBaseData as PopupData_Alert)?.TranslatedMessage}".Trim());

    protected override void OnClose()
    {
        heard.Add("-" + PopupType);
        (popupBaseData as PopupData_Alert)?.OnClose?.Invoke();
    }
}
