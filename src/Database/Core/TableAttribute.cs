namespace Benchside.Database;

/// <summary>Static tables are reference data that no game changes; dynamic ones are the game's state and are saved.</summary>
public enum DaoPart { Static, Dynamic }

/// <summary>The forms of deletion that the game uses on a table.</summary>
[Flags]
public enum DaoDeletes { None = 0, One = 1, Several = 2, All = 4 }

/// <summary>
/// Marks a record class as a table. Its partial properties are the columns, in the order of the files, after the
/// <c>id</c> that every row has; collection, writers, insertion and deletion are generated from them.
/// </summary>
/// <param name="name">The name in the database files.</param>
/// <param name="slot">Its place within its part of the files, from 1. A new table comes last, or older saves count as damaged.</param>
[AttributeUsage(AttributeTargets.Class)]
public sealed class TableAttribute(string name, DaoPart part, int slot) : Attribute
{
    public string Name => name;

    public DaoPart Part => part;

    public int Slot => slot;

    public DaoDeletes Deletes { get; set; }

    /// <summary>All rows come with the database; the game adds none.</summary>
    public bool NoInsert { get; set; }

    /// <summary>Rows are copied before they join the table, and take the id along.</summary>
    public bool IdWriter { get; set; }
}

/// <summary>A column that only the database files and the editor set.</summary>
[AttributeUsage(AttributeTargets.Property)]
public sealed class NoWriterAttribute : Attribute;

/// <summary>Its meaning, an enumeration, is read by this word; without it by the column's name, less the "n_".</summary>
[AttributeUsage(AttributeTargets.Property)]
public sealed class WordAttribute(string word, Type? meaning = null) : Attribute
{
    public string Word => word;

    /// <summary>The enumeration; null for the one that has the column's name.</summary>
    public Type? Meaning => meaning;
}
