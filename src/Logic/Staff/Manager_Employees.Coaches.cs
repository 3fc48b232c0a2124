using System.Collections;

namespace Benchside.Logic;

// Main coaches have no reputation and no market yet, and the general manager has no portfolio.
public sealed partial class Manager_Employees
{
    public IEnumerator CheckPortfolioPlayersDaily() { yield break; }

    public IEnumerator OnSeasonEnd() { yield break; }

    /// <param name="month">The month that has ended, 1 to 12.</param>
    public void UpdateReputationsBestCoachesMonth(int month) { }

    public void UpdateMainCoachReputation(MainCoachGoalReputation goalAchieved, CEmployee? mainCoach) { }

    public void UpdateMainCoachReputationFromTeam(MainCoachGoalReputation goalAchieved, long idTeam) { }

    public short GetMainCoachGoalAchievedPoints(MainCoachGoalReputation goalAchieved, bool applyDifficultyExtraPoints) => 0;

    public Reputation GetEnumMainCoachReputation(short reputation) => Reputation.unknown;

    public void GenerateMissingMainCoaches() { }

    public void GenerateMainCoachHistorical(CEmployee mainCoach) { }

    /// <summary>The coaches whose club plays somewhere, the best known first.</summary>
    public List<CEmployee_maincoach_historical> GetMainCoachesHistoricalRanking() => [];
}
