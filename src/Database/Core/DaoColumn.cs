namespace Benchside.Database;

public enum DaoColumnType { BigInt, SmallInt, Int, Float, TinyInt, DateTime, VarChar }

/// <summary>A column of a table, as the database files know it.</summary>
public sealed record DaoColumn(string Name, DaoColumnType Type)
{
    /// <summary>The word for the type in the files.</summary>
    public string TypeWord { get; } = Type.ToString().ToLowerInvariant();

    /// <summary>What a row holds whose file lacks the column: the type's zero.</summary>
    public string? Zero => Type switch
    {
        DaoColumnType.VarChar => null,
        DaoColumnType.DateTime => "1/1/0001 12:00:00 AM",
        _ => "0",
    };

    /// <summary>Whether a text from outside can be read as the column's value.</summary>
    public bool Accepts(string? text) => Type switch
    {
        DaoColumnType.BigInt => long.TryParse(text, out _),
        DaoColumnType.Int => int.TryParse(text, out _),
        DaoColumnType.SmallInt => short.TryParse(text, out _),
        DaoColumnType.Float => float.TryParse(text, out _),
        DaoColumnType.DateTime => text is null || DateTime.TryParse(text, out _),
        _ => true,
    };
}
