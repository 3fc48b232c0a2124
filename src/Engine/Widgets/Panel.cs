namespace Benchside.Engine;

/// <summary>A box with a look, and whatever lies inside. Rows, columns and cards are panels.</summary>
public sealed class Panel : Widget
{
    private static readonly BoxStyle Plain = new();
    private BoxStyle _style = Plain;
    private Colour? _fill, _border;
    private PanelState _state;

    public BoxStyle Style { get => _style; set => SetLook(ref _style, value); }

    /// <summary>Replaces the fill of its style, in every state; null = as the style says. Texts on it stay readable.</summary>
    public Colour? Fill { get => _fill; set => SetLook(ref _fill, value); }

    public Colour? Border { get => _border; set => SetLook(ref _border, value); }

    /// <summary>Set by the button or toggle on the same object.</summary>
    public PanelState State { get => _state; set => SetLook(ref _state, value); }

    /// <summary>How it looks in its present state.</summary>
    public BoxStyle Look
    {
        get
        {
            var look = (_state & PanelState.On) != 0 && _style.On is { } on ? on : _style;
            if ((_state & PanelState.Disabled) != 0)
                return look.Disabled ?? _style.Disabled ?? look;
            if ((_state & PanelState.Pressed) != 0 && look.Pressed is { } pressed)
                return pressed;
            return (_state & (PanelState.Hover | PanelState.Pressed)) != 0 && look.Hover is { } hover ? hover : look;
        }
    }

    protected internal override bool IsSolid => (_fill ?? Look.Fill).Alpha > 127;

    protected internal override void OnPaint(Painter g, SKRect box)
    {
        var look = Look;
        if (look.Shadow > 0)
            g.Shadow(box, look.Shadow, look.Radius);
        if (_fill is null && look.FillBelow.Alpha > 0)
            g.Gradient(box, look.Fill, look.FillBelow, look.Radius);
        else
            g.Fill(box, _fill ?? look.Fill, look.Radius);
        if (look.Ink.Alpha > 0)
            g.Ink = look.Ink;
        else if (_fill is { Alpha: > 200 } fill && Math.Abs(fill.Brightness - g.Ink.Brightness) < 0.35f)
            g.Ink = fill.Brightness > 0.5f ? "dark" : "text";
    }

    protected internal override void OnPaintOver(Painter g, SKRect box)
    {
        if ((_state & PanelState.Target) != 0)
            g.Outline(box, "link", Look.Radius, 2);
        else
            g.Outline(box, _border ?? Look.Border, Look.Radius);
    }
}

[Flags]
public enum PanelState
{
    None = 0,
    Hover = 1,
    Pressed = 2,
    On = 4,
    Disabled = 8,

    /// <summary>Something that fits hangs above it.</summary>
    Target = 16,
}
