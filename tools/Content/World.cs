using System.Globalization;

namespace Benchside.Content;

/// <summary>One part of the compilation. The steps run in the order of the program's list.</summary>
public interface IContentStep
{
    void Run(World world);
}

/// <summary>The world while it is being made: the tables, the texts, and what one step leaves for the next.</summary>
public sealed class World
{
    private readonly Dictionary<string, Sheet> _sheets = [];
    private PastSeasons? _past;

    public World(string sources)
    {
        Sources = sources;
        Names = new NamePools(this);
        Calendar = new Calendar(this);
    }

    /// <summary>The folder of the authored files.</summary>
    public string Sources { get; }

    public BasketData Data { get; } = new();

    /// <summary>The codes of the languages, English first.</summary>
    public IReadOnlyList<string> Languages { get; set; } = ["en"];

    /// <summary>The texts by key, one for each language; "" where it isn't translated.</summary>
    public SortedDictionary<string, string[]> Texts { get; } = new(StringComparer.Ordinal);

    /// <summary>The texts that are made of two others: a frame with "[answer]", and what stands there. Each is translated once.</summary>
    public Dictionary<string, (string Frame, string Answer)> Quotes { get; } = [];

    /// <summary>Other files of the data folder, by their path in it.</summary>
    public SortedDictionary<string, string> Files { get; } = new(StringComparer.Ordinal);

    public NamePools Names { get; }

    public Calendar Calendar { get; }

    /// <summary>What the tables don't hold of a club but later steps need.</summary>
    public Dictionary<long, ClubSource> Clubs { get; } = [];

    /// <summary>Last season's table of each league, the champion first.</summary>
    public Dictionary<long, List<ClubSource>> LastTable { get; } = [];

    /// <summary>The seasons before the first, once the clubs are known.</summary>
    public PastSeasons Past => _past ??= new PastSeasons(this);

    public int FirstSeason => (int)Data.BALANCE.Fill().First(row => row.n_balance_key == nameof(N_BALANCE_KEY.Year_Initial_Season)).value;

    public Sheet Read(string name)
    {
        if (!_sheets.TryGetValue(name, out var sheet))
            _sheets[name] = sheet = new Sheet(Path.Combine(Sources, name));
        return sheet;
    }

    /// <summary>A generator of its own for each thing, so that a change to one leaves all others as they were.</summary>
    public static RandomSource Random(string purpose, long id = 0)
    {
        ulong hash = 14695981039346656037;
        foreach (char c in string.Create(CultureInfo.InvariantCulture, $"{purpose} {id}"))
            hash = (hash ^ c) * 1099511628211;
        return new RandomSource(hash);
    }

    /// <summary>Adds the row under its own id, or under the next one when it has none, and answers the row of the table.</summary>
    public static T Add<T>(DaoTable<T> table, T row) where T : DaoRow
    {
        if (row.id == 0)
            row.id = table.Count == 0 ? 1 : table.lst[^1].id + 1;
        if (table.GetId(row.id) is not null)
            throw new SourceException($"{table.GetTableName()}: the id {row.id} is given twice");
        table.InsertFromId(row.id, row.ToStringArray());
        return table.GetId(row.id)!;
    }

    public CCOUNTRY Country(Line line, string column) =>
        Data.COUNTRY.Fill().FirstOrDefault(country => country.name == line[column]) ?? throw line.Fault(column, "no country of that name");

    /// <summary>Adds a text of the sources' own tables, which are written in English.</summary>
    public void Text(string key, string english)
    {
        if (!Texts.TryAdd(key, [english]))
            throw new SourceException($"The text {key} is given twice");
    }

    /// <summary>Adds a text that puts another one into a frame.</summary>
    public void Quote(string key, string frame, string answer)
    {
        Text(key, Quoted(frame, answer));
        Quotes.Add(key, (frame, answer));
    }

    public static string Quoted(string frame, string answer) => frame.Replace("[answer]", answer);

    /// <summary>A plain file name made of a name: small letters, digits and "_".</summary>
    public static string FileName(string name)
    {
        string plain = name.Replace("ł", "l").Replace("Ł", "l").Replace("ß", "ss").Replace("đ", "d").Replace("Đ", "d").Replace("ı", "i")
            .Normalize(System.Text.NormalizationForm.FormD);
        var letters = plain.Where(c => c < 128).Select(c => char.IsLetterOrDigit(c) ? char.ToLowerInvariant(c) : '_');
        return string.Join('_', string.Concat(letters).Split('_', StringSplitOptions.RemoveEmptyEntries));
    }
}

/// <summary>A club as its line says it.</summary>
/// <param name="Rating">The mean rating of the best twelve players.</param>
/// <param name="Conference">0 for all but colleges.</param>
public sealed record ClubSource(CTEAM Team, string City, int Rating, long League, long Conference);
