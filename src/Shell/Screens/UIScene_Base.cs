using System.Collections;

namespace Benchside.Shell;

/// <summary>Base of the frames that stand around the screens of a scene. There is one for each scene.</summary>
public abstract class UIScene_Base : UIScreen_Base, IKeyListener
{
    [GetDependency] protected readonly Module_UI moduleUI = null!;
    [GetDependency] protected readonly Module_Popups modulePopups = null!;

    /// <summary>Seconds between two requests to close that don't come from one held key or one double click.</summary>
    private const double Pause = 1;

    [GetDependency] private readonly Manager_Data managerData = null!;

    private bool _isAsked;
    private double _lastRequest;

    /// <summary>The edges that the frame keeps for itself; screens take the room inside.</summary>
    public Edges ScreenMargins { get; init; }

    /// <summary>The first screen of the scene.</summary>
    public UI_TYPE InitialScreen { get; init; }

    bool IKeyListener.OnKey(KeyPress press) => OnKey(press);

    /// <summary>Hears the keys that nothing on the page wants.</summary>
    protected virtual bool OnKey(KeyPress press)
    {
        if (press.Key != Key.Escape)
            return NextStep.Take(Canvas.Of(Object)!.Object, press);
        if (!press.IsRepeat)
            (moduleUI.GetCurrentScreen()?.WayBack ?? WayBack)?.Click();
        return true;
    }

    public override IEnumerator Init()
    {
        bool isWaiting = Device.AsksBeforeClosing?.Target is UIScene_Base { _isAsked: true };
        Device.AsksBeforeClosing = AskToClose;
        yield return base.Init();
        // The player closed the window while one scene followed the other, and there was no page to ask him on.
        if (isWaiting && !AskToClose())
            Device.Quit();
    }

    /// <summary>Closing the window now would lose something.</summary>
    protected virtual bool HasUnsaved => managerData.HasUnsavedGame;

    /// <summary>What goes on by itself stands still while the player is asked.</summary>
    protected virtual void Halt(bool halts) { }

    /// <summary>Who closes the window again while he is asked means it.</summary>
    private bool AskToClose()
    {
        if (!HasUnsaved)
            return false;
        bool isRepeated = Clock.RealTime - _lastRequest < Pause;
        _lastRequest = Clock.RealTime;
        if (_isAsked)
            return isRepeated;
        _isAsked = true;
        // Between two scenes there is no page to ask on: the next one does it.
        if (!this.Exists())
            return true;
        Halt(true);
        modulePopups.ShowPopup_Confirmation(LocaleManager.getLiteral("_ui_common_close_message"), answer =>
        {
            _isAsked = false;
            Halt(false);
            if (answer)
                Device.Quit();
        });
        return true;
    }

    public virtual void ShowInitialScreen(UIData? uidata) =>
        EventManager.TriggerEvent(new GameEvent_ShowUI(InitialScreen, uidata, LoadingScreen.HideLoading));

    /// <summary>The overlay goes after the callback.</summary>
    public virtual void ShowInitialScreen(Action? Callback) => EventManager.TriggerEvent(new GameEvent_ShowUI(InitialScreen, null, () =>
    {
        Callback?.Invoke();
        LoadingScreen.HideLoading();
    }));
}
