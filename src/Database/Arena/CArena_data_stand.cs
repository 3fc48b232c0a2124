namespace Benchside.Database;

[Table("arena_data_stand", Dynamic, 62, Deletes = Several)]
public partial class CArena_data_stand : DaoRow
{
    public partial long id_arena { get; set; }

    public partial short ring { get; set; }

    public partial int num_item { get; set; }

    public partial short n_arena_stand_type { get; set; }

    public partial bool in_construction { get; set; }

    public partial DateTime date_construction_end { get; set; }
}
