/*
 * Keeps a number between two bounds and shows it in one of six looks, of which only Handle takes
 * the pointer or the focus. Setters, drags, taps and keys all end in Change, the one place that
 * writes _value, so bounds, rounding and the Changed event are settled there. Follow turns the
 * place of the pointer into a value, and painting turns the value back into a place through
 * Filled. A drag carries _grip and _isTap from the press to its end.
 */
namespace Benchside.Engine;

public enum SliderLook
{
    /// <summary>A line with a handle to drag.</summary>
    Handle,

    /// <summary>A bar that only shows its value.</summary>
    Bar,

    /// <summary>A bar that stands upright and fills from below.</summary>
    Column,

    /// <summary>One star for each unit of its range.</summary>
    Stars,

    /// <summary>One dot for each unit of its range.</summary>
    Dots,

    /// <summary>Part of a ring.</summary>
    Ring,
}

/// <summary>A value between two bounds, to be dragged or only to be seen.</summary>
public sealed class Slider : Control, IPointerDrag, IPointerClick, ICursor, IFocus
{
    /// <summary>
    /// Handle is the radius of the drawn circle and also the space kept free at both ends, so that
    /// the circle stays inside the box at either bound. Thumb is how far beside its centre a finger
    /// may press and still take hold.
    /// </summary>
    private const float Handle = 9, Thumb = 36;
    /// <summary>
    /// _grip is the distance from the centre of the handle to the point pressed. Only a drag on a
    /// handheld sets it; elsewhere it stays 0 and the centre jumps to the pointer.
    /// </summary>
    private float _min, _max = 1, _value, _grip;
    /// <summary>
    /// _isTap is set by a press and cleared when a drag begins, so a click after a drag makes no
    /// step.
    /// </summary>
    private bool _isWhole, _isTap;
    private Colour? _colour, _track;
    private SliderLook _look;

    public event Action<float>? Changed;

    public event Action<float>? DragStarted;

    public event Action<float>? DragEnded;

    public float Min => _min;

    public float Max => _max;

    /// <summary>Kept inside the bounds; not-a-number and infinity show as empty.</summary>
    public float Value { get => _value; set => Change(value, true); }

    /// <summary>Only whole numbers.</summary>
    public bool IsWhole
    {
        get => _isWhole;
        set
        {
            _isWhole = value;
            // Turning it on rounds the present value at once, without Changed; turning it off does
            // not bring the fraction back.
            Change(_value, false);
        }
    }

    public SliderLook Look { get => _look; set => Set(ref _look, value); }

    /// <summary>Of the part that is full; null = the accent.</summary>
    public Colour? Colour { get => _colour; set => SetLook(ref _colour, value); }

    /// <summary>Of the part that is empty; null = as usual.</summary>
    public Colour? Track { get => _track; set => SetLook(ref _track, value); }

    /// <summary>From 0 (empty) to 1 (full).</summary>
    public float Filled => _max > _min ? (_value - _min) / (_max - _min) : 0;

    public void SetQuietly(float value) => Change(value, false);

    /// <summary>Both bounds at once. The value moves inside them without notice.</summary>
    public void SetRange(float min, float max)
    {
        (_min, _max) = (float.IsFinite(min) ? min : 0, float.IsFinite(max) ? max : 0);
        // A maximum below the minimum is lifted to it: 5 and 2 become 5 and 5, and Filled is then
        // 0.
        _max = Math.Max(_min, _max);
        Change(_value, false);
        // Change draws again only when the value moves, but the same value fills another share of
        // a new range.
        Redraw();
    }

    private void Change(float value, bool tell)
    {
        value = float.IsFinite(value) ? Math.Clamp(value, _min, _max) : _min;
        // The second clamp lets the bounds win over the rounding: with a maximum of 2.6, a value
        // of 2.6 rounds to 3 and comes back to 2.6.
        if (_isWhole)
            value = Math.Clamp(MathF.Round(value), _min, _max);
        if (value == _value)
            return;
        _value = value;
        Redraw();
        if (tell)
            Raise(Changed, value);
    }

