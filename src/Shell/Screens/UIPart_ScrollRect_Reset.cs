namespace Benchside.Shell;

/// <summary>Lies on a scrolling list that shall begin at its top whenever it is shown.</summary>
public sealed class UIPart_ScrollRect_Reset : Component
{
    public void SetToTop()
    {
        if (Object.Get<ScrollView>() is { } list)
            list.Position = 1;
    }

    protected override void OnEnabled() => SetToTop();

    /// <summary>All that lie below an object.</summary>
    public static void SetAllToTop(SceneObject o)
    {
        foreach (var part in o.All<UIPart_ScrollRect_Reset>())
            part.SetToTop();
    }
}
