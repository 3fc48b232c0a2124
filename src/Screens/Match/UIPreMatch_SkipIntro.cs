using System.Collections;

namespace Benchside.Screens;

/// <summary>Covers the screen during the flight through the arena. The first press tells how to end it, the second ends it.</summary>
public sealed class UIPreMatch_SkipIntro : VarnoBehaviour, IPointerPress, IKeyListener
{
    private const float FadeSeconds = 1 / 6f, HintSeconds = 2;

    private Routine? hint;

    public required Component fadeGroup_PanelSkip { get; init; }

    protected override void OnEnabled() => fadeGroup_PanelSkip.Object.Opacity = 0;

    void IPointerPress.OnPointerDown(Pointer pointer) => Press();

    bool IKeyListener.OnKey(KeyPress press)
    {
        if (press.Key is not (Key.Enter or Key.Space or Key.Escape))
            return false;
        if (!press.IsRepeat)
            Press();
        return true;
    }

    private void Press()
    {
        if (hint is null or { HasEnded: true })
        {
            hint = StartRoutine(ShowHint());
            return;
        }
        hint.Stop();
        fadeGroup_PanelSkip.Object.Opacity = 0;
        Enabled = false;
        EventManager.TriggerEvent(new GameEvent_Skip_Intro_Prematch());
    }

    private IEnumerator ShowHint()
    {
        for (float seconds = 0; seconds < FadeSeconds; seconds += Clock.RealDelta)
        {
            fadeGroup_PanelSkip.Object.Opacity = CubicEasing(seconds / FadeSeconds);
            yield return null;
        }
        fadeGroup_PanelSkip.Object.Opacity = 1;
        yield return Wait.RealSeconds(HintSeconds);
        for (float seconds = 0; seconds < FadeSeconds; seconds += Clock.RealDelta)
        {
            fadeGroup_PanelSkip.Object.Opacity = 1 - CubicEasing(seconds / FadeSeconds);
            yield return null;
        }
        fadeGroup_PanelSkip.Object.Opacity = 0;
    }

    /// <summary>Begins and ends softly.</summary>
    internal static float CubicEasing(float x) => x < 0.5f ? 4 * x * x * x : 1 - MathF.Pow(2 - 2 * x, 3) / 2;
}
