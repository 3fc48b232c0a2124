namespace Benchside.Database;

/// <summary>Prices and sales: match tickets for each competition, season passes for all.</summary>
public static class DAO_Arena_data_ticket
{
    public static DaoList<CArena_data_ticket> Fill() => DB.Arena_data_ticket.Fill();

    public static Rows<CArena_data_ticket> GetAllDataTicketsArena(long id_arena) => DB.Arena_data_ticket.WithId_arena(id_arena);

    public static CArena_data_ticket? GetDataTicketMatch(long id_arena, N_ARENA_STAND_TYPE standType, long id_competition) =>
        MatchTickets(id_arena, id_competition).FirstOrDefault(ticket => ticket.arena_stand_type == standType);

    public static int GetPriceTicketMatch(long id_arena, N_ARENA_STAND_TYPE standType, long id_competition) =>
        GetDataTicketMatch(id_arena, standType, id_competition)?.price ?? 0;

    /// <summary>What the latest home match of the competition brought.</summary>
    public static long GetTotalMoneyTicketsMatch(long id_arena, long id_competition) => MatchTickets(id_arena, id_competition).Sum(Money);

    public static CArena_data_ticket? GetDataTicketSeasonPass(long id_arena, N_ARENA_STAND_TYPE standType) =>
        SeasonPasses(id_arena).FirstOrDefault(ticket => ticket.arena_stand_type == standType);

    public static int GetPriceTicketSeasonPass(long id_arena, N_ARENA_STAND_TYPE standType) => GetDataTicketSeasonPass(id_arena, standType)?.price ?? 0;

    public static int GetTotalTicketsSeasonPass(long id_arena) => SeasonPasses(id_arena).Sum(ticket => ticket.sold);

    public static long GetTotalMoneyTicketsSeasonPass(long id_arena) => SeasonPasses(id_arena).Sum(Money);

    private static IEnumerable<CArena_data_ticket> MatchTickets(long id_arena, long id_competition) =>
        GetAllDataTicketsArena(id_arena).Where(ticket => ticket.arena_ticket_type is N_ARENA_TICKET_TYPE.Match or N_ARENA_TICKET_TYPE.MatchAtOwnPrice
            && ticket.id_competition == id_competition);

    private static IEnumerable<CArena_data_ticket> SeasonPasses(long id_arena) =>
        GetAllDataTicketsArena(id_arena).Where(ticket => ticket.arena_ticket_type == N_ARENA_TICKET_TYPE.SeasonPass);

    private static long Money(CArena_data_ticket ticket) => (long)ticket.price * ticket.sold;
}
