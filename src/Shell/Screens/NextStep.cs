namespace Benchside.Shell;

/// <summary>
/// Every page and popup has one button that stands out. Enter and Space press it where nothing else has the keyboard, and
/// never one that lies behind something else.
/// </summary>
public static class NextStep
{
    /// <param name="place">Where the button is looked for.</param>
    /// <returns>True when it was one of these keys.</returns>
    public static bool Take(SceneObject place, KeyPress press)
    {
        if (press.Key is not (Key.Enter or Key.Space))
            return false;
        // A key that is held down would rush through everything.
        if (press.IsRepeat)
            return true;
        var canvas = Canvas.Of(place)!;
        canvas.Arrange();
        place.All<Button>(hiddenToo: false)
            .Find(button => button.IsInteractable && button.Object.Get<Panel>()?.Style == Theme.Box("main") && canvas.IsUncovered(button.Object))?.Click();
        return true;
    }
}
