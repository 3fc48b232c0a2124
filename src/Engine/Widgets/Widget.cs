namespace Benchside.Engine;

/// <summary>A component that can be seen. It draws inside its object's box.</summary>
public abstract class Widget : Component
{
    private bool _hasFailed;

    /// <summary>True when it knows its own size; else the object's children tell.</summary>
    protected internal virtual bool HasSize => false;

    /// <summary>The size it needs at that width; infinite = its natural size.</summary>
    protected internal virtual SKSize OnMeasure(float width) => default;

    /// <summary>The width below which it can't be squeezed.</summary>
    protected internal virtual float LeastWidth => OnMeasure(float.PositiveInfinity).Width;

    /// <summary>Draws what lies below the children.</summary>
    protected internal virtual void OnPaint(Painter g, SKRect box) { }

    /// <summary>Draws what lies above the children.</summary>
    protected internal virtual void OnPaintOver(Painter g, SKRect box) { }

    /// <summary>Its object has a new box, or its children have.</summary>
    protected virtual void OnArranged() { }

    /// <summary>True when the pointer does not reach what lies behind it.</summary>
    protected internal virtual bool IsSolid => false;

    private protected override void OnSwitched() => Redraw();

    protected void Redraw()
    {
        if (HasObject)
            Object.Redraw();
    }

    protected void Relayout()
    {
        if (HasObject)
            Object.Relayout();
    }

    /// <summary>Changes a field and has the widget drawn again.</summary>
    protected void SetLook<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        Redraw();
    }

    /// <summary>Changes a field and has the widget measured again.</summary>
    protected void Set<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        Relayout();
    }

    internal void Arranged() => Guard(OnArranged);

    /// <summary>One that fails is logged once and leaves a gap; the picture goes on.</summary>
    internal void Paint(Painter g, SKRect box, bool over)
    {
        if (_hasFailed || !Enabled)
            return;
        int saved = g.Canvas.SaveCount;
        try
        {
            if (over)
                OnPaintOver(g, box);
            else
                OnPaint(g, box);
        }
        catch (Exception e)
        {
            _hasFailed = true;
            g.Canvas.RestoreToCount(saved);
            Log.Error($"{GetType().Name} on '{Object.Name}' can't be drawn: {e}");
        }
    }
}
