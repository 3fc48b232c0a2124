namespace Benchside.Shell;

/// <summary>Lets a panel of a screen come and go like a popup.</summary>
public sealed class UIScreenPopup_Helper : VarnoBehaviour
{
    [GetDependency] private readonly Module_Audio? module_Audio = null;

    private AnimationByScript_Popup_Open? animationOpen;
    private AnimationByScript_Popup_Close? animationClose;
    private Action? opened, closed;

    public void OnShow(Action? OnAnimationEnded_Open)
    {
        opened = OnAnimationEnded_Open;
        Object.Active = true;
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

    private void Play(AudioType sound)
    {
        if (module_Audio.Exists())
            module_Audio.Sound2D_Play(sound);
    }
}
