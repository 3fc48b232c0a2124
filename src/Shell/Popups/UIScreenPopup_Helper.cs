namespace Benchside.Shell;

/// <summary>Lets a panel of a screen come and go like a popup.</summary>
public sealed class UIScreenPopup_Helper : VarnoBehaviour, IKeyListener
{
    [GetDependency] private readonly Module_Audio? module_Audio = null;

    private AnimationByScript_Popup_Open? animationOpen;
    private AnimationByScript_Popup_Close? animationClose;
    private Action? opened, closed;

    public void OnShow(Action? OnAnimationEnded_Open)
    {
        opened = OnAnimationEnded_Open;
        Object.Active = true;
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
        closed = OnAnimationEnded_Close;
        animationOpen?.Stop();
        animationClose ??= new(Object, () =>
        {
            Object.Active = false;
            closed?.Invoke();
        });
        animationClose.Play();
        Play(AudioType.Popup_Close);
    }

    /// <summary>As with a popup: Escape closes it where a button does, and no key reaches the page behind it.</summary>
    bool IKeyListener.OnKey(KeyPress press)
    {
        if (press.Key != Key.Escape)
            return NextStep.Take(Object, press);
        Object.All<Button>(hiddenToo: false).Find(button => button.Icon?.Picture == Icons.Get("close"))?.Click();
        return true;
    }

    private void Play(AudioType sound)
    {
        if (module_Audio.Exists())
            module_Audio.Sound2D_Play(sound);
    }
}
