namespace Benchside.Database;

/// <summary>
/// Where scouts and college assistants look for players.
/// A skill row is drawn from the staff member's category when it is first asked for: every getter may write.
/// </summary>
public static class DAO_Employee_scouting
{
    public static DaoList<CEmployee_scouting> Fill() => DB.Employee_scouting.Fill();

    /// <summary>Null for a staff member of another role.</summary>
    public static CEmployee_scouting? GetScoutingFromEmployee(CEmployee? employee) => throw new NotImplementedException();

    /// <summary>The club's scout, at a college its first assistant; null when there is none.</summary>
    public static CEmployee_scouting? GetScoutingFromTeam(long id_team) => throw new NotImplementedException();

    public static string GetScoutingTerritoryText(CEmployee_scouting scouting) => throw new NotImplementedException();
}
