namespace Benchside.Logic;

/// <summary>How a club plays: tactics and playbooks.</summary>
public sealed partial class Manager_Tactics : Manager_Base
{
    public CTeam_tactic GenerateTactic(long id_team) => throw new NotImplementedException();

    public CTeam_tactic GenerateTacticAI_Offensive(long id_team) => throw new NotImplementedException();

    public CTeam_tactic GenerateTacticAI_Defensive(long id_team, long id_other_team) => throw new NotImplementedException();

    public CTeam_tactic_playbook GenerateTacticPlaybook(long id_team, bool is_IA_team) => throw new NotImplementedException();
}
