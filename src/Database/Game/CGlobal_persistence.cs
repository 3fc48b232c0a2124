namespace Benchside.Database;

/// <summary>An object of the game's rules, kept in the save as it is.</summary>
[Table("global_persistence", Dynamic, 58, Deletes = One)]
public partial class CGlobal_persistence : DaoRow
{
    /// <summary>The name of a <see cref="DAO_Global_persistence.PERSISTENCE_TYPE"/>.</summary>
    public partial string? type { get; set; }

    /// <summary>Chosen by the writer.</summary>
    public partial string? name { get; set; }

    /// <summary>The object as JSON.</summary>
    public partial string? data { get; set; }
}
