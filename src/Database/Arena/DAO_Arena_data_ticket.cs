namespace Benchside.Database;

/// <summary>Prices and sales: match tickets for each competition, season passes for all.</summary>
public static class DAO_Arena_data_ticket
{
    public static DaoList<CArena_data_ticket> Fill() => DB.Arena_data_ticket.Fill();

    public static Rows<CArena_data_ticket> GetAllDataTicketsArena(long id_arena) => DB.Arena_data_ticket.WithId_arena(id_arena);

    public static CArena_data_ticket? GetDataTicketMatch(long id_arena, N_ARENA_STAND_TYPE standType, long id_competition) => throw new NotImplementedException();

    public static int GetPriceTicketMatch(long id_arena, N_ARENA_STAND_TYPE standType, long id_competition) => throw new NotImplementedException();

    /// <summary>What the latest home match of the competition brought.</summary>
    public static long GetTotalMoneyTicketsMatch(long id_arena, long id_competition) => throw new NotImplementedException();

    public static CArena_data_ticket? GetDataTicketSeasonPass(long id_arena, N_ARENA_STAND_TYPE standType) => throw new NotImplementedException();

    public static int GetPriceTicketSeasonPass(long id_arena, N_ARENA_STAND_TYPE standType) => throw new NotImplementedException();

    public static int GetTotalTicketsSeasonPass(long id_arena) => throw new NotImplementedException();

    public static long GetTotalMoneyTicketsSeasonPass(long id_arena) => throw new NotImplementedException();
}
