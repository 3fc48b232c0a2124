namespace Benchside.Screens;

/// <summary>
/// A table of players that its heads sort. It keeps the order that the player chose when it is filled again. A click
/// chooses a row, a second one lets it go.
/// </summary>
public sealed class UIPart_Bplayer_List : VarnoBehaviour
{
    private readonly HashSet<CBplayer> danger = [];
    private IReadOnlyCollection<CBplayer> away = [];
    private List<ListedBplayer> players = [];
    private BplayerOrder? orderKey;
    private bool orderAscending;
    private CBplayer? selected;
    private Action<CBplayer?>? OnPlayerSelectedAction;

    public required ScrollList<ListedBplayer, UIPart_Bplayer_List_Row> Rows { get; init; }

    /// <summary>The buttons above the columns, and what each sorts by.</summary>
    public IReadOnlyList<(Button Button, BplayerOrder Order)> Heads { get; init; } = [];

    protected override void OnCreated()
    {
        base.OnCreated();
        bool hidesRatings = DAO_creategame_setup.GetValue(N_CREATEGAME_SETUP_KEY.Hide_Level);
        foreach (var (button, order) in Heads)
            if (order == BplayerOrder.Average && hidesRatings)
                button.IsInteractable = false;
            else
                button.Clicked += () => OrderPlayersBy(order);
    }

    /// <param name="shown">Null empties the table, and nobody is told.</param>
    /// <param name="onSelected">Hears null when the choice is taken back.</param>
    /// <param name="sortListOnLoad">By position until the player has sorted the table; else they stay as they come.</param>
    /// <param name="lent">Those of them who play elsewhere: they stand at the foot, however the table is sorted.</param>
    public void Setup(IReadOnlyList<CBplayer>? shown, Action<CBplayer?>? onSelected = null, Action? onLoaded = null, bool sortListOnLoad = true, IReadOnlyCollection<CBplayer>? lent = null)
    {
        danger.Clear();
        away = lent ?? [];
        (selected, OnPlayerSelectedAction) = (null, onSelected);
        players = [.. (shown ?? []).Select(player => new ListedBplayer(player))];
        if (sortListOnLoad)
            Sort(orderKey is null ? BplayerOrder.Position : orderKey, orderKey is null || orderAscending);
        Rows.Items = players;
        Rows.View.ScrollTo(0);
        if (shown is not null)
            onLoaded?.Invoke();
    }

    /// <summary>The same order a second time turns it round.</summary>
    public void OrderPlayersBy(BplayerOrder order)
    {
        (orderAscending, orderKey) = (orderKey != order || !orderAscending, order);
        foreach (var (button, its) in Heads)
            button.Object.Get<Panel>()?.IsOn = its == order;
        if (order.HasValue is { } hasValue && !players.Exists(hasValue))
            return;
        Sort(order, orderAscending);
        Rows.Items = players;
    }

    private void Sort(BplayerOrder order, bool isAscending) =>
        players = [.. players.OrderBy(player => away.Contains(player.Player)).ThenBy(player => player, Comparer<ListedBplayer>.Create(isAscending ? order.Compare : (a, b) => order.Compare(b, a)))];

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
        selected = selected == bplayer ? null : bplayer;
        Rows.Refill();
        if (invokeClickCallback)
            OnPlayerSelectedAction?.Invoke(selected);
    }

    /// <summary>Marks a player as chosen, without telling anybody; null for none.</summary>
    public void Select(CBplayer? bplayer)
    {
        selected = bplayer;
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
        row.Mark(player.Player == selected, danger.Contains(player.Player));
    }
}
