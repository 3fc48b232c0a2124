using System.Collections;
using System.Text;

namespace Benchside.Database;

/// <summary>What the editor changes, and whom a mod touches.</summary>
public static partial class DatabaseModifications
{
    /// <summary>Sets a column by its name; the row then reaches the next save.</summary>
    public static void AddModification(DaoRow row, string column, object? value)
    {
        if (row.GetType().GetProperty(column.TrimStart('_')) is not { } member || !row.Columns.Any(c => c.Name == member.Name))
        {
            ULog.Error(ULogFilter.Editor, "DatabaseModifications.AddModification ERROR => class field not found (FieldInfo, Reflection)");
            return;
        }
        member.SetValue(row, value);
        row.dirty = true;
    }

    public static void InsertRow(DaoRow? row) => Call(typeof(DAO_Insert), nameof(InsertRow), row);

    public static void DeleteRow(DaoRow? row) => Call(typeof(DAO_Delete), nameof(DeleteRow), row);

    private static void Call(Type operations, string name, DaoRow? row)
    {
        if (row is null)
            ULog.Error(ULogFilter.Editor, $"DatabaseModifications.{name} ERROR => dao row is null");
        else if (operations.GetMethod(row.GetType().Name[1..], [row.GetType()]) is { } operation)
            operation.Invoke(null, [row]);
        else
            ULog.Error(ULogFilter.Editor, $"DatabaseModifications.{name} ERROR => no operation for {row.GetType().Name}");
    }

    /// <summary>Fills the lists with what the database holds otherwise than the initial parts.</summary>
    public static IEnumerator PrintModificationsBD(ModSummary summary, DBJsonData? initialStatic, DBJsonData? initialDynamic, BasketData database)
    {
        foreach (var part in (DBJsonData?[])[initialStatic, initialDynamic])
            yield return Compare(part, database, (_, table, row) =>
                summary.Add(table.name!, column => Array.IndexOf(table.fields!, column) is var at and >= 0 ? DaoText.ReadBigInt(row[at]) : 0));
    }

    /// <summary>Fills the lists with what a difference file touches of the current database.</summary>
    public static IEnumerator LoadChanges(string? text, ModSummary summary, Action<DateTime>? onDateTimeLoaded = null)
    {
        var pack = ReadPack(text);
        yield return null;
        if (pack is null)
        {
            ULog.Log(ULogFilter.Editor, "IMPORT: Nothing to import. diff file empty");
            yield break;
        }
        onDateTimeLoaded?.Invoke(pack.creationDate.LocalDateTime);
        foreach (var change in pack.mods)
            if (change.table is { } name && DB.CurrentDB!.GetTable(name) is { } table)
                summary.Add(name, column => column == "id" ? change.id : long.TryParse(table.GetValueFromId(change.id, column), out long id) ? id : 0);
    }
}

/// <summary>The competitions, clubs and players that a mod changes, each once.</summary>
public sealed class ModSummary
{
    public List<CCOMPETITION> Competitions { get; } = [];

    public List<CTEAM> Teams { get; } = [];

    public List<CBplayer> Players { get; } = [];

    public bool IsEmpty => Competitions.Count + Teams.Count + Players.Count == 0;

    /// <summary>Finds whom a changed row counts for; a row of nobody known counts for nothing.</summary>
    /// <param name="id">Answers an id column of the row.</param>
    internal void Add(string table, Func<string, long> id)
    {
        switch (table)
        {
            case "bplayer": Add(Players, DB.Bplayer.GetId(id("id"))); break;
            case "bplayer_data" or "bplayer_data_nba" or "bplayer_rights" or "bplayer_contract" or "bplayer_contract_nba":
                Add(Players, DB.Bplayer.GetId(id("id_bplayer"))); break;
            case "TEAM": Add(Teams, DB.TEAM.GetId(id("id"))); break;
            case "ARENA": Add(Teams, DB.TEAM.WithId_arena(id("id")).First); break;
            case "employee": Add(Teams, DB.TEAM.GetId(id("id_team"))); break;
            case "COMPETITION": Add(Competitions, DB.COMPETITION.GetId(id("id"))); break;
            case "competition_data": Add(Competitions, DB.COMPETITION.GetId(id("id_competition"))); break;
        }
    }

    private static void Add<T>(List<T> list, T? row) where T : class
    {
        if (row is not null && !list.Contains(row))
            list.Add(row);
    }

    /// <summary>Competitions by name, clubs and players by number.</summary>
    public override string ToString()
    {
        var text = new StringBuilder();
        void Begin(string key, int count)
        {
            if (text.Length > 0)
                text.Append("\n\n");
            text.Append($"• {LocaleManager.getLiteral(key)}  {LocaleManager.formatNumber(count)}");
        }
        if (Competitions.Count > 0)
        {
            Begin("_ui_editor_export_competitions_changed", Competitions.Count);
            text.Append('\n').AppendJoin(", ", Competitions.Select(DAO_COMPETITION.GetCompetitionName)).Append('.');
        }
        if (Teams.Count > 0)
            Begin("_ui_editor_export_teams_changed", Teams.Count);
        if (Players.Count > 0)
        {
            Begin("_ui_editor_export_bplayers_changed", Players.Count);
            text.Append('\n');
        }
        return text.ToString();
    }
}
