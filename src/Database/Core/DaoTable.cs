using System.Runtime.InteropServices;

namespace Benchside.Database;

/// <summary>A table of any kind, for the files and the editor, which know columns by name.</summary>
public abstract class DaoTable
{
    /// <summary>The highest id ever given out. It never falls, so that no id names two things in one game.</summary>
    public long au { get; protected set; }

    public abstract DaoColumn[] Columns { get; }

    public abstract bool IsDynamic { get; }

    public abstract int Count { get; }

    /// <summary>Something is not in the part that was made for a file last, or read from one.</summary>
    public abstract bool HasChanged { get; }

    public abstract string GetTableName();

    public abstract bool HasData();

    public abstract void LoadFromJsonTable(DBJsonTable data);

    public abstract DBJsonTable SaveToJsonTable();

    /// <summary>A live view in no promised order.</summary>
    public abstract IReadOnlyCollection<long> GetIds();

    public abstract DaoRow? GetRowFromId(long id);

    /// <summary>A column as text, true and false as words; "" where there is no such row, column or value.</summary>
    public abstract string GetValueFromId(long id, string field);

    /// <summary>Sets a column from text and marks the row as changed in any case. The id stays.</summary>
    public abstract void SetValueFromId(long id, string field, string? val);

    /// <summary>Reads the row of that id anew from one text for each column, or adds it.</summary>
    public abstract void InsertFromId(long id, string?[] jsonData);

    public abstract void DeleteFromFromId(long id);

    internal abstract void Moved(DaoRow row, int column, long before, long after);
}

/// <summary>
/// The rows of a table: by id, and in row order. Hidden indexes answer what else the game looks rows up by; each is
/// built when it is first asked, and every write keeps it true.
/// </summary>
public abstract class DaoTable<T> : DaoTable where T : DaoRow
{
    private readonly Dictionary<long, T> data = [];
    private RowIndex<T>?[]? _indexes;
    private int[]? trad;
    private long _order;
    private bool _hasLost;

    public override bool HasChanged => _hasLost || lst.Items.Exists(row => row.dirty);

    public override int Count => lst.Count;

    public DaoList<T> lst { get; } = new();

    public DaoList<T> Fill() => lst;

    public override bool HasData() => data.Count > 0;

    public override IReadOnlyCollection<long> GetIds() => data.Keys;

    public T? GetId(long id) => data.GetValueOrDefault(id);

    public override DaoRow? GetRowFromId(long id) => GetId(id);

    protected abstract T NewRow();

    /// <summary>Gives the row the next id and puts it at the end.</summary>
    public void Insert(T row)
    {
        row.id = au = Math.Max(1, au + 1);
        Append(row);
    }

    public void Delete(T? row)
    {
        if (row is null || row.Table != this || !data.Remove(row.id))
            return;
        lst.Items.RemoveAt(IndexOf(row));
        Forget(row);
    }

    public void Delete(IReadOnlyCollection<T>? rows)
    {
        if (rows is null || rows.Count == 0)
            return;
        if (rows.Count < 8)
        {
            foreach (var row in rows.ToArray())
                Delete(row);
            return;
        }
        var gone = new List<(int Place, T Row)>(rows.Count);
        foreach (var row in rows)
            if (row.Table == this && data.Remove(row.id))
                gone.Add((IndexOf(row), row));
        gone.Sort((a, b) => a.Place.CompareTo(b.Place));
        Close(gone);
        foreach (var (_, row) in gone)
            Forget(row);
    }

    /// <summary>Moves what stands between the rows that go together, without looking at it: most deletions take few rows of a long table.</summary>
    private void Close(List<(int Place, T Row)> gone)
    {
        var items = CollectionsMarshal.AsSpan(lst.Items);
        int kept = gone.Count > 0 ? gone[0].Place : items.Length;
        for (int i = 0; i < gone.Count; i++)
        {
            var between = items[(gone[i].Place + 1)..(i + 1 < gone.Count ? gone[i + 1].Place : items.Length)];
            between.CopyTo(items[kept..]);
            kept += between.Length;
        }
        lst.Items.RemoveRange(kept, lst.Count - kept);
    }

    public void Delete_AllData()
    {
        foreach (var row in lst)
            row.Table = null;
        data.Clear();
        lst.Items.Clear();
        _indexes = null;
    }

