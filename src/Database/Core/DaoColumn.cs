namespace Benchside.Database;

public enum DaoColumnType { BigInt, SmallInt, Int, Float, TinyInt, DateTime, VarChar }

/// <summary>A column of a table, as the database files know it.</summary>
public sealed record DaoColumn(string Name, DaoColumnType Type)
{
    // Far beyond all that the game knows of money, ratings and names; sums and pages still bear it.
    private const long MostWhole = 1_000_000_000_000, MostFloat = 10_000;
    private const int LongestText = 500;

    /// <summary>The word for the type in the files.</summary>
    public string TypeWord { get; } = Type.ToString().ToLowerInvariant();

    /// <summary>What a row holds whose file lacks the column: the type's zero.</summary>
    public string? Zero => Type switch
    {
        DaoColumnType.VarChar => null,
        DaoColumnType.DateTime => "1/1/0001 12:00:00 AM",
        _ => "0",
    };

    /// <summary>Whether a text from outside can be read as the column's value, and is of a size to reckon with.</summary>
    public bool Accepts(string? text) => Type switch
    {
        DaoColumnType.BigInt => long.TryParse(text, out long whole) && whole is >= -MostWhole and <= MostWhole,
        DaoColumnType.Int => int.TryParse(text, out _),
        DaoColumnType.SmallInt => short.TryParse(text, out _),
        DaoColumnType.Float => float.TryParse(text, out float value) && value is >= -MostFloat and <= MostFloat,
        DaoColumnType.DateTime => text is null || DateTime.TryParse(text, out _),
        DaoColumnType.VarChar => text is null or { Length: <= LongestText },
        _ => true,
    };
}
