namespace Benchside.Screens;

/// <summary>The trophies of the season; hidden after one without.</summary>
public sealed class UIPart_Manager_Evaluation_Competitions_Win : VarnoBehaviour
{
    [GetDependency] private readonly Manager_User manager_User = null!;

    public required Text Text_CompetitionsWin { get; init; }

    /// <summary>As many as a club can win in a season.</summary>
    public required IReadOnlyList<UIFillData_Competition_Info> allBoxes { get; init; }

    public void Setup()
    {
        var won = manager_User.GetWonCompetitions().FindAll(competition => competition.Counts);
        Object.Active = won.Count > 0;
        Text_CompetitionsWin.Value = LocaleManager.formatNumber(won.Count);
        for (int i = 0; i < allBoxes.Count; i++)
        {
            allBoxes[i].Object.Active = i < won.Count;
            allBoxes[i].FillData(won.ElementAtOrDefault(i), null, 1);
        }
    }
}
