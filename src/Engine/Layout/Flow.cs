/*
 * Measures and places the children of a scene object by interchangeable rules: row, column, stack,
 * wrapping lines, grid and table columns. The flows keep nothing about the object they work on, so
 * one instance can serve many. SceneObject asks for widths and heights with its padding already
 * taken off, caches the answers, and calls Arrange when it is placed itself; Arrange places the
 * children, whose own flows then run in turn. Row, column and grid hand the sharing of length to
 * Share, which grows or squeezes parts. Arrange has to come to the same widths as the measuring
 * did, or the heights given before no longer fit.
 */
namespace Benchside.Engine;

/// <summary>A way to place children. Widths are asked first, then heights at those widths.</summary>
public abstract class Flow
{
    /// <summary>Below each other, as wide as the column.</summary>
    public static readonly Flow Column = new ColumnFlow();

    /// <summary>Side by side, in the middle of the height.</summary>
    public static readonly Flow Row = new RowFlow();

    /// <summary>On top of each other, each as large as the box unless it says otherwise.</summary>
    public static readonly Flow Stack = new StackFlow();

    /// <summary>Side by side, going on below when a line is full.</summary>
    public static readonly Flow Wrap = new WrapFlow();

    /// <summary>Cells of one width; rows are as high as their highest cell, those with a growing cell share what is left.</summary>
    public static Flow Grid(int columns) => new GridFlow(columns);

    /// <summary>
    /// The columns of a table, shared by its head and its rows: a width for each, 0 for one that takes what is left,
    /// -2 for one that takes two shares of it.
    /// </summary>
    public static Flow Columns(params float[] widths) => new ColumnsFlow(widths);

    /// <summary>
    /// The width the children would like, gaps included and padding left out; the object adds its
    /// padding and applies its own limits to the result.
    /// </summary>
    protected internal abstract float NaturalWidth(SceneObject o);

    /// <summary>
    /// Counted like the natural width, but from what the children can be squeezed to; the object
    /// caps the result at its natural width.
    /// </summary>
    protected internal abstract float LeastWidth(SceneObject o);

    /// <summary>
    /// The width is the room inside the padding. The object keeps the answers for the last two
    /// widths, so asking again while arranging is cheap.
    /// </summary>
    protected internal abstract float HeightAt(SceneObject o, float width);

    /// <summary>Places every child that is in the flow inside <paramref name="room"/>.</summary>
    protected internal abstract void Arrange(SceneObject o, SKRect room);

    /// <summary>The height to which it can be squeezed where a scrolling part lies inside.</summary>
    protected internal virtual float LeastHeight(SceneObject o, float width) => HeightAt(o, width);

    protected static IEnumerable<SceneObject> Flowing(SceneObject o) => o.Children.Where(child => child.IsInFlow);

    /// <summary>
    /// The measure may just as well be a height, as the stack uses it. Without children in the flow
    /// the result is 0.
    /// </summary>
    protected static float Widest(SceneObject o, Func<SceneObject, float> width)
    {
        float widest = 0;
        foreach (var child in o.Children)
            if (child.IsInFlow)
                widest = Math.Max(widest, width(child));
        return widest;
    }

    /// <summary>Places a child in a cell by its own wishes, or else by those of the flow.</summary>
    protected static void PlaceIn(SceneObject child, SKRect cell, Align across, Align down)
    {
        // What the child sets itself wins; the values passed in only fill the gaps.
        across = child.Across ?? across;
        down = child.Down ?? down;
        // A fixed width turns stretching off: the natural width then is that fixed width, cut to
        // the cell. A stretched child can still end up wider than the cell if its least allowed
        // width asks for it.
        float width = across == Align.Stretch && float.IsNaN(child.Width) ? child.LimitWidth(cell.Width) : Math.Min(child.NaturalWidth(), cell.Width);
        // The height is taken at the width just found, so the width has to be settled first.
        float height = down == Align.Stretch && float.IsNaN(child.Height) ? child.LimitHeight(cell.Height) : child.HeightAt(width);
        child.Place(SKRect.Create(Along(across, cell.Left, cell.Width, width), Along(down, cell.Top, cell.Height, height), width, height));
    }

