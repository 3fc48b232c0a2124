namespace Benchside.Engine;

/// <content>Leads pointer and keys to the components that want them.</content>
public sealed partial class Canvas
{
    /// <summary>A thumb is never quite still.</summary>
    private static float DragThreshold => Theme.IsHandheld ? 14 : 6;

    private const double DoubleClickSeconds = 0.4, LiftSeconds = 0.35;

    private readonly List<SceneObject> _entered = [];
    private IPointerPress? _pressed;
    private IPointerClick? _clicked;
    private IPointerDrag? _dragged;
    private Component? _pressedPart, _clickedPart, _draggedPart, _lastClicked;
    private bool _isDragging;
    private double _lastClickTime = double.NegativeInfinity, _downAt;

    public Pointer Pointer { get; } = new();

    /// <summary>Hears each release of a button before anything else does, with <see cref="Pointer.Over"/> as it was.</summary>
    public event Action<Pointer>? Released;

    /// <summary>What the cursor shall look like.</summary>
    public Cursor Cursor { get; private set; }

    public void PointerMove(float x, float y)
    {
        Arrange();
        var before = Pointer.Position;
        Pointer.Position = new(x, y);
        Pointer.Delta = before.X < 0 ? default : new(x - before.X, y - before.Y);
        if (Pointer.IsDown && _dragged is not null && _draggedPart.Exists())
        {
            if (!_isDragging && SKPoint.Distance(Pointer.PressedAt, Pointer.Position) >= DragThreshold)
            {
                while (Theme.IsHandheld && _dragged is { IsLifted: true } && Clock.RealTime - _downAt < LiftSeconds)
                    (_dragged, _draggedPart) = Nearest<IPointerDrag>(_draggedPart!.Object.Parent);
                if (_dragged is not null)
                    BeginDrag();
            }
            if (_isDragging)
                SendDrag(drag => drag.OnDrag(Pointer));
        }
        Hover();
        if (Pointer.Over is { } over)
            SendAll(over, target => target.OnPointerMove(Pointer));
    }

    public void PointerDown(PointerButton button = PointerButton.Left, Modifiers modifiers = Modifiers.None)
    {
        if (Pointer.IsDown)
            return;
        Arrange();
        Hover();
        (Pointer.IsDown, Pointer.Button, Pointer.Modifiers, Pointer.PressedAt) = (true, button, modifiers, Pointer.Position);
        var over = Pointer.Over;
        FocusFromPointer(over);
        (_pressed, _pressedPart) = Nearest<IPointerPress>(over);
        (_clicked, _clickedPart) = Nearest<IPointerClick>(over);
        (_dragged, _draggedPart) = Nearest<IPointerDrag>(over);
        (_isDragging, _downAt) = (false, Clock.RealTime);
        if (_pressed is not null)
            _pressedPart!.Guard(() => _pressed.OnPointerDown(Pointer));
        if (_dragged is { DragsAtOnce: true } && _draggedPart.Exists())
            BeginDrag();
    }

    /// <param name="button">Another than the one that went down changes nothing; null = that one.</param>
    public void PointerUp(PointerButton? button = null)
    {
        if (!Pointer.IsDown || (button ?? Pointer.Button) != Pointer.Button)
            return;
        Arrange();
        Pointer.IsDown = false;
        Raise(Released, Pointer);
        var (pressed, clicked) = (_pressed, _clicked);
        bool wasDragged = _isDragging && _dragged is not null && !ReferenceEquals(_dragged, _clicked);
        EndDrag();
        if (pressed is not null && _pressedPart.Exists())
            _pressedPart.Guard(() => pressed.OnPointerUp(Pointer));
        (_pressed, _clicked) = (null, null);
        Hover();
        if (clicked is not null && !wasDragged && _clickedPart.Exists() && _clickedPart.IsRunning && _entered.Contains(_clickedPart.Object))
        {
            bool isDouble = _lastClicked == _clickedPart && Clock.RealTime - _lastClickTime < DoubleClickSeconds;
            Pointer.ClickCount = isDouble ? Pointer.ClickCount + 1 : 1;
            (_lastClicked, _lastClickTime) = (_clickedPart, Clock.RealTime);
            _clickedPart.Guard(() => clicked.OnPointerClick(Pointer));
        }
        // A finger that was lifted is nowhere.
        if (Theme.IsHandheld)
            PointerLeave();
    }

    /// <summary>The pointer left the window.</summary>
    public void PointerLeave()
    {
        Pointer.Position = new(-1, -1);
        Hover();
    }

    /// <param name="across">Notches to the right.</param>
    /// <param name="up">Notches away from the user.</param>
    public void Wheel(float up, float across = 0)
    {
        Arrange();
        Hover();
        for (var o = Pointer.Over; o is not null; o = o.Parent)
        {
            var (wheel, part) = Nearest<IPointerWheel>(o);
            if (wheel is null)
                return;
            part!.Guard(() => wheel.OnWheel(Pointer, new(across, up)));
            if (!Pointer.TakePassedOn())
                return;
            o = part.Object;
        }
    }

    /// <summary>Moves there, presses and lets go.</summary>
    public void Click(float x, float y)
    {
        PointerMove(x, y);
        PointerDown();
        PointerUp();
    }

