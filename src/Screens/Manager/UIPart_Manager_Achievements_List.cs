namespace Benchside.Screens;

/// <summary>What the manager has won, in all of his games, the latest first.</summary>
public sealed class UIPart_Manager_Achievements_List : VarnoBehaviour
{
    [GetDependency] private readonly Manager_User managerUser = null!;

    public required ScrollList<RepeatedHonour<UserAchievement>, UIPart_Manager_Achievements_List_Row> rowsContainer { get; init; }

    public void Setup() =>
        rowsContainer.Items = RepeatedHonours.Of(managerUser.GetCurrentUserAchievements(), won => (won.season, won.id_competition, won.id_team, won.award));

    public void Fillempty() => rowsContainer.Items = [];
}

public sealed class UIPart_Manager_Achievements_List_Row : VarnoBehaviour
{
    public required Text Text_Season { get; init; }

    public required Text Text_AchievementType { get; init; }

    public void Setup(RepeatedHonour<UserAchievement> won)
    {
        var achievement = won.Honour;
        this.Fill(DAO_TEAM.GetTeam((long)achievement.id_team));
        this.Fill(DAO_COMPETITION.GetCompetition((long)achievement.id_competition), null, 0);
        Text_Season.Value = achievement.season;
        Text_AchievementType.Value = won.Describe(OutcomeTexts.Of(achievement.award, (long)achievement.id_competition));
    }
}
