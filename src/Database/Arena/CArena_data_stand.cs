namespace Benchside.Database;

/// <summary>A block of 1000 seats.</summary>
[Table("arena_data_stand", Dynamic, 62, Deletes = Several)]
public partial class CArena_data_stand : DaoRow
{
    public partial long id_arena { get; set; }

    /// <summary>1 to 3, from the court up.</summary>
    public partial short ring { get; set; }

    /// <summary>Its number within the ring, from 1.</summary>
    public partial int num_item { get; set; }

    /// <summary>An <see cref="N_ARENA_STAND_TYPE"/>: what it is now, also while works make it more.</summary>
    public partial short n_arena_stand_type { get; set; }

    public partial bool in_construction { get; set; }

    /// <summary>Stays when the works are over.</summary>
    public partial DateTime date_construction_end { get; set; }
}