    /// <summary>Puts the rows of the table itself in another order, which queries and saves then follow.</summary>
    public void Sort(Comparison<T> comparison)
    {
        var sorted = lst.Items.Order(Comparer<T>.Create(comparison)).ToList();
        lst.Items.Clear();
        lst.Items.AddRange(sorted);
        _order = 0;
        foreach (var row in lst)
            row.Order = _order++;
        _indexes = null;
    }

    public override void LoadFromJsonTable(DBJsonTable data)
    {
        au = Math.Max(au, data.autoInc);
        // A column that an older file lacks takes its type's zero.
        trad = [.. Columns.Select(column => Array.LastIndexOf(data.fields!, column.Name))];
        Delete_AllData();
        this.data.EnsureCapacity(data.datos!.Length);
        lst.Items.EnsureCapacity(data.datos.Length);
        foreach (var row in data.datos)
            InsertFromJson(row);
    }

    public void InsertFromJson(string?[]? texts)
    {
        if (texts is null || trad is null)
            return;
        var row = NewRow();
        row.FromStringArray(texts, trad);
        row.dirty = false;
        if (row.id == 0)
        {
            au = Math.Max(1, au);
            while (data.ContainsKey(au))
                au++;
            row.id = au++;
        }
        else if (row.id > au)
        {
            au = row.id + 1;
        }
        if (data.ContainsKey(row.id))
            ULog.Log(ULogFilter.BD, $"{GetTableName()}: a second row with id {row.id} is left out");
        else
            Append(row);
    }

    public override DBJsonTable SaveToJsonTable()
    {
        _hasLost = false;
        // Side by side: the ratings of all players take longer than the other tables together.
        var rows = new string?[Count][];
        Parallel.For(0, rows.Length, i => rows[i] = lst[i].ToStringArray());
        return new()
        {
            name = GetTableName(),
            autoInc = au,
            fields = [.. Columns.Select(column => column.Name)],
            types = [.. Columns.Select(column => column.TypeWord)],
            datos = rows,
        };
    }

    public override string GetValueFromId(long id, string field)
    {
        int column = Find(field);
        if (column < 0 || GetId(id) is not { } row)
            return "";
        string? text = row.Text(column);
        return Columns[column].Type == DaoColumnType.TinyInt ? (text == "1").ToString() : text ?? "";
    }

    public override void SetValueFromId(long id, string field, string? val)
    {
        if (GetId(id) is not { } row)
            return;
        int column = Find(field);
        if (column > 0)
            row.Set(column, val);
        row.dirty = true;
    }

    public override void InsertFromId(long id, string?[] jsonData)
    {
        int[] places = [.. Enumerable.Range(0, Columns.Length)];
        if (GetId(id) is { } known)
        {
            known.FromStringArray(jsonData, places);
            known.id = id;
            return;
        }
        var row = NewRow();
        row.FromStringArray(jsonData, places);
        row.id = id;
        if (id > au)
            au = id + 1;
        Append(row);
    }

    public override void DeleteFromFromId(long id) => Delete(GetId(id));

    protected Rows<T> Rows(int column, long key)
    {
        _indexes ??= new RowIndex<T>?[Columns.Length];
        return (_indexes[column] ??= Build(column))[key];
    }

    internal override void Moved(DaoRow row, int column, long before, long after)
    {
        if (_indexes?[column] is not { } index)
            return;
        index.Remove((T)row, before);
        index.Add((T)row, after);
    }

    private RowIndex<T> Build(int column)
    {
        var index = new RowIndex<T>(column);
        foreach (var row in lst)
            index.Add(row);
        return index;
    }

    private void Append(T row)
    {
        row.Order = _order++;
        row.Table = this;
        data[row.id] = row;
        lst.Items.Add(row);
        foreach (var index in _indexes ?? [])
            index?.Add(row);
    }

    private void Forget(T row)
    {
        foreach (var index in _indexes ?? [])
            index?.Remove(row);
        row.Table = null;
        _hasLost = true;
    }

    private int IndexOf(T row)
    {
        int low = 0, high = lst.Count - 1;
        while (low < high)
        {
            int middle = (low + high) / 2;
            if (lst[middle].Order < row.Order)
                low = middle + 1;
            else
                high = middle;
        }
        return low;
    }

    private int Find(string field) => Array.FindIndex(Columns, column => column.Name == field);
}
