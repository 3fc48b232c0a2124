namespace Benchside.Shell;

/// <summary>Lots that always fall the same for the same thing, on every machine.</summary>
internal struct Draw(long id, int of)
{
    private ulong _state = (ulong)id * 0x9E3779B97F4A7C15 + (ulong)of * 0xD1B54A32D192ED03 + 0x632BE59BD9B4E019;

    public int Next(int count)
    {
        _state += 0x9E3779B97F4A7C15;
        ulong z = _state;
        z = (z ^ (z >> 30)) * 0xBF58476D1CE4E5B9;
        z = (z ^ (z >> 27)) * 0x94D049BB133111EB;
        return (int)((z ^ (z >> 31)) >> 33) % count;
    }

    public float Between(float from, float to) => from + (to - from) * Next(10000) / 10000f;

    public T Pick<T>(IReadOnlyList<T> from) => from[Next(from.Count)];

    public bool Chance(int percent) => Next(100) < percent;

    public static long Of(string name)
    {
        ulong hash = 14695981039346656037;
        foreach (char letter in name)
            hash = (hash ^ letter) * 1099511628211;
        return (long)(hash >> 1);
    }
}
