using System.Collections;

namespace Benchside.Shell;

/// <summary>
/// The one overlay of the run: over everything while scenes change and long work is done. Its bar creeps on by time,
/// it measures nothing.
/// </summary>
public sealed class LoadingScreen : Component
{
    private const float LoadingMaxDuration = 45, HideMaxDuration = 0.3f;

    private static LoadingScreen? _instance;

    private Routine? _showRoutine;
    private float loaded;

    static LoadingScreen() => Statics.OnReset(() => (_instance, Sound) = (null, default));

    /// <summary>What is heard while it shows, the quieter the fuller the bar.</summary>
    public static (AudioClip? Clip, AudioGroup? Group) Sound { get; set; }

    public required SceneObject loadingPanel { get; init; }

    /// <summary>Grows over the width of its parent, which is fixed.</summary>
    public required SceneObject loadingBar { get; init; }

    public required LoadingScreen_Tips loadingTips { get; init; }

    /// <summary>Lies on the panel, and so is silent when that goes.</summary>
    public required AudioSource loadingAudio { get; init; }

    private bool isShowing => loadingPanel.Active;

    /// <summary>Builds it, once for the whole run.</summary>
    public static void SetUp()
    {
        if (_instance.Exists())
            return;
        _instance = ShellTemplates.Loading();
        Scenes.Keep(_instance.Object);
    }

    public static bool IsOpen() => _instance.Exists() && _instance.isShowing;

    public static void ShowLoading()
    {
        if (_instance.Exists())
            _instance.Show();
    }

    public static void HideLoading()
    {
        if (IsOpen())
            _instance!.StartRoutine(_instance.HideAsync());
    }

    private void Show()
    {
        if (isShowing)
            return;
        loadingPanel.Active = true;
        _showRoutine = StartRoutine(Progress(0.05f, 0.95f, LoadingMaxDuration));
        loadingTips.ShowNextHint();
        (loadingAudio.Clip, loadingAudio.Group) = Sound;
        loadingAudio.Play();
    }

    private IEnumerator HideAsync()
    {
        _showRoutine?.Stop();
        yield return Progress(loaded, 1, HideMaxDuration);
        yield return null;
        loadingPanel.Active = false;
        loadingTips.Hide();
    }

    private IEnumerator Progress(float from, float to, float seconds)
    {
        double start = Clock.RealTime;
        for (float part = 0; part < 1 && isShowing; part = (float)(Clock.RealTime - start) / seconds)
        {
            SetBar(from + part * (to - from));
            yield return null;
        }
        SetBar(to);
    }

    private void SetBar(float value)
    {
        loaded = value;
        loadingBar.Width = value * loadingBar.Parent!.Width;
        loadingAudio.Volume = 1 - value;
    }
}
