using System.Collections;

namespace Benchside.Shell;

/// <summary>One section of a <see cref="UIScreen_Swipe"/>.</summary>
public abstract class UIScreen_Swipe_Section_Base : VarnoBehaviour
{
    /// <summary>Leaves it out this time; set in <see cref="OnPreOpenScreen"/>.</summary>
    public bool removeSection { get; protected set; }

    public virtual void OnPreOpenScreen(UIData _data) { }

    public virtual void OnOpenScreen(UIData? _data) { }

    public virtual void OnCloseScreen() { }

    /// <param name="right">Towards the right: the way back to the first section.</param>
    public abstract IEnumerator ShowSection(bool right, bool animate);

    /// <inheritdoc cref="ShowSection"/>
    public abstract IEnumerator HideSection(bool right, bool animate);

    /// <summary>Once in its life.</summary>
    public abstract void OnInitScreen();
}

/// <typeparam name="T">The data it reads; it gets none of another class.</typeparam>
public abstract class UIScreen_Swipe_Section<T> : UIScreen_Swipe_Section_Base where T : UIData
{
    /// <summary>Slides in a second of game time.</summary>
    private const float Speed = 6;

    protected T? uiData { get; private set; }

    public override IEnumerator Init()
    {
        OnInitScreen();
        yield break;
    }

    public override void OnPreOpenScreen(UIData _data) => uiData = _data as T;

    public override void OnOpenScreen(UIData? _data) => uiData = _data as T;

    public override IEnumerator ShowSection(bool right, bool animate)
    {
        Object.Active = true;
        return Slide(animate, progress => (right ? -1 : 1) * (1 - progress));
    }

    public override IEnumerator HideSection(bool right, bool animate)
    {
        yield return Slide(animate, progress => (right ? 1 : -1) * progress);
        yield return null;
        if (this.Exists())
            Object.Active = false;
    }

    /// <param name="place">In widths of the screen; 0 = in the middle of it.</param>
    private IEnumerator Slide(bool animate, Func<float, float> place)
    {
        float width = Canvas.Of(Object)?.Size.Width ?? 0, time = 0, progress = 0;
        while (progress < 1 && this.Exists())
        {
            time += Clock.Delta;
            progress = animate ? Math.Min(Extensions.CubicEasing(Speed * time), 1) : 1;
            Object.Offset = new(place(progress) * width, 0);
            if (animate)
                yield return null;
        }
    }
}
