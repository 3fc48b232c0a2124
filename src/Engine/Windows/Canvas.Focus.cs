namespace Benchside.Engine;

/// <content>Which component has the keyboard.</content>
public sealed partial class Canvas
{
    private IFocus? _focus;
    private Component? _focusPart;

    /// <summary>The component that has the keyboard, or null. What is hidden or deaf has it no more.</summary>
    public IFocus? Focused => _focusPart.Exists() && _focusPart.IsRunning && _focusPart.Object.IsReachable ? _focus : null;

    /// <summary>True after a key moved the focus: only then is it shown.</summary>
    public bool ShowsFocus { get; private set; }

    /// <summary>True while typed text is wanted.</summary>
    public bool TakesText => Focused?.TakesText ?? false;

    /// <summary>The place of the caret on the canvas, for an input method's choices.</summary>
    public SKRect CaretBox => Focused is { } focus ? _focusPart!.Object.ToCanvas().MapRect(focus.CaretBox) : default;

    /// <summary>Gives the keyboard to a component; null takes it from all.</summary>
    public void Focus(IFocus? focus)
    {
        // One that was hidden since still has to hear that it lost the keyboard.
        if (ReferenceEquals(focus, Focused) && (focus is not null || _focus is null))
            return;
        var (old, oldPart) = (_focus, _focusPart);
        (_focus, _focusPart) = (focus, focus as Component);
        if (old is not null && oldPart.Exists())
            oldPart.Guard(old.OnBlur);
        if (focus is not null)
            _focusPart?.Guard(focus.OnFocus);
        Invalidate();
    }

    public void KeyDown(KeyPress press)
    {
        bool used = false;
        if (Focused is { } focus)
            _focusPart!.Guard(() => used = focus.OnKey(press));
        for (var o = Focused is null ? null : _focusPart!.Object; o is not null && !used; o = o.Parent)
            used = Listen(o, press);
        if (!used && Focused is null)
            used = ListenBelow(Object, press);
        if (used)
            return;
        switch (press.Key)
        {
            case Key.Tab:
                FocusNext(press.Shift ? -1 : 1);
                break;
            case Key.Left or Key.Right or Key.Up or Key.Down:
                FocusTowards(press.Key);
                break;
            default:
                break;
        }
    }

    public void KeyDown(Key key, Modifiers modifiers = Modifiers.None) => KeyDown(new KeyPress(key, modifiers));

    /// <summary>Text typed, or chosen in an input method.</summary>
    public void TextInput(string text)
    {
        if (Focused is { TakesText: true } focus)
            _focusPart!.Guard(() => focus.OnText(text));
    }

    /// <summary>Text that an input method is composing.</summary>
    public void Composing(string text, int caret)
    {
        if (Focused is { TakesText: true } focus)
            _focusPart!.Guard(() => focus.OnComposing(text, caret));
    }

    private void FocusFromPointer(SceneObject? over)
    {
        ShowsFocus = false;
        var (focus, _) = Nearest<IFocus>(over);
        Focus(focus is { CanFocus: true } ? focus : null);
    }

    /// <summary>Topmost first: a popup hears a key before the screen behind it.</summary>
    private static bool ListenBelow(SceneObject o, KeyPress press)
    {
        if (!o.Active || !o.Visible)
            return false;
        for (int i = o.Children.Count - 1; i >= 0; i--)
            if (ListenBelow(o.Children[i], press))
                return true;
        return Listen(o, press);
    }

    private static bool Listen(SceneObject o, KeyPress press)
    {
        bool used = false;
        foreach (var component in o.Components.ToArray())
            if (!used && component is IKeyListener listener && component.IsRunning)
                component.Guard(() => used = listener.OnKey(press));
        return used;
    }

    /// <summary>All that can have the focus and isn't covered, in display order.</summary>
    private List<Component> Focusable()
    {
        Arrange();
        var found = new List<Component>();
        Collect(Object);
        return found;

        void Collect(SceneObject o)
        {
            if (!o.Active || !o.Visible || o.IsDeaf || o.Opacity <= 0)
                return;
            foreach (var component in o.Components)
                if (component is IFocus { CanFocus: true } && component.IsRunning && IsUncovered(o))
                    found.Add(component);
            foreach (var child in o.Children)
                Collect(child);
        }
    }

    /// <summary>Whether a click in the middle of an object would reach it.</summary>
    public bool IsUncovered(SceneObject o)
    {
        var box = o.ToCanvas().MapRect(SKRect.Create(o.Box.Size));
        for (var hit = Hit(Object, new(box.MidX, box.MidY)); hit is not null; hit = hit.Parent)
            if (hit == o)
                return true;
        return false;
    }

    private void FocusNext(int step)
    {
        var all = Focusable();
        if (all.Count == 0)
            return;
        int at = _focusPart is null ? -1 : all.IndexOf(_focusPart);
        MoveFocus(all[at < 0 ? step > 0 ? 0 : all.Count - 1 : (at + step + all.Count) % all.Count]);
    }

    /// <summary>The nearest neighbour on that side; what lies straight ahead counts as nearer.</summary>
    private void FocusTowards(Key key)
    {
        var all = Focusable();
        if (Focused is null)
        {
            FocusNext(1);
            return;
        }
        var from = _focusPart!.Object.CanvasBox;
        Component? best = null;
        float nearest = float.PositiveInfinity;
        foreach (var component in all)
        {
            var to = component.Object.CanvasBox;
            float dx = to.MidX - from.MidX, dy = to.MidY - from.MidY;
            var (ahead, aside) = key switch
            {
                Key.Left => (-dx, dy),
                Key.Right => (dx, dy),
                Key.Up => (-dy, dx),
                _ => (dy, dx),
            };
            float distance = ahead + 3 * Math.Abs(aside);
            if (ahead <= 1 || distance >= nearest)
                continue;
            (nearest, best) = (distance, component);
        }
        if (best is not null)
            MoveFocus(best);
    }

    /// <summary>Gives the keyboard to a component, and shows that it has it.</summary>
    public void MoveFocus(Component component)
    {
        ShowsFocus = true;
        Focus((IFocus)component);
        component.Object.GetAbove<ScrollView>()?.Reveal(component.Object);
        Invalidate();
    }
}
