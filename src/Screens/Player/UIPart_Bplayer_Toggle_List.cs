namespace Benchside.Screens;

/// <summary>
/// The same players under several sets of columns. Who changes the view keeps order, page and choice; whoever is chosen
/// is told to the page by <see cref="GameEvent_Bplayer_Selected"/>.
/// </summary>
public class UIPart_Bplayer_Toggle_List : VarnoBehaviour
{
    private IReadOnlyList<CBplayer> players = [];
    private IReadOnlyCollection<CBplayer> players_Loaned = [];
    private Action? onListLoaded;
    private int _shown = -1;

    public required IReadOnlyList<Toggle> Toggles_List_Tabs { get; init; }

    /// <summary>One for each view, with its heads.</summary>
    public required IReadOnlyList<UIPart_Bplayer_List> UIPart_Bplayer_Lists { get; init; }

    /// <summary>What holds the table of each view, its heads included.</summary>
    public required IReadOnlyList<Component> Views { get; init; }

    public UIPart_Bplayer_List? ActivePlayersList => UIPart_Bplayer_Lists.ElementAtOrDefault(_shown);

    protected override void OnCreated()
    {
        base.OnCreated();
        for (int i = 0; i < Toggles_List_Tabs.Count; i++)
        {
            int tab = i;
            Toggles_List_Tabs[i].SetQuietly(i == 0);
            Toggles_List_Tabs[i].Changed += isOn =>
            {
                if (isOn)
                    OnToggleTabChanged(tab);
            };
        }
    }

    /// <summary>Nobody of the new players is chosen.</summary>
    /// <param name="lent">Those of them who play elsewhere.</param>
    /// <param name="preselected">The view to begin with, while the player has chosen none.</param>
    public void Setup(IReadOnlyList<CBplayer> shown, Action? onLoaded = null, IReadOnlyCollection<CBplayer>? lent = null, int preselected = 0)
    {
        (players, onListLoaded, players_Loaned) = (shown, onLoaded, lent ?? []);
        int tab = Toggles_List_Tabs.Index().LastOrDefault(toggle => toggle.Item.Value, (preselected, null!)).Index;
        Toggles_List_Tabs[tab].SetQuietly(true);
        Show(tab, sorts: true);
        Tell(null);
    }

    public void OnToggleTabChanged(int index)
    {
        bool isSorting = false;
        if (ActivePlayersList is { } before)
            (players, isSorting) = (before.GetOrderedPlayers(), before.IsSorting);
        Show(index, isSorting);
        if (isSorting)
            Tell(null);
    }

    private void Show(int index, bool sorts)
    {
        _shown = index;
        for (int i = 0; i < Views.Count; i++)
            Views[i].Object.Active = i == index;
        ActivePlayersList?.Setup(players, Tell, onListLoaded, sorts, players_Loaned);
    }

    private static void Tell(CBplayer? chosen) => EventManager.TriggerEvent(new GameEvent_Bplayer_Selected(chosen));
}

/// <summary>A long list of players, page by page.</summary>
public sealed class UIPart_Bplayer_Toggle_List_Paginated : UIPart_Bplayer_Toggle_List
{
    public const int MAX_ROWS = 50;

    private int maxIndex;

    public required BplayerListState State { get; init; }

    public required UIPart_Navigation_BinaryArrows Part_NavigationArrows { get; init; }

    public required Text Text_NavigationPage { get; init; }

    protected override void OnCreated()
    {
        base.OnCreated();
        Part_NavigationArrows.SetUp(() => ChangeListPageIndex(State.Page - 1), () => ChangeListPageIndex(State.Page + 1));
    }

    /// <param name="resetPagination">Else it stays on its page, where that still exists.</param>
    public void Setup(IReadOnlyList<CBplayer> shown, bool resetPagination)
    {
        maxIndex = Math.Max(0, shown.Count - 1) / MAX_ROWS;
        State.Page = resetPagination || State.Page > maxIndex ? 0 : State.Page;
        Setup(shown);
        RefreshControls();
    }

    private void ChangeListPageIndex(int page)
    {
        State.Page = Math.Clamp(page, 0, maxIndex);
        RefreshControls();
        ActivePlayersList?.DrawPlayersList();
    }

    private void RefreshControls()
    {
        Text_NavigationPage.Value = $"{State.Page + 1} / {maxIndex + 1}";
        Part_NavigationArrows.SetState(State.Page > 0, State.Page < maxIndex);
    }
}
