namespace Benchside.Engine;

/// <content>
/// Its box. The parent's <see cref="Flow"/> places it; offset, scale and rotation lie on top of that and belong to
/// animations: they never move a neighbour.
/// </content>
public sealed partial class SceneObject
{
    private Flow _flow = Flow.Column;
    private float _gap, _grow, _width = float.NaN, _height = float.NaN, _minWidth, _minHeight;
    private float _maxWidth = float.PositiveInfinity, _maxHeight = float.PositiveInfinity;
    private Edges _padding;
    private Align? _across, _down;
    private Align _alignContent = Align.Start;
    private Anchor? _anchor;
    private SKPoint _offset, _scale = new(1, 1), _pivot = new(0.5f, 0.5f);
    private float _rotation, _opacity = 1;
    private bool _visible = true, _clips;
    private int _span = 1;

    // What was measured, until something inside changes.
    private float _naturalWidth = float.NaN, _leastWidth = float.NaN;
    private (float Width, float Height) _measured = (float.NaN, 0), _measuredBefore = (float.NaN, 0);
    private bool _isArranged;

    /// <summary>How it places its children.</summary>
    public Flow Flow { get => _flow; set => Set(ref _flow, value); }

    /// <summary>Room between two children.</summary>
    public float Gap { get => _gap; set => Set(ref _gap, value); }

    /// <summary>Room between its edges and its children.</summary>
    public Edges Padding { get => _padding; set => Set(ref _padding, value); }

    /// <summary>A fixed width; not-a-number = as wide as what lies inside.</summary>
    public float Width { get => _width; set => Set(ref _width, value); }

    /// <summary>A fixed height; not-a-number = as high as what lies inside.</summary>
    public float Height { get => _height; set => Set(ref _height, value); }

    public float MinWidth { get => _minWidth; set => Set(ref _minWidth, value); }

    public float MaxWidth { get => _maxWidth; set => Set(ref _maxWidth, value); }

    public float MinHeight { get => _minHeight; set => Set(ref _minHeight, value); }

    public float MaxHeight { get => _maxHeight; set => Set(ref _maxHeight, value); }

    /// <summary>Its share of the room that is left in its row or column; 0 = it takes none.</summary>
    public float Grow { get => _grow; set => Set(ref _grow, value); }

    /// <summary>How many columns of a grid it covers.</summary>
    public int Span { get => _span; set => Set(ref _span, value); }

    /// <summary>Its place across the width it is offered; null = as its parent does it.</summary>
    public Align? Across { get => _across; set => Set(ref _across, value); }

    /// <summary>Its place in the height it is offered; null = as its parent does it.</summary>
    public Align? Down { get => _down; set => Set(ref _down, value); }

    /// <summary>Where children lie along a row or column that has room left.</summary>
    public Align AlignContent { get => _alignContent; set => Set(ref _alignContent, value); }

    /// <summary>Fixed distances from the parent's edges. It then lies outside the flow; null = in the flow.</summary>
    public Anchor? Anchor { get => _anchor; set => Set(ref _anchor, value); }

    /// <summary>False = not drawn and deaf, but it keeps its place. See <see cref="Active"/> for leaving it.</summary>
    public bool Visible { get => _visible; set => SetLook(ref _visible, value); }

    /// <summary>Of the whole subtree as one picture, from 0 to 1.</summary>
    public float Opacity { get => _opacity; set => SetLook(ref _opacity, value); }

    public SKPoint Offset { get => _offset; set => SetLook(ref _offset, value); }

    public SKPoint Scale { get => _scale; set => SetLook(ref _scale, value); }

    /// <summary>Degrees, clockwise.</summary>
    public float Rotation { get => _rotation; set => SetLook(ref _rotation, value); }

    /// <summary>The point that scale and rotation leave alone, in parts of the box.</summary>
    public SKPoint Pivot { get => _pivot; set => SetLook(ref _pivot, value); }

    /// <summary>Hides what reaches beyond its box.</summary>
    public bool Clips { get => _clips; set => SetLook(ref _clips, value); }

    /// <summary>The pointer goes through it and all below it.</summary>
    public bool IsDeaf { get; set; }

    /// <summary>False while it or a parent is hidden or deaf: the player can do nothing with it.</summary>
    internal bool IsReachable
    {
        get
        {
            for (var o = this; o is not null; o = o.Parent)
                if (!o._active || !o._visible || o.IsDeaf)
                    return false;
            return !IsDestroyed;
        }
    }

    /// <summary>Its place in its parent, as of the last layout.</summary>
    public SKRect Box { get; private set; }

    /// <summary>Its place on the canvas as it is now: lays out first when something changed.</summary>
    public SKRect CanvasBox
    {
        get
        {
            Canvas.Of(this)?.Arrange();
            return ToCanvas().MapRect(SKRect.Create(Box.Size));
        }
    }

