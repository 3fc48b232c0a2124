using System.Collections;

namespace Benchside.Shell;

/// <summary>
/// Opens or closes a screen or popup. Built once for each and played any number of times, in real time. It runs on the
/// update module, so it goes on while its object is switched off.
/// </summary>
public abstract class AnimationByScript_Base(Action? onEnd) : VarnoClass
{
    [GetDependency] private readonly Module_Update module_Update = null!;
    [GetDependency] private readonly Configuration_General configuration_General = null!;

    private Routine? animationroutine;

    public void Play() => animationroutine = module_Update.StartRoutine(PlayAsync());

    /// <summary>Leaves the parts where they are; the end action doesn't run.</summary>
    public void Stop() => animationroutine?.Stop();

    /// <summary>Seconds; 0 when there is nothing to move.</summary>
    protected abstract float Duration(Configuration_UI configuration);

    /// <param name="remaining">From 1 at the start to 0 at the end.</param>
    protected abstract void Show(float remaining);

    private IEnumerator PlayAsync()
    {
        float duration = Duration(configuration_General.UI);
        for (float remaining = duration; remaining > 0; remaining -= Clock.RealDelta)
        {
            Show(remaining / duration);
            yield return null;
        }
        Show(0);
        onEnd?.Invoke();
    }
}

/// <summary>A curtain over the screen's content, which is there only while it moves.</summary>
public abstract class AnimationByScript_Screen(SceneObject baseObject, Action? onEnd) : AnimationByScript_Base(onEnd)
{
    public const string Tag_Courtine = "AnimationByScript_Screen_Courtine";

    private readonly SceneObject? curtain = Extensions.GetChildTransformWithTag(baseObject, Tag_Courtine, true);

    protected override float Duration(Configuration_UI configuration) => curtain is null ? 0 : configuration.Screen_OpenWaitTime;

    protected void Draw(float opacity, bool isMoving)
    {
        if (!curtain.Exists())
            return;
        curtain.Opacity = opacity;
        curtain.Active = isMoving;
    }
}

public sealed class AnimationByScript_Screen_Open(SceneObject baseObject, Action? onEnd) : AnimationByScript_Screen(baseObject, onEnd)
{
    protected override void Show(float remaining) => Draw(remaining, remaining > 0);
}

public sealed class AnimationByScript_Screen_Close(SceneObject baseObject, Action? onEnd) : AnimationByScript_Screen(baseObject, onEnd)
{
    protected override void Show(float remaining) => Draw(1 - remaining, remaining > 0);
}

/// <summary>A window that grows out of nothing, or shrinks back, while the panel behind it darkens or clears.</summary>
public abstract class AnimationByScript_Popup : AnimationByScript_Base
{
    public const string Tag_BackPanel = "AnimationByScript_Popup_BackPanel", Tag_Content = "AnimationByScript_Popup_Content";

    private readonly SceneObject? backPanel, content;

    protected AnimationByScript_Popup(SceneObject baseObject, Action? onEnd, bool warns) : base(onEnd)
    {
        SceneObject? Find(string tag)
        {
            var part = Extensions.GetChildTransformWithTag(baseObject, tag);
            if (part is null && warns)
                ULog.Log(ULogFilter.UI, $"{GetType().Name} => ({baseObject.Name}) No child gameobject found with tag [{tag}]");
            return part;
        }
        (backPanel, content) = (Find(Tag_BackPanel), Find(Tag_Content));
    }

    protected override float Duration(Configuration_UI configuration) => configuration.Popup_OpenWaitTime;

    /// <param name="size">From 0 (gone) to 1 (open).</param>
    protected void Draw(float size)
    {
        if (backPanel.Exists())
            backPanel.Opacity = size;
        if (content.Exists())
            content.Scale = new(size, size);
    }
}

/// <summary>Fast at first, slower towards the end.</summary>
public sealed class AnimationByScript_Popup_Open(SceneObject baseObject, Action? onEnd) : AnimationByScript_Popup(baseObject, onEnd, true)
{
    protected override void Show(float remaining) => Draw(1 - remaining * remaining);
}

/// <summary>The opening backwards.</summary>
public sealed class AnimationByScript_Popup_Close(SceneObject baseObject, Action? onEnd) : AnimationByScript_Popup(baseObject, onEnd, false)
{
    protected override void Show(float remaining) => Draw(remaining * remaining);
}
