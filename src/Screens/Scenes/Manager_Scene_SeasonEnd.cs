namespace Benchside.Screens;

/// <summary>Runs the look back at a season, and then ends it.</summary>
public sealed class Manager_Scene_SeasonEnd : Manager_Scene_Base
{
    [GetDependency] private readonly Manager_User managerUser = null!;
    [GetDependency] private readonly Manager_SceneLoader manager_SceneLoader = null!;
    [GetDependency] private readonly Module_Update module_Update = null!;
    [GetDependency] private readonly Manager_Global manager_Global = null!;
    [GetDependency] private readonly Module_Audio module_Audio = null!;
    [GetDependency] private readonly Module_Popups module_Popups = null!;

    protected override void OnSceneLoaded(GameEvent_OnSceneLoaded loadEvent)
    {
        EventManager.TriggerEvent(new GameEvent_ShowUIScene(OnUIPostLoad));
        module_Audio.Music_Play(AudioType.Music_CreateGame);
    }

    public void ShowNextScreen(UI_TYPE nextScreen, UIData? uidata = null) => EventManager.TriggerEvent(new GameEvent_ShowUI(nextScreen, uidata));

    /// <summary>Whether the player has just lost his club. Who gave it up before knows.</summary>
    public bool CheckGameOver() => DAO_Save_game.GetGameOverType() == N_GAME_OVER.None && managerUser.CheckCurrentUserGameOver();

    public void SeasonEndAndChangeScene() =>
        module_Update.StartRoutine(LongSteps.Take(module_Popups, manager_SceneLoader.LoadSeasonStartScene, manager_Global.ProcessSeason_End));

    private void OnUIPostLoad()
    {
        EventManager.RemoveListener<GameEvent_GameOver>(OnGameOverEvent);
        EventManager.AddListener<GameEvent_GameOver>(OnGameOverEvent);
    }

    private void OnGameOverEvent(GameEvent_GameOver e) => EventManager.TriggerEvent(new GameEvent_ShowUI(UI_TYPE.GameOver));
}
