namespace Benchside.Screens;

/// <summary>
/// The same players under several sets of columns. Who changes the view keeps the order; whoever is chosen is told to
/// the page by <see cref="GameEvent_Bplayer_Selected"/>.
/// </summary>
public sealed class UIPart_Bplayer_Toggle_List : VarnoBehaviour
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

    /// <param name="lent">Those of them who play elsewhere.</param>
    /// <param name="preselected">The view to begin with, while the player has chosen none.</param>
    public void Setup(IReadOnlyList<CBplayer> shown, Action? onLoaded = null, IReadOnlyCollection<CBplayer>? lent = null, int preselected = 0)
    {
        (players, onListLoaded, players_Loaned) = (shown, onLoaded, lent ?? []);
        int tab = Toggles_List_Tabs.Index().LastOrDefault(toggle => toggle.Item.Value, (preselected, null!)).Index;
        Toggles_List_Tabs[tab].SetQuietly(true);
        Show(tab, sorts: true);
    }

    public void OnToggleTabChanged(int index)
    {
        if (ActivePlayersList is { } before)
            players = before.GetOrderedPlayers();
        Show(index, sorts: false);
    }

    private void Show(int index, bool sorts)
    {
        _shown = index;
        for (int i = 0; i < Views.Count; i++)
            Views[i].Object.Active = i == index;
        ActivePlayersList?.Setup(players, player => EventManager.TriggerEvent(new GameEvent_Bplayer_Selected(player)), onListLoaded, sorts, players_Loaned);
    }
}
