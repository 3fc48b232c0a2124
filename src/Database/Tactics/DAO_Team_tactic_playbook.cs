namespace Benchside.Database;

public static class DAO_Team_tactic_playbook
{
    public static DaoList<CTeam_tactic_playbook> Fill() => DB.Team_tactic_playbook.Fill();

    public static CTeam_tactic_playbook? GetTeam_tactic_playbook(long id_team_tactic_playbook) => DB.Team_tactic_playbook.GetId(id_team_tactic_playbook);

    /// <summary>The playbook in use and the saved copies.</summary>
    public static Rows<CTeam_tactic_playbook> GetTeamTacticPlaybooks(long id_team) => DB.Team_tactic_playbook.WithId_team(id_team);

    public static CTeam_tactic_playbook? GetActiveTeamTacticPlaybook(long id_team) =>
        GetTeamTacticPlaybooks(id_team).FirstOrDefault(playbook => playbook.is_active);
}
