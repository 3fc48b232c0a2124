namespace Benchside.Screens;

/// <summary>A row of dots: which section of a page, or which step of a wizard, is on show.</summary>
public sealed class UIPart_Swipe_Dots : VarnoBehaviour
{
    private readonly List<Toggle> pool_toggles = [];
    private readonly ToggleGroup group = new();

    public required Template<Toggle> toggleExample { get; init; }

    public override System.Collections.IEnumerator Init()
    {
        yield return base.Init();
        EventManager.AddListener<GameEvent_Swipe_Dots_Setup>(OnSetup);
        EventManager.AddListener<GameEvent_Swiped_Section>(OnSwiped);
        EventManager.AddListener<GameEvent_Swipe_Dots_Hide>(OnHide);
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        EventManager.RemoveListener<GameEvent_Swipe_Dots_Setup>(OnSetup);
        EventManager.RemoveListener<GameEvent_Swiped_Section>(OnSwiped);
        EventManager.RemoveListener<GameEvent_Swipe_Dots_Hide>(OnHide);
    }

    private void OnSetup(GameEvent_Swipe_Dots_Setup e)
    {
        while (pool_toggles.Count < e.numSections)
            pool_toggles.Add(Make(pool_toggles.Count));
        Show(e.numSections);
    }

    private void OnSwiped(GameEvent_Swiped_Section e) => pool_toggles.ElementAtOrDefault(e.activeSection)?.SetQuietly(true);

    private void OnHide(GameEvent_Swipe_Dots_Hide e) => Show(0);

    private void Show(int count)
    {
        for (int i = 0; i < pool_toggles.Count; i++)
            pool_toggles[i].Object.Active = i < count;
    }

    private Toggle Make(int index)
    {
        var dot = toggleExample.Under(Object);
        dot.Group = group;
        // As high as a thumb; were they as wide too, eight would leave no room for the page's title.
        dot.Object.MinWidth = dot.Object.Width;
        dot.Changed += isOn =>
        {
            if (isOn)
                EventManager.TriggerEvent(new GameEvent_Swipe_Dots_Changed(index));
        };
        return dot;
    }
}
