using System.Collections;

namespace Benchside.Logic;

/// <summary>The social network: what is written there, and whom the player follows.</summary>
public sealed partial class Manager_News : Manager_Base
{
    // Nothing is written or followed yet.

    public void FollowCompetition(CCOMPETITION? competition, bool ignoreIsTeamCompetition) { }

    /// <returns>False when the player did not follow him.</returns>
    public bool UnFollowPlayer(CBplayer? player) => false;

    /// <param name="month">1 to 12.</param>
    public void GenerateMonthlyNews(int month) { }

    public IEnumerator GenerateNewsEndSeason() { yield break; }
}
