namespace Benchside.Database;

public static class DAO_ARENA
{
    public static CARENA? GetARENA(long id_arena) => DB.ARENA.GetId(id_arena);

    /// <summary>Where the match is played, and the club that is at home there; null for a host on neutral ground.</summary>
    public static (CARENA? arena, CTEAM? host) GetArenaMatch(CMatch? match) => throw new NotImplementedException();

    /// <summary>From 1 to 5, by dressing rooms, lighting and scoreboard. Competitions ask for a minimum.</summary>
    public static int GetCategoryArena(CARENA arena) => throw new NotImplementedException();

    /// <summary>The level as built; 1 where nothing was built yet.</summary>
    public static int GetCurrentLevelArenaEquipment(CARENA arena, N_ARENA_EQUIPMENT_TYPE equipmentType) => throw new NotImplementedException();

    /// <param name="offsetLevel">1 names the level that is being built.</param>
    public static string GetLiteralArenaEquipmentLevel(CARENA arena, N_ARENA_EQUIPMENT_TYPE equipmentType, int offsetLevel) => throw new NotImplementedException();

    /// <param name="stand">The ring, from 1.</param>
    public static string GetLiteralStand(int stand) => throw new NotImplementedException();

    /// <summary>What a week with an arena below a competition's rules costs.</summary>
    public static int GetArenaFineFromTeam(CTEAM team) => throw new NotImplementedException();

    /// <summary>The fraction that building gets cheaper. Null: the user's own financial manager.</summary>
    public static float GetBonusCostBuildFinancialManager(CEmployee_financial_manager? financialManager = null) => throw new NotImplementedException();

    /// <summary>The fraction that building gets faster. Null: the user's own arena manager.</summary>
    public static float GetBonusTimeBuildArenaManager(bool IsImprovingStands, CEmployee_arena_manager? arenaManager = null) => throw new NotImplementedException();
}
