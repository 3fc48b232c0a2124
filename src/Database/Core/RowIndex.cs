namespace Benchside.Database;

/// <summary>
/// Finds the rows with a value in a column, in row order. What was handed out is never written over: rows join behind
/// its end, and any other change makes a new array.
/// </summary>
internal sealed class RowIndex<T>(int column) where T : DaoRow
{
    private readonly Dictionary<long, Bucket> _buckets = [];

    private sealed class Bucket
    {
        public T[] Items = new T[4];
        public int Count;
    }

    public Rows<T> this[long key] => _buckets.TryGetValue(key, out var bucket) ? new(bucket.Items, bucket.Count) : default;

    public void Add(T row) => Add(row, row.Key(column));

    public void Remove(T row) => Remove(row, row.Key(column));

    public void Add(T row, long key)
    {
        if (!_buckets.TryGetValue(key, out var bucket))
            _buckets[key] = bucket = new Bucket();
        int at = bucket.Count;
        if (at > 0 && bucket.Items[at - 1].Order > row.Order)
            at = Place(bucket, row.Order);
        if (at < bucket.Count || bucket.Count == bucket.Items.Length)
        {
            var items = new T[bucket.Count == bucket.Items.Length ? bucket.Count * 2 : bucket.Items.Length];
            Array.Copy(bucket.Items, items, at);
            Array.Copy(bucket.Items, at, items, at + 1, bucket.Count - at);
            bucket.Items = items;
        }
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
        var items = new T[bucket.Items.Length];
        Array.Copy(bucket.Items, items, at);
        Array.Copy(bucket.Items, at + 1, items, at, bucket.Count - at - 1);
        bucket.Items = items;
        bucket.Count--;
    }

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
