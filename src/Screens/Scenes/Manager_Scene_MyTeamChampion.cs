namespace Benchside.Screens;

/// <summary>Runs the celebration of a title that the player's club has won.</summary>
public sealed class Manager_Scene_MyTeamChampion : Manager_Scene_Base
{
    [GetDependency] private readonly Manager_SceneLoader sceneLoader = null!;
    [GetDependency] private readonly Module_Audio module_Audio = null!;

    protected override void OnSceneLoaded(GameEvent_OnSceneLoaded loadEvent)
    {
        EventManager.TriggerEvent(new GameEvent_ShowUIScene());
        module_Audio.Ambient_Play(Configuration_Audio.AmbientType.Match_Full);
    }

    public void GoToGameScene() => sceneLoader.LoadGameScene();
}
