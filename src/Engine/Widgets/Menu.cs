/*
 * Lays a content on a layer of its own beside its owner and holds the focus until it closes. Open
 * measures the content, picks the side and takes the focus; key presses go to the caller's Keys
 * first. A press outside, Escape, Tab and an owner out of reach all end in Close, which removes
 * the layer, may give the focus back, and raises Closed.
 */
namespace Benchside.Engine;

/// <summary>Something that opens beside its owner, above everything, until the player clicks elsewhere or presses Escape.</summary>
public sealed class Menu : Widget, IPointerPress, IFocus, IPointerWheel, IFrame
{
    private const float Distance = 6;
    private SceneObject _owner = null!, _content = null!;
    private IFocus? _focusBefore;

    public event Action? Closed;

    /// <summary>Hears keys while the menu is open.</summary>
    public Func<KeyPress, bool>? Keys { get; init; }

    protected internal override bool IsSolid => true;

    /// <summary>Below its owner, or above where there is more room.</summary>
    public static Menu Open(Component owner, Component content, Func<KeyPress, bool>? keys = null)
    {
        var canvas = Canvas.Of(owner.Object) ?? throw new InvalidOperationException("A menu needs an owner on a canvas");
        var menu = new Menu { _owner = owner.Object, _content = content.Object, _focusBefore = canvas.Focused, Keys = keys };
        var layer = new SceneObject("Menu") { Flow = Flow.Stack };
        layer.Add(menu);
        layer.Add(content.Object);
        var at = owner.Object.CanvasBox;
        float below = canvas.Size.Height - at.Bottom - Distance, above = at.Top - Distance;
        content.Object.MinWidth = Math.Max(content.Object.MinWidth, at.Width);
        // A first place, because the height can be read only once the content is on the canvas.
        content.Object.Anchor = new Anchor(at.Left, at.Bottom + Distance);
        canvas.Object.Add(layer);
        float height = content.Object.CanvasBox.Height;
        // On a canvas 500 high with an owner from 300 to 330, 164 is free below and 294 above: a
        // content of 150 goes below, one of 200 above.
        bool isBelow = height <= below || below >= above;
        content.Object.MaxHeight = (isBelow ? below : above) - Distance;
        // The inner Max keeps the upper bound from falling under the lower one when the content is
        // wider than the canvas; Clamp would throw.
        float left = Math.Clamp(at.Left, Distance, Math.Max(Distance, canvas.Size.Width - content.Object.Box.Width - Distance));
        content.Object.Anchor = isBelow ? new Anchor(left, at.Bottom + Distance) : new Anchor(left, Bottom: canvas.Size.Height - at.Top + Distance);
        canvas.Focus(menu);
        return menu;
    }

    public void Close()
    {
        // A repeated call ends here, so Closed isn't raised again.
        if (!this.Exists())
            return;
        // Looked up while the object is still in the tree.
        var canvas = Canvas.Of(Object);
        Object.Destroy();
        // A focus that has gone elsewhere meanwhile is left there.
        if (canvas is { Focused: null })
            canvas.Focus(_focusBefore);
        Raise(Closed);
    }

    /// <summary>It goes with its owner, whoever hides that.</summary>
    void IFrame.OnFrame()
    {
        if (!_owner.IsReachable)
            Close();
    }

    void IPointerPress.OnPointerDown(Pointer pointer)
    {
        if (!_content.CanvasBox.Contains(pointer.Position))
            Close();
    }

    /// <summary>
    /// Takes the wheel without PassOn, so what lies behind doesn't scroll.
    /// </summary>
    void IPointerWheel.OnWheel(Pointer pointer, SKPoint steps) { }

    bool IFocus.OnKey(KeyPress press)
    {
        if (Keys?.Invoke(press) == true)
            return true;
        if (press.Key is Key.Escape or Key.Tab)
            Close();
        // Unused keys count as handled too.
        return true;
    }
}
