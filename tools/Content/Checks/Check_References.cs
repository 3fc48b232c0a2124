namespace Benchside.Content;

/// <summary>Every column that is called after another table's id names a row of that table, or none.</summary>
public sealed class Check_References : IContentCheck
{
    /// <summary>The longer beginnings first: the first that fits holds.</summary>
    private static readonly (string Column, string Table)[] Targets =
    [
        ("id_retired_bplayer", "retired_bplayer"), ("id_bplayer", "bplayer"), ("id_team", "TEAM"), ("id_competition", "COMPETITION"),
        ("id_phase", "competition_phase"), ("id_country", "COUNTRY"), ("id_arena", "ARENA"), ("id_city", "CITY"), ("id_injury", "INJURY"),
        ("id_ncaa_conference", "NCAA_CONFERENCE"), ("id_employee", "employee"), ("id_social_special_sender", "SOCIAL_SPECIAL_SENDER"),
        ("cup", "COMPETITION"), ("answer_", "PRESS_CONFERENCE_ANSWER"),
    ];

    public IEnumerable<string> Run(BuiltContent built)
    {
        var tables = built.Data.Static.Concat(built.Data.Dynamic).ToList();
        foreach (var table in tables.Where(table => table.HasData()))
            foreach (var (place, column) in table.Columns.Index().Where(x => x.Item.Type == DaoColumnType.BigInt
                && x.Item.Name is not ("id" or "id_bplayer_original")))
            {
                string target = Targets.FirstOrDefault(x => column.Name.StartsWith(x.Column, StringComparison.Ordinal)).Table;
                if (target is null)
                {
                    if (column.Name.StartsWith("id_", StringComparison.Ordinal))
                        yield return $"{table.GetTableName()}: nothing is known of the table that {column.Name} names";
                    continue;
                }
                var known = tables.First(x => x.GetTableName() == target).GetIds().ToHashSet();
                // Honours go on naming a player by his old number when only his snapshot is left.
                if (target == "bplayer")
                    known.UnionWith(built.Data.Retired_bplayer.lst.Select(row => row.id_bplayer_original));
                foreach (long id in table.GetIds())
                {
                    string text = table.GetRowFromId(id)!.ToStringArray()[place] ?? "0";
                    if (text is not ("0" or "-1") && !known.Contains(long.Parse(text)))
                        yield return $"{table.GetTableName()} {id}: {column.Name} is {text}, which is no row of {target}";
                }
            }
    }
}
