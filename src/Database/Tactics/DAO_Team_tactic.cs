namespace Benchside.Database;

public static class DAO_Team_tactic
{
    public static DaoList<CTeam_tactic> Fill() => DB.Team_tactic.Fill();

    public static CTeam_tactic? GetTeam_tactic(long id_team_tactic) => DB.Team_tactic.GetId(id_team_tactic);

    /// <summary>The tactic in use and the saved copies.</summary>
    public static Rows<CTeam_tactic> GetTacticsByTeam(long id_team) => DB.Team_tactic.WithId_team(id_team);

    public static CTeam_tactic? GetActiveTacticByTeam(long id_team) => throw new NotImplementedException();

    /// <summary>The text key of the defence's name.</summary>
    public static string GetDefensiveTacticName(CTeam_tactic tactic) => throw new NotImplementedException();

    /// <inheritdoc cref="GetDefensiveTacticName(CTeam_tactic)"/>
    public static string GetDefensiveTacticName(N_TACTICS_DEFENSIVE_PRESSURE pressuretype) => throw new NotImplementedException();

    /// <inheritdoc cref="GetDefensiveTacticName(CTeam_tactic)"/>
    public static string GetDefensiveTacticName(N_TACTICS_DEFENSIVE_ZONE_TYPE zoneType) => throw new NotImplementedException();

    /// <summary>The text key for where the attack looks for its points.</summary>
    public static string GetInnerGameName(CTeam_tactic tactic) => throw new NotImplementedException();
}
