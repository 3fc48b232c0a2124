namespace Benchside.Database;

[Table("arena_data_ticket", Dynamic, 39)]
public partial class CArena_data_ticket : DaoRow
{
    public partial long id_arena { get; set; }

    public partial short n_arena_stand_type { get; set; }

    public partial int price { get; set; }

    public partial short n_arena_ticket_type { get; set; }

    public partial long id_competition { get; set; }

    public partial int sold { get; set; }
}
