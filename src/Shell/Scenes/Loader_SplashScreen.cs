using System.Collections;

namespace Benchside.Shell;

/// <summary>
/// The first scene of a run, and the only one without services: sets up display, sound, texts and the overlay while the
/// player sees the game's name, then goes on to the main menu.
/// </summary>
public sealed class Loader_SplashScreen : Component
{
    public required Manager_SceneLoader sceneLoader { get; init; }

    public required Configuration_User configuration_User { get; init; }

    public Module_Audio? managerAudio { get; init; }

    public string FirstScene { get; init; } = nameof(SCENE_TYPE.Scene_MainMenu);

    /// <summary>Seconds that the name stays after all is ready.</summary>
    public float timeToExit { get; init; } = 2;

    protected override void OnStarted() => StartRoutine(InitAsync());

    private IEnumerator InitAsync()
    {
        InitializeSettings();
        yield return Wait.RealSeconds(0.5);
        if (managerAudio.Exists())
        {
            yield return managerAudio.Init();
            managerAudio.MusicIntro_Play();
        }
        yield return Wait.RealSeconds(0.2);
        // The first lookup reads the table of texts.
        LocaleManager.getLiteral("");
        yield return Wait.RealSeconds(timeToExit);
        LoadingScreen.SetUp();
        yield return sceneLoader.LoadGameFromSplashScreen(FirstScene);
    }

    private void InitializeSettings()
    {
        configuration_User.InitConfiguration();
        configuration_User.CheckFirstTime();
        // The window opened in its size already.
        if (configuration_User.FullScreen)
            Display.SetResolution(configuration_User.WindowWidthResolution, configuration_User.WindowHeightResolution, true);
        Display.QualityLevel = configuration_User.GraphicQuality;
    }
}
