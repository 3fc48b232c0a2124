namespace Benchside.Database;

/// <summary>The stands: three rings of blocks with 1000 seats each. Costs and times are those of the type that a block will have.</summary>
public static class DAO_Arena_data_stand
{
    public static DaoList<CArena_data_stand> Fill() => DB.Arena_data_stand.Fill();

    public static Rows<CArena_data_stand> GetArenaDataStandsByArena(long id_arena) => DB.Arena_data_stand.WithId_arena(id_arena);

    public static List<CArena_data_stand> GetArenaDataStands_ByRingAndStandType(long id_arena, int ring, N_ARENA_STAND_TYPE standType) => throw new NotImplementedException();

    /// <summary>
    /// The block at a place; null where none is built. An arena without any block of its own answers as if general
    /// ones filled its capacity: such a row is new each time and belongs to no table.
    /// </summary>
    public static CArena_data_stand? GetArenaDataStand(CARENA arena, int ring, int num_item) => throw new NotImplementedException();

    public static int GetMaxBlocksPerRing(int ring) => throw new NotImplementedException();

    public static int GetMaxCapacityRing(int ring) => throw new NotImplementedException();

    public static int GetMaxCapacityRing_ByStandType(int ring, N_ARENA_STAND_TYPE standType) => throw new NotImplementedException();

    /// <summary>Seats, with those still being built.</summary>
    public static int GetCurrentCapacity_ByRing(long id_arena, int ring) => throw new NotImplementedException();

    public static int GetCurrentCapacity_ByStandType(long id_arena, N_ARENA_STAND_TYPE standType) => throw new NotImplementedException();

    public static int GetCurrentCapacity_ByRingAndStandType(long id_arena, int ring, N_ARENA_STAND_TYPE standType) => throw new NotImplementedException();

    /// <summary>Seats with works under way.</summary>
    public static int GetCurrentCapacity_ConstructionDelta_ByRing(long id_arena, int ring) => throw new NotImplementedException();

    /// <summary>How many seats of the type the works under way will add; negative when they take some away.</summary>
    public static int GetCurrentCapacity_ConstructionDelta_ByringAndStandType(long id_arena, int ring, N_ARENA_STAND_TYPE standType) => throw new NotImplementedException();

    public static N_ARENA_STAND_TYPE GetLevelUpStandType(N_ARENA_STAND_TYPE standsType) => throw new NotImplementedException();

    public static N_ARENA_STAND_TYPE GetLevelDownStandType(N_ARENA_STAND_TYPE standsType) => throw new NotImplementedException();

    public static int GetNumRingsBuilder_ByCapacity(int totalCapacity) => throw new NotImplementedException();

    public static int GetNumRingsInterior3D_ByCapacity(int totalCapacity) => GetNumRingsBuilder_ByCapacity(totalCapacity);

    public static bool IsAnyStandInConstruction(long id_arena) => throw new NotImplementedException();

    public static List<CArena_data_stand> GetArenaStands_InConstruction(long id_arena) => throw new NotImplementedException();

    public static bool IsArenaItemUnderConstruction(CArena_data_stand? stand) => stand is { in_construction: true };

    /// <summary>Whole days; 0 when nothing is being built.</summary>
    public static int GetArenaStand_ConstructionRemainingTime(CArena_data_stand? stand) => throw new NotImplementedException();

    /// <summary>Until the last of the ring's blocks of that type leaves it.</summary>
    public static int GetArenaRingStandtype_ConstructionRemainingTime(long id_arena, short ring, N_ARENA_STAND_TYPE standType) => throw new NotImplementedException();

    public static int GetCostBuildStand(int ring, N_ARENA_STAND_TYPE standType, int numItems) => throw new NotImplementedException();

    /// <summary>Days.</summary>
    public static int GetTimeBuildStand(N_ARENA_STAND_TYPE standType, int numItems) => throw new NotImplementedException();
}
