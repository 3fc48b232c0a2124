namespace Benchside.Engine;

/// <summary>Something to press. It shows its state through the panel on the same object.</summary>
public abstract class Control : Widget, IPointerMove, IPointerPress, IFocus
{
    private bool _isInteractable = true;

    /// <summary>False = greyed and deaf. Switch the component off instead to make it deaf in its usual colours.</summary>
    public bool IsInteractable
    {
        get => _isInteractable;
        set
        {
            if (_isInteractable == value)
                return;
            _isInteractable = value;
            Show(PanelState.Disabled, !value);
            Redraw();
        }
    }

    bool IFocus.CanFocus => IsInteractable;

    /// <summary>Whether it is pressed or dragged, and not only looked at.</summary>
    protected virtual bool IsForHands => true;

    /// <summary>The pointer goes through it.</summary>
    private bool IsOnlyShown
    {
        get
        {
            for (var o = Object; o is not null; o = o.Parent)
                if (o.IsDeaf)
                    return true;
            return false;
        }
    }

    protected override void OnCreated()
    {
        if (Theme.LeastControl is var least and > 0 && IsForHands && !IsOnlyShown)
            (Object.MinWidth, Object.MinHeight) = (Math.Max(Object.MinWidth, least), Math.Max(Object.MinHeight, least));
    }

    public virtual void OnPointerEnter(Pointer pointer) => Show(PanelState.Hover, _isInteractable);

    public virtual void OnPointerExit(Pointer pointer) => Show(PanelState.Hover, false);

    public virtual void OnPointerDown(Pointer pointer) => Show(PanelState.Pressed, _isInteractable);

    public virtual void OnPointerUp(Pointer pointer) => Show(PanelState.Pressed, false);

    public virtual void OnFocus() => Object.Redraw();

    public virtual void OnBlur() => Object.Redraw();

    public virtual bool OnKey(KeyPress press) => false;

    protected override void OnDisabled()
    {
        Show(PanelState.Hover, false);
        Show(PanelState.Pressed, false);
    }

    protected void Show(PanelState state, bool on)
    {
        if (HasObject && Object.Get<Panel>() is { } panel)
            panel.State = on ? panel.State | state : panel.State & ~state;
    }
}
