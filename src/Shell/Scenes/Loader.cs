using System.Collections;
using System.Globalization;

namespace Benchside.Shell;

/// <summary>
/// Starts a scene: registers its services, injects them, has each one prepare itself in turn, and tells the scene's
/// manager that all is ready. Every scene of the game has exactly one.
/// </summary>
public sealed class Loader : VarnoBehaviour
{
    private static PLATFORM_MODE mode;

    static Loader() => Statics.OnReset(() => (mode, cultureInfo) = (PLATFORM_MODE.PC, null));

    /// <summary>The device's own culture; the game itself runs in "en-US".</summary>
    public static CultureInfo? cultureInfo { get; private set; }

    public required Func<PLATFORM_MODE, Configuration_General> Configuration { get; init; }

    /// <summary>The services that every scene has.</summary>
    public required IReadOnlyList<IDependency> DependencyInitList_Base { get; init; }

    /// <summary>This scene's own; its manager comes last.</summary>
    public required IReadOnlyList<IDependency> DependencyInitList_Scene { get; init; }

    public static PLATFORM_MODE GetPlatformMode() => mode;

    /// <summary>Chosen once, before the first scene.</summary>
    public static void SetPlatformMode(PLATFORM_MODE platformMode) => mode = platformMode;

    /// <summary>The first call keeps the device's culture.</summary>
    public static void SetCulture()
    {
        cultureInfo ??= CultureInfo.CurrentCulture;
        var english = CultureInfo.GetCultureInfo("en-US");
        CultureInfo.CurrentCulture = CultureInfo.CurrentUICulture = english;
        CultureInfo.DefaultThreadCurrentCulture = CultureInfo.DefaultThreadCurrentUICulture = english;
    }

    /// <summary>It is no service itself, so it doesn't register.</summary>
    protected override void OnCreated() => SetCulture();

    protected override void OnEnabled() => StartRoutine(cAwakeAsync());

    protected override void OnDisabled() => DependencyManager.Reset();

    private IEnumerator cAwakeAsync()
    {
        LoadingScreen.SetUp();
        LoadingScreen.ShowLoading();
        DependencyManager.Init();

        ULog.Log(this, ULogFilter.General, "RUNING GAME IN PLATFORM MODE: " + mode);
        Register(Configuration(mode));
        Register(Manager_Data.GetInstance());
        foreach (var services in new[] { DependencyInitList_Base, DependencyInitList_Scene })
        {
            foreach (var service in services)
            {
                DependencyManager.RegisterDependency(service);
                service.OnRegisterDependency();
            }
            yield return null;
        }
        foreach (var service in DependencyInitList_Base)
            service.InitDependency();
        yield return null;
        foreach (var service in DependencyInitList_Scene)
            service.InitDependency();
        yield return DependencyManager.OnPostInit(Begin);
    }

    /// <summary>
    /// Without a database, because its folders can't be used, there is nothing to show but the reason; the same goes for a
    /// menu that can't begin. From any other scene the player comes back to the menu: half a scene would do his game harm.
    /// </summary>
    private void Begin()
    {
        if (Manager_Data.GetInstance().BaseDB is null)
        {
            ShowFailure(LocaleManager.getLiteral("_ui_start_failed", "folder", RichText.Escape(AppInfo.UserFolder)));
            return;
        }
        try
        {
            EventManager.TriggerEvent(new GameEvent_OnSceneLoaded());
        }
        catch (Exception e) when (DependencyInitList_Base.OfType<Manager_SceneLoader>().FirstOrDefault() is { } scenes)
        {
            if (scenes.GetCurrentSceneType() != SCENE_TYPE.Scene_MainMenu)
            {
                scenes.LeaveFailedScene(e);
                return;
            }
            Log.Error(e.ToString());
            ShowFailure(LocaleManager.getLiteral("_ui_scene_failed", "reason", RichText.Escape(e.Message)));
        }
    }

    private void ShowFailure(string reason)
    {
        LoadingScreen.HideLoading();
        Object.Add(ShellTemplates.Failure(reason).Object);
    }

    private static void Register(IDependency service)
    {
        DependencyManager.RegisterDependency(service);
        service.InitDependency();
        service.OnRegisterDependency();
    }
}
