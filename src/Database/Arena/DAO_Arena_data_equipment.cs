namespace Benchside.Database;

/// <summary>The five equipments of an arena, with levels from 1 to 5.</summary>
public static class DAO_Arena_data_equipment
{
    public static DaoList<CArena_data_equipment> Fill() => DB.Arena_data_equipment.Fill();

    public static Rows<CArena_data_equipment> GetArena_datas_equipment_FromIdArena(long id_arena) => DB.Arena_data_equipment.WithId_arena(id_arena);

    public static CArena_data_equipment? GetArenaEquipment_FromIdArenaAndEquipmentType(long id_arena, N_ARENA_EQUIPMENT_TYPE expandType) => throw new NotImplementedException();

    public static List<CArena_data_equipment> GetArenaEquipments_InConstruction(long id_arena) => throw new NotImplementedException();

    public static bool IsArenaEquipmentTypeUnderConstruction(long id_arena, N_ARENA_EQUIPMENT_TYPE equipmentType) => throw new NotImplementedException();

    public static bool IsAnyArenaEquipmentUnderConstruction(long id_arena) => throw new NotImplementedException();

    /// <summary>The level as built, or what an arena of its size would have.</summary>
    public static int GetEquipmentLevel_ByArena(CARENA? arena, N_ARENA_EQUIPMENT_TYPE equipmentType) => throw new NotImplementedException();

    /// <summary>The level with which a club starts.</summary>
    public static int GetEquipmentLevel_ByTeam_Generation(CTEAM? team, N_ARENA_EQUIPMENT_TYPE equipmentType) => throw new NotImplementedException();

    /// <summary>Whole days; 0 when nothing is being built.</summary>
    public static int GetArenaEquipmentConstructionRemainingTime(CArena_data_equipment? equipment) => throw new NotImplementedException();

    /// <summary>Days until the last works end.</summary>
    public static int GetArenaEquipmentConstructionRemainingTime_AllEquipments(long id_arena) => throw new NotImplementedException();

    /// <param name="level">The level to reach.</param>
    public static int GetCostBuildEquipmentByType(N_ARENA_EQUIPMENT_TYPE expandType, int level) => throw new NotImplementedException();

    /// <inheritdoc cref="GetCostBuildEquipmentByType"/>
    public static int GetTimeBuildEquipmentByType(N_ARENA_EQUIPMENT_TYPE expandType, int level) => throw new NotImplementedException();

    /// <summary>The highest level that the seats allow; 0 for no arena.</summary>
    public static int GetMaxEquipmentLevelByArenaCapacity(long id_arena, N_ARENA_EQUIPMENT_TYPE equipmentType) => throw new NotImplementedException();

    /// <summary>The seats that the level asks for.</summary>
    public static int GetRequiredStandsNumberForEquipmentLevel(long id_arena, N_ARENA_EQUIPMENT_TYPE equipmentType, int desiredLevel) => throw new NotImplementedException();

    public static int GetParkingMaxCapacity() => throw new NotImplementedException();

    public static int GetParkingCapacityByCurrentLevel(int level) => throw new NotImplementedException();

    public static int GetParkingCapacity(long id_arena) => throw new NotImplementedException();

    /// <summary>Whether the parking is too small for the seats, which costs visitors.</summary>
    public static bool CheckPenaltyCurrentParkingByArenaCapacity(long id_arena) => throw new NotImplementedException();

    /// <summary>The fraction of the user's ticket money that his museum earns on top.</summary>
    public static float GetMuseumTicketsPercentage() => throw new NotImplementedException();

    /// <param name="level">0 for the equipment's own level.</param>
    public static string GetEquipmentName(CArena_data_equipment equipment, int level) => throw new NotImplementedException();
}