    private bool IsDragged => IsInteractable && _look == SliderLook.Handle;

    protected override bool IsForHands => _look == SliderLook.Handle;

    bool IPointerTarget.Takes(SKPoint point) => IsDragged;

    bool IFocus.CanFocus => IsDragged;

    bool IPointerDrag.DragsAtOnce => !Theme.IsHandheld;

    Cursor ICursor.Cursor => Cursor.Hand;

    public override void OnPointerDown(Pointer pointer)
    {
        base.OnPointerDown(pointer);
        _isTap = true;
    }

    void IPointerDrag.OnDragBegin(Pointer pointer)
    {
        _isTap = false;
        if (!IsDragged)
            return;
        if (Theme.IsHandheld)
        {
            // A finger takes the handle aside. Any other way it turns the page or moves the list.
            var way = pointer.Position - pointer.PressedAt;
            // Taking the way back out gives the place pressed, not the place reached: pressed at
            // 100, now at 112, with the handle at 95, the grip is 5. Follow subtracts it, so the
            // handle does not jump under the finger.
            _grip = pointer.In(Object).X - way.X - HandleAt;
            if (Math.Abs(way.X) <= Math.Abs(way.Y) || Math.Abs(_grip) > Thumb)
            {
                pointer.PassOn();
                return;
            }
        }
        // Moves first, so that DragStarted carries the new value; Changed comes before it.
        Follow(pointer);
        Raise(DragStarted, _value);
    }

    void IPointerDrag.OnDrag(Pointer pointer)
    {
        if (IsDragged)
            Follow(pointer);
    }

    void IPointerDrag.OnDragEnd(Pointer pointer)
    {
        if (IsDragged)
            Raise(DragEnded, _value);
    }

    /// <summary>A tap beside the handle is a step that way: no finger hits a place of two pixels.</summary>
    void IPointerClick.OnPointerClick(Pointer pointer)
    {
        if (!Theme.IsHandheld || !IsDragged || !_isTap)
            return;
        Value += pointer.In(Object).X < HandleAt ? -Step : Step;
        // A tap counts as a whole drag, for listeners that wait for the end of one. Both events
        // come even at a bound, where Changed stays silent.
        Raise(DragStarted, _value);
        Raise(DragEnded, _value);
    }

    /// <summary>
    /// The centre of the handle. Follow is the inverse of this sum and OnPaint repeats it, so the
    /// three must change together.
    /// </summary>
    private float HandleAt => Object.Inner.Left + Handle + (Object.Inner.Width - Handle * 2) * Filled;

    private float Step => _isWhole ? 1 : (_max - _min) / 20;

    private void Follow(Pointer pointer)
    {
        var inner = Object.Inner;
        // An inner width of 180 that begins at 0 leaves 162 to travel, so with no grip a pointer
        // at 90 gives (90 - 9) / 162, half the range. Change brings back a pointer beyond either
        // end, and Math.Max prevents a division by zero in a narrow box.
        Value = _min + (pointer.In(Object).X - _grip - inner.Left - Handle) / Math.Max(1, inner.Width - Handle * 2) * (_max - _min);
    }

    public override bool OnKey(KeyPress press)
    {
        float step = Step;
        switch (press.Key)
        {
            case Key.Left:
                Value -= step;
                return true;
            case Key.Right:
                Value += step;
                return true;
            case Key.Home:
                Value = _min;
                return true;
            case Key.End:
                Value = _max;
                return true;
            default:
                return false;
        }
    }

    protected internal override bool HasSize => true;

    protected internal override float LeastWidth => _look is SliderLook.Handle or SliderLook.Bar ? 40 : OnMeasure(0).Width;

