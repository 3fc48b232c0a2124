namespace Benchside.Screens;

/// <summary>One match of the club on one bare page: for whoever works on court scripts, commentary or statistics.</summary>
public sealed class Manager_Scene_Match_Test : Manager_Scene_Club_Test
{
    public const string Scene = "Scene_Match_Test";

    private const int Month = 10;

    [GetDependency] private readonly Manager_Match managerMatch = null!;
    [GetDependency] private readonly Module_UI module_UI = null!;

    /// <summary>Nobody pays for it, and no tickets are sold.</summary>
    protected override void ShowUIs()
    {
        var matches = DAO_Match.GetAllMatchesMonthFromTeam(Club, Month);
        managerMatch.LoadMyMatchTest(matches.FirstOrDefault() ?? DAO_Match.GetAllMatchesFromTeam(Club).FirstOrDefault());
        module_UI.Object.Add(WorkshopTemplates.Match().Object);
        LoadingScreen.HideLoading();
    }
}