    /// <summary>The width of a child that fills its room unless it says otherwise.</summary>
    protected static float WidthOf(SceneObject child, float width) =>
        (child.Across ?? Align.Stretch) == Align.Stretch && float.IsNaN(child.Width) ? child.LimitWidth(width) : Math.Min(child.NaturalWidth(), width);

    /// <summary>
    /// Stretch falls under the last case and begins at the start. With a size of 0 and the free
    /// length as room it gives the start of a whole group: 100 free gives 50 for Centre and 100 for
    /// End.
    /// </summary>
    protected static float Along(Align align, float start, float room, float size) => align switch
    {
        Align.Centre => start + (room - size) / 2,
        Align.End => start + room - size,
        _ => start,
    };

    /// <summary>
    /// Shares out a length: growing parts take what the others leave, by their weights; when there is too little, the
    /// largest parts give way first, so that a long name is shortened and not the number beside it.
    /// </summary>
    protected static void Share(Span<Part> parts, float room)
    {
        float used = 0, weight = 0;
        foreach (ref var part in parts)
        {
            // A growing part starts from its least, so that what it could take beyond that counts
            // as free. With 300 of room, a part of 100 and a growing one of least 40, 160 is free
            // and Grow runs.
            part.Size = part.Grow > 0 ? part.Least : part.Natural;
            used += part.Size;
            weight += part.Grow;
        }
        // When there is room over but nothing grows, the natural sizes stay and the caller decides
        // where the rest goes.
        float free = room - used;
        if (free > 0 && weight > 0)
            Grow(parts, room, weight);
        else if (free < 0)
            Squeeze(parts, room);
    }

    /// <summary>
    /// With 300 of room, a part of 60 that doesn't grow and two of weight 1, the first share is
    /// 120. If one of the two may be 80 at most, it is fixed there, and the other gets the
    /// remaining 160 in the next pass.
    /// </summary>
    private static void Grow(Span<Part> parts, float room, float weight)
    {
        // A part whose share is below its least or above its most keeps that; the others share the rest again.
        float rest = room;
        foreach (ref var part in parts)
        {
            // Only parts that don't grow are taken off here, so the rest is the full length for
            // the growing ones, not just what exceeds their least.
            part.IsFixed = part.Grow <= 0;
            if (part.IsFixed)
                rest -= part.Size;
        }
        // Each repeat fixes one more part, so this ends after at most one pass more than there are
        // growing parts.
        for (bool again = true; again && weight > 0;)
        {
            again = false;
            float share = Math.Max(0, rest) / weight;
            foreach (ref var part in parts)
            {
                if (part.IsFixed)
                    continue;
                // The upper limit is raised to the least, since Clamp throws when its limits are
                // crossed.
                part.Size = Math.Clamp(share * part.Grow, part.Least, Math.Max(part.Least, part.Most));
                // Comparing exactly is fine here: Clamp returns the value unchanged when it lies
                // within the limits.
                if (part.Size == share * part.Grow)
                    continue;
                part.IsFixed = again = true;
                rest -= part.Size;
                weight -= part.Grow;
                // Rest and weight have changed, so the share is out of date for the parts that
                // follow and must be worked out anew.
                break;
            }
        }
    }

