namespace Benchside.Engine;

/// <summary>Does something when it is clicked, or when Enter or Space is pressed on it. Holding the key down presses it once.</summary>
public sealed class Button : Control, IPointerClick
{
    public event Action? Clicked;

    /// <summary>Its text, when it was built with one.</summary>
    public Text? Label { get; init; }

    /// <summary>Its icon, when it was built with one.</summary>
    public Image? Icon { get; init; }

    /// <summary>As if it had been clicked; nothing while it is greyed.</summary>
    public void Click()
    {
        if (IsInteractable && IsRunning)
            Raise(Clicked);
    }

    void IPointerClick.OnPointerClick(Pointer pointer)
    {
        if (pointer.Button == PointerButton.Left)
            Click();
    }

    public override bool OnKey(KeyPress press)
    {
        if (press.Key is not (Key.Enter or Key.Space))
            return false;
        if (!press.IsRepeat)
            Click();
        return true;
    }
}
