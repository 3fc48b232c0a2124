namespace Benchside.Engine;

/// <summary>
/// A long list. It has rows only for what is in view: a row that scrolls out is filled again with the item that
/// comes in, so a thousand players cost as much as twenty.
/// </summary>
public sealed class ScrollList<TItem, TRow>(Template<TRow> template, Action<TRow, TItem> fill, float rowHeight, float gap = 0)
    : Widget, IListRows where TRow : Component
{
    private readonly SortedDictionary<int, TRow> _rows = [];
    private readonly Stack<TRow> _spare = new();
    private IReadOnlyList<TItem> _items = [];

    public required ScrollView View { get; init; }

    /// <summary>Shown while there are no items.</summary>
    public required Text Empty { get; init; }

    /// <summary>What it lists. Set it again, or call <see cref="Refill"/>, when something in it changed.</summary>
    public IReadOnlyList<TItem> Items
    {
        get => _items;
        set
        {
            _items = value;
            Refill();
        }
    }

    /// <summary>The rows in view, by the index of their item.</summary>
    public IReadOnlyDictionary<int, TRow> Rows => _rows;

    /// <summary>Every second row is a little lighter.</summary>
    public bool HasStripes { get; init; } = true;

    float IListRows.Height => Math.Max(0, _items.Count * Step - gap);

    private float Step => rowHeight + gap;

    protected override void OnCreated() => View.Moved += _ => Show();

    protected override void OnArranged() => Show();

    /// <summary>Fills the rows in view anew.</summary>
    public void Refill()
    {
        Empty.Object.Active = _items.Count == 0;
        foreach (var (index, row) in _rows.ToArray())
        {
            if (index < _items.Count)
                Fill(row, index);
            else
                PutAway(index);
        }
        Show();
        View.Content.Relayout();
    }

    /// <summary>Scrolls as little as needed to show an item, to the beginning of a row.</summary>
    public void Reveal(int index)
    {
        Canvas.Of(Object)?.Arrange();
        float top = index * Step, height = View.Window;
        if (top < View.Scrolled)
            View.ScrollTo(top);
        else if (top + rowHeight > View.Scrolled + height)
            View.ScrollTo(MathF.Ceiling((top + rowHeight - height) / Step - 0.01f) * Step);
    }

    private void Show()
    {
        if (Object.Stage is null || Object.Box.Height <= 0)
            return;
        int first = Math.Max(0, (int)(View.Scrolled / Step));
        int last = Math.Min(_items.Count - 1, (int)MathF.Ceiling((View.Scrolled + View.Window) / Step - 0.01f) - 1);
        foreach (int index in _rows.Keys.Where(index => index < first || index > last).ToArray())
            PutAway(index);
        bool isNew = false;
        for (int i = first; i <= last; i++)
        {
            if (_rows.ContainsKey(i))
                continue;
            isNew = true;
            var row = _spare.TryPop(out var spare) ? spare : template.Under(View.Content);
            _rows[i] = row;
            row.Object.Active = true;
            Fill(row, i);
        }
        foreach (var row in _spare)
            row.Object.Active = false;
        if (isNew)
            View.Content.Relayout();
    }

    private void PutAway(int index)
    {
        _rows.Remove(index, out var row);
        _spare.Push(row!);
    }

    private void Fill(TRow row, int index)
    {
        if (HasStripes && row.Object.Get<Panel>() is { } panel)
            panel.Ground = index % 2 == 1 ? "row" : null;
        Guard(() => fill(row, _items[index]));
    }

    void IListRows.Arrange(SKRect room)
    {
        foreach (var (index, row) in _rows)
            row.Object.Place(SKRect.Create(room.Left, room.Top + index * Step, room.Width, rowHeight));
    }
}

internal interface IListRows
{
    float Height { get; }

    void Arrange(SKRect room);
}

/// <summary>Leaves the places to the list.</summary>
internal sealed class ListFlow(Func<IListRows> rows) : Flow
{
    protected internal override float NaturalWidth(SceneObject o) => Widest(o, child => child.NaturalWidth());

    protected internal override float LeastWidth(SceneObject o) => Widest(o, child => child.LeastWidth());

    protected internal override float HeightAt(SceneObject o, float width) => rows().Height;

    protected internal override void Arrange(SceneObject o, SKRect room) => rows().Arrange(room);
}
