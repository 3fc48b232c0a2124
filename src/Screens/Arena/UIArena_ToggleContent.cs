using SkiaSharp;

namespace Benchside.Screens;

/// <summary>A panel that slides below the lower edge, so that the whole hall is seen, and back.</summary>
public sealed class UIArena_ToggleContent : VarnoBehaviour, IFrame
{
    private const float MoveSpeed = 8, Near = 1, BelowEdge = 28;

    private bool isShown = true;

    public required Panel Panel_Content { get; init; }

    public required Button Button_ShowContent { get; init; }

    public required Button Button_HideContent { get; init; }

    private float Destination => isShown ? 0 : Panel_Content.Object.Box.Height + BelowEdge;

    protected override void OnCreated()
    {
        base.OnCreated();
        Button_ShowContent.Clicked += () => Slide(true);
        Button_HideContent.Clicked += () => Slide(false);
        Slide(true);
    }

    /// <summary>The buttons go along: the one that brings it back must stay in view.</summary>
    public void OnFrame()
    {
        float way = Destination - Object.Offset.Y;
        if (way == 0)
            return;
        Object.Offset = new SKPoint(0, MathF.Abs(way) < Near ? Destination : Object.Offset.Y + way * Math.Min(1, Clock.RealDelta * MoveSpeed));
    }

    private void Slide(bool shows)
    {
        isShown = shows;
        Button_ShowContent.Object.Active = !shows;
        Button_HideContent.Object.Active = shows;
    }
}
