/*
 * Groups rows into one bucket per key, each an array sorted by Order with spare room at its end.
 * Reading a key marks its bucket and wraps the live array with the count of that moment; Add and
 * Remove check that mark to decide whether to move to a new array first. Place finds positions by
 * binary search, which relies on a row's Order staying the same while it is indexed.
 */
namespace Benchside.Database;

/// <summary>
/// Finds the rows with a value in a column, in row order. What was handed out is never written over: rows join behind
/// its end, and the first other change after that makes a new array.
/// </summary>
internal sealed class RowIndex<T>(int column) where T : DaoRow
{
    private readonly Dictionary<long, Bucket> _buckets = [];

    private sealed class Bucket
    {
        public T[] Items = new T[4];
        public int Count;
        public bool IsHandedOut;
    }

    public Rows<T> this[long key]
    {
        get
        {
            if (!_buckets.TryGetValue(key, out var bucket))
                return default;
            bucket.IsHandedOut = true;
            return new(bucket.Items, bucket.Count);
        }
    }

    public void Add(T row) => Add(row, row.Key(column));

    /// <summary>
    /// Looks under the key the row has now; once the column has changed, only the overload with the
    /// old key finds its bucket.
    /// </summary>
    public void Remove(T row) => Remove(row, row.Key(column));

    public void Add(T row, long key)
    {
        if (!_buckets.TryGetValue(key, out var bucket))
            _buckets[key] = bucket = new Bucket();
        int at = bucket.Count;
        if (at > 0 && bucket.Items[at - 1].Order > row.Order)
            at = Place(bucket, row.Order);
        bool isFull = bucket.Count == bucket.Items.Length;
        // Appending needs no copy, as readers stop at their own count, but an insertion would
        // shift rows they can see. A full array of 4 grows to 8.
        if (isFull || (at < bucket.Count && bucket.IsHandedOut))
            Copy(bucket, isFull ? bucket.Count * 2 : bucket.Items.Length);
        Array.Copy(bucket.Items, at, bucket.Items, at + 1, bucket.Count - at);
        bucket.Items[at] = row;
        bucket.Count++;
    }

    public void Remove(T row, long key)
    {
        if (!_buckets.TryGetValue(key, out var bucket))
            return;
        int at = Place(bucket, row.Order);
        if (at == bucket.Count || bucket.Items[at] != row)
            return;
        if (bucket.Count == 1)
        {
            _buckets.Remove(key);
            return;
        }
        // Needed even for the last row: clearing its slot would empty it for readers as well.
        if (bucket.IsHandedOut)
            Copy(bucket, bucket.Items.Length);
        Array.Copy(bucket.Items, at + 1, bucket.Items, at, bucket.Count - at - 1);
        bucket.Items[--bucket.Count] = null!;
    }

    private static void Copy(Bucket bucket, int length)
    {
        var items = new T[length];
        Array.Copy(bucket.Items, items, bucket.Count);
        (bucket.Items, bucket.IsHandedOut) = (items, false);
    }

    /// <summary>
    /// The first position whose Order is not lower, or Count if there is none: among 2, 5 and 9,
    /// order 5 gives 1 and order 10 gives 3.
    /// </summary>
    private static int Place(Bucket bucket, long order)
    {
        int low = 0, high = bucket.Count;
        while (low < high)
        {
            int middle = (low + high) / 2;
            if (bucket.Items[middle].Order < order)
                low = middle + 1;
            else
                high = middle;
        }
        return low;
    }
}
