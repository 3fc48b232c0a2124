namespace Benchside.Engine;

/// <summary>Lets its object be carried to a <see cref="DropTarget"/>. The object itself stays where it is.</summary>
public sealed class Draggable : Component, IPointerDrag
{
    internal const float CarriedOpacity = 0.85f;
    private float _opacity;

    public event Action? Started;

    /// <summary>After the target, if there was one, has heard of it.</summary>
    public event Action? Ended;

    bool IPointerDrag.IsLifted => true;

    void IPointerDrag.OnDragBegin(Pointer pointer)
    {
        (_opacity, Object.Opacity) = (Object.Opacity, 0.35f);
        Raise(Started);
    }

    void IPointerDrag.OnDrag(Pointer pointer) => Object.Redraw();

    void IPointerDrag.OnDragEnd(Pointer pointer)
    {
        Object.Opacity = _opacity;
        Raise(Ended);
    }
}

/// <summary>Takes what is dropped on its object, and lights up while something it accepts hangs above it.</summary>
public sealed class DropTarget : Component, IPointerDrop, IPointerMove
{
    /// <summary>Null = everything.</summary>
    public Func<SceneObject, bool>? Accepts { get; set; }

    public event Action<SceneObject>? Dropped;

    private bool Fits(SceneObject? dragged) =>
        dragged.Exists() && dragged != Object && dragged.Get<Draggable>() is not null && Accepts?.Invoke(dragged) != false;

    void IPointerMove.OnPointerEnter(Pointer pointer) => Light(Fits(pointer.Dragged));

    void IPointerMove.OnPointerExit(Pointer pointer) => Light(false);

    void IPointerDrop.OnDrop(Pointer pointer, SceneObject dragged)
    {
        Light(false);
        if (Fits(dragged))
            Raise(Dropped, dragged);
    }

    private void Light(bool on)
    {
        if (Object.Get<Panel>() is { } panel)
            panel.State = on ? panel.State | PanelState.Target : panel.State & ~PanelState.Target;
    }
}
