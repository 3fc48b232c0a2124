namespace Benchside.Shell;

/// <summary>Base of the frames that stand around the screens of a scene. There is one for each scene.</summary>
public abstract class UIScene_Base : UIScreen_Base, IKeyListener
{
    [GetDependency] protected readonly Module_UI moduleUI = null!;
    [GetDependency] protected readonly Module_Popups modulePopups = null!;

    private bool _isAsked;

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

    /// <summary>For the scenes of a running game: what isn't saved is lost when the window closes.</summary>
    protected void AskBeforeClosing(bool asks)
    {
        if (asks)
            Device.AsksBeforeClosing = AskToClose;
        else if (Device.AsksBeforeClosing == AskToClose)
            Device.AsksBeforeClosing = null;
    }

    /// <summary>Who closes the window again while he is asked means it.</summary>
    private bool AskToClose()
    {
        if (_isAsked)
            return false;
        _isAsked = true;
        modulePopups.ShowPopup_Confirmation(LocaleManager.getLiteral("_ui_common_close_message"), answer =>
        {
            _isAsked = false;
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
