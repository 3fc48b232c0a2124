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

    /// <param name="applyDifficultyExtraPoints">For the player himself: a hard game gives him less, and takes less.</param>
    public short GetMainCoachGoalAchievedPoints(MainCoachGoalReputation goalAchieved, bool applyDifficultyExtraPoints)
    {
        float points = goalAchieved switch
        {
            MainCoachGoalReputation.none => 0,
            MainCoachGoalReputation.team_goal_fail_1 => -25,
            MainCoachGoalReputation.team_goal_fail_2 => -50,
            MainCoachGoalReputation.NCAA_champion => 150,
            MainCoachGoalReputation.NCAA_match_win => 1,
            MainCoachGoalReputation.ContinentalThird_champion => 80,
            _ => DAO_BALANCE.GetValue(Enum.Parse<N_BALANCE_KEY>($"{nameof(MainCoachGoalReputation)}_{goalAchieved}")),
        };
        return (short)(points * (!applyDifficultyExtraPoints ? 1 : DAO_Save_game.GetGameDifficulty() switch
        {
            N_GAME_DIFFICULTY.MEDIUM => 1,
            N_GAME_DIFFICULTY.HARD => 0.75f,
            _ => 1.25f,
        }));
    }

    public Reputation GetEnumMainCoachReputation(short reputation) => reputation switch
    {
        <= 200 => Reputation.unknown,
        <= 400 => Reputation.local,
        <= 600 => Reputation.national,
        <= 800 => Reputation.continental,
        _ => Reputation.worldwide,
    };

    public void GenerateMissingMainCoaches() { }

    public void GenerateMainCoachHistorical(CEmployee mainCoach) { }

    /// <summary>The coaches whose club plays somewhere, the best known first.</summary>
    public List<CEmployee_maincoach_historical> GetMainCoachesHistoricalRanking() => [];
}
