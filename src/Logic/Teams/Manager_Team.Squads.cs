using System.Collections;

namespace Benchside.Logic;

public sealed partial class Manager_Team
{
    public IEnumerator GenerateReputationsTeams() => throw new NotImplementedException();

    public short GenerateReputationTeam(CTEAM team) => throw new NotImplementedException();

    public void GenerateTeamBplayers(long id_team, bool junior, int num_to_generate) => throw new NotImplementedException();
}
