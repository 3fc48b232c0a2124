using System.Collections;
using static Benchside.Database.N_ARENA_EQUIPMENT_TYPE;

namespace Benchside.Logic;

/// <summary>The arena of the player's club: its blocks of 1000 seats in three rings, its equipment and its tickets.</summary>
public sealed partial class Manager_Arena : Manager_Base
{
    private const int BlockSeats = 1000, Rings = 3, BestLevel = 5;

    [GetDependency] private readonly Manager_Finances manager_Finances = null!;
    [GetDependency] private readonly Manager_Happens manager_Happens = null!;

    private static CARENA? MyArena => DAO_TEAM.GetMyTeam() is { } team ? DAO_TEAM.GetTeamArena(team) : null;

    /// <summary>No club begins with an arena that is too small for its competitions.</summary>
    public void GenerateAllInitialArenaData()
    {
        foreach (var competition in DAO_COMPETITION.GetAllPlayableCompetitions())
            foreach (var team in DAO_TEAM.GetTeamsFromCompetition(competition.id, false))
                if (DAO_TEAM.GetTeamArena(team)?.Data is { } data && data.stands_capacity < competition.arena_min_capacity)
                    data.UpdateStands_capacity(competition.arena_min_capacity);
    }

    public void GenerateUserArenaData()
    {
        if (DAO_TEAM.GetMyTeam() is not { } team)
            return;
        if (!DAO_Team_finances.IsSimple && DAO_TEAM.GetTeamArena(team) is { } arena)
            LayOutStands(team, arena);
        GenerateUserArenaDatasExpandEquipments(team);
    }

    /// <summary>Equipment that the club's competitions ask for; better one stays.</summary>
    public void GenerateUserArenaDatasExpandEquipments(CTEAM team)
    {
        if (DAO_TEAM.GetTeamArena(team) is { } arena)
            foreach (var type in (N_ARENA_EQUIPMENT_TYPE[])[DressingRoom, Lighting, Scoreboard, Parking, Museum])
                GenerateUserArenaDatasExpandEquipments_OneEquipment(team, arena, type);
    }

    public void GenerateUserArenaDatasExpandEquipments_OneEquipment(CTEAM team, CARENA arena, N_ARENA_EQUIPMENT_TYPE equipmentType)
    {
        var equipment = GetOrAddEquipment(arena, equipmentType, 0);
        int level = DAO_Arena_data_equipment.GetEquipmentLevel_ByTeam_Generation(team, equipmentType);
        if (equipment.level < level)
            equipment.UpdateLevel((short)level);
    }

    /// <summary>The tickets of the season are counted anew. Who can't build gets the arena that his new competitions ask for.</summary>
    public IEnumerator OnSeasonEnd()
    {
        if (DAO_TEAM.GetMyTeam() is not { } team || DAO_TEAM.GetTeamArena(team) is not { } arena)
            yield break;
        foreach (var ticket in DAO_Arena_data_ticket.GetAllDataTicketsArena(arena.id))
            ticket.UpdateSold(0);
        if (DAO_Team_finances.IsSimple)
            MeetRules(arena, DAO_COMPETITION.GetCompetitionsFromTeam(team.id, false));
        yield return null;
    }

    private static void MeetRules(CARENA arena, List<CCOMPETITION> competitions)
    {
        int seats = competitions.Select(competition => (int)competition.arena_min_capacity).DefaultIfEmpty().Max();
        int category = competitions.Select(competition => (int)competition.arena_min_category).DefaultIfEmpty().Max();
        if (arena.Data.stands_capacity < seats)
            arena.Data.UpdateStands_capacity(seats * 12 / 10);
        foreach (var equipment in DAO_Arena_data_equipment.GetArena_datas_equipment_FromIdArena(arena.id))
            if (equipment.level < category)
                equipment.UpdateLevel((short)category);
    }

    /// <summary>Builds the first rings at once, the last one up to a gap.</summary>
    public void Arena_CompleteRing(int maxring)
    {
        if (MyArena is not { } arena)
            return;
        DAO_Delete.Arena_data_stand([.. DAO_Arena_data_stand.GetArenaDataStandsByArena(arena.id)]);
        int seats = 0;
        for (int ring = 1; ring <= maxring; ring++)
            for (int item = 1; item <= DAO_Arena_data_stand.GetMaxBlocksPerRing(ring) - (ring == maxring ? 1 : 0); item++)
            {
                AddBlock(arena, ring, item, N_ARENA_STAND_TYPE.General, DAO_Save_game.GetCurrentDate());
                ULog.Log(ULogFilter.General, $"{ring}__{item}");
                seats += BlockSeats;
            }
        arena.Data.UpdateStands_capacity(seats);
    }

    private void LayOutStands(CTEAM team, CARENA arena)
    {
        DAO_Delete.Arena_data_stand([.. DAO_Arena_data_stand.GetArenaDataStandsByArena(arena.id)]);
        foreach (var (ring, item) in GetBlocks(arena.Data.stands_capacity))
        {
            var type = GetFirstType(item);
            AddBlock(arena, ring, item, type);
            if (ring == 1 && IsFirstOfType(item))
                GenerateUserArenaDataTicketType(team.id, arena.id, type);
        }
    }

    /// <summary>The places of whole blocks, ring by ring, as far as there is room.</summary>
    private static IEnumerable<(int ring, int item)> GetBlocks(int seats)
    {
        int blocks = seats / BlockSeats;
        for (int ring = 1; ring <= Rings; ring++)
            for (int item = 1; item <= DAO_Arena_data_stand.GetMaxBlocksPerRing(ring); item++)
                if (blocks-- > 0)
                    yield return (ring, item);
    }

    /// <summary>Every ring has one block with good seats and one with the best.</summary>
    private static N_ARENA_STAND_TYPE GetFirstType(int item) => item switch
    {
        2 => N_ARENA_STAND_TYPE.Tribune,
        8 => N_ARENA_STAND_TYPE.VIP,
        _ => N_ARENA_STAND_TYPE.General,
    };

    private static bool IsFirstOfType(int item) => item is 1 or 2 or 8;

    private static CArena_data_stand AddBlock(CARENA arena, int ring, int item, N_ARENA_STAND_TYPE type, DateTime end = default)
    {
        var stand = new CArena_data_stand
        {
            id_arena = arena.id,
            ring = (short)ring,
            num_item = item,
            arena_stand_type = type,
            date_construction_end = end,
        };
        DAO_Insert.Arena_data_stand(stand);
        return stand;
    }

    private static CArena_data_equipment GetOrAddEquipment(CARENA arena, N_ARENA_EQUIPMENT_TYPE type, short level)
    {
        if (DAO_Arena_data_equipment.GetArenaEquipment_FromIdArenaAndEquipmentType(arena.id, type) is { } known)
            return known;
        var equipment = new CArena_data_equipment { id_arena = arena.id, arena_equipment_type = type, level = level };
        DAO_Insert.Arena_data_equipment(equipment);
        return equipment;
    }
}
