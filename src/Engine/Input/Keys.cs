namespace Benchside.Engine;

[Flags]
public enum Modifiers { None = 0, Shift = 1, Control = 2, Alt = 4, Command = 8 }

/// <summary>Keys that the game uses by themselves. Letters typed into a text come as text.</summary>
public enum Key
{
    None, Enter, Escape, Tab, Space, Backspace, Delete, Left, Right, Up, Down, Home, End, PageUp, PageDown,
    A, B, C, D, E, F, G, H, I, J, K, L, M, N, O, P, Q, R, S, T, U, V, W, X, Y, Z,
    Digit0, Digit1, Digit2, Digit3, Digit4, Digit5, Digit6, Digit7, Digit8, Digit9,
    F1, F2, F3, F4, F5, F6, F7, F8, F9, F10, F11, F12,
}

public readonly record struct KeyPress(Key Key, Modifiers Modifiers = Modifiers.None, bool IsRepeat = false)
{
    public bool Shift => (Modifiers & Modifiers.Shift) != 0;

    /// <summary>Control, or the command key where that is the custom.</summary>
    public bool Control => (Modifiers & (Modifiers.Control | Modifiers.Command)) != 0;
}

/// <summary>A component that can have the keyboard.</summary>
public interface IFocus
{
    bool CanFocus => true;

    void OnFocus() { }

    void OnBlur() { }

    /// <returns>True when it used the key. Otherwise Tab and the arrows lead on to a neighbour.</returns>
    bool OnKey(KeyPress key) => false;

    /// <summary>True while it wants typed text.</summary>
    bool TakesText => false;

    void OnText(string text) { }

    /// <summary>Letters that an input method is still composing; "" when it ended.</summary>
    void OnComposing(string text, int caret) { }

    /// <summary>Where an input method shall show its choices, from the object's corner.</summary>
    SKRect CaretBox => default;
}

/// <summary>Keys that no focused component used, nearest to the focus first.</summary>
public interface IKeyListener
{
    /// <returns>True when it used the key.</returns>
    bool OnKey(KeyPress key);
}
