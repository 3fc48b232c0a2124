namespace Benchside.Screens;

/// <summary>What a club's board expects of a competition.</summary>
public sealed class UIPart_Team_CompetitionGoal : VarnoBehaviour
{
    /// <summary>The goal that this season began with; false = as the club stands now.</summary>
    public bool GetGoalFromSave { get; init; } = true;

    public required Text Text_Goal { get; init; }

    public void SetUp(CTEAM? team, CCOMPETITION? competition)
    {
        if (team is null || competition is null)
        {
            FillEmpty();
            return;
        }
        var goal = DAO_TEAM.GetTeamGoalFromCompetition(team, competition, GetGoalFromSave);
        Text_Goal.Value = GoalTexts.Of(competition, goal);
    }

    public void FillEmpty() => Text_Goal.Value = "";
}
