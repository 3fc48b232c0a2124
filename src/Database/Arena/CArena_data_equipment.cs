namespace Benchside.Database;

[Table("arena_data_equipment", Dynamic, 4)]
public partial class CArena_data_equipment : DaoRow
{
    public partial long id_arena { get; set; }

    /// <summary>An <see cref="N_ARENA_EQUIPMENT_TYPE"/>.</summary>
    public partial short n_arena_equipment_type { get; set; }

    /// <summary>1 to 5: what it is now, also while works raise it.</summary>
    public partial short level { get; set; }

    public partial bool in_construction { get; set; }

    /// <summary>Stays when the works are over.</summary>
    public partial DateTime date_end_construction { get; set; }
}
