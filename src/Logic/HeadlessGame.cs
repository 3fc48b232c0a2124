using System.Collections;

namespace Benchside.Logic;

/// <summary>
/// The game without a window and without screens: for tests, and for whoever plays whole seasons. All services of a
/// scene are there, each found with <see cref="Get"/>. Time is stepped by hand, so worker tasks run in place and the
/// same seed gives the same game.
/// </summary>
public sealed class HeadlessGame
{
    private readonly Stage _stage;
    private readonly PLATFORM_MODE _mode;
    private bool _isLoaded;

    /// <summary>Reads the built world and starts a scene; no game runs yet.</summary>
    public HeadlessGame(Stage stage, PLATFORM_MODE mode = PLATFORM_MODE.PC)
    {
        (_stage, _mode) = (stage, mode);
        Clock.IsStepped = true;
        Loader.SetPlatformMode(mode);
        Scenes.Add(nameof(SCENE_TYPE.Scene_Game), BuildScene);
        Scenes.Begin(stage.Root.Add(new SceneObject("Game")), nameof(SCENE_TYPE.Scene_Game));
        WaitForScene();
        Manager_Data.GetInstance().AssignBaseDatabase();
    }

    public static T Get<T>() where T : class, IDependency => DependencyManager.Get<T>()!;

    /// <summary>Starts the scene anew, as the program does after every match of the player and at every new season.</summary>
    public void Reload()
    {
        _isLoaded = false;
        DependencyManager.ClearScene();
        Scenes.Load(nameof(SCENE_TYPE.Scene_Game));
        WaitForScene();
    }

    /// <summary>Runs a routine to its end.</summary>
    /// <exception cref="InvalidOperationException">The routine failed, or never ends.</exception>
    public void Run(IEnumerator steps)
    {
        var routine = Get<Module_Update>().StartRoutine(steps);
        for (int frame = 0; !routine.HasEnded; frame++)
        {
            if (frame == 1_000_000)
                throw new InvalidOperationException("The routine never ends");
            _stage.Frame(1 / 60.0);
        }
        if (routine.Failure is { } failure)
            throw new InvalidOperationException("The routine failed: " + failure.Message, failure);
    }

    private void WaitForScene()
    {
        for (int frame = 0; !_isLoaded; frame++)
        {
            if (frame == 10_000)
                throw new InvalidOperationException("The scene does not start: see the log");
            _stage.Frame(1 / 60.0);
        }
    }

    private SceneObject BuildScene()
    {
        var scene = new SceneObject();
        scene.Add(new EventManager());
        var update = scene.Add(new Module_Update());
        scene.Add(new Loader
        {
            Configuration = mode => new(mode) { UI = new() },
            DependencyInitList_Base = [update, .. GameServices.Managers],
            DependencyInitList_Scene = [new SceneStart(() => _isLoaded = true)],
        });
        return scene;
    }

    private sealed class SceneStart(Action loaded) : Manager_Scene_Base
    {
        protected override void OnSceneLoaded(GameEvent_OnSceneLoaded loadEvent) => loaded();
    }
}
