namespace Benchside.Engine;

/// <summary>
/// A window on a page whose cards were put into rows, columns and grids for a larger one. These keep their parts, but
/// here the cards flow below each other: two side by side where they are narrow, and a list never higher than the window.
/// </summary>
internal sealed class CardsFlow : Flow
{
    /// <summary>In a large window; what is wider there gets a line of its own here.</summary>
    private const float Narrow = 620;

    /// <summary>What took more of the width than this has nothing beside it here, either.</summary>
    private const float WholeWidth = 0.7f;

    /// <summary>The part of the window that a list needs at least, before the page scrolls to it.</summary>
    private const float LeastList = 0.75f;

    private readonly SceneObject page;
    private readonly HashSet<SceneObject> holders = [];
    private readonly Dictionary<SceneObject, float> composed = [];
    private readonly float narrow;

    public CardsFlow(SceneObject page, float composedWidth)
    {
        this.page = page;
        narrow = Math.Min(Narrow, composedWidth * WholeWidth);
        page.Place(SKRect.Create(composedWidth, composedWidth / 2));
        Loosen(page);
    }

    /// <summary>Whatever only holds cards gives up their places.</summary>
    private void Loosen(SceneObject holder)
    {
        holders.Add(holder);
        holder.Flow = new LooseFlow();
        foreach (var part in holder.Children)
        {
            composed[part] = part.Box.Width;
            if (part.Anchor is not null)
                continue;
            // In a stack only one of the alternatives is there at a time.
            if (IsPlain(part) && (part.Flow is RowFlow or ColumnFlow or GridFlow && part.Children.Any(HasCard)
                || part.Flow is StackFlow && part.Children.Count > 1 && part.Children.All(HasCard)))
                Loosen(part);
            else if (IsCard(part))
                part.Width = float.NaN;
        }
    }

    private static bool IsPlain(SceneObject o) => o.Components.OfType<Widget>().All(widget => widget is Panel panel && panel.Style == Theme.Box(""));

    private static bool IsCard(SceneObject o) => o.Get<Panel>() is { } panel && panel.Style == Theme.Box("card");

    private static bool HasCard(SceneObject o) => IsCard(o) || IsPlain(o) && o.Children.Any(HasCard);

    protected internal override float NaturalWidth(SceneObject o) => Cards(page).Select(card => card.NaturalWidth()).DefaultIfEmpty().Max();

    protected internal override float LeastWidth(SceneObject o) => 0;

    protected internal override float HeightAt(SceneObject o, float width) => Lay(width, float.PositiveInfinity).Height;

    protected internal override float LeastHeight(SceneObject o, float width) => 0;

    protected internal override void Arrange(SceneObject o, SKRect room)
    {
        var (places, height) = Lay(room.Width, room.Height);
        var whole = SKRect.Create(room.Left, room.Top, room.Width, Math.Max(room.Height, height));
        page.Place(whole);
        foreach (var holder in holders)
            if (holder != page && holder.IsInFlow)
                holder.Place(SKRect.Create(whole.Size));
        foreach (var place in places)
            PlaceIn(place.Card, place.Box, Align.Stretch, Align.Stretch);
    }

    private IEnumerable<SceneObject> Cards(SceneObject holder)
    {
        foreach (var part in Flowing(holder))
        {
            if (!holders.Contains(part))
            {
                // What only keeps parts away from each other isn't needed.
                if (part.Children.Count > 0 || !IsPlain(part))
                    yield return part;
                continue;
            }
            foreach (var card in Cards(part))
                yield return card;
        }
    }

    private (List<Cell> Places, float Height) Lay(float width, float window)
    {
        var cards = Cards(page).ToList();
        if (!float.IsFinite(window))
            return Lay(cards, width, window);
        float others = Lay(cards, width, 0).Height;
        float list = window - others >= window * LeastList ? window - others : window;
        var (places, height) = Lay(cards, width, list);
        if (height < window)
            Fill(places, height, window);
        return (places, Math.Max(height, window));
    }

    /// <summary>The last cards reach down to the foot of the page.</summary>
    private static void Fill(List<Cell> places, float height, float window)
    {
        for (int i = 0; i < places.Count; i++)
            if (places[i].Box.Bottom >= height - 0.5f && (IsCard(places[i].Card) || places[i].Card.Grow > 0))
                places[i] = places[i] with { Box = places[i].Box with { Bottom = window } };
    }

    /// <param name="list">The most that anything gets which scrolls by itself.</param>
    private (List<Cell> Places, float Height) Lay(List<SceneObject> cards, float width, float list)
    {
        var places = new List<Cell>();
        float half = (width - page.Gap) / 2, y = 0;
        float HeightOf(SceneObject card, float at) => Math.Max(card.LeastHeight(at), Math.Min(card.HeightAt(at), list));
        bool IsNarrow(SceneObject card) => composed.GetValueOrDefault(card) <= narrow && card.LeastWidth() <= half;
        for (int i = 0; i < cards.Count;)
        {
            var pair = cards.Skip(i).TakeWhile(IsNarrow).ToList();
            if (pair.Count < 2)
            {
                float height = HeightOf(cards[i], width);
                places.Add(new(cards[i], SKRect.Create(0, y, width, height)));
                y += height + page.Gap;
                i++;
                continue;
            }
            y = LayPairs(pair, places, y, half, HeightOf);
            i += pair.Count;
        }
        return (places, Math.Max(0, y - page.Gap));
    }

    /// <summary>Each below the shorter of two columns, which end together.</summary>
    private float LayPairs(List<SceneObject> cards, List<Cell> places, float top, float half, Func<SceneObject, float, float> heightOf)
    {
        float[] ends = [top, top];
        int[] lasts = [-1, -1];
        foreach (var card in cards)
        {
            int column = ends[0] <= ends[1] ? 0 : 1;
            float height = heightOf(card, half);
            lasts[column] = places.Count;
            places.Add(new(card, SKRect.Create(column * (half + page.Gap), ends[column], half, height)));
            ends[column] += height + page.Gap;
        }
        float end = ends.Max();
        foreach (int last in lasts)
            places[last] = places[last] with { Box = places[last].Box with { Bottom = end - page.Gap } };
        return end;
    }

    private readonly record struct Cell(SceneObject Card, SKRect Box);
}

/// <summary>Somebody else places the parts.</summary>
internal sealed class LooseFlow : Flow
{
    protected internal override float NaturalWidth(SceneObject o) => 0;

    protected internal override float LeastWidth(SceneObject o) => 0;

    protected internal override float HeightAt(SceneObject o, float width) => 0;

    protected internal override void Arrange(SceneObject o, SKRect room) { }
}