    /// <summary>
    /// Stars and dots grow with the range: 0 to 5 asks for 100 by 18 as stars and 80 by 10 as dots.
    /// </summary>
    protected internal override SKSize OnMeasure(float width) => _look switch
    {
        SliderLook.Handle => new(180, 24),
        SliderLook.Bar => new(120, 8),
        SliderLook.Column => new(16, 120),
        SliderLook.Stars => new((_max - _min) * 20, 18),
        SliderLook.Dots => new((_max - _min) * 16, 10),
        _ => new(96, 96),
    };

    protected internal override void OnPaint(Painter g, SKRect box)
    {
        var p = Object.Padding;
        box = new(box.Left + p.Left, box.Top + p.Top, box.Right - p.Right, box.Bottom - p.Bottom);
        Colour full = _colour ?? "accent", empty = _track ?? "line";
        if (!IsInteractable && _look == SliderLook.Handle)
            full = "scrollbar";
        switch (_look)
        {
            case SliderLook.Stars:
                PaintStars(g, box, _colour ?? "fair", _track ?? "scrollbar");
                break;
            case SliderLook.Dots:
                // A unit that has begun fills its whole dot: 2.5 above the minimum fills three.
                for (int i = 0; i < _max - _min; i++)
                    g.Circle(new(box.Left + i * 16 + 5, box.MidY), 5, i < _value - _min ? full : empty);
                break;
            case SliderLook.Ring:
                PaintRing(g, box, full, empty);
                break;
            case SliderLook.Bar:
                PaintBar(g, box, full, empty);
                break;
            case SliderLook.Column:
                box = g.Snap(box);
                float radius = Math.Min(5, box.Width / 2);
                g.Fill(box, empty, radius);
                g.Fill(box with { Top = box.Bottom - box.Height * Filled }, full, radius);
                break;
            default:
                float x = box.Left + Handle + (box.Width - Handle * 2) * Filled;
                PaintBar(g, new(box.Left, box.MidY - 3, box.Right, box.MidY + 3), full, empty);
                g.Circle(new(x, box.MidY), Handle, IsInteractable ? Engine.Colour.White : "muted");
                break;
        }
    }

    private void PaintBar(Painter g, SKRect box, Colour full, Colour empty)
    {
        box = g.Snap(box);
        float radius = box.Height / 2;
        g.Fill(box, empty, radius);
        // The full part is at least as wide as it is high, which leaves room for its round ends: 1
        // percent of a bar of 120 by 8 is drawn 8 wide, not 1.2.
        if (Filled > 0)
            g.Fill(box with { Right = box.Left + Math.Max(box.Height, box.Width * Filled) }, full, radius);
    }

    private void PaintStars(Painter g, SKRect box, Colour full, Colour empty)
    {
        int count = (int)MathF.Round(_max - _min);
        float size = Math.Min(box.Height, box.Width / Math.Max(1, count));
        var star = Icons.Shape("star");
        for (int i = 0; i < count; i++)
        {
            var place = SKRect.Create(box.Left + i * box.Width / count, box.MidY - size / 2, size, size);
            // The share of this star that is full: 3.5 in a range from 0 to 5 gives 1 for the
            // first three, 0.5 for the fourth and 0 for the last.
            float part = Math.Clamp(_value - _min - i, 0, 1);
            if (part < 1)
                g.Icon(star, place, empty);
            if (part <= 0)
                continue;
            g.Canvas.Save();
            g.Canvas.ClipRect(place with { Right = place.Left + place.Width * part });
            g.Icon(star, place, full);
            g.Canvas.Restore();
        }
    }

    private void PaintRing(Painter g, SKRect box, Colour full, Colour empty)
    {
        const float start = 135, whole = 270;
        float size = Math.Min(box.Width, box.Height), width = size / 10;
        // Shrunk by half the width of the line, so that the line stays within the box: 4.8 on each
        // side for a size of 96.
        var ring = SKRect.Inflate(SKRect.Create(box.MidX - size / 2, box.MidY - size / 2, size, size), -width / 2, -width / 2);
        g.Arc(ring, start, whole, empty, width);
        if (Filled > 0)
            g.Arc(ring, start, whole * Filled, full, width);
    }
}
