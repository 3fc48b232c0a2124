namespace Benchside.Engine;

/// <summary>
/// A window on a larger content. The wheel, a drag or the bar at its side moves it; a drag goes on for a while. What
/// it can't use goes to the scroll view around it. One of lines rests where a line begins, and shows only whole ones.
/// </summary>
public sealed class ScrollView : Widget, IPointerWheel, IPointerDrag, IFrame
{
    private const float WheelStep = 108, Friction = 4, BarWidth = 6, FadeHeight = 24, SlowestSpeed = 20, RestSeconds = 0.1f;
    private float _at, _target, _speed;
    private double _wheeledAt;
    private bool _isDragged, _dragsBar;
    private double _draggedAt;

    /// <summary>What it moves: the only child of its object.</summary>
    public required SceneObject Content { get; init; }

    /// <summary>The height of a line of its content, and the gap after it; 0 for any other content.</summary>
    public (float Height, float Gap) Line { get; init; }

    /// <summary>How far its content is moved, in units.</summary>
    public float Scrolled => _at;

    /// <summary>1 = at the top, 0 = at the end.</summary>
    public float Position
    {
        get => Limit <= 0 ? 1 : 1 - _at / Limit;
        set
        {
            Canvas.Of(Object)?.Arrange();
            ScrollTo((1 - value) * Limit);
        }
    }

    /// <summary>Hears how far it is moved, whenever that changes.</summary>
    public event Action<float>? Moved;

    /// <summary>The height of what it shows at a time.</summary>
    internal float Window => Object.Box.Height is var height && height < Whole && LinesIn(height) is > 0 and var lines ? lines * Step - Line.Gap : height;

    /// <summary>From one line to the next.</summary>
    private float Step => Line.Height + Line.Gap;

    private float Whole => Content.Box.Height;

    /// <summary>What is higher by a rounding error needs no scrolling.</summary>
    private float Limit => Whole - Window is > 0.5f and var hidden ? hidden : 0;

    private int LinesIn(float height) => Step > 0 ? (int)((height + Line.Gap + 0.5f) / Step) : 0;

    private float ToLine(float at) => Step > 0 ? Math.Clamp(MathF.Round(at / Step) * Step, 0, Limit) : at;

    /// <summary>Goes there at once.</summary>
    public void ScrollTo(float at)
    {
        Canvas.Of(Object)?.Arrange();
        _speed = 0;
        _target = Math.Clamp(at, 0, Limit);
        Move(_target);
    }

    /// <summary>Moves as little as needed to show an object inside.</summary>
    public void Reveal(SceneObject inside)
    {
        var (window, box) = (Object.CanvasBox, inside.CanvasBox);
        if (box.Top < window.Top)
            ScrollTo(_at + box.Top - window.Top);
        else if (box.Bottom > window.Bottom)
            ScrollTo(_at + box.Bottom - window.Bottom);
    }

    protected override void OnArranged()
    {
        _target = Math.Clamp(_target, 0, Limit);
        Move(Math.Clamp(_at, 0, Limit));
    }

    private void Move(float at)
    {
        Content.Offset = new(0, -at);
        if (_at == at)
            return;
        _at = at;
        Raise(Moved, at);
    }

    void IFrame.OnFrame()
    {
        if (_isDragged)
            return;
        // A finger on a touchpad turns the wheel by parts of a step.
        if (_speed == 0 && Clock.RealTime - _wheeledAt > RestSeconds)
            _target = ToLine(_target);
        if (Math.Abs(_speed) > SlowestSpeed)
        {
            _target = Math.Clamp(_at + _speed * Clock.RealDelta, 0, Limit);
            _speed = _target is 0 || _target == Limit ? 0 : _speed * MathF.Exp(-Friction * Clock.RealDelta);
            Move(_target);
            return;
        }
        _speed = 0;
        if (_at == _target)
            return;
        float next = _at + (_target - _at) * (1 - MathF.Exp(-18 * Clock.RealDelta));
        Move(Math.Abs(next - _target) < 0.5f ? _target : next);
    }

