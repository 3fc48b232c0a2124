namespace Benchside.Screens;

/// <summary>Runs the celebration of a title that the player's club has won.</summary>
public sealed class Manager_Scene_MyTeamChampion : Manager_Scene_Base
{
    [GetDependency] private readonly Manager_SceneLoader sceneLoader = null!;
    [GetDependency] private readonly Module_Audio module_Audio = null!;

    private MyTeamChampion? myTeamChampion;

    protected override void OnSceneLoaded(GameEvent_OnSceneLoaded loadEvent)
    {
        if (SceneRequest.WonCompetition?.competition is { } competition && DAO_TEAM.GetMyTeam() is { } team && DAO_TEAM.GetTeamArena(team) is not null)
        {
            myTeamChampion = new();
            myTeamChampion.Setup(competition, team, DAO_Match.GetAllMatchesFromTeam(team.id).LastOrDefault(match =>
                match.id_competition == competition.id && DAO_Stats_match.GetStatsFromMatch(match.id, false) is { ended: 1 }));
        }
        EventManager.TriggerEvent(new GameEvent_ShowUIScene(() => myTeamChampion?.Show()));
        module_Audio.Ambient_Play(Configuration_Audio.AmbientType.Match_Full);
    }

    public void GoToGameScene()
    {
        myTeamChampion?.Destroy();
        myTeamChampion = null;
        sceneLoader.LoadGameScene();
    }
}
