namespace Benchside.Screens;

/// <summary>What a table of players remembers. All its views share one, so that changing the view changes nothing else.</summary>
public sealed class BplayerListState
{
    /// <summary>Until the player sorts it himself.</summary>
    public BplayerOrder OrderAtFirst { get; init; } = BplayerOrder.Position;

    /// <summary>0 shows all at once.</summary>
    public int RowsPerPage { get; init; }

    public BplayerOrder? OrderKey { get; set; }

    public bool OrderAscending { get; set; } = true;

    public CBplayer? Selected { get; set; }

    /// <summary>From 0.</summary>
    public int Page { get; set; }
}

/// <summary>
/// A table of players that its heads sort. It keeps the order that the player chose when it is filled again. A click
/// chooses a row, a second one lets it go.
/// </summary>
public sealed class UIPart_Bplayer_List : VarnoBehaviour
{
    private readonly HashSet<CBplayer> danger = [];
    private IReadOnlyCollection<CBplayer> away = [];
    private List<ListedBplayer> players = [];
    private Routine? sorting;
    private Action<CBplayer?>? OnPlayerSelectedAction;

    public required ScrollList<ListedBplayer, UIPart_Bplayer_List_Row> Rows { get; init; }

    /// <summary>The buttons above the columns, and what each sorts by.</summary>
    public IReadOnlyList<(Button Button, BplayerOrder Order)> Heads { get; init; } = [];

    public BplayerListState State { get; init; } = new();

    /// <summary>A long list takes a few frames; until then it shows the order before.</summary>
    public bool IsSorting => sorting is { HasEnded: false };

    protected override void OnCreated()
    {
        base.OnCreated();
        foreach (var (button, order) in Heads)
            button.Clicked += () => OrderPlayersBy(order);
    }

    /// <param name="shown">Null empties the table, and nobody is told.</param>
    /// <param name="onSelected">Hears null when the choice is taken back.</param>
    /// <param name="sortListOnLoad">Else they stay as they come, and whoever was chosen stays chosen.</param>
    /// <param name="lent">Those of them who play elsewhere: they stand at the foot, however the table is sorted.</param>
    public void Setup(IReadOnlyList<CBplayer>? shown, Action<CBplayer?>? onSelected = null, Action? onLoaded = null, bool sortListOnLoad = true,
        IReadOnlyCollection<CBplayer>? lent = null)
    {
        sorting?.Stop();
        danger.Clear();
        (away, OnPlayerSelectedAction) = (lent ?? [], onSelected);
        players = [.. (shown ?? []).Select(player => new ListedBplayer(player))];
        if (sortListOnLoad)
        {
            State.Selected = null;
            Sort(State.OrderKey ?? State.OrderAtFirst, Loaded);
        }
        else
        {
            DrawPlayersList();
            Loaded();
        }

        void Loaded()
        {
            if (shown is not null)
                onLoaded?.Invoke();
        }
    }

    /// <summary>The others stay where they are under the player's eyes.</summary>
    public void Remove(CBplayer bplayer)
    {
        players = players.FindAll(listed => listed.Player != bplayer);
        Rows.Items = players;
        if (State.Selected != bplayer)
            return;
        State.Selected = null;
        OnPlayerSelectedAction?.Invoke(null);
    }

    /// <summary>The same order a second time turns it round.</summary>
    public void OrderPlayersBy(BplayerOrder order)
    {
        (State.OrderAscending, State.OrderKey) = (State.OrderKey != order || !State.OrderAscending, order);
        if (order.HasValue is { } hasValue && !players.Exists(hasValue))
            MarkHeads();
        else
            Sort(order, null);
    }

    private void Sort(BplayerOrder order, Action? done)
    {
        sorting?.Stop();
        bool isAscending = State.OrderAscending;
        int Compare(ListedBplayer a, ListedBplayer b) =>
            away.Count > 0 && away.Contains(a.Player) is var isAway && isAway != away.Contains(b.Player) ? (isAway ? 1 : -1) : isAscending ? order.Compare(a, b)
                : order.Compare(b, a);
        sorting = StartRoutine(SteppedSort.Sort(players, Compare, sorted =>
        {
            players = sorted;
            DrawPlayersList();
            done?.Invoke();
        }), whileHidden: true);
    }

    /// <summary>Shows the present page from its top.</summary>
    public void DrawPlayersList()
    {
        MarkHeads();
        Rows.Items = State.RowsPerPage == 0 ? players : [.. players.Skip(State.Page * State.RowsPerPage).Take(State.RowsPerPage)];
        Rows.View.ScrollTo(0);
    }

    private void MarkHeads()
    {
        foreach (var (button, order) in Heads)
            button.Object.Get<Panel>()?.IsOn = order == State.OrderKey;
    }

    /// <summary>In the order in which they are shown.</summary>
    public CBplayer[] GetOrderedPlayers() => [.. players.Select(player => player.Player)];

    /// <param name="invokeClickCallback">Tells whoever listens, as a click does.</param>
    public void SelectBplayer_External(CBplayer? bplayer, bool invokeClickCallback)
    {
        if (bplayer is not null && !players.Exists(listed => listed.Player == bplayer))
        {
            if (invokeClickCallback)
                return;
            bplayer = null;
        }
        Select(State.Selected == bplayer ? null : bplayer);
        if (invokeClickCallback)
            OnPlayerSelectedAction?.Invoke(State.Selected);
    }

    /// <summary>Marks a player as chosen, without telling anybody; null for none.</summary>
    public void Select(CBplayer? bplayer)
    {
        State.Selected = bplayer;
        Rows.Refill();
    }

    /// <summary>Marks players who need a look. The next filling forgets them.</summary>
    public void SetDangerRows(IEnumerable<CBplayer>? bplayers)
    {
        danger.UnionWith(bplayers ?? []);
        Rows.Refill();
    }

    internal void Fill(UIPart_Bplayer_List_Row row, ListedBplayer player)
    {
        row.Setup(player, clicked => SelectBplayer_External(clicked.Player, true));
        row.Mark(player.Player == State.Selected, danger.Contains(player.Player));
    }
}