    /// <summary>
    /// Sizes of 200, 80 and 50 in a room of 250 give a level of 120: only the first is cut. If even
    /// the least sizes don't fit, the level sinks to 0, each part gets its least and the sum
    /// exceeds the room.
    /// </summary>
    private static void Squeeze(Span<Part> parts, float room)
    {
        // All parts above a common level are cut down to it, but none below its least.
        float low = 0, high = 0;
        foreach (ref var part in parts)
            high = Math.Max(high, part.Size);
        // Halving 24 times narrows the level to about a sixteen-millionth of the largest size,
        // near the limit of what a float can tell apart.
        for (int i = 0; i < 24; i++)
        {
            float level = (low + high) / 2, used = 0;
            foreach (ref var part in parts)
                used += Math.Max(part.Least, Math.Min(part.Size, level));
            if (used > room)
                high = level;
            else
                low = level;
        }
        // The lower bound is used because its sum was found not to exceed the room, unless the
        // least sizes alone do.
        foreach (ref var part in parts)
            part.Size = Math.Max(part.Least, Math.Min(part.Size, low));
    }

    /// <summary>
    /// One child, or one row of a grid, along the direction that is shared out. Share reads the
    /// first four numbers and writes Size; IsFixed has a meaning only while Grow runs.
    /// </summary>
    protected struct Part
    {
        public float Natural, Least, Most, Grow, Size;
        public bool IsFixed;
    }
}

internal sealed class RowFlow : Flow
{
    /// <summary>
    /// Reused by all rows laid out on the same thread to save allocations. Its content holds only
    /// until the next call of Widths, which a nested row may make, so sizes are copied out before
    /// children are measured or placed.
    /// </summary>
    [ThreadStatic] private static Part[]? _parts;

    protected internal override float NaturalWidth(SceneObject o) => Sum(o, child => child.NaturalWidth());

    protected internal override float LeastWidth(SceneObject o) => Sum(o, child => child.LeastWidth());

    private static float Sum(SceneObject o, Func<SceneObject, float> width)
    {
        float sum = 0;
        int count = 0;
        foreach (var child in o.Children)
        {
            if (!child.IsInFlow)
                continue;
            sum += width(child);
            count++;
        }
        return sum + o.Gap * Math.Max(0, count - 1);
    }

    protected internal override float HeightAt(SceneObject o, float width) => Highest(o, width, (child, at) => child.HeightAt(at));

    protected internal override float LeastHeight(SceneObject o, float width) => Highest(o, width, (child, at) => child.LeastHeight(at));

    private static float Highest(SceneObject o, float width, Func<SceneObject, float, float> height)
    {
        // Shares the width out just as Arrange does, so each child is measured at the width it
        // will get.
        var sizes = Widths(o, width, out int count);
        // Measuring a child may use the shared array again.
        Span<float> widths = count <= 64 ? stackalloc float[count] : new float[count];
        for (int i = 0; i < count; i++)
            widths[i] = sizes[i].Size;
        float highest = 0;
        int at = 0;
        foreach (var child in o.Children)
            if (child.IsInFlow)
                highest = Math.Max(highest, height(child, widths[at++]));
        return highest;
    }

    protected internal override void Arrange(SceneObject o, SKRect room)
    {
        var sizes = Widths(o, room.Width, out int count);
        // Copied for the same reason as when measuring: HeightAt and Place below can lead into
        // rows further down that overwrite the shared array.
        Span<float> widths = count <= 64 ? stackalloc float[count] : new float[count];
        float free = room.Width - o.Gap * Math.Max(0, count - 1);
        for (int i = 0; i < count; i++)
            free -= widths[i] = sizes[i].Size;
        // Children that overflow begin at the left edge, except when centred: a negative rest then
        // moves them left, so that they stick out equally on both sides.
        float x = Along(o.AlignContent, room.Left, o.AlignContent == Align.Centre ? free : Math.Max(0, free), 0);
        int at = 0;
        foreach (var child in o.Children)
        {
            if (!child.IsInFlow)
                continue;
            float width = widths[at++];
            var down = child.Down ?? Align.Centre;
            float height = down == Align.Stretch && float.IsNaN(child.Height) ? child.LimitHeight(room.Height) : child.HeightAt(width);
            child.Place(SKRect.Create(x, Along(down, room.Top, room.Height, height), width, height));
            x += width + o.Gap;
        }
    }

