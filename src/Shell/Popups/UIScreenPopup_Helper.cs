namespace Benchside.Shell;

/// <summary>Lets a panel of a screen come and go like a popup.</summary>
public sealed class UIScreenPopup_Helper : VarnoBehaviour, IKeyListener
{
    [GetDependency] private readonly Module_Audio? module_Audio = null;

    private AnimationByScript_Popup_Open? animationOpen;
    private AnimationByScript_Popup_Close? animationClose;
    private Action? opened, closed;
    private Button? wayOut;

    /// <param name="escape">The button that Escape presses; null for none.</param>
    public void OnShow(Action? OnAnimationEnded_Open, Button? escape)
    {
        (opened, wayOut) = (OnAnimationEnded_Open, escape);
        Object.Active = true;
        // Keys are for the panel now.
        Canvas.Of(Object)?.Focus(null);
        animationClose?.Stop();
        animationOpen ??= new(Object, () =>
        {
            opened?.Invoke();
            UIPart_ScrollRect_Reset.SetAllToTop(Object);
        });
        animationOpen.Play();
        Play(AudioType.Popup_Open_General);
    }

    public void OnHide(Action? OnAnimationEnded_Close)
    {
        (closed, wayOut) = (OnAnimationEnded_Close, null);
        animationOpen?.Stop();
        animationClose ??= new(Object, () =>
        {
            Object.Active = false;
            closed?.Invoke();
        });
        animationClose.Play();
        Play(AudioType.Popup_Close);
    }

    bool IKeyListener.OnKey(KeyPress press)
    {
        if (press.Key != Key.Escape || wayOut is null)
            return false;
        wayOut.Click();
        return true;
    }

    private void Play(AudioType sound)
    {
        if (module_Audio.Exists())
            module_Audio.Sound2D_Play(sound);
    }
}
