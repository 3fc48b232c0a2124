using System.Numerics;

namespace Benchside.Engine;

/// <summary>
/// Hands out every random generator of the game, each by its name. They begin anew from the run's seed, a date and
/// their name, so that a season played twice from one seed is the same season, also across a save.
/// </summary>
public static class Randoms
{
    private static readonly Dictionary<string, RandomSource> Sources = [];
    private static readonly Lock Gate = new();

    static Randoms() => Statics.OnReset(() =>
    {
        lock (Gate)
            Sources.Clear();
        Seed = 1;
    });

    /// <summary>The run's seed: from the clock at each start and load of a game, or given on the command line.</summary>
    public static long Seed { get; private set; } = 1;

    public static void Begin(long seed)
    {
        Seed = seed;
        BeginDay(DateTime.MinValue);
    }

    /// <summary>Every generator starts anew for that day.</summary>
    public static void BeginDay(DateTime date)
    {
        lock (Gate)
            foreach (var (name, source) in Sources)
                source.Restart(Mix(name, date.Ticks));
        Today = date;
    }

    private static DateTime Today { get; set; }

    /// <summary>The generator of that name, the same object every time.</summary>
    public static RandomSource For(string name)
    {
        lock (Gate)
        {
            if (!Sources.TryGetValue(name, out var source))
                Sources[name] = source = new RandomSource(Mix(name, Today.Ticks));
            return source;
        }
    }

    /// <summary>A generator of its own for one match, whoever plays beside it. Fixtures keep their ids from season to season: the day is part of it.</summary>
    public static RandomSource ForMatch(long id) => new(Mix("match", id + Today.Ticks));

    private static ulong Mix(string name, long value)
    {
        ulong hash = 14695981039346656037;
        foreach (char c in name)
            hash = (hash ^ c) * 1099511628211;
        hash = (hash ^ (ulong)Seed) * 1099511628211;
        return (hash ^ (ulong)value) * 1099511628211;
    }
}

/// <summary>A small fast generator whose numbers never change with the version of the runtime.</summary>
public sealed class RandomSource
{
    private ulong _a, _b;

    public RandomSource(ulong seed) => Restart(seed);

    public void Restart(ulong seed)
    {
        _a = Scatter(ref seed);
        _b = Scatter(ref seed) | 1;
    }

    private static ulong Scatter(ref ulong state)
    {
        ulong z = state += 0x9E3779B97F4A7C15;
        z = (z ^ (z >> 30)) * 0xBF58476D1CE4E5B9;
        z = (z ^ (z >> 27)) * 0x94D049BB133111EB;
        return z ^ (z >> 31);
    }

    public ulong NextBits()
    {
        ulong a = _a, b = _b, result = BitOperations.RotateLeft(a + b, 17) + a;
        b ^= a;
        _a = BitOperations.RotateLeft(a, 49) ^ b ^ (b << 21);
        _b = BitOperations.RotateLeft(b, 28);
        return result;
    }

    /// <summary>A whole number from 0 up to but without <paramref name="max"/>; 0 when there is no room.</summary>
    public int Next(int max) => max <= 0 ? 0 : (int)(((NextBits() >> 32) * (ulong)max) >> 32);

    /// <summary>A whole number from <paramref name="min"/> up to but without <paramref name="max"/>.</summary>
    public int Next(int min, int max) => max <= min ? min : (int)(min + (long)(((NextBits() >> 32) * (ulong)((long)max - min)) >> 32));

    /// <summary>From 0 up to but without 1.</summary>
    public double NextDouble() => (NextBits() >> 11) * (1.0 / (1ul << 53));

    /// <summary>From 0 up to but without 1.</summary>
    public float NextSingle() => (NextBits() >> 40) * (1f / (1 << 24));

    public float Next(float min, float max) => min + (max - min) * NextSingle();

    /// <summary>True in that many of a hundred cases.</summary>
    public bool Chance(double percent) => NextDouble() * 100 < percent;

    public T Pick<T>(IReadOnlyList<T> items) => items[Next(items.Count)];

    public void Shuffle<T>(IList<T> items)
    {
        for (int i = items.Count - 1; i > 0; i--)
        {
            int other = Next(i + 1);
            (items[i], items[other]) = (items[other], items[i]);
        }
    }
}
