namespace Benchside.Database;

public static partial class DAO_TEAM
{
    public static CTEAM? GetTeamFromArena(long id_arena) => DB.TEAM.WithId_arena(id_arena).First;

    /// <summary>The club's arena; null only when the data is wrong, which is logged.</summary>
    public static CARENA? GetTeamArena(CTEAM team) => throw new NotImplementedException();

    /// <summary>Seats; where the data has none, a number that fits the squad.</summary>
    public static int GetTeamArenaCapacity(CTEAM? team) => throw new NotImplementedException();
}
