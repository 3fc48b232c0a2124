using System.Collections;

namespace Benchside.Logic;

/// <summary>What only the NBA has: draft, All-Star week, trades and the salary cap.</summary>
public sealed partial class Manager_NBA : Manager_Base
{
    // Nothing of it takes place yet.

    public IEnumerator OnNewMonth() { yield break; }

    public IEnumerator ShowDraftScreens() { yield break; }

    public IEnumerator AutomaticDraft() { yield break; }

    public IEnumerator AutomaticDraftFake() { yield break; }

    public IEnumerator ShowAllStarsScreen() { yield break; }

    public IEnumerator ShowRisingStarsScreen() { yield break; }

    public IEnumerator TriggerEventAllStarsWeek() { yield break; }

    public IEnumerator ProcessEventAllStarsStart() { yield break; }

    public IEnumerator ProcessEventOneMonthToAllStars() { yield break; }

    public IEnumerator NBASignFIBAPlayers() { yield break; }
}
