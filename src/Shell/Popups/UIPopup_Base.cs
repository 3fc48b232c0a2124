using System.Collections;

namespace Benchside.Shell;

/// <summary>Base of every popup. <see cref="Module_Popups"/> creates it when it is first shown and then keeps it.</summary>
public abstract class UIPopup_Base : VarnoBehaviour, IKeyListener
{
    [GetDependency] private readonly Module_Audio? module_Audio = null;
    [GetDependency] protected readonly Module_Popups module_Popups = null!;

    private AnimationByScript_Popup_Open? animationOpen;
    private AnimationByScript_Popup_Close? animationClose;
    private SceneObject? content;
    private int timesOpened;
    private bool isOpen;

    public UI_POPUP PopupType { get; private set; }

    /// <summary>None plays nothing.</summary>
    public AudioType AudioKey_Open { get; init; } = AudioType.Popup_Open_General;

    public AudioType AudioKey_Close { get; init; } = AudioType.Popup_Close;

    /// <summary>Plays while the popup is open; None leaves the main music.</summary>
    public AudioType Secondary_Music { get; init; }

    public bool HasAutoAnimation { get; init; } = true;

    public Button? Button_Close { get; init; }

    /// <summary>Escape presses it.</summary>
    protected virtual Button? WayBack => Button_Close;

    protected internal PopupData_Base? popupBaseData { get; private set; }

    /// <summary>Its module registers it, once it has its data.</summary>
    protected override void OnCreated() { }

    public override IEnumerator Init()
    {
        Object.Visible = false;
        content = Extensions.GetChildTransformWithTag(Object, AnimationByScript_Popup.Tag_Content);
        if (HasAutoAnimation)
        {
            animationOpen = new(Object, OnAnimationEnded_Open);
            animationClose = new(Object, OnAnimationEnded_Close);
        }
        if (Button_Close is not null)
            Button_Close.Clicked += OnButton_Close;
        OnInit();
        yield break;
    }

    public void SetData(UI_POPUP popupType, PopupData_Base? data) => (PopupType, popupBaseData) = (popupType, data);

    public void Open()
    {
        timesOpened++;
        isOpen = Object.Active = true;
        Listen(true);
        // Above any other that is open, also when it was created before that one.
        Object.SiblingIndex = int.MaxValue;
        // A key shall not press what lies behind.
        Canvas.Of(Object)?.Focus(null);
        if (module_Audio.Exists())
        {
            if (AudioKey_Open != AudioType.None)
                module_Audio.Sound2D_Play(AudioKey_Open);
            if (Secondary_Music != AudioType.None)
                module_Audio.SecondaryMusic_Play(Secondary_Music, true);
        }
        OnOpen();
        ULog.Log(this, ULogFilter.UI, "Open");
    }

    /// <summary>It becomes visible, also while it is still closing from before.</summary>
    public void EnableCanvas()
    {
        // One that found nothing to show has closed itself already.
        if (!isOpen)
            return;
        animationClose?.Stop();
        animationOpen?.Play();
        Object.Visible = true;
    }

    public void Close()
    {
        int before = timesOpened;
        isOpen = false;
        Listen(false);
        OnClose();
        // Whoever was told may have shown this very popup again, with the next message.
        if (timesOpened != before)
            return;
        if (module_Audio.Exists())
        {
            if (AudioKey_Close != AudioType.None)
                module_Audio.Sound2D_Play(AudioKey_Close);
            if (Secondary_Music != AudioType.None)
                module_Audio.SecondaryMusic_ReturnToMain();
        }
        animationOpen?.Stop();
        if (animationClose is null)
            OnAnimationEnded_Close();
        else
            animationClose.Play();
        module_Popups.CurrentPopup = null;
    }

    public virtual void OnButton_Close() => Close();

    /// <summary>Once in its life: find parts, connect buttons.</summary>
    protected abstract void OnInit();

    /// <summary>Every time: fill it from its data.</summary>
    protected abstract void OnOpen();

    protected abstract void OnClose();

    /// <summary>Its lists begin at their top.</summary>
    protected virtual void OnAnimationEnded_Open() => UIPart_ScrollRect_Reset.SetAllToTop(Object);

    /// <summary>A second click while it closes shall not answer twice; what lies behind stays covered.</summary>
    private void Listen(bool listens)
    {
        if (content.Exists())
            content.IsDeaf = !listens;
    }

    private void OnAnimationEnded_Close()
    {
        if (this.Exists())
            Object.Active = false;
    }

    /// <summary>Escape closes it where a button does, Enter presses the one that stands out; neither goes further.</summary>
    bool IKeyListener.OnKey(KeyPress press)
    {
        bool isClosing = content is { IsDeaf: true };
        if (press.Key != Key.Escape)
            return isClosing ? press.Key is Key.Enter or Key.Space : NextStep.Take(Object, press);
        if (!isClosing)
            WayBack?.Click();
        return true;
    }
}
