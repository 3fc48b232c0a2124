using System.Diagnostics;

namespace Benchside.Probe;

/// <summary>
/// Somebody in front of the real program: sees only what is on the screen, and has a pointer and a keyboard.
/// </summary>
internal sealed class Person(Stage stage, Canvas canvas, string folder)
{
    private const double FrameSeconds = 1 / 60.0, Patience = 60;

    /// <summary>Bars and fades take up to two seconds to settle.</summary>
    private const double SettleSeconds = 2;

    private int pictures;

    /// <summary>The longest work of one frame since the last picture, without days that were played.</summary>
    public double SlowestFrame { get; private set; }

    /// <summary>Looks at every picture that is taken; null = nobody does.</summary>
    public PictureCheck? Check { get; init; }

    /// <summary>The page that is open; null while another one comes.</summary>
    public UIScreen_Base? Screen => canvas.Object.All<Module_UI>().FirstOrDefault()?.GetCurrentScreen() is { Object.Visible: true } screen ? screen : null;

    public void Wait(double seconds)
    {
        for (double t = 0; t < seconds; t += FrameSeconds)
            Frame();
    }

    /// <exception cref="TimeoutException">It does not come.</exception>
    public void WaitFor(Func<bool> isSo, string what, double patience = Patience)
    {
        for (double t = 0; !isSo(); t += FrameSeconds)
        {
            if (t > patience)
                throw new TimeoutException($"{what} does not come");
            Frame();
        }
    }

    /// <summary>Waits until a button with that text can be pressed, and presses it.</summary>
    /// <param name="text">A text key, or the text itself.</param>
    public void Press(string text)
    {
        Control? found = null;
        WaitFor(() => (found = Find(text)) is not null, $"'{LocaleManager.getLiteral(text)}'");
        Press(found!);
    }

    public void Press(Control control)
    {
        canvas.Click(control.Object);
        Frame();
    }

    /// <summary>A quick drag of the thumb across the page.</summary>
    /// <param name="way">In widths of the screen; below 0 towards the next section.</param>
    public void Swipe(float way) => Drag(0.55f - way / 2, 0.6f, way, 0);

    /// <summary>On phones a button stands for the tabs of a page: opens one after the other, and the first one again.</summary>
    /// <returns>A name for each of them, while it is open.</returns>
    public static IEnumerable<string> TurnTabs(Canvas canvas)
    {
        foreach (var selector in canvas.Object.All<UIPart_Tabs_Selector>(hiddenToo: false))
        {
            var first = selector.Tabs.First(tab => tab.Value);
            foreach (var tab in selector.Tabs.Where(tab => tab != first && tab.Object.Active))
            {
                tab.Value = true;
                yield return $"tab{selector.Tabs.ToList().IndexOf(tab) + 1}";
            }
            first.Value = true;
        }
    }

    /// <inheritdoc cref="TurnTabs(Canvas)"/>
    public IEnumerable<string> TurnTabs() => TurnTabs(canvas);

    /// <summary>Pulls up what lies below the last area at the left edge.</summary>
    public void ShowMoreAreas() => Drag(0.04f, 0.9f, 0, -0.8f);

    /// <param name="left">Where it begins, in widths of the screen.</param>
    /// <param name="top">The same in heights.</param>
    /// <param name="across">How far it goes.</param>
    /// <param name="down">The same in heights.</param>
    private void Drag(float left, float top, float across, float down)
    {
        const int frames = 5;
        var (width, height) = (canvas.Size.Width, canvas.Size.Height);
        canvas.PointerMove(width * left, height * top);
        canvas.PointerDown();
        for (int i = 1; i <= frames; i++)
        {
            canvas.PointerMove(width * (left + across * i / frames), height * (top + down * i / frames));
            Frame();
        }
        canvas.PointerUp();
        canvas.PointerLeave();
        Wait(0.5);
    }

    /// <summary>The button with that text, if it is there and can be pressed.</summary>
    public Control? Find(string text)
    {
        string said = LocaleManager.getLiteral(text);
        return See<Control>().Find(control =>
            control.Object.All<Text>(hiddenToo: false).Exists(label => string.Equals(label.Value, said, StringComparison.OrdinalIgnoreCase)));
    }

    /// <summary>The button that only has that icon.</summary>
    public Control? FindIcon(string icon) =>
        See<Control>().Find(control => control is Button { Label: null, Icon.Picture: { } picture } && picture == Icons.Get(icon));

    /// <summary>The button that stands out, if it can be pressed now.</summary>
    public Control? NextStep() => See<Control>().Find(control => control.Object.Get<Panel>()?.Style == Theme.Box("main"));

    /// <summary>All of a kind that can be reached with the pointer, in display order.</summary>
    public List<T> See<T>() where T : Control => canvas.Object.All<T>(hiddenToo: false).FindAll(IsReached);

    public void Type(TextField field, string text)
    {
        Press(field);
        canvas.TextInput(text);
        Frame();
    }

    public void Key(Key key)
    {
        canvas.KeyDown(key);
        Frame();
    }

    /// <summary>Keeps what is seen, unless told otherwise once everything has settled.</summary>
    public void Photograph(string name, double after = SettleSeconds)
    {
        // The pointer rests where it explains nothing.
        canvas.PointerLeave();
        Wait(after);
        string file = $"{++pictures:00}-{name}.png";
        canvas.Save(Path.Combine(folder, file), canvas.Scale);
        Console.WriteLine($"{file,-40} slowest frame {SlowestFrame:0} ms");
        Check?.Tell(name);
        SlowestFrame = 0;
    }

    private void Frame()
    {
        long start = Stopwatch.GetTimestamp();
        stage.Frame(FrameSeconds);
        canvas.Arrange();
        if (!LoadingScreen.IsOpen())
            SlowestFrame = Math.Max(SlowestFrame, Stopwatch.GetElapsedTime(start).TotalMilliseconds);
    }

    private bool IsReached(Control control)
    {
        if (!control.IsRunning || !control.IsInteractable || control.Object.CanvasBox is not { Width: > 0, Height: > 0 } box)
            return false;
        canvas.PointerMove(box.MidX, box.MidY);
        for (var o = canvas.Pointer.Over; o is not null; o = o.Parent)
            if (o == control.Object)
                return true;
        return false;
    }
}
