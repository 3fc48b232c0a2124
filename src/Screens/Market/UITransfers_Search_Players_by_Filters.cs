namespace Benchside.Screens;

/// <summary>Finds players anywhere in the world, on the market or not. On the way back the last search is still there.</summary>
public sealed class UITransfers_Search_Players_by_Filters : UITransfers_Page
{
    public required UITransfers_Search_Players_by_Filters_Parameters Form { get; init; }

    public required UITransfers_Search_Players_by_Filters_Results_List Results { get; init; }

    public required Button Button_Search { get; init; }

    protected override void OnInit() => Button_Search.Clicked += () => Results.Search(Team, Form.Submit());

    protected override void OnOpen()
    {
        Form.Setup(Team, GetScreenData<UIData>().commingFromBack);
        base.OnOpen();
    }

    protected override void Fill() => Results.Search(Team, Form.Searched);
}

/// <summary>Whom a search has found.</summary>
public sealed class UITransfers_Search_Players_by_Filters_Results_List : VarnoBehaviour
{
    private Routine? searching;
    private BplayerSearch? shown;

    public required UIPart_Bplayer_Toggle_List_Paginated player_toggle_List_Paginated { get; init; }

    public required Text Text_Count { get; init; }

    /// <summary>The search that is already shown stays on its page.</summary>
    public void Search(CTEAM myTeam, BplayerSearch search)
    {
        searching?.Stop();
        bool isNew = !ReferenceEquals(search, shown);
        shown = search;
        searching = StartRoutine(search.Find(myTeam, found =>
        {
            Text_Count.Value = LocaleManager.formatNumber(found.Count);
            player_toggle_List_Paginated.Setup(found, isNew);
        }));
    }
}