    private static Part[] Widths(SceneObject o, float width, out int count)
    {
        count = 0;
        // Starting one gap below zero makes n children count n - 1 gaps; the negative value left
        // without children is cut off below.
        float gaps = -o.Gap;
        // First all that measures, since that may use the array for rows further down.
        foreach (var child in o.Children)
        {
            if (!child.IsInFlow)
                continue;
            // Called for its effect: it fills the child's caches for both least and natural width.
            // The loop that fills the array then reads cached values and no nested row can
            // overwrite it halfway.
            child.LeastWidth();
            gaps += o.Gap;
            count++;
        }
        // Checked after the measuring, since nested rows may have put a larger array here.
        if (_parts is null || _parts.Length < count)
            _parts = new Part[Math.Max(32, count * 2)];
        int at = 0;
        foreach (var child in o.Children)
            if (child.IsInFlow)
                _parts[at++] = new Part
                {
                    Natural = child.NaturalWidth(),
                    Least = child.Grow > 0 ? Math.Min(child.LeastWidth(), child.NaturalWidth()) : child.LeastWidth(),
                    Most = child.MaxWidth,
                    Grow = child.Grow,
                };
        // The array can be longer than needed and hold parts of other rows, so only the first
        // count entries are shared out.
        Share(_parts.AsSpan(0, count), width - Math.Max(0, gaps));
        return _parts;
    }
}

internal sealed class ColumnFlow : Flow
{
    protected internal override float NaturalWidth(SceneObject o) => Widest(o, child => child.NaturalWidth());

    protected internal override float LeastWidth(SceneObject o) => Widest(o, child => child.LeastWidth());

    protected internal override float HeightAt(SceneObject o, float width) => Sum(o, width, (child, at) => child.HeightAt(at));

    protected internal override float LeastHeight(SceneObject o, float width) => Sum(o, width, (child, at) => child.LeastHeight(at));

    /// <summary>
    /// Each child is measured at the width it takes in the column, which may be less than the full
    /// width.
    /// </summary>
    private static float Sum(SceneObject o, float width, Func<SceneObject, float, float> height)
    {
        float sum = 0;
        int count = 0;
        foreach (var child in o.Children)
        {
            if (!child.IsInFlow)
                continue;
            sum += height(child, WidthOf(child, width));
            count++;
        }
        return sum + o.Gap * Math.Max(0, count - 1);
    }

    protected internal override void Arrange(SceneObject o, SKRect room)
    {
        int count = 0;
        float natural = 0;
        bool grows = false;
        foreach (var child in o.Children)
        {
            if (!child.IsInFlow)
                continue;
            count++;
            natural += child.HeightAt(WidthOf(child, room.Width));
            grows |= child.Grow > 0;
        }
        if (count == 0)
            return;
        float free = room.Height - natural - o.Gap * (count - 1);
        // Sharing out is needed only when a child grows or the children are too high; the small
        // tolerance keeps rounding errors from setting it off.
        float[]? heights = grows || free < -0.01f ? Heights(o, room, count) : null;
        // Shared heights begin at the top, and AlignContent then has no effect.
        float y = heights is null ? Along(o.AlignContent, room.Top, o.AlignContent == Align.Centre ? free : Math.Max(0, free), 0) : room.Top;
        int at = 0;
        foreach (var child in o.Children)
        {
            if (!child.IsInFlow)
                continue;
            float width = WidthOf(child, room.Width);
            float height = heights?[at++] ?? child.HeightAt(width);
            // WidthOf stretches a child that names no alignment, so Start matters only if a limit
            // or a fixed width keeps it narrower than the column.
            child.Place(SKRect.Create(Along(child.Across ?? Align.Start, room.Left, room.Width, width), y, width, height));
            y += height + o.Gap;
        }
    }

