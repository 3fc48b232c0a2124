namespace Benchside.Content;

/// <summary>How people are called and look where they come from; several countries may share a pool.</summary>
/// <param name="Skin">White, black and brown in per cent.</param>
/// <param name="Blond">Blond people in per cent of the white ones.</param>
public sealed record NamePool(string Key, string[] Names, string[] Surnames, int[] Skin, int Blond);

/// <summary>The pools in "names/", and which of them a country's people come from.</summary>
public sealed class NamePools(World world)
{
    private readonly Dictionary<string, NamePool> _pools = [];
    private readonly Dictionary<long, (NamePool Main, NamePool? Other, int OtherPercent)> _countries = [];

    /// <param name="description">A pool, or two with the share of the second: "french+west_african:20".</param>
    public void Assign(long country, string description)
    {
        string[] parts = description.Split('+', ':');
        int percent = 0;
        if (parts.Length != 1 && (parts.Length != 3 || !int.TryParse(parts[2], out percent) || percent is < 1 or > 99))
            throw new SourceException($"countries.csv: names is \"{description}\", neither a pool nor two like \"french+west_african:20\"");
        _countries[country] = percent > 0 ? (Pool(parts[0]), Pool(parts[1]), percent) : (Pool(parts[0]), null, 0);
    }

    /// <summary>A name from one of the country's pools. Who has a surname of the second often has a given name of the first.</summary>
    public (string Name, string Surname, NamePool Pool) Draw(RandomSource random, long country)
    {
        var (main, other, percent) = _countries[country];
        var pool = other is not null && random.Chance(percent) ? other : main;
        var given = pool == other && random.Chance(50) ? main : pool;
        return (random.Pick(given.Names), random.Pick(pool.Surnames), pool);
    }

    /// <summary>The rows from which the game draws given names and surnames of one country, each on its own.</summary>
    public IEnumerable<(string Name, string Surname)> Rows(long country)
    {
        var (main, other, percent) = _countries[country];
        int rows = Math.Max(main.Names.Length, main.Surnames.Length);
        for (int i = 0; i < rows; i++)
            yield return (main.Names[i % main.Names.Length], main.Surnames[i % main.Surnames.Length]);
        for (int i = 0; other is not null && i < rows * percent / (100 - percent); i++)
            yield return (other.Names[i % other.Names.Length], other.Surnames[i % other.Surnames.Length]);
    }

    private NamePool Pool(string key)
    {
        if (_pools.TryGetValue(key, out var pool))
            return pool;
        var lines = File.ReadLines(Path.Combine(world.Sources, "names", key + ".txt")).Select(line => line.Split(": ", 2))
            .ToDictionary(line => line[0], line => line[1]);
        int Percent(string text) => int.TryParse(text, out int value) ? value : throw new SourceException($"names/{key}.txt: \"{text}\" is no whole number");
        int[] skin = [.. lines["skin"].Split(' ').Select(Percent)];
        if (skin.Sum() != 100)
            throw new SourceException($"names/{key}.txt: the shares of skin make {skin.Sum()}, not 100");
        int blond = lines.TryGetValue("blond", out string? share) ? Percent(share) : 15;
        return _pools[key] = new NamePool(key, lines["names"].Split(", "), lines["surnames"].Split(", "), skin, blond);
    }
}
