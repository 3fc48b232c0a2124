namespace Benchside.Database;

public static partial class DAO_TEAM
{
    public static CTEAM? GetTeamFromArena(long id_arena) => DB.TEAM.WithId_arena(id_arena).First;

    /// <summary>The club's arena; null only when the data is wrong, which is logged.</summary>
    public static CARENA? GetTeamArena(CTEAM team)
    {
        var arena = DAO_ARENA.GetARENA(team.id_arena);
        if (arena is null)
            ULog.Log(ULogFilter.BD, $"TEAM {team.name} id {team.id} without ARENA");
        return arena;
    }

    /// <summary>Seats; where the data has none, a number that fits the squad.</summary>
    public static int GetTeamArenaCapacity(CTEAM? team)
    {
        if (team is null)
            return 0;
        if (GetTeamArena(team) is { } arena)
        {
            if (arena.Data.stands_capacity != 0)
                return arena.Data.stands_capacity;
            ULog.Log(ULogFilter.BD, $"TEAM {team.name} id {team.id} with ARENA but stands_capacity is ZERO ");
        }
        return (int)GetTeamAverageWithoutCurrentState(team.id, false) * 100;
    }
}
