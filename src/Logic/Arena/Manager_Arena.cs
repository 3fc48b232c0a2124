using System.Collections;

namespace Benchside.Logic;

/// <summary>The player's arena: tickets, season passes and building works.</summary>
public sealed partial class Manager_Arena : Manager_Base
{
    // Nothing is built or sold yet.

    public IEnumerator CheckDailyItemsUnderConstructionEnds() { yield break; }

    public IEnumerator OnSeasonEnd() { yield break; }

    public void GenerateAllInitialArenaData() { }

    public void GenerateUserArenaData() { }

    public void GenerateUserArenaDataTickets() { }

    public void GenerateFakeMembersSeasonPass(long id_arena) { }

    public int GetPriceSuggestedTicketMatch(N_ARENA_STAND_TYPE standType, CTEAM rivalTeam) => 0;

    public int GetPriceSuggestedTicketMatchRival(CTEAM rivalTeam) => 0;

    /// <summary>The ticket of that match and stand, made when there is none.</summary>
    public CArena_data_ticket? InsertTicketMatch(long id_arena, N_ARENA_STAND_TYPE standType, long id_competition, int price) => null;
}
