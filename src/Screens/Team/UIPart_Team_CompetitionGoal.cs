namespace Benchside.Screens;

/// <summary>What a club's board expects of a competition.</summary>
public sealed class UIPart_Team_CompetitionGoal : VarnoBehaviour
{
    /// <summary>The goal that this season began with; false = as the club stands now.</summary>
    public bool GetGoalFromSave { get; init; } = true;

    public required Text Text_Goal { get; init; }

    /// <summary>Which place of the league is good enough.</summary>
    public Text? Text_Place { get; init; }

    public void SetUp(CTEAM? team, CCOMPETITION? competition)
    {
        if (team is null || competition is null)
        {
            FillEmpty();
            return;
        }
        var goal = DAO_TEAM.GetTeamGoalFromCompetition(team, competition, GetGoalFromSave);
        Text_Goal.Value = GoalTexts.Of(competition, goal);
        int place = competition.Type == N_COMPETITION_TYPE.League ? DAO_TEAM.GetLastPlaceOfLeagueGoal(team.id, goal) : 0;
        Text_Place?.Value = place == 0 ? "" : LocaleManager.getLiteral("_ui_selectteam_goal_place", "place", LocaleManager.formatNumber(place));
    }

    public void FillEmpty()
    {
        Text_Goal.Value = "";
        Text_Place?.Value = "";
    }
}
