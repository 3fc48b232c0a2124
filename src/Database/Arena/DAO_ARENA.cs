namespace Benchside.Database;

public static class DAO_ARENA
{
    public static CARENA? GetARENA(long id_arena) => DB.ARENA.GetId(id_arena);

    /// <summary>Where the match is played, and the club whose home that is; nobody's in a camp before the season.</summary>
    public static (CARENA? arena, CTEAM? host) GetArenaMatch(CMatch? match)
    {
        if (match is null)
            return (null, null);
        var competition = DAO_COMPETITION.GetCompetition(match.id_competition);
        if (DAO_COMPETITION.IsCompetitionMatchNeutral(competition, match))
            return HomeOf(GetNeutralHost(match.id_competition));
        var home = DAO_TEAM.GetTeam(match.id_team_a);
        if (competition?.Type == N_COMPETITION_TYPE.Training
            && DAO_STAGE.GetCurrentActiveStage() is { } stage && GetARENA(stage.id_arena) is { } arena)
            return (arena, home?.id_arena == arena.id ? home : null);
        return HomeOf(home);
    }

    /// <summary>From 1 to 5, by dressing rooms, lighting and scoreboard. Competitions ask for a minimum.</summary>
    public static int GetCategoryArena(CARENA arena) => (DAO_Arena_data_equipment.GetEquipmentLevel_ByArena(arena, N_ARENA_EQUIPMENT_TYPE.DressingRoom)
        + DAO_Arena_data_equipment.GetEquipmentLevel_ByArena(arena, N_ARENA_EQUIPMENT_TYPE.Lighting)
        + DAO_Arena_data_equipment.GetEquipmentLevel_ByArena(arena, N_ARENA_EQUIPMENT_TYPE.Scoreboard)) / 3;

    /// <summary>The level as built; 1 where nothing was.</summary>
    public static int GetCurrentLevelArenaEquipment(CARENA arena, N_ARENA_EQUIPMENT_TYPE equipmentType) =>
        DAO_Arena_data_equipment.GetArenaEquipment_FromIdArenaAndEquipmentType(arena.id, equipmentType)?.level ?? 1;

    /// <param name="offsetLevel">1 names the level that is being built.</param>
    public static string GetLiteralArenaEquipmentLevel(CARENA arena, N_ARENA_EQUIPMENT_TYPE equipmentType, int offsetLevel) =>
        LocaleManager.getLiteral($"_ui_arena_{equipmentType.ToString().ToLower()}_{GetCurrentLevelArenaEquipment(arena, equipmentType) + offsetLevel}");

    /// <param name="stand">The ring, from 1.</param>
    public static string GetLiteralStand(int stand) => LocaleManager.getLiteral($"_ui_arena_{(stand == 1 ? "first" : stand == 2 ? "second" : "third")}_stand");

    /// <summary>What a week with an arena below a competition's rules costs.</summary>
    public static int GetArenaFineFromTeam(CTEAM team) => DAO_TEAM.GetTeamReputation(team) switch
    {
        < 70 => 25_000,
        < 80 => 35_000,
        _ => 50_000,
    };

    /// <summary>The fraction that building gets cheaper. Null: the user's own financial manager.</summary>
    public static float GetBonusCostBuildFinancialManager(CEmployee_financial_manager? financialManager = null)
    {
        financialManager ??= DAO_TEAM.GetMyTeam() is { } mine ? DAO_Employee_financial_manager.GetFinancialManagerFromTeam(mine.id) : null;
        return Bonus(financialManager?.construction);
    }

    /// <summary>The fraction that building gets faster. Null: the user's own arena manager.</summary>
    public static float GetBonusTimeBuildArenaManager(bool IsImprovingStands, CEmployee_arena_manager? arenaManager = null)
    {
        arenaManager ??= DAO_TEAM.GetMyTeam() is { } mine ? DAO_Employee_arena_manager.GetArenaManagerFromTeam(mine.id) : null;
        return Bonus(IsImprovingStands ? arenaManager?.stands : arenaManager?.equipment);
    }

    private static (CARENA? arena, CTEAM? host) HomeOf(CTEAM? team) => (team is null ? null : GetARENA(team.id_arena), team);

    /// <summary>The second of the competition's clubs by reputation; null where fewer than two take part.</summary>
    private static CTEAM? GetNeutralHost(long id_competition) =>
        DAO_Competition_phase.GetFirstPhaseFromCompetition(id_competition) is { } first
            ? DAO_TEAM.GetTeamsFromCompetitionPhase(first.id, false).OfType<CTEAM>().OrderByDescending(DAO_TEAM.GetTeamReputation).ElementAtOrDefault(1)
            : null;

    private static float Bonus(short? skill) => (N_BONUS_LEVEL?)skill switch
    {
        N_BONUS_LEVEL.Regular => 0.1f,
        N_BONUS_LEVEL.Good => 0.2f,
        _ => 0,
    };
}
