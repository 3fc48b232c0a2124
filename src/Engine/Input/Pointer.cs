namespace Benchside.Engine;

public enum PointerButton { Left, Right, Middle }

public enum Cursor { Arrow, Hand, Text, Move, Resize }

/// <summary>The mouse or a finger, as it is now.</summary>
public sealed class Pointer
{
    /// <summary>On the canvas.</summary>
    public SKPoint Position { get; internal set; } = new(-1, -1);

    /// <summary>How far it moved since the last event.</summary>
    public SKPoint Delta { get; internal set; }

    /// <summary>Where the button went down.</summary>
    public SKPoint PressedAt { get; internal set; }

    public PointerButton Button { get; internal set; }

    public bool IsDown { get; internal set; }

    /// <summary>Clicks in quick succession: 2 = a double click.</summary>
    public int ClickCount { get; internal set; }

    public Modifiers Modifiers { get; internal set; }

    /// <summary>The object whose component is being dragged, or null.</summary>
    public SceneObject? Dragged { get; internal set; }

    /// <summary>The topmost object below the pointer that hears it, or null.</summary>
    public SceneObject? Over { get; internal set; }

    internal bool IsPassedOn { get; private set; }

    /// <summary>Called by a listener of a drag or wheel event that has no use for it: the next one above hears it too.</summary>
    public void PassOn() => IsPassedOn = true;

    internal bool TakePassedOn()
    {
        bool passed = IsPassedOn;
        IsPassedOn = false;
        return passed;
    }

    /// <summary>Its place from the object's own top left corner, whatever turns or scales it.</summary>
    public SKPoint In(SceneObject o) => o.ToCanvas().TryInvert(out var inverse) ? inverse.MapPoint(Position) : new(-1, -1);
}

/// <summary>A component that hears the pointer. Implement the parts below that it needs.</summary>
public interface IPointerTarget
{
    /// <summary>False where the pointer goes through, at a point of the object.</summary>
    bool Takes(SKPoint point) => true;
}

/// <summary>Enter and exit concern the object with all below it; moves only while it is the topmost.</summary>
public interface IPointerMove : IPointerTarget
{
    void OnPointerEnter(Pointer pointer) { }

    void OnPointerMove(Pointer pointer) { }

    void OnPointerExit(Pointer pointer) { }
}

/// <summary>The nearest one above hears a button go down, and the same one hears it go up, wherever that is.</summary>
public interface IPointerPress : IPointerTarget
{
    void OnPointerDown(Pointer pointer) { }

    void OnPointerUp(Pointer pointer) { }
}

/// <summary>Down and up on the same object, without a drag between.</summary>
public interface IPointerClick : IPointerTarget
{
    void OnPointerClick(Pointer pointer);
}

/// <summary>The nearest one above is dragged once the pointer has moved a little.</summary>
public interface IPointerDrag : IPointerTarget
{
    /// <summary>Begins with the press, as a slider does.</summary>
    bool DragsAtOnce => false;

    /// <summary>On phones a finger must rest on it first: one that moves on is for the next one above, as in a list.</summary>
    bool IsLifted => false;

    void OnDragBegin(Pointer pointer) { }

    void OnDrag(Pointer pointer) { }

    void OnDragEnd(Pointer pointer) { }
}

/// <summary>A <see cref="Draggable"/> is let go above it, before its drag ends.</summary>
public interface IPointerDrop : IPointerTarget
{
    void OnDrop(Pointer pointer, SceneObject dragged);
}

public interface IPointerWheel : IPointerTarget
{
    /// <param name="steps">Notches; positive away from the user and to the right.</param>
    void OnWheel(Pointer pointer, SKPoint steps);
}

/// <summary>Shapes the cursor while the pointer is over its object.</summary>
public interface ICursor : IPointerTarget
{
    Cursor Cursor { get; }
}
