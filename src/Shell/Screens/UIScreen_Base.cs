using System.Collections;

namespace Benchside.Shell;

/// <summary>
/// Base of every screen. <see cref="Module_UI"/> creates it when it is first asked for, then keeps it, and drives it:
/// request, <see cref="PreOpen"/>, tab group, <see cref="Open"/>, <see cref="Close"/>.
/// </summary>
public abstract class UIScreen_Base : VarnoBehaviour
{
    [GetDependency] private readonly Module_Audio? module_Audio = null;

    private AnimationByScript_Screen_Open? animationOpen;
    private AnimationByScript_Screen_Close? animationClose;
    private Configuration_Audio.AmbientType Ambient_Previous;
    private GameEvent_ShowUI? showEvent;

    public UI_TYPE UIType { get; private set; }

    /// <summary>Sounds and music; None plays nothing and leaves the main music.</summary>
    public AudioType AudioKey_Open { get; init; }

    public AudioType AudioKey_Close { get; init; }

    public AudioType Secondary_Music { get; init; }

    /// <summary>None leaves what is playing.</summary>
    public Configuration_Audio.AmbientType Ambient { get; init; }

    /// <summary>Key of the title, for a screen without a tab group.</summary>
    public string MainTitle { get; init; } = "";

    public bool HasAutoAnimation { get; init; } = true;

    public UIScreen_TabGroup? TabGroup { get; set; }

    // Set in PreOpen by a screen that shows the player's own club, or that belongs to the NBA or to college.
    public bool ForceTabGroup_MyTeam { get; set; }

    public bool ForceTabGroup_NBA { get; set; }

    public bool ForceTabGroup_NCAA { get; set; }

    /// <summary>Escape presses it. Null where the frame has the way back, or where there is none.</summary>
    public virtual Button? WayBack => null;

    /// <summary>Nobody goes to another page before he has been asked: see <see cref="AskToLeave"/>.</summary>
    public virtual bool HoldsBack => false;

    /// <param name="leave">Goes where he wanted to go. The page lets him go first.</param>
    public virtual void AskToLeave(Action leave) => leave();

    /// <summary>Its module registers it, once it has its request.</summary>
    protected override void OnCreated() { }

    protected override void OnDestroyed() => OnClose(true);

    public override IEnumerator Init()
    {
        Object.Visible = false;
        if (HasAutoAnimation)
        {
            animationOpen = new(Object, OnAnimationEnded_Open);
            animationClose = new(Object, OnAnimationEnded_Close);
        }
        OnInit();
        yield break;
    }

    public void Internal_Init(GameEvent_ShowUI request) => (showEvent, UIType) = (request, request.uiType);

    /// <summary>The data that it was opened with. Data of another class are replaced by empty ones, for good.</summary>
    public T GetScreenData<T>() where T : UIData, new()
    {
        if (showEvent?.data is T data)
            return data;
        var made = new T { commingFromBack = showEvent?.data?.commingFromBack ?? false };
        string problem = showEvent?.data switch
        {
            null => $"screen opening and expecting {typeof(T).Name} but null was found",
            var other when typeof(T).IsSubclassOf(other.GetType()) => "Sub-Sub classes of UIData are not allowed! will never be properly casted",
            _ => $"screen opening and expecting {typeof(T).Name}",
        };
        ULog.Log(this, ULogFilter.UI, "SUPER WARNING! " + problem);
        if (showEvent is not null)
            showEvent.data = made;
        return made;
    }

    /// <summary>Tells the frame's header what it shows.</summary>
    public virtual void SendTabHeaderInfo() => EventManager.TriggerEvent(new GameEvent_UITabInfo(this, TabGroup, showEvent?.data,
        TabGroup?.MainText ?? MainTitle, ForceTabGroup_MyTeam, ForceTabGroup_NBA, ForceTabGroup_NCAA));

    public void Open()
    {
        SendTabHeaderInfo();
        Object.Active = true;
        OpenSections();
        OnOpen();
        Open_CheckAudio();
        ULog.Log(this, ULogFilter.UI, "Open");
    }

    /// <summary>It becomes visible.</summary>
    public void EnableCanvas()
    {
        // It may still be closing, when it is opened again with other data.
        animationClose?.Stop();
        animationOpen?.Play();
        Object.Visible = true;
    }

    public virtual void Close()
    {
        OnClose(false);
        Close_CheckAudio();
        if (animationClose is null)
        {
            OnAnimationEnded_Close();
            return;
        }
        animationOpen?.Stop();
        animationClose.Play();
    }

    /// <summary>Once in its life: find parts, connect buttons.</summary>
    protected abstract void OnInit();

    /// <summary>Every time: fill it from its data.</summary>
    protected abstract void OnOpen();

    protected abstract void OnClose(bool isBeingDestroyed);

    /// <summary>Before it opens: complete the data, choose the kind of tab group.</summary>
    public virtual void PreOpen() { }

    /// <summary>For screens made of sections: they open before the screen itself.</summary>
    protected virtual void OpenSections() { }

    protected virtual void OnAnimationEnded_Open() { }

    private void OnAnimationEnded_Close()
    {
        if (!this.Exists())
            return;
        Object.Active = false;
        Object.Visible = false;
    }

    private void Open_CheckAudio()
    {
        if (!module_Audio.Exists())
            return;
        if (AudioKey_Open != AudioType.None)
            module_Audio.Sound2D_Play(AudioKey_Open);
        if (Secondary_Music != AudioType.None)
            module_Audio.SecondaryMusic_Play(Secondary_Music, true);
        else
            module_Audio.SecondaryMusic_ReturnToMain();
        Ambient_Previous = module_Audio.CurrentAmbientType;
        if (Ambient != Configuration_Audio.AmbientType.None)
            module_Audio.Ambient_Play(Ambient);
    }

    private void Close_CheckAudio()
    {
        if (!module_Audio.Exists())
            return;
        if (AudioKey_Close != AudioType.None)
            module_Audio.Sound2D_Play(AudioKey_Close);
        module_Audio.Ambient_Play(Ambient_Previous);
    }
}
