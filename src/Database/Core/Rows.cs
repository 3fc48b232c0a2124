using System.Collections;

namespace Benchside.Database;

/// <summary>
/// Rows found by an index, in row order, as they were when asked for. Costs nothing to make; rows may be changed,
/// added and deleted while it is read.
/// </summary>
public readonly struct Rows<T> : IReadOnlyList<T> where T : DaoRow
{
    private readonly T[]? _items;

    internal Rows(T[]? items, int count) => (_items, Count) = (items, count);

    public int Count { get; }

    /// <summary>The first row; null when there is none.</summary>
    public T? First => Count > 0 ? _items![0] : null;

    /// <summary>The first that fits, or null. The general method of this name would put the rows on the heap.</summary>
    public T? FirstOrDefault(Predicate<T> fits)
    {
        foreach (var row in this)
            if (fits(row))
                return row;
        return null;
    }

    public T this[int index] => index < Count ? _items![index] : throw new ArgumentOutOfRangeException(nameof(index));

    public Enumerator GetEnumerator() => new(this);

    IEnumerator<T> IEnumerable<T>.GetEnumerator() => GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    public struct Enumerator(Rows<T> rows) : IEnumerator<T>
    {
        private int _at = -1;

        public readonly T Current => rows._items![_at];

        readonly object IEnumerator.Current => Current;

        public bool MoveNext() => ++_at < rows.Count;

        public void Reset() => _at = -1;

        public readonly void Dispose() { }
    }
}

/// <summary>The live row list of a table, in the order in which queries read and saves write it.</summary>
public sealed class DaoList<T> : IReadOnlyList<T> where T : DaoRow
{
    internal List<T> Items { get; } = [];

    public int Count => Items.Count;

    public T this[int index] => Items[index];

    public List<T>.Enumerator GetEnumerator() => Items.GetEnumerator();

    IEnumerator<T> IEnumerable<T>.GetEnumerator() => Items.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => Items.GetEnumerator();
}
