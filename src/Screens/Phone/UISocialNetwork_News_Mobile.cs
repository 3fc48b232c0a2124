using System.Collections;

namespace Benchside.Screens;

/// <summary>The feed, and beside it what the player follows.</summary>
public sealed class UISocialNetwork_News_Mobile : UIScreen_Swipe
{
    public required UISocialNetwork_News_List socialNetwork_News_List { get; init; }

    public required UISocialNetwork_Follow socialNetwork_Follow { get; init; }

    public override void PreOpen()
    {
        sectionData = GetScreenData<UIData>();
        base.PreOpen();
    }

    protected override void OnInit() { }

    protected override void OnOpen() { }

    protected override void OnClose(bool isBeingDestroyed) { }
}

/// <summary>Who has seen it has read all.</summary>
public sealed class UIScreen_Swipe_Section_SocialNetwork : UIScreen_Swipe_Section<UIData>
{
    [GetDependency] private readonly Manager_News manager_News = null!;

    public override void OnInitScreen() { }

    public override IEnumerator ShowSection(bool right, bool animate)
    {
        Object.Active = true;
        this.AutoFill();
        yield return base.ShowSection(right, animate);
        manager_News.ReadSocialNews_ALL();
    }
}
