namespace Benchside.Database;

/// <summary>Which way to score a playbook prefers.</summary>
public static class DAO_Team_playbook_priority
{
    public static DaoList<CTeam_playbook_priority> Fill() => DB.Team_playbook_priority.Fill();

    public static CTeam_playbook_priority? GetTeam_playbook_priority(long id_team_playbook_priority) =>
        DB.Team_playbook_priority.GetId(id_team_playbook_priority);

    public static Rows<CTeam_playbook_priority> GetAllTeamPlaybookPriorityByTeamTactic(long id_team_tactic_playbook) =>
        DB.Team_playbook_priority.WithId_team_tactic_playbook(id_team_tactic_playbook);

    public static CTeam_playbook_priority? GetTeam_playbook_priority_by_TacticAttackType(long id_team_tactic_playbook,
        N_TACTICS_ATTACK_TYPE tacticAttackType) =>
        GetAllTeamPlaybookPriorityByTeamTactic(id_team_tactic_playbook).FirstOrDefault(row => row.n_attack_type == (short)tacticAttackType);

    public static short GetPriority_Team_playbook_priority_by_TacticAttackType(long id_team_tactic_playbook, N_TACTICS_ATTACK_TYPE tacticAttackType) =>
        GetTeam_playbook_priority_by_TacticAttackType(id_team_tactic_playbook, tacticAttackType)?.priority ?? 1;

    /// <summary>The weight of the attack type in a match; 1 is neutral.</summary>
    public static float GetTeam_playbook_probability_by_TacticAttackType(long id_team_tactic_playbook, N_TACTICS_ATTACK_TYPE tacticAttackType) =>
        GetTeam_playbook_priority_by_TacticAttackType(id_team_tactic_playbook, tacticAttackType)?.priority switch
        {
            1 => 1.35f,
            3 => 0.65f,
            _ => 1,
        };
}
