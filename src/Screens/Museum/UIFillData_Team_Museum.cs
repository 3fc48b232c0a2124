namespace Benchside.Screens;

/// <summary>The door to a club's museum, whoever's club it is.</summary>
public sealed class UIFillData_Team_Museum : VarnoBehaviour, IFIllData_TEAM
{
    [GetDependency] private readonly Manager_SceneLoader sceneLoader = null!;
    [GetDependency] private readonly Configuration_General configuration = null!;

    private CTEAM? team;

    public required Button Button_Museum { get; init; }

    protected override void OnCreated()
    {
        base.OnCreated();
        Button_Museum.Clicked += () =>
        {
            SceneRequest.MuseumTeam = team;
            sceneLoader.LoadMuseumScene();
        };
    }

    /// <summary>There is no museum on phones.</summary>
    public void FillData(CTEAM? team)
    {
        this.team = team;
        Object.Active = team is not null && configuration.PlatformMode == PLATFORM_MODE.PC;
    }
}
