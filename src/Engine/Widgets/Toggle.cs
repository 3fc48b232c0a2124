namespace Benchside.Engine;

/// <summary>Something that is on or off. In a group only one is on.</summary>
public sealed class Toggle : Control, IPointerClick
{
    private bool _value;
    private ToggleGroup? _group;

    /// <summary>Hears each change, whoever made it, unless it was made quietly.</summary>
    public event Action<bool>? Changed;

    /// <summary>Its text, when it was built with one.</summary>
    public Text? Label { get; init; }

    public bool Value { get => _value; set => Change(value, true); }

    /// <summary>Null = on its own.</summary>
    public ToggleGroup? Group
    {
        get => _group;
        set
        {
            _group?.Members.Remove(this);
            _group = value;
            _group?.Members.Add(this);
            if (_value)
                _group?.TurnOffOthers(this, false);
        }
    }

    /// <summary>Nobody hears of it, nor of others of the group that it turns off.</summary>
    public void SetQuietly(bool value) => Change(value, false);

    private void Change(bool value, bool tell)
    {
        if (_value == value)
            return;
        Turn(value);
        // The old one's "off" is told before the new one's "on".
        if (value)
            _group?.TurnOffOthers(this, tell);
        if (tell)
            Raise(Changed, value);
    }

    internal void TurnOff(bool tell)
    {
        Turn(false);
        if (tell)
            Raise(Changed, false);
    }

    private void Turn(bool value)
    {
        _value = value;
        Show(PanelState.On, value);
        Redraw();
    }

    void IPointerClick.OnPointerClick(Pointer pointer)
    {
        if (pointer.Button == PointerButton.Left)
            Click();
    }

    /// <summary>As if it had been clicked: in a group, what is on stays on unless all may be off.</summary>
    public void Click()
    {
        if (!IsInteractable || !IsRunning)
            return;
        if (_value && _group is { AllowsAllOff: false } group)
            Raise(group.Insisted);
        else
            Value = !_value;
    }

    public override bool OnKey(KeyPress press)
    {
        if (press.Key is not (Key.Enter or Key.Space))
            return false;
        Click();
        return true;
    }

    protected override void OnDestroyed() => _group?.Members.Remove(this);
}

/// <summary>Toggles of which at most one is on. They join by <see cref="Toggle.Group"/>, also from a list's rows.</summary>
public sealed class ToggleGroup
{
    /// <summary>Whether a click on the one that is on turns it off.</summary>
    public bool AllowsAllOff { get; set; }

    /// <summary>Hears a click on what is chosen already.</summary>
    public Action? Insisted { get; set; }

    internal List<Toggle> Members { get; } = [];

    public IReadOnlyList<Toggle> Toggles => Members;

    /// <summary>The one that is on, or null.</summary>
    public Toggle? Active => Members.Find(toggle => toggle.Value);

    internal void TurnOffOthers(Toggle on, bool tell)
    {
        foreach (var other in Members.ToArray())
            if (other != on && other.Value)
                other.TurnOff(tell);
    }
}

public enum MarkShape { Switch, Check, Radio }

/// <summary>Draws the state of the toggle above it.</summary>
public sealed class ToggleMark(MarkShape shape) : Widget
{
    protected internal override bool HasSize => true;

    protected internal override SKSize OnMeasure(float width) => shape == MarkShape.Switch ? new(40, 22) : new(22, 22);

    protected internal override void OnPaint(Painter g, SKRect box)
    {
        var toggle = Object.GetAbove<Toggle>();
        bool on = toggle?.Value ?? false;
        float strength = toggle?.IsInteractable ?? true ? 1 : 0.4f;
        Colour Faded(Colour colour) => colour.WithAlpha(colour.Alpha / 255f * strength);
        var fill = Faded(on ? "accent" : "raised");
        var edge = Faded(on ? "accent" : "scrollbar");
        box = g.Snap(box);
        float radius = shape == MarkShape.Check ? 6 : box.Height / 2;
        g.Fill(box, fill, radius);
        g.Outline(box, edge, radius, 1.5f);
        switch (shape)
        {
            case MarkShape.Switch:
                float knob = box.Height / 2 - 4;
                g.Circle(new(on ? box.Right - 4 - knob : box.Left + 4 + knob, box.MidY), knob, Faded(on ? "white" : "muted"));
                break;
            case MarkShape.Check when on:
                g.Icon(Icons.Shape("check"), SKRect.Inflate(box, -4, -4), Faded("white"));
                break;
            case MarkShape.Radio when on:
                g.Circle(new(box.MidX, box.MidY), 4.5f, Faded("white"));
                break;
            default:
                break;
        }
    }
}
