namespace Benchside.Database;

public enum ChangeType { None, Edit, Insert, Delete }

/// <summary>One change of the edited database against the initial one.</summary>
public sealed class DatabaseModificationRow
{
    public long id;
    public ChangeType changeType;
    public string? table;

    /// <summary>An edit's column.</summary>
    public string? parameter;

    /// <summary>An edit's new value.</summary>
    public string? value;

    /// <summary>A new row's texts, one for each column.</summary>
    public string?[]? obj;
}

/// <summary>The file "mod_changes.data" of a mod pack.</summary>
public sealed class DatabaseModificationPack
{
    public string version = "";
    public DateTimeOffset creationDate;
    public List<DatabaseModificationRow> mods = [];
}

/// <summary>An import meets a pack of another version of the game and asks whether to go on.</summary>
public sealed class GameEvent_EditorImportConfirmation_VersionMismatch : IGameEvent
{
    public string modVersion = "", currentVersion = "";
    public Action<bool> callback = _ => { };
}

/// <summary>The installed pack was written by another version of the game.</summary>
public sealed class GameEvent_EditorMod_DB_VersionMismatch : IGameEvent
{
    public string modVersion = "", currentVersion = "";
}
