using System.Collections;

namespace Benchside.Screens;

/// <summary>
/// A value from 0 to 100 as a bar that grows to it, in the colour of its band, with its number beside it. Binders that
/// show a rating or a relation derive from it.
/// </summary>
public class UIPart_Slider : VarnoBehaviour
{
    private const float AnimationSeconds = 1.5f;

    private Routine? animation;
    private float value;
    private bool doAnimation;

    [GetDependency] protected readonly Configuration_General configuration = null!;

    /// <summary>Null where only the number is shown.</summary>
    public Slider? Slider_bPlayerAverage { get; init; }

    public Text? Text_bPlayerAverage { get; init; }

    /// <summary>A box around the number that takes the colour of the band.</summary>
    public Panel? Panel_bPlayerAverage { get; init; }

    /// <summary>Off in lists, whose rows are filled again while they scroll.</summary>
    public bool IsAnimated { get; init; } = true;

    public void SetupSlider(float newValue)
    {
        Slider_bPlayerAverage?.Object.Visible = true;
        SetSliderValue(newValue);
        SetImageColorByRange(newValue);
        SetTextValue(newValue);
    }

    /// <summary>A bar that is hidden grows when it is shown.</summary>
    public void SetSliderValue(float newValue)
    {
        if (!IsAnimated)
        {
            Slider_bPlayerAverage?.SetRange(0, 100);
            Slider_bPlayerAverage?.SetQuietly(newValue);
            return;
        }
        (value, doAnimation) = (newValue, true);
        if (IsRunning)
            ExecuteAnimation();
    }

    public void SetImageColorByRange(float newValue) => SetColour(configuration.Colors.GetRangeColor(newValue));

    public void SetColour(Colour colour)
    {
        Slider_bPlayerAverage?.Colour = colour;
        Panel_bPlayerAverage?.Fill = colour;
    }

    public void SetTextValue(float newValue) => SetTextValue(LocaleManager.formatNumber(Math.Max(0, newValue), 0, LocaleManager.RoundNumberType.round));

    public void SetTextValue(string text)
    {
        if (Text_bPlayerAverage is not null)
            Text_bPlayerAverage.Value = text;
    }

    /// <summary>There is no value, or it may not be seen.</summary>
    public void HideSlider()
    {
        Slider_bPlayerAverage?.Object.Visible = false;
        Panel_bPlayerAverage?.Fill = "raised";
        doAnimation = false;
        SetTextValue("-");
    }

    public void ExecuteAnimation()
    {
        animation?.Stop();
        if (Slider_bPlayerAverage is not null)
            animation = StartRoutine(Grow(Slider_bPlayerAverage));
    }

    protected override void OnEnabled()
    {
        if (!IsAnimated || Slider_bPlayerAverage is null)
            return;
        Slider_bPlayerAverage.SetRange(0, 100);
        Slider_bPlayerAverage.SetQuietly(0);
        if (value > 0 || doAnimation)
            ExecuteAnimation();
    }

    private IEnumerator Grow(Slider bar)
    {
        float start = bar.Value, end = value;
        doAnimation = false;
        for (float t = 0; t < AnimationSeconds; t += Clock.Delta)
        {
            bar.SetQuietly(start + (end - start) * Ease(t / AnimationSeconds));
            yield return null;
        }
        bar.SetQuietly(end);
    }

    private static float Ease(float n) => n < 0.5f ? 16 * MathF.Pow(n, 5) : 1 - MathF.Pow(2 - 2 * n, 5) / 2;
}

/// <summary>Tells when the player lets go of the slider on the same object.</summary>
public sealed class UIPart_Slider_End_Notifier : VarnoBehaviour
{
    protected override void OnCreated()
    {
        base.OnCreated();
        if (Object.Get<Slider>() is { } slider)
            slider.DragEnded += _ => EventManager.TriggerEvent(new GameEvent_Slider_End());
    }
}
