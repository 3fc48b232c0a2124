using System.Collections;

namespace Benchside.Logic;

/// <summary>What players learn and lose from day to day, and how tired matches leave them.</summary>
public sealed partial class Manager_Training : Manager_Base
{
    // Nobody trains yet.

    public IEnumerator Training_MyTeam() { yield break; }

    public IEnumerator Training_ExecuteTeams_AI() { yield break; }

    public IEnumerator SaveWeeklyParametersValues() { yield break; }

    public IEnumerator SaveMonthlyParametersValues() { yield break; }

    public void DeleteIndividualTraining(long id_player) { }

    public void CheckOldIndividualTrainings(CEmployee oldEmployee, CEmployee? newEmployee) { }
}