    /// <summary>The room inside its padding, from its own top left corner.</summary>
    public SKRect Inner =>
        new(_padding.Left, _padding.Top, Math.Max(_padding.Left, Box.Width - _padding.Right), Math.Max(_padding.Top, Box.Height - _padding.Bottom));

    /// <summary>Has itself measured and placed again, with all that depends on it.</summary>
    public void Relayout()
    {
        var o = this;
        while (true)
        {
            o._isArranged = false;
            o._naturalWidth = o._leastWidth = o._measured.Width = o._measuredBefore.Width = float.NaN;
            if (o.Parent is null)
                break;
            o = o.Parent;
        }
        Redraw();
    }

    /// <summary>Has the canvas drawn again.</summary>
    public void Redraw()
    {
        if (Stage is not null)
            Canvas.Of(this)?.Invalidate();
    }

    partial void OnTreeChanged()
    {
        Relayout();
    }

    private void Set<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        Relayout();
    }

    private void SetLook<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        Redraw();
    }

    /// <summary>The width it takes when there is room for all.</summary>
    internal float NaturalWidth()
    {
        if (float.IsNaN(_naturalWidth))
            _naturalWidth = LimitWidth(float.IsNaN(_width) ? (Sizer?.OnMeasure(float.PositiveInfinity).Width ?? Flow.NaturalWidth(this)) + Padding.Across
                : _width);
        return _naturalWidth;
    }

    /// <summary>The width below which it can't be squeezed.</summary>
    internal float LeastWidth()
    {
        if (float.IsNaN(_leastWidth))
            _leastWidth = Math.Min(NaturalWidth(), LimitWidth(float.IsNaN(_width) ? (Sizer?.LeastWidth ?? Flow.LeastWidth(this)) + Padding.Across : _width));
        return _leastWidth;
    }

    internal float HeightAt(float width)
    {
        if (_measured.Width == width)
            return _measured.Height;
        if (_measuredBefore.Width == width)
            return _measuredBefore.Height;
        float height = _height;
        if (float.IsNaN(height))
        {
            float inner = Math.Max(0, width - Padding.Across);
            height = (Sizer?.OnMeasure(inner).Height ?? Flow.HeightAt(this, inner)) + Padding.Down;
        }
        _measuredBefore = _measured;
        _measured = (width, LimitHeight(height));
        return _measured.Height;
    }

    /// <summary>The height to which a column that lacks room can squeeze it.</summary>
    internal float LeastHeight(float width) =>
        float.IsNaN(_height) && Sizer is null ? Math.Min(HeightAt(width), LimitHeight(Flow.LeastHeight(this, width - Padding.Across) + Padding.Down))
            : HeightAt(width);

    /// <summary>Gives it its box and, if that or something inside changed, places its children.</summary>
    internal void Place(SKRect box)
    {
        bool resized = box.Width != Box.Width || box.Height != Box.Height;
        Box = box;
        if (_isArranged && !resized)
            return;
        _isArranged = true;
        Flow.Arrange(this, Inner);
        foreach (var child in _children)
            if (child is { _active: true, _anchor: { } anchor })
                child.Place(anchor.Place(child, SKRect.Create(Box.Size)));
        for (int i = 0; i < _components.Count; i++)
            if (_components[i] is Widget widget)
                widget.Arranged();
    }

    internal bool IsInFlow => _active && _anchor is null;

    internal float LimitWidth(float width) => Math.Clamp(width, _minWidth, Math.Max(_minWidth, _maxWidth));

    internal float LimitHeight(float height) => Math.Clamp(height, _minHeight, Math.Max(_minHeight, _maxHeight));

    /// <summary>The component that knows the size of what it draws; null = the children tell.</summary>
    private Widget? Sizer
    {
        get
        {
            for (int i = 0; i < _components.Count; i++)
                if (_components[i] is Widget { HasSize: true } widget)
                    return widget;
            return null;
        }
    }

    internal bool IsTransformed => _rotation != 0 || _scale.X != 1 || _scale.Y != 1;

    /// <summary>From its own corner to its parent's.</summary>
    internal SKMatrix ToParent()
    {
        float x = Box.Left + _offset.X, y = Box.Top + _offset.Y;
        if (!IsTransformed)
            return SKMatrix.CreateTranslation(x, y);
        float px = Box.Width * _pivot.X, py = Box.Height * _pivot.Y;
        return SKMatrix.CreateTranslation(x + px, y + py)
            .PreConcat(SKMatrix.CreateRotationDegrees(_rotation))
            .PreConcat(SKMatrix.CreateScale(_scale.X, _scale.Y))
            .PreConcat(SKMatrix.CreateTranslation(-px, -py));
    }

    internal SKMatrix ToCanvas()
    {
        var matrix = ToParent();
        for (var o = Parent; o is not null; o = o.Parent)
            matrix = matrix.PostConcat(o.ToParent());
        return matrix;
    }
}
