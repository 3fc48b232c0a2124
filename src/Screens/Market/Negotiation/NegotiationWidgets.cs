using System.Collections;
using SkiaSharp;

namespace Benchside.Screens;

/// <summary>A bar that glides to its value, so that a loss is seen.</summary>
public sealed class NegotiationBar : VarnoBehaviour
{
    private const float GlideSeconds = 0.4f;

    private Routine? gliding;

    public required Slider Bar { get; init; }

    /// <param name="part">From 0 to 1.</param>
    /// <param name="colour">Null leaves it as it is.</param>
    public void Show(float part, Colour? colour = null)
    {
        gliding?.Stop();
        Bar.Colour = colour ?? Bar.Colour;
        if (IsRunning)
            gliding = StartRoutine(Glide(part));
        else
            Bar.SetQuietly(part);
    }

    private IEnumerator Glide(float end)
    {
        float start = Bar.Value;
        for (float t = 0; t < GlideSeconds; t += Clock.RealDelta)
        {
            Bar.SetQuietly(start + (end - start) * t / GlideSeconds);
            yield return null;
        }
        Bar.SetQuietly(end);
    }
}

/// <summary>Draws the eye to its object each time that it is shown.</summary>
public sealed class Blinking : VarnoBehaviour
{
    private const double PulsesPerSecond = 1.5;

    private Routine? blinking;

    /// <summary>For how long.</summary>
    public double Seconds { get; init; } = 1.4;

    public bool HidesAfterwards { get; init; }

    public void Show()
    {
        Object.Active = true;
        blinking?.Stop();
        if (IsRunning)
            blinking = StartRoutine(Blink());
    }

    private IEnumerator Blink()
    {
        for (double end = Clock.RealTime + Seconds, start = Clock.RealTime; Clock.RealTime < end;)
        {
            Object.Opacity = 0.6f + 0.4f * (float)Math.Cos((Clock.RealTime - start) * PulsesPerSecond * Math.Tau);
            yield return null;
        }
        Object.Opacity = 1;
        Object.Active = !HidesAfterwards;
    }
}

/// <summary>The mood of the other side: a face, and the light that it throws into the room.</summary>
public sealed class NegotiationFace : Widget
{
    private const float ChangeSeconds = 0.5f, LightReach = 2.1f, BadgeSize = 0.44f;

    private Picture? face;
    private Colour light, lightBefore;
    private double changedAt = double.NegativeInfinity;

    /// <summary>Somebody's own face lies inside: then a ring around it and a badge show his mood.</summary>
    public bool HasPortrait { get; init; }

    public void Show(Picture newFace, Colour newLight)
    {
        if (newFace == face)
            return;
        (face, lightBefore, light, changedAt) = (newFace, face is null ? newLight : light, newLight, Clock.RealTime);
        Redraw();
    }

    protected override void OnPaint(Painter g, SKRect box)
    {
        if (face is null)
            return;
        var (centre, size) = (new SKPoint(box.MidX, box.MidY), Math.Min(box.Width, box.Height));
        g.Glow(centre, size * LightReach, lightBefore.Mix(light, g.Progress(changedAt, ChangeSeconds)).WithAlpha(0.34f));
        if (!HasPortrait)
            Draw(g, centre, size);
    }

    protected override void OnPaintOver(Painter g, SKRect box)
    {
        if (face is null || !HasPortrait)
            return;
        float size = Math.Min(box.Width, box.Height), badge = size * BadgeSize;
        g.Circle(new(box.MidX, box.MidY), size / 2 + 5, lightBefore.Mix(light, g.Progress(changedAt, ChangeSeconds)), 6);
        var corner = new SKPoint(box.MidX + size * 0.38f, box.MidY + size * 0.38f);
        g.Circle(corner, badge / 2 + 5, Theme.Colour("page"));
        Draw(g, corner, badge);
    }

    /// <summary>A new mood jumps out at the user.</summary>
    private void Draw(Painter g, SKPoint centre, float size)
    {
        size *= 0.82f + 0.18f * g.Progress(changedAt, ChangeSeconds);
        face!.Draw(g, SKRect.Create(centre.X - size / 2, centre.Y - size / 2, size, size), null);
    }
}

/// <summary>Three dots that come and go while somebody thinks.</summary>
public sealed class ThinkingDots : Widget, IFrame
{
    private const int Dots = 3;
    private const double Speed = 5;

    protected override bool HasSize => true;

    protected override SKSize OnMeasure(float width) => new(120, 40);

    public void OnFrame() => Redraw();

    protected override void OnPaint(Painter g, SKRect box)
    {
        for (int i = 0; i < Dots; i++)
        {
            float up = Math.Max(0, (float)Math.Sin(Clock.RealTime * Speed - i * 0.9));
            g.Circle(new(box.Left + box.Width * (i + 0.5f) / Dots, box.MidY + 6 - 12 * up), 9, Theme.Colour("text").WithAlpha(0.45f + 0.55f * up));
        }
    }
}

/// <summary>The last seconds: clock and bar turn red, and the room pulses.</summary>
public sealed class LowTimeAlarm : Widget, IFrame
{
    private bool isOn;

    public required Text Clock_Text { get; init; }

    public required Slider Clock_Bar { get; init; }

    public bool IsOn
    {
        get => isOn;
        set
        {
            if (isOn == value)
                return;
            SetLook(ref isOn, value);
            Clock_Text.Colour = isOn ? "bad" : null;
            Clock_Bar.Colour = isOn ? "bad" : "text";
        }
    }

    public void OnFrame()
    {
        if (isOn)
            Redraw();
    }

    protected override void OnPaint(Painter g, SKRect box)
    {
        if (isOn)
            g.Glow(new(box.MidX, box.MidY), box.Width * 0.5f, Theme.Colour("bad").WithAlpha(0.2f + 0.14f * (float)Math.Sin(Clock.RealTime * Math.Tau)));
    }
}

internal static class NegotiationLooks
{
    /// <summary>A wish that the offer fulfils.</summary>
    public static void ShowMet(this Text wish, bool isMet) => wish.Colour = isMet ? "good" : null;

    /// <summary>The talks are over; what was said stays readable.</summary>
    public static void Freeze(this UIPart_NumberSelector selector)
    {
        selector.Enabled = false;
        selector.Object.Opacity = 1;
    }
}