    void IPointerWheel.OnWheel(Pointer pointer, SKPoint steps)
    {
        float next = Math.Clamp(_target - steps.Y * Math.Max(WheelStep, Step), 0, Limit);
        if (float.IsInteger(steps.Y))
            next = ToLine(next);
        if (next == _target)
            pointer.PassOn();
        (_target, _speed, _wheeledAt) = (next, 0, Clock.RealTime);
    }

    void IPointerDrag.OnDragBegin(Pointer pointer)
    {
        var pressed = Object.ToCanvas().TryInvert(out var inverse) ? inverse.MapPoint(pointer.PressedAt) : default;
        _dragsBar = Limit > 0 && Object.Box.Width - pressed.X < BarWidth * 2.5f;
        var way = pointer.Position - pointer.PressedAt;
        bool isAside = Math.Abs(way.X) > Math.Abs(way.Y);
        if (Limit <= 0 || !_dragsBar && (isAside || IsAtEnd(-way.Y)))
        {
            pointer.PassOn();
            return;
        }
        _isDragged = true;
        _speed = 0;
    }

    void IPointerDrag.OnDrag(Pointer pointer)
    {
        float by = _dragsBar ? pointer.Delta.Y * Whole / Math.Max(1, Window) : -pointer.Delta.Y;
        if (!_dragsBar && Clock.RealDelta > 0)
            _speed = _speed * 0.6f + by / Clock.RealDelta * 0.4f;
        _draggedAt = Clock.RealTime;
        if (!_dragsBar && IsAtEnd(by))
        {
            (_isDragged, _speed) = (false, 0);
            pointer.PassOn();
            return;
        }
        _target = Math.Clamp(_at + by, 0, Limit);
        Move(_target);
    }

    /// <summary>It can go no further that way, but the view around it can.</summary>
    private bool IsAtEnd(float by) => by != 0 && Math.Clamp(_at + by, 0, Limit) == _at && Object.Parent?.GetAbove<ScrollView>() is { } around
        && Math.Clamp(around._at + by, 0, around.Limit) != around._at;

    void IPointerDrag.OnDragEnd(Pointer pointer)
    {
        _isDragged = false;
        if (Clock.RealTime - _draggedAt > RestSeconds)
            _speed = 0;
    }

    protected internal override void OnPaintOver(Painter g, SKRect box)
    {
        if (Limit <= 0)
            return;
        // What is cut by the edge fades out: it goes on there.
        if (Step == 0 && Ground() is { Alpha: 255 } ground)
        {
            if (_at > 1)
                g.Gradient(new(box.Left, box.Top, box.Right, box.Top + FadeHeight / 2), ground, ground with { Alpha = 0 });
            if (_at < Limit - 1)
                g.Gradient(new(box.Left, box.Bottom - FadeHeight, box.Right, box.Bottom), ground with { Alpha = 0 }, ground);
        }
        float length = Math.Max(36, Window * Window / Whole);
        float at = (Window - length) * (_at / Limit) + 3;
        g.Fill(SKRect.Create(box.Right - BarWidth - 3, box.Top + at, BarWidth, length - 6), "scrollbar", BarWidth / 2);
    }

    /// <summary>The colour that it lies on; clear where that is a picture.</summary>
    private Colour Ground()
    {
        for (var around = Object; around is not null; around = around.Parent)
            if (around.Get<Panel>() is { } panel && (panel.Fill ?? panel.Look.Fill) is { Alpha: > 0 } fill)
                return panel.Look.Glow.Alpha > 0 ? default : fill;
        return default;
    }
}

/// <summary>One child, as wide as the window and as high as it needs.</summary>
internal sealed class ScrollFlow : Flow
{
    protected internal override float NaturalWidth(SceneObject o) => Column.NaturalWidth(o);

    protected internal override float LeastWidth(SceneObject o) => Column.LeastWidth(o);

    protected internal override float HeightAt(SceneObject o, float width) => Column.HeightAt(o, width);

    protected internal override float LeastHeight(SceneObject o, float width) => 0;

    protected internal override void Arrange(SceneObject o, SKRect room)
    {
        foreach (var child in o.Children)
            if (child.IsInFlow)
                child.Place(SKRect.Create(room.Left, room.Top, room.Width, Math.Max(room.Height, child.HeightAt(room.Width))));
    }
}