    /// <summary>
    /// A child gives way only as far as its LeastHeight lies below its height, so when none does,
    /// the column overflows at the bottom.
    /// </summary>
    private static float[] Heights(SceneObject o, SKRect room, int count)
    {
        var parts = new Part[count];
        int at = 0;
        foreach (var child in o.Children)
        {
            if (!child.IsInFlow)
                continue;
            float width = WidthOf(child, room.Width);
            float natural = child.HeightAt(width);
            parts[at++] = new Part { Natural = natural, Least = child.LeastHeight(width), Most = child.MaxHeight, Grow = child.Grow };
        }
        Share(parts, room.Height - o.Gap * (count - 1));
        return Array.ConvertAll(parts, part => part.Size);
    }
}

/// <summary>
/// Children don't affect each other here: the box needs the largest of each measure, and each child
/// is placed in the whole room.
/// </summary>
internal sealed class StackFlow : Flow
{
    protected internal override float NaturalWidth(SceneObject o) => Widest(o, child => child.NaturalWidth());

    protected internal override float LeastWidth(SceneObject o) => Widest(o, child => child.LeastWidth());

    protected internal override float HeightAt(SceneObject o, float width) => Widest(o, child => child.HeightAt(WidthOf(child, width)));

    protected internal override float LeastHeight(SceneObject o, float width) => Widest(o, child => child.LeastHeight(WidthOf(child, width)));

    protected internal override void Arrange(SceneObject o, SKRect room)
    {
        foreach (var child in o.Children)
            if (child.IsInFlow)
                PlaceIn(child, room, Align.Stretch, Align.Stretch);
    }
}

internal sealed class WrapFlow : Flow
{
    protected internal override float NaturalWidth(SceneObject o) => Row.NaturalWidth(o);

    protected internal override float LeastWidth(SceneObject o) => Widest(o, child => child.LeastWidth());

    /// <summary>
    /// A dry run over a room without height: lines are broken and added up, but nothing is placed.
    /// </summary>
    protected internal override float HeightAt(SceneObject o, float width) => Walk(o, SKRect.Create(width, 0), false);

    protected internal override void Arrange(SceneObject o, SKRect room) => Walk(o, room, true);

    /// <summary>
    /// Measures and places with the same loop, so that lines break at the same children both times.
    /// Returns the height of all lines with the gaps between them.
    /// </summary>
    private static float Walk(SceneObject o, SKRect room, bool place)
    {
        var line = new List<SceneObject>();
        float x = 0, y = 0, highest = 0;
        void EndLine()
        {
            float at = room.Left + (o.AlignContent == Align.Start ? 0 : Along(o.AlignContent, 0, room.Width - Math.Max(0, x - o.Gap), 0));
            foreach (var child in place ? line : [])
            {
                float width = Math.Min(child.NaturalWidth(), room.Width);
                // The cell is as high as the line's highest child, known only once the line is
                // full, which is why placing waits until here.
                PlaceIn(child, SKRect.Create(at, room.Top + y, width, highest), Align.Start, Align.Centre);
                at += width + o.Gap;
            }
            line.Clear();
            y += highest + o.Gap;
            x = highest = 0;
        }
        foreach (var child in Flowing(o))
        {
            float width = Math.Min(child.NaturalWidth(), room.Width);
            // The first child of a line never breaks it, or an empty line would come before it.
            // The tolerance keeps a line whole that fits but for rounding.
            if (x > 0 && x + width > room.Width + 0.01f)
                EndLine();
            line.Add(child);
            x += width + o.Gap;
            highest = Math.Max(highest, child.HeightAt(width));
        }
        if (line.Count > 0)
            EndLine();
        // Takes off the gap after the last line; without children the result is 0.
        return Math.Max(0, y - o.Gap);
    }
}

