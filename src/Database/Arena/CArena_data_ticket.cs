namespace Benchside.Database;

/// <summary>The price of a seat.</summary>
[Table("arena_data_ticket", Dynamic, 39)]
public partial class CArena_data_ticket : DaoRow
{
    public partial long id_arena { get; set; }

    /// <summary>An <see cref="N_ARENA_STAND_TYPE"/>.</summary>
    public partial short n_arena_stand_type { get; set; }

    public partial int price { get; set; }

    /// <summary>An <see cref="N_ARENA_TICKET_TYPE"/>.</summary>
    public partial short n_arena_ticket_type { get; set; }

    /// <summary>0 for the season.</summary>
    public partial long id_competition { get; set; }

    /// <summary>For the last home match of the competition, or for this season.</summary>
    public partial int sold { get; set; }
}