    /// <summary>Clicks the middle of an object.</summary>
    public void Click(SceneObject o)
    {
        var box = o.CanvasBox;
        Click(box.MidX, box.MidY);
    }

    private void BeginDrag()
    {
        _isDragging = true;
        Pointer.Dragged = _draggedPart!.Object;
        SendDrag(drag => drag.OnDragBegin(Pointer));
    }

    /// <summary>A listener may pass the drag on to the next one above, for good.</summary>
    private void SendDrag(Action<IPointerDrag> send)
    {
        while (_dragged is { } dragged && _draggedPart.Exists())
        {
            _draggedPart.Guard(() => send(dragged));
            if (!Pointer.TakePassedOn())
                return;
            (_dragged, _draggedPart) = Nearest<IPointerDrag>(_draggedPart.Object.Parent);
            Pointer.Dragged = _draggedPart?.Object;
            if (_dragged is { } next)
                _draggedPart!.Guard(() => next.OnDragBegin(Pointer));
        }
    }

    private void EndDrag()
    {
        var (dragged, part) = (_dragged, _draggedPart);
        bool was = _isDragging;
        (_dragged, _draggedPart, _isDragging, Pointer.Dragged) = (null, null, false, null);
        if (!was || dragged is null || !part.Exists())
            return;
        // A slider is dragged too, but nothing that can be dropped. What is carried lies under the pointer itself.
        for (var o = part is Draggable ? Below(part.Object) : null; o is not null; o = o.Parent)
        {
            var (drop, target) = Nearest<IPointerDrop>(o);
            if (drop is null)
                break;
            o = target!.Object;
            if (o == part.Object)
                continue;
            target.Guard(() => drop.OnDrop(Pointer, part.Object));
            break;
        }
        if (part.Exists())
            part.Guard(() => dragged.OnDragEnd(Pointer));
    }

    private SceneObject? Below(SceneObject dragged)
    {
        bool wasDeaf = dragged.IsDeaf;
        dragged.IsDeaf = true;
        var found = Hit(Object, Pointer.Position);
        dragged.IsDeaf = wasDeaf;
        return found;
    }

    /// <summary>What lies below the pointer may have moved away under it.</summary>
    private void RefreshPointer()
    {
        if (Pointer.Position.X >= 0)
            Hover();
    }

    private void Hover()
    {
        var over = Pointer.Position.X < 0 ? null : Hit(Object, Pointer.Position);
        if (over == Pointer.Over && (over is null || _entered.Count > 0 && _entered[0] == over))
            return;
        Pointer.Over = over;
        var now = new List<SceneObject>();
        for (var o = over; o is not null; o = o.Parent)
            now.Add(o);
        foreach (var left in _entered.ToArray())
            if (!now.Contains(left))
                SendAll(left, target => target.OnPointerExit(Pointer));
        var entered = now.Where(o => !_entered.Contains(o)).ToArray();
        _entered.Clear();
        _entered.AddRange(now);
        for (int i = entered.Length - 1; i >= 0; i--)
            SendAll(entered[i], target => target.OnPointerEnter(Pointer));
        Cursor = Nearest<ICursor>(over).Target?.Cursor ?? (Nearest<IPointerClick>(over).Target is null ? Cursor.Arrow : Cursor.Hand);
    }

    private static void SendAll(SceneObject o, Action<IPointerMove> send)
    {
        foreach (var component in o.Components.ToArray())
            if (component is IPointerMove target && component.Exists() && component.Enabled)
                component.Guard(() => send(target));
    }

    /// <summary>The first running component of that kind, here or above, that takes the pointer.</summary>
    private (T? Target, Component? Part) Nearest<T>(SceneObject? from) where T : class
    {
        for (var o = from; o is not null; o = o.Parent)
            foreach (var component in o.Components)
                if (component is T target && component.IsRunning && (component is not IPointerTarget pointed || pointed.Takes(Pointer.In(o))))
                    return (target, component);
        return (null, null);
    }

    /// <summary>The topmost object at a point that hears the pointer or hides what lies behind it.</summary>
    /// <param name="point">From the corner of the object's parent.</param>
    private static SceneObject? Hit(SceneObject o, SKPoint point)
    {
        if (!o.Active || !o.Visible || o.IsDeaf || o.Opacity <= 0)
            return null;
        SKPoint inside;
        if (!o.IsTransformed)
            inside = new(point.X - o.Box.Left - o.Offset.X, point.Y - o.Box.Top - o.Offset.Y);
        else if (o.ToParent().TryInvert(out var inverse))
            inside = inverse.MapPoint(point);
        else
            return null;
        bool isIn = inside.X >= 0 && inside.Y >= 0 && inside.X < o.Box.Width && inside.Y < o.Box.Height;
        if (o.Clips && !isIn)
            return null;
        for (int i = o.Children.Count - 1; i >= 0; i--)
            if (Hit(o.Children[i], inside) is { } found)
                return found;
        if (!isIn)
            return null;
        foreach (var component in o.Components)
            if (component.IsRunning && (component is Widget { IsSolid: true } || component is IPointerTarget target && target.Takes(inside)))
                return o;
        return null;
    }
}
