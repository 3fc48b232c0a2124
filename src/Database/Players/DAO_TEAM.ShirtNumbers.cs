namespace Benchside.Database;

public static partial class DAO_TEAM
{
    /// <summary>Numbers that a new player can't have; some may be listed twice.</summary>
    /// <param name="includeRetired">Puts the numbers first that the club has retired.</param>
    public static List<int> GetTeam_UsedTeamNumbers(long id_team, bool junior, bool includeRetired) =>
    [
        .. includeRetired ? DAO_Retired_jersey_number.GetRetiredbplayers_FromTeam(id_team, false).Select(row => row.dorsal_retired) : [],
        .. DAO_Bplayer_data.GetBplayer_dataFromTeam(id_team, junior).Select(row => (int)row.dorsal),
    ];
}
