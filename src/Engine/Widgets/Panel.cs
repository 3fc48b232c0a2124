namespace Benchside.Engine;

/// <summary>A box with a look, and whatever lies inside. Rows, columns and cards are panels.</summary>
public sealed class Panel : Widget
{
    private static readonly BoxStyle Plain = new();
    private BoxStyle _style = Plain;
    private const float BlendSeconds = 0.12f;
    private Colour? _fill, _fillBelow, _border, _edge, _ground;
    private PanelState _state;
    private bool _isSeen;
    private Surface _shown, _blendFrom;
    private double _changedAt = double.NegativeInfinity;

    public BoxStyle Style { get => _style; set => SetLook(ref _style, value); }

    /// <summary>Replaces the fill of its style, in every state; null = as the style says. Texts on it stay readable.</summary>
    public Colour? Fill { get => _fill; set => SetLook(ref _fill, value); }

    /// <summary>Seen where the style has no fill: the stripe of a row, which still lights up under the pointer.</summary>
    public Colour? Ground { get => _ground; set => SetLook(ref _ground, value); }

    /// <summary>With <see cref="Fill"/>: the lower end of a gradient.</summary>
    public Colour? FillBelow { get => _fillBelow; set => SetLook(ref _fillBelow, value); }

    public Colour? Border { get => _border; set => SetLook(ref _border, value); }

    /// <summary>A bar at the left edge, as for a row in danger; null = as the style says.</summary>
    public Colour? Edge { get => _edge; set => SetLook(ref _edge, value); }

    /// <summary>Shows it as chosen.</summary>
    public bool IsOn
    {
        get => (_state & PanelState.On) != 0;
        set => State = value ? _state | PanelState.On : _state & ~PanelState.On;
    }

    /// <summary>Set by the button or toggle on the same object.</summary>
    public PanelState State
    {
        get => _state;
        set
        {
            if (_state == value)
                return;
            // The old look fades into the new one, if it was ever seen.
            if (_isSeen)
                (_blendFrom, _changedAt) = (_shown, Clock.RealTime);
            SetLook(ref _state, value);
        }
    }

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

    private Surface Now(BoxStyle look) => new(_fill ?? (look.Fill.Alpha == 0 ? _ground : null) ?? look.Fill,
        _fill is null ? look.FillBelow : _fillBelow ?? default, _border ?? look.Border, look.Ink);

    protected internal override void OnPaint(Painter g, SKRect box)
    {
        var look = Look;
        var now = Now(look);
        if (_changedAt >= 0)
        {
            float t = g.Progress(_changedAt, BlendSeconds);
            if (t >= 1)
                _changedAt = double.NegativeInfinity;
            else
                now = _blendFrom.Mix(now, t);
        }
        (_shown, _isSeen) = (now, true);
        if (look.Shadow > 0)
            g.Shadow(box, look.Shadow, look.Radius);
        if (look.Glow.Alpha > 0 && _fill is null)
            g.Backdrops.Paint(g, box, look.Fill, look.Glow);
        else if (now.FillBelow.Alpha > 0)
            g.Gradient(box, now.Fill, now.FillBelow, look.Radius);
        else
            g.Fill(box, now.Fill, look.Radius);
        if ((_edge ?? look.Edge) is { Alpha: > 0 } edge)
            g.Fill(SKRect.Create(box.Left, box.Top + box.Height * 0.2f, 3, box.Height * 0.6f), edge, 1.5f);
        g.Fill(new(box.Left + look.Padding.Left, box.Bottom - 3, box.Right - look.Padding.Right, box.Bottom), look.Underline, 1.5f);
        if (now.Ink.Alpha > 0)
            g.Ink = now.Ink;
        else if (_fill is { Alpha: > 200 } fill && Math.Abs(fill.Brightness - g.Ink.Brightness) < 0.35f)
            g.Ink = fill.Brightness > 0.5f ? "dark" : "text";
    }

    protected internal override void OnPaintOver(Painter g, SKRect box)
    {
        if ((_state & PanelState.Target) != 0)
            g.Outline(box, "link", Look.Radius, 2);
        else
            g.Outline(box, _shown.Border, Look.Radius);
    }

    /// <summary>The colours that fade from one state to the next.</summary>
    private readonly record struct Surface(Colour Fill, Colour FillBelow, Colour Border, Colour Ink)
    {
        public Surface Mix(Surface to, float t) =>
            new(Blend(Fill, to.Fill, t), Blend(FillBelow, to.FillBelow, t), Blend(Border, to.Border, t),
                to.Ink.Alpha == 0 || Ink.Alpha == 0 ? to.Ink : Ink.Mix(to.Ink, t));

        /// <summary>What comes out of nothing has its colour from the start.</summary>
        private static Colour Blend(Colour old, Colour next, float t) =>
            (old.Alpha == 0 ? next with { Alpha = 0 } : old).Mix(next.Alpha == 0 ? old with { Alpha = 0 } : next, t);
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
