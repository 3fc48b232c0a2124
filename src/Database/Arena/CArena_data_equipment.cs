namespace Benchside.Database;

[Table("arena_data_equipment", Dynamic, 4)]
public partial class CArena_data_equipment : DaoRow
{
    public partial long id_arena { get; set; }

    public partial short n_arena_equipment_type { get; set; }

    public partial short level { get; set; }

    public partial bool in_construction { get; set; }

    public partial DateTime date_end_construction { get; set; }
}
