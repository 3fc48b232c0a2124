using System.Collections;

namespace Benchside.Logic;

// Nobody looks for juniors yet, and none leaves for his age.
public sealed partial class Manager_Juniors
{
    public IEnumerator CheckNegotiationsMails() { yield break; }

    public IEnumerator OnOldJuniorsMustLeaveMyTeam() { yield break; }

    public IEnumerator OnSeasonEnd() { yield break; }

    public void Scouting_DayProcess() { }

    public void Scouting_CancelCurrentTarget() { }

    public void Scouting_CancelCurrentTarget(CEmployee scout) { }
}
