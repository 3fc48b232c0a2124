namespace Benchside.Screens;

/// <summary>Runs the scene of a club's museum, the player's own unless another was asked for.</summary>
public sealed class Manager_Scene_Museum : Manager_Scene_Base
{
    [GetDependency] private readonly Manager_SceneLoader sceneLoader = null!;
    [GetDependency] private readonly Module_Audio module_Audio = null!;

    public ArenaMuseum? ArenaMuseum { get; private set; }

    protected override void OnSceneLoaded(GameEvent_OnSceneLoaded loadEvent)
    {
        if ((SceneRequest.MuseumTeam ?? DAO_TEAM.GetMyTeam()) is not { } team)
        {
            GoToGameScene();
            return;
        }
        ArenaMuseum = new ArenaMuseum(team);
        ArenaMuseum.Show();
        EventManager.TriggerEvent(new GameEvent_ShowUIScene());
        module_Audio.Ambient_Play(Configuration_Audio.AmbientType.Training_BedOnly);
        module_Audio.Music_Play(AudioType.Music_Museum);
    }

    /// <summary>The next visit is to the player's own museum, unless another is asked for.</summary>
    public void GoToGameScene()
    {
        ArenaMuseum?.Destroy();
        ArenaMuseum = null;
        SceneRequest.MuseumTeam = null;
        sceneLoader.LoadGameScene();
    }
}
