namespace Benchside.Database;

public static partial class DAO_TEAM
{
    /// <summary>Numbers that a new player can't have; some may be listed twice.</summary>
    /// <param name="includeRetired">Puts the numbers first that the club has retired.</param>
    public static List<int> GetTeam_UsedTeamNumbers(long id_team, bool junior, bool includeRetired) => throw new NotImplementedException();
}
