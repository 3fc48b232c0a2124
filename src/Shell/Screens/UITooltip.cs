using SkiaSharp;

namespace Benchside.Shell;

/// <summary>
/// A small text that explains something: beside the pointer, or on phones beside what it explains, where it goes by
/// itself. Borrowed from <see cref="Module_UI"/>.
/// </summary>
public sealed class UITooltip : VarnoBehaviour, IFrame
{
    private const float Tooltip_ShowDuration = 3, Tooltip_Padding_Image = 20, Tooltip_Padding_Cursor = 50;

    [GetDependency] private readonly Configuration_General configuration = null!;

    private double EndTime;
    private Action<UITooltip>? OnTooltipEnd;

    public required Text Text_tooltip { get; init; }

    /// <param name="caller">What it explains.</param>
    /// <param name="onEnd">Gives it back when it has hidden itself.</param>
    public void SetUp(SceneObject caller, string text, Action<UITooltip>? onEnd)
    {
        bool isPhone = configuration.PlatformMode == PLATFORM_MODE.MOBILE;
        Text_tooltip.Value = text;
        OnTooltipEnd = isPhone ? onEnd : null;
        EndTime = Clock.RealTime + Tooltip_ShowDuration;
        Object.Active = true;
        if (Canvas.Of(Object) is not { } canvas)
            return;
        var panel = Object.CanvasBox.Size;
        var centre = isPhone ? BesideElement(caller.CanvasBox, panel, canvas.Size) : BesidePointer(canvas.Pointer.Position, panel, canvas.Size);
        Object.Anchor = new Anchor(centre.X - panel.Width / 2, centre.Y - panel.Height / 2);
    }

    public void AddShowTime() => EndTime += Tooltip_ShowDuration;

    void IFrame.OnFrame()
    {
        if (OnTooltipEnd is not { } end || Clock.RealTime < EndTime)
            return;
        OnTooltipEnd = null;
        end(this);
    }

    /// <summary>The middle of the panel: below the pointer, or above where there is no room.</summary>
    public static SKPoint BesidePointer(SKPoint pointer, SKSize panel, SKSize canvas)
    {
        float away = Math.Max(Tooltip_Padding_Cursor, panel.Height / 2 + Tooltip_Padding_Image);
        bool fits = pointer.Y + away + panel.Height / 2 <= canvas.Height;
        return new(Inside(pointer.X, panel, canvas, Tooltip_Padding_Cursor), pointer.Y + (fits ? away : -away));
    }

    /// <summary>The middle of the panel: above the element, or below where there is no room.</summary>
    public static SKPoint BesideElement(SKRect element, SKSize panel, SKSize canvas)
    {
        float away = (element.Height + panel.Height) / 2 + Tooltip_Padding_Image;
        bool fits = element.MidY - away > 2 * Tooltip_Padding_Cursor;
        return new(Inside(element.MidX, panel, canvas, Tooltip_Padding_Image), element.MidY + (fits ? -away : away));
    }

    private static float Inside(float x, SKSize panel, SKSize canvas, float padding)
    {
        float half = panel.Width / 2;
        return x + half > canvas.Width ? canvas.Width - half - padding : x < half ? half + padding : x;
    }
}
