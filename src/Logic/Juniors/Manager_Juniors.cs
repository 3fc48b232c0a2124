using System.Collections;

namespace Benchside.Logic;

/// <summary>The junior squads.</summary>
public sealed partial class Manager_Juniors : Manager_Base
{
    public IEnumerator ProccessJuniorsDay() => throw new NotImplementedException();

    public void OnEndMatch(CMatch match) => throw new NotImplementedException();

    public MatchTeam_Junior GetTeamJunior_MatchConfiguration(long id_team, CCOMPETITION competition) => throw new NotImplementedException();
}
