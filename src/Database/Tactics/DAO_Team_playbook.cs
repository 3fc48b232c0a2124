namespace Benchside.Database;

/// <summary>The plays of the playbooks.</summary>
public static class DAO_Team_playbook
{
    public static DaoList<CTeam_playbook> Fill() => DB.Team_playbook.Fill();

    public static CTeam_playbook? GetTeam_playbook(long id_team_playbook) => DB.Team_playbook.GetId(id_team_playbook);

    public static Rows<CTeam_playbook> GetAllTeamPlaybookByTeamTactic(long id_team_tactic_playbook) =>
        DB.Team_playbook.WithId_team_tactic_playbook(id_team_tactic_playbook);

    /// <summary>The play of that name for a position and a pace; a playbook has no two of them.</summary>
    public static CTeam_playbook? GetTeamPlaybookByTeamTacticAndAttackAndPositionAndPossession(
        long id_team_tactic_playbook, string? id_attack, N_BPLAYER_POSITION position, N_TACTICS_ATTACK_POSSESSION possession) =>
        GetAllTeamPlaybookByTeamTactic(id_team_tactic_playbook).FirstOrDefault(play =>
            play.id_attack == id_attack && play.n_bplayer_position == (short)position && play.n_attack_possession == (short)possession);
}