internal sealed class GridFlow(int columns) : Flow
{
    /// <summary>
    /// A child that spans columns is brought down to one column first: 210 over two with a gap of
    /// 10 makes 100 for each. Three such columns then need 320.
    /// </summary>
    protected internal override float NaturalWidth(SceneObject o) =>
        Widest(o, child => (child.NaturalWidth() - o.Gap * (Spanned(child) - 1)) / Spanned(child)) * columns + o.Gap * (columns - 1);

    protected internal override float LeastWidth(SceneObject o) =>
        Widest(o, child => (child.LeastWidth() - o.Gap * (Spanned(child) - 1)) / Spanned(child)) * columns + o.Gap * (columns - 1);

    /// <summary>
    /// A span beyond the grid is cut to a full row. There must be at least one column, since Clamp
    /// throws otherwise.
    /// </summary>
    private int Spanned(SceneObject child) => Math.Clamp(child.Span, 1, columns);

    protected internal override float HeightAt(SceneObject o, float width)
    {
        var rows = Rows(o, width);
        return rows.Sum(row => row.Height) + o.Gap * Math.Max(0, rows.Count - 1);
    }

    protected internal override float LeastHeight(SceneObject o, float width)
    {
        var rows = Rows(o, width);
        return rows.Sum(row => row.Least()) + o.Gap * Math.Max(0, rows.Count - 1);
    }

    protected internal override void Arrange(SceneObject o, SKRect room)
    {
        var rows = Rows(o, room.Width);
        if (rows.Count == 0)
            return;
        // Rows are shared out like the children of a column: those that grow fill the height, and
        // all may shrink to their least when it is too small.
        var parts = rows.Select(row => new Part { Natural = row.Height, Least = row.Least(), Most = float.PositiveInfinity, Grow = row.Grow }).ToArray();
        Share(parts, room.Height - o.Gap * (rows.Count - 1));
        float cell = Cell(o, room.Width), y = room.Top;
        for (int i = 0; i < rows.Count; i++)
        {
            foreach (var (child, column, _) in rows[i].Cells)
            {
                int span = Spanned(child);
                // A spanning cell also covers the gaps between its columns.
                PlaceIn(child, SKRect.Create(room.Left + column * (cell + o.Gap), y, span * cell + (span - 1) * o.Gap, parts[i].Size),
                    Align.Stretch, Align.Stretch);
            }
            y += parts[i].Size + o.Gap;
        }
    }

    private float Cell(SceneObject o, float width) => Math.Max(0, (width - o.Gap * (columns - 1)) / columns);

    /// <summary>
    /// Fills rows in the order of the children and never goes back: with three columns and spans of
    /// 2, 2 and 1, the second child opens a new row, the third sits beside it, and the hole in the
    /// first row stays.
    /// </summary>
    private List<GridRow> Rows(SceneObject o, float width)
    {
        var rows = new List<GridRow>();
        float cell = Cell(o, width);
        // Counts as full from the start, so that the first child opens the first row.
        int column = columns;
        foreach (var child in Flowing(o))
        {
            int span = Spanned(child);
            if (column + span > columns)
            {
                rows.Add(new GridRow());
                column = 0;
            }
            var row = rows[^1];
            // The width the child will really take in its cell; it is kept with the cell so that
            // Least can measure at the same width.
            float room = WidthOf(child, span * cell + (span - 1) * o.Gap);
            row.Cells.Add((child, column, room));
            row.Height = Math.Max(row.Height, child.HeightAt(room));
            // The strongest growing cell decides for its row; weights in a row are not added up.
            row.Grow = Math.Max(row.Grow, child.Grow);
            column += span;
        }
        return rows;
    }

    private sealed class GridRow
    {
        public List<(SceneObject Child, int Column, float Width)> Cells { get; } = [];

        public float Height { get; set; }

        public float Grow { get; set; }

        /// <summary>
        /// Max throws on an empty list, but Rows adds a row only when it has a child to put in it.
        /// </summary>
        public float Least() => Cells.Max(cell => cell.Child.LeastHeight(cell.Width));
    }
}
