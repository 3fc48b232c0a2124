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
        var goal = competition.Type switch
        {
            N_COMPETITION_TYPE.League => DAO_TEAM.GetTeamLeagueGoalByReputation(team.id, GetGoalFromSave),
            N_COMPETITION_TYPE.ContinentalPrimary => DAO_TEAM.GetTeamContinentalPrimaryGoalByReputation(team.id),
            N_COMPETITION_TYPE.ContinentalSecondary => DAO_TEAM.GetTeamContinentalSecondaryGoalByReputation(team.id),
            N_COMPETITION_TYPE.ContinentalThird => DAO_TEAM.GetTeamContinentalThirdGoalByReputation(team.id),
            _ => TeamGoal.quiet_zone,
        };
        Text_Goal.Value = LocaleManager.getLiteral($"_ui_common_teamgoal_{goal}");
    }

    public void FillEmpty() => Text_Goal.Value = "";
}
