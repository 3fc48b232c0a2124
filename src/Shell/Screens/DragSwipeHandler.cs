namespace Benchside.Shell;

/// <summary>Turns a quick drag across its object into a swipe.</summary>
public sealed class DragSwipeHandler : VarnoBehaviour, IPointerDrag
{
    private double beganAt;

    /// <summary>The least way, in widths of the screen.</summary>
    public float swipeThreshold { get; init; } = 0.07f;

    /// <summary>The longest time, in milliseconds.</summary>
    public int swipeTimeThreshold { get; init; } = 250;

    public event Action? OnSwipeRight;

    public event Action? OnSwipeLeft;

    void IPointerDrag.OnDragBegin(Pointer pointer) => beganAt = Clock.RealTime;

    void IPointerDrag.OnDragEnd(Pointer pointer)
    {
        if ((Clock.RealTime - beganAt) * 1000 > swipeTimeThreshold)
            return;
        float way = (pointer.Position.X - pointer.PressedAt.X) / (Canvas.Of(Object)?.Size.Width ?? Canvas.DesignWidth);
        if (way > swipeThreshold)
            OnSwipeRight?.Invoke();
        else if (way < -swipeThreshold)
            OnSwipeLeft?.Invoke();
    }
}
